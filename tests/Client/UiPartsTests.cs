/*
 * Tests the smaller building blocks of the interface one by one: line breaking, pools, named
 * callbacks, buttons, value runs, dragging, dialogs, popups and layout helpers. Most tests build
 * their part on a canvas made for the case, advance frames and compare positions, flags or a list
 * of what was told. Failures that the client reports instead of throwing are read from the Errors
 * of the run. CallBackTool, NotificationCenter and GamePauseSystem are used through static calls,
 * so their effects are not tied to the canvas.
 */
using System.Numerics;
using Kavora.Client;
using Kavora.Client.SG;
using Kavora.Host;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class UiPartsTests : IDisposable
{
    private readonly ClientRun _run = new();
    private readonly Node _canvas;

    public UiPartsTests() => _canvas = _run.World.NewCanvas("canvas", _run.World.Scenes.Current).Attach();

    public void Dispose() => _run.Dispose();

    /// <summary>Five letters would fit, but part a word or leave one alone.</summary>
    [Theory]
    [InlineData("超級免費遊戲", 80)]
    [InlineData("甲乙丙丁戊己", 60)]
    public void Chinese_lines_part_no_word_and_leave_no_letter_alone(string text, float width)
    {
        var label = new Label(new Node(_canvas, "text") { SizeDelta = new Vector2(100) }, new TextLook(20)) { Text = text, Wraps = true };

        // A letter takes 20 and the box holds 100. Five letters would split the last word of the
        // first text, so its longest line is four, or 80. In the second, five would leave one
        // letter alone, and 60 stands for two lines of three.
        Assert.Equal(width, label.PreferredWidth);
    }

    /// <summary>A pool made with room for none holds two; one always stays.</summary>
    [Theory]
    [InlineData(PoolInflationType.INCREMENT, 4, 5)]
    [InlineData(PoolInflationType.DOUBLE, 4, 8)]
    public void A_pool_grows_by_its_rule_and_knows_its_own(PoolInflationType type, int wanted, int made)
    {
        int count = 0;
        var template = new Template<Component>(node =>
        {
            count++;
            return new Label(node, new TextLook(20));
        });
        var pool = new Pool("row", template, _canvas, 0, type);
        var out1 = Enumerable.Range(0, wanted).Select(_ => pool.NextAvailableObject(true)!).ToList();
        // Four are out and one has to stay. Growing by one goes 2, 3, 4, 5. Doubling goes 2, 4 and
        // then 8, since with four out of four none would stay.
        Assert.Equal((wanted, made), (out1.Distinct().Count(), count));
        pool.ReturnObjectToPool(out1[0].Get<PoolObject>()!);
        // Returning an object twice is tolerated without an error; the only one allowed in this
        // test comes from the foreign pool below.
        pool.ReturnObjectToPool(out1[0].Get<PoolObject>()!);
        // The object returned last is handed out first, ahead of those still in stock.
        Assert.True(pool.NextAvailableObject(true).Is(out1[0]));
        new Pool("other", template, _canvas, 0, type).ReturnObjectToPool(out1[1].Get<PoolObject>()!);
        Assert.Single(_run.Errors, "Trying to add object to incorrect pool row other");
    }

    [Fact]
    public void Named_callbacks_are_called_with_what_they_want_and_can_be_taken_back()
    {
        var heard = new List<string>();
        Action<int> number = value => heard.Add($"int {value}");
        CallBackTool.RegisterIntCallBack("key", number);
        // Registering the same delegate again has no effect: a single call is heard once.
        CallBackTool.RegisterIntCallBack("key", number);
        CallBackTool.DoIntCallBack("key", 1);
        // With no name given, the method returns one, and that is what takes the callback back
        // later.
        string first = CallBackTool.RegisterCallBack("key", (string text) => heard.Add(text));
        CallBackTool.RegisterCallBack("key", (string a, int b) => heard.Add(a + b), "pair");
        CallBackTool.DoCallBack("key", "one");
        CallBackTool.DoCallBack("key", "two", 2);
        // Both callbacks share a key, but the number of arguments decides which one runs, and the
        // one that does not fit is passed over without an error.
        Assert.Empty(_run.Errors);
        // The number of arguments fits here but the type does not: the failed cast is reported as
        // an error and the caller goes on. The int callback under the same key stays silent too.
        CallBackTool.DoCallBack("key", 3);
        Assert.Contains("InvalidCastException", Assert.Single(_run.Errors));
        CallBackTool.UnregisterCallBack("key", first);
        CallBackTool.UnregisterCallBack("key", "pair");
        CallBackTool.DoCallBack("key", "gone");
        CallBackTool.DoCallBack("key", "gone", 2);
        CallBackTool.DoJsonCallBack("text", new { a = 1 });
        Assert.Equal(["int 1", "one", "two2"], heard);
    }

    [Fact]
    public void A_stateful_button_plays_the_event_of_each_state_and_slides_from_where_it_stood()
    {
        var node = new Node(_canvas, "button") { LocalPosition = new(100, 50) };
        var shown = new Node(node, "shown") { Active = false };
        var button = new UGUIBtnEventCtrller(node)
        {
            OnPressDownEvent = Slide(new(0, -10), .2f),
            OnPressUpEvent = Slide(new(0, 0), 0),
            OnEnableEvent = new PressEventField { ActionEvent = new UIActionField { SetActiveObjects = { shown } } },
        };
        _run.Frames(2);
        button.ChangeState(UGUIBtnEventCtrller.BtnState.Disable, false);
        // A press on a disabled button must not play an event. Only the change back to PressUp
        // plays OnEnableEvent, which shows the node.
        button.OnPress(true);
        Assert.False(shown.Active);
        button.ChangeState(UGUIBtnEventCtrller.BtnState.PressUp, false);
        Assert.True(shown.Active);
        button.OnPress(true);
        _run.Frames(6);
        // Six frames are half of the .2 seconds, so the slide from 50 to 40 must be under way and
        // not yet over.
        Assert.InRange(node.LocalPosition.Y, 41, 49);
        _run.Seconds(.3f);
        Assert.Equal(new Vector2(100, 40), node.LocalPosition);
        button.OnPress(false);
        // Offsets count from the place where the button first stood, so an offset of 0 leads back
        // to 50 and not to the pressed 40. A duration of 0 applies it at once.
        Assert.Equal(new Vector2(100, 50), node.LocalPosition);

        PressEventField Slide(Vector2 to, float seconds) => new()
        {
            ActionEvent = new UIActionField { EnableOffset = true, Offset = { new UIOffsetField { Target = node, UseRelativeOffset = true, ToPos = to, MoveDuration = seconds } } },
        };
    }

    [Fact]
    public void A_number_runs_along_its_curve_and_a_new_run_ends_the_one_whose_key_it_knows()
    {
        float[] curve = [0, .5f, 1];
        var (stopped, told) = (new List<float>(), new List<float>());
        bool isDone = false;
        string key = LerpMethod.LerpValue(1, 0, 10, curve, stopped.Add, () => isDone = true, "");
        _run.Frames(6);
        // Passing the key of the first run ends it after 6 frames, at about 1 on its way to 10,
        // and its end callback is never called.
        LerpMethod.LerpValue(.3f, 10, 20, curve, told.Add, () => told.Add(-1), key);
        _run.Seconds(1);
        Assert.InRange(stopped[^1], 1, 2);
        Assert.False(isDone);
        Assert.Equal(10, told[0]);
        // The end value is told twice and then the end callback follows. Its -1 cannot be mistaken
        // for a value between 10 and 20.
        Assert.Equal([20, 20, -1], told[^3..]);
    }

    [Theory]
    [InlineData(500, 300, 40, 300)]
    [InlineData(700, 20, 1240, 40)]
    public void What_is_dragged_rests_at_the_nearer_side_and_stays_while_reels_turn(int toX, int toY, int restX, int restY)
    {
        var node = new Node(_canvas, "piggy").At(200, 300, 80, 80);
        _ = new Image(node, _run.World.Art.White) { Hit = true };
        _ = new Draggable(node) { targetRectTransform = node, mSizeForDrag = node };
        _run.Frames(2);
        Drag(toX, toY);
        var rest = _run.World.Order.OnScreen(node);
        // The node is 80 wide, so it rests 40 from a side: a drop at 500 goes left to 40, one at
        // 700 goes right to 1240. Height is kept unless the node would stick out, which turns 20
        // into 40.
        Assert.Equal(restX, rest.CenterX, 1f);
        Assert.Equal(restY, rest.CenterY, 1f);

        // After this notification the same gesture must leave the node exactly where it was.
        NotificationCenter.Notify(NotificationCenter.SPIN_BTN_STATE_CHANGED, 1);
        Drag(640, 360);
        Assert.Equal(rest, _run.World.Order.OnScreen(node));

        void Drag(float x, float y)
        {
            var at = _run.World.Order.OnScreen(node);
            // Takes the node at its centre, so that the point of release is also where the centre
            // is dropped.
            _run.World.Input.Put(new InputEvent(InputKind.Down, at.CenterX, at.CenterY));
            _run.World.Input.Put(new InputEvent(InputKind.Move, at.CenterX + 20, at.CenterY));
            _run.World.Input.Put(new InputEvent(InputKind.Move, x, y));
            _run.World.Input.Put(new InputEvent(InputKind.Up, x, y));
            _run.Seconds(.5f);
        }
    }

    [Fact]
    public void A_dialog_tells_its_owner_once_and_goes()
    {
        var told = new List<string>();
        var screen = new Node(_canvas, "dialog");
        var view = TipKit.Question(screen, "LEAVE?", "Really?", "YES", "NO");
        var tip = new CommonTipUI_TwoButtonWithTitle(screen) { textMessage = view.Message, antZoom = PanelKit.Zoom(screen) };
        _run.Frames(2);
        tip.Init();
        // The second Init must not attach the buttons again, or "ok" and "cancel" would each be
        // told twice.
        tip.Init();
        tip.SetDelegate(() => told.Add("ok"), () => told.Add("cancel"));
        // Keeps the dialog after OK, so that Cancel can be tried on the same one; Cancel still
        // removes it.
        tip.SetAutoDestroyAfterClickOK(false);
        view.Ok!.Invoke();
        _run.Seconds(.5f);
        Assert.True(screen.Exists());
        view.Cancel!.Invoke();
        _run.Seconds(.5f);
        Assert.False(screen.Exists());
        Assert.Equal(["ok", "cancel"], told);
    }

    [Fact]
    public void A_popup_closes_by_itself_and_gives_the_game_back()
    {
        var popup = new Node(_canvas, "popup");
        var zoom = new PopupZoomController(popup) { animator = PanelKit.Zoom(popup), zoomRectTransforms = [new Node(popup, "panel")], waitAutoCloseSeconds = 1 };
        _ = new PopupPauseController(popup);
        int closed = 0;
        zoom.onCloseEvent = () => closed++;
        _run.Frames(2);
        Assert.Equal(GamePauseSystem.ActType.HighLevel, GamePauseSystem.GetCurrentPauseInfo().PauseLevel);
        // Adds up the opening, the second of waiting and .6 seconds for the popup to close and be
        // removed.
        _run.Seconds(PanelKit.OpenSeconds + 1 + .6f);
        Assert.Equal((1, false, GamePauseSystem.ActType.LowLevel), (closed, popup.Exists(), GamePauseSystem.GetCurrentPauseInfo().PauseLevel));
    }

    [Fact]
    public void Dots_badges_and_backgrounds_take_their_places()
    {
        var dots = new DotController(new Node(_canvas, "dots")) { m_DotPrefab = new Template<Component>(node => new Image(node, node.World.Art.White)), m_DotGray = _run.World.Art["grey"], m_DotBright = _run.World.Art["bright"] };
        dots.SetTotalPageCount(4);
        dots.SetNextPage();
        // Dots stand 31 apart and centred on 0, so four of them begin at -1.5 times 31, which is
        // -46.5.
        Assert.Equal([-46.5f, -15.5f, 15.5f, 46.5f], dots.Node.Children.Select(dot => dot.LocalPosition.X));
        // One step after setting four pages lights the fourth dot, not the second.
        Assert.Equal(["grey", "grey", "grey", "bright"], dots.Node.FindAll<Image>().Select(dot => dot.Picture.Name));

        var badges = Enumerable.Range(0, 2).Select(i => new Node(_canvas, $"badge{i}") { Active = i == 0 }).ToList();
        var holder = new Node(_canvas, "switcher");
        var switcher = new UISwitcher(holder) { m_Items = badges, m_EasingScale = new EasingScale(holder), m_EasingTimer = new EasingTimer(holder), m_Interval = 1 };
        _run.Frames(2);
        switcher.StartMarquee();
        _run.Seconds(1.9f);
        Assert.Equal([false, true], badges.Select(badge => badge.Active));
        // At 3.9 seconds the first badge is back. Turns of exactly one second would have switched
        // three times by then and shown the second, so a turn lasts longer than m_Interval alone.
        _run.Seconds(2);
        Assert.Equal([true, false], badges.Select(badge => badge.Active));

        _run.World.Screen.Turn(Orientation.Portrait);
        _run.Frames(4);
        var picture = new Node(_canvas, "background") { SizeDelta = new(1280, 720) };
        _ = new ExpandScreen(picture);
        var text = new Node(_canvas, "text") { SizeDelta = new(200, 40) };
        _ = new Label(text, new TextLook(60)) { Text = "1,234,567,890" };
        _ = new BestFitText_UGUI(text) { m_bBestFit = true, m_bHorizontalOverflow = true, m_iMinSize = 10, m_iMaxSize = 60 };
        _run.Frames(2);
        var seen = picture.Size * picture.Scale;
        // In portrait the 1280 by 720 picture has to cover 720 by 1280; one unit is left for
        // rounding.
        Assert.True(seen.X >= 719 && seen.Y >= 1279, $"{seen} leaves a gap");
        var label = text.Get<Label>()!;
        // At size 60 the text is wider than its 200. The upper bound shows that it was shrunk to
        // fit, the lower one that it was not shrunk further than needed.
        Assert.InRange(label.PreferredWidth, 150, 200);
    }
}
