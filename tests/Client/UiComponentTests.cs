/*
 * Tests interface components one at a time on a 100 by 100 box named "thing" that carries a white
 * image. The constructor builds that box in a fresh ClientRun for every test case, and Dispose
 * ends the run. A test attaches the component, lets frames or seconds pass through _run and then
 * reads the node, the image, the sound or the log. Time moves only through these calls, so their
 * order decides what a component has seen by the time it is checked.
 */
using System.Numerics;
using Kavora.Client;
using Kavora.Host;
using static Kavora.Client.IScreenSizeSettingBase;

namespace Kavora.Tests.Client;

/// <summary>The small components that have logic of their own; the others stand in <see cref="ComponentGallery"/>.</summary>
[Collection("client")]
public sealed class UiComponentTests : IDisposable
{
    /// <summary>
    /// Open scales from 0 to 1 in half a second, so a reversed play ends at 0; Shut has no track.
    /// </summary>
    private static readonly ClipSet Motions = new("popup", new Clip("Open", .5f, false, new Track("", Moves.Scale, (0, 0), (.5f, 1))), new Clip("Shut", .5f));

    private readonly ClientRun _run = new();
    private readonly Node _node;
    private readonly Image _image;

    public UiComponentTests()
    {
        _node = _run.World.NewCanvas("canvas").Attach().Box("thing", 0, 0, 100, 100);
        _image = new Image(_node, _run.World.Art.White) { Hit = true };
    }

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData("picture")]
    [InlineData("colour")]
    [InlineData("text")]
    public void A_button_looks_pressed_only_while_the_finger_is_down_and_on_it(string kind)
    {
        var (plain, pressed, text) = (_image.Picture, _run.World.Art["kit/button-green-pressed"], new Label(_node, Looks.Row));
        // A row changes just one of picture, image colour and label colour, which is why the check
        // below accepts a change in whichever it finds.
        Component look = kind switch
        {
            "picture" => new Button_Image(_node) { imgBtn = _image, spNormal = plain, spPressed = pressed },
            "colour" => new Button_ImgColor(_node) { imgBtn = _image, colorPressed = Color.Black },
            _ => new Button_TextColor(_node) { text = text },
        };
        _run.Frames();
        Action<PointerEvent> enter = ((IPointerEnter)look).OnPointerEnter;
        Action<PointerEvent>[] steps = [enter, ((IPointerDown)look).OnPointerDown, ((IPointerExit)look).OnPointerExit, enter, ((IPointerUp)look).OnPointerUp];
        Assert.True(_image.Hit);
        // Select is lazy, so the steps run in order while Assert.Equal walks the list: enter,
        // press, leave with the finger down, come back, release. Coming back without a new press
        // has to look pressed again.
        Assert.Equal([false, true, false, true, false], steps.Select(step =>
        {
            step(new PointerEvent());
            return _image.Picture != plain || _image.Color != Color.White || text.Color != Color.White;
        }));
    }

    [Theory]
    [InlineData(1, "Open", "Shut")]
    [InlineData(2, "Shut", "Shut")]
    public void What_a_click_has_opened_closes_by_itself_unless_a_second_click_has(int clicks, string first, string then)
    {
        var animator = new Animator(_node, Motions).On("open", "Open").On("!open", "Shut");
        var toggle = new ButtonSwitchAnimationController(_node) { animator = animator, autoClose = true, waitAutoCloseSeconds = 1 };
        _run.Frames();
        // Repeat yields the same toggle, so a row with 2 clicks opens and shuts it before any
        // frame runs.
        Enumerable.Repeat(toggle, clicks).ToList().ForEach(same => same.OnBtnClicked());
        Assert.Equal(first, animator.State);
        // This is longer than the one second of waitAutoCloseSeconds, so the single click has been
        // undone by now, while after two clicks the state must stay Shut.
        _run.Seconds(1.1f);
        Assert.Equal(then, animator.State);
    }

    [Theory]
    [InlineData(.9f, 0)]
    [InlineData(2.5f, 1)]
    public void A_long_press_tells_once(float held, int told)
    {
        int calls = 0;
        var press = new LongPress(_node) { HoldTime = 1, onLongClick = () => calls++ };
        press.OnPointerDown(new PointerEvent());
        // With HoldTime 1 a hold of .9 is too short, and 2.5 would fit the time twice, yet it may
        // tell only once.
        _run.Seconds(held);
        press.OnPointerUp(new PointerEvent());
        // Another second after the release shows that a press given up early is not counted late.
        _run.Seconds(1);
        Assert.Equal(told, calls);
    }

    /// <summary>
    /// The expected sizes follow from a 1280 by 720 layout that grows on one side. 2340 by 1080 is
    /// wider, so the height stays 720 and the width becomes 720 * 2340 / 1080 = 1560; 1024 by 768
    /// is narrower, so the width stays 1280 and the height becomes 960. The bars sit at half that
    /// height, 360 up or 480 down, and the stretch is 960 / 720 = 1.333. For "scale", 1280 over the
    /// original width of 640 gives 2.
    /// </summary>
    [Theory]
    [InlineData("fill", 2340, 1080, 1560, 720)]
    [InlineData("fill", 1024, 768, 1280, 960)]
    [InlineData("width only", 2340, 1080, 1560, 100)]
    [InlineData("stretch", 1024, 768, 1, 1.333f)]
    [InlineData("scale", 1280, 720, 2, 2)]
    [InlineData("top bar", 2340, 1080, 0, 360)]
    [InlineData("bottom bar", 1024, 768, 0, -480)]
    [InlineData("aside", 2560, 1080, 90, 0)]
    [InlineData("aside", 2240, 1080, 40, 0)]
    [InlineData("upright", 1280, 720, 5, 7)]
    [InlineData("no upright game", 1280, 720, 1, 1)]
    public void Objects_fit_themselves_to_the_screen(string kind, float width, float height, float x, float y)
    {
        // Called first, so that the row's own screen, set next, is what the fitters find.
        GameTool.SetScreenSetting();
        (GameTool.fScreenCurrentWidth, GameTool.fScreenCurrentHeight, GameTool.fScreenAspect_Landscape) = (width, height, width / height);
        GameTool.IsPortraitFuncTs = () => kind == "upright";
        _node.Position = default;
        (Component Fitter, Func<Vector2> Read) row = kind switch
        {
            "fill" => (new FillScreen(_node), () => _node.Size),
            "width only" => (new FillScreen_RectTransform(_node) { bFillHeight = false }, () => _node.Size),
            "stretch" => (new FillScreen_Transform(_node), () => _node.Scale),
            "scale" => (new FillScreen_Scale(_node) { screenType = ScreenType.Landscape_Match_Width, fTargetOriginalWidth = 640 }, () => _node.Scale),
            "aside" => (new UIPosition(_node) { m_fMinPosition = 10, m_fDistance = 60, m_fMaxPosition = 90 }, () => _node.Position),
            "upright" => (new RectTransformPostProcessController(_node) { verticalSizeDelta = new(5, 7) }, () => _node.Size),
            "no upright game" => (new FillStraightScaler(_node), () => _node.Scale),
            _ => (new BarPositionSet(_node) { bGroundBar = kind == "bottom bar" }, () => _node.Position),
        };
        _run.Frames(2);
        Assert.True(Vector2.Distance(new Vector2(x, y), row.Read()) < .01f, $"{row.Fitter} gives {row.Read()}");
    }

    [Fact]
    public void A_popup_plays_its_opening_backwards_once_and_takes_no_press_meanwhile()
    {
        int told = 0;
        // The button exists before FindAllButton runs, so the list handed to the reverse
        // controller contains it.
        var (button, buttons) = (new Button(_node), new PopupButtonController(_node));
        buttons.FindAllButton();
        var reverse = new PopupReverseController(_node)
        {
            animator = new Animator(_node, Motions, "Open"),
            buttonList = buttons.buttonList,
            autoPlayReverse = true,
            waitAutoPlayReverseSeconds = .3f,
            onReversedEvent = () => told++,
        };
        // The wait of .3 seconds for the automatic reverse is over by now, so the call below comes
        // on top of it, and told must still end at 1.
        _run.Seconds(.6f);
        reverse.PlayReverse();
        _run.Seconds(2);
        // The buttons stay locked even after the reverse has ended, until EnableAllButton is
        // called.
        Assert.Equal((1, 0f, false), (told, _node.Stretch.X, button.CanClick));
        buttons.EnableAllButton();
        Assert.True(button.CanClick);
    }

    [Fact]
    public void A_tree_changes_its_order_as_one_block_and_back()
    {
        var child = new Node(_node) { Order = 7 };
        var sorting = new SortingOrderController(_node);
        _node.Order = 3;
        // The orders 3 and 7 are taken as the defaults here, so both must be set before.
        sorting.FindAllReference();
        sorting.ChangeLowestSortingOrder(10);
        // Repeated to show that the value is a target and not a step: the lowest order 3 moves to
        // 10, the child keeps its distance of 4 and gets 14, and a second call adds nothing.
        sorting.ChangeLowestSortingOrder(10);
        Assert.Equal((10, 14), (_node.Order, child.Order));
        sorting.ResetSortingOrder();
        Assert.Equal((3, 7), (_node.Order, child.Order));
    }

    [Theory]
    [InlineData(SendField.SendValueType.Nothing, "nothing")]
    [InlineData(SendField.SendValueType.SelfGameObj, "object thing")]
    [InlineData(SendField.SendValueType.SelfGameObjName, "thing")]
    [InlineData(SendField.SendValueType.AssignString, "given")]
    public void A_message_finds_the_method_that_takes_its_value(SendField.SendValueType type, string heard)
    {
        var receiver = new Receiver(_run.NewNode());
        // Receiver sits on a node of its own, while the image passed to Exe sits on "thing". That
        // the rows hear "thing" shows that the sender's node is meant and not the receiver's.
        new SendField(receiver.Node, type, nameof(Receiver.Hear)) { Enable = true, AssignString = "given" }.Exe(_image, []);
        Assert.Equal(heard, receiver.Heard);
    }

    /// <summary>
    /// With iPoint 2 the digits are cut and not rounded, so 1234.5678 gives .56. Decimals that are
    /// only zeros vanish, and with them the comma. An iNumLength of 5 has no room for 1,234.56, so
    /// that row falls back to 1234.
    /// </summary>
    [Theory]
    [InlineData("1234.5678", -1, "1,234.56")]
    [InlineData("1234.00", -1, "1234")]
    [InlineData("1234.05", -1, "1,234.05")]
    [InlineData("1234.56", 5, "1234")]
    public void A_number_keeps_the_decimal_places_that_it_needs(string number, int longest, string shown) =>
        Assert.Equal(shown, new NumberAnimation_UGUI_Num(_node) { iPoint = 2, iNumLength = longest }.GetNumAbbreviation(number));

    [Fact]
    public void Probes_write_to_the_log()
    {
        _ = new CheckImage(_node) { image = _image };
        _ = new CoroutoineSample(_node) { coroutineScheduler = new CoroutineScheduler(_node) };
        // These frames let CheckImage report the first state before the image is switched off;
        // otherwise the log would lack the True line.
        _run.Frames(3);
        _image.Enabled = false;
        _run.Seconds(2.1f);
        // TakeLast also fixes the order: the change is logged before the delayed message, and
        // nothing follows it.
        Assert.Equal(
            ["[TEST] image enabled init is True", "[TEST] image enabled change to False", "DelayShowMessage~~~~~"],
            _run.Log.TakeLast(3).Select(entry => entry.Text));
    }

    [Fact]
    public void A_screen_with_the_stage_silences_the_others_and_music_fades_by_task()
    {
        _ = new CoroutineRunner(_run.NewNode());
        // Has to come before the lobby is made, as it decides whether the music starts when that
        // component wakes.
        SoundSys_Lobby.MuteLobbyMusicWhenAwake();
        var lobby = new SoundSys_Lobby(_run.NewNode());
        var music = lobby.lobbyMusicAudioSourceCtrl.audioSource!;
        music.Loop = true;
        var coins = new SoundSys_CoinCollectSys(_run.NewNode());
        _run.Frames(3);
        Assert.False(music.IsPlaying);
        lobby.GetFadeInBGMTask(0, .5f).Start();
        // This controller takes the stage while the fade runs. The music is muted but its volume
        // still climbs to 1, so muting and fading do not disturb each other, and the coin sounds
        // stay audible.
        _ = new SoundSystemController(_node) { soundSystemBase = new SoundSystemBase(_node) };
        _run.Seconds(.6f);
        Assert.Equal((true, 1f, true), (music.IsPlaying, music.Volume, music.Mute));
        Assert.DoesNotContain(coins.listAudioSourceCtrl_Sound, entry => entry.Source.Mute);
        // Destroying the node takes the controller with it, which lifts the mute; the task after
        // it then lowers the volume only.
        _node.Destroy();
        lobby.GetMuteAllMusicTask().Start();
        _run.Seconds(.6f);
        Assert.Equal((0f, false), (music.Volume, music.Mute));
    }

    [Fact]
    public void The_lobby_music_goes_on_after_a_screen_that_held_everything()
    {
        var music = new SoundSys_Lobby(_run.NewNode()).lobbyMusicAudioSourceCtrl.Source;
        _run.Frames(3);
        GamePauseSystem.SetActType("screen", GamePauseSystem.ActType.HighLevel, true);
        Assert.True(music.IsPaused);
        GamePauseSystem.PopActType();
        Assert.True(music.IsPlaying);
    }

    /// <summary>
    /// Nothing is written at .3 and .7 seconds. Later the sign appears, its dots change with time,
    /// and the hollow mask at 1.2 seconds has a BACK label too, which the concatenation puts right
    /// behind it.
    /// </summary>
    [Theory]
    [InlineData(true, .7f, "")]
    [InlineData(false, .3f, "")]
    [InlineData(false, .95f, "Loading..")]
    [InlineData(true, 1.2f, "Loading.BACK")]
    public void A_mask_that_darkens_shows_that_something_is_at_work(bool isHollow, float seconds, string sign)
    {
        PopupLayers.Install();
        var mask = GameTool.NewMask("test", isHollow)!.SceneObject!;
        _run.Seconds(seconds);
        Assert.Equal(sign, string.Concat(mask.FindAll<Label>(false).Select(label => label.Text)));
        Assert.True(Vector2.Distance(_run.World.Screen.Size, mask.Size) < .01f);
    }

    /// <summary>
    /// Its three Hear overloads differ only in their parameter, so Heard tells which one the
    /// message reached.
    /// </summary>
    private sealed class Receiver(Node node) : Component(node)
    {
        public string Heard { get; private set; } = "";

        public void Hear() => Heard = "nothing";

        public void Hear(string text) => Heard = text;

        public void Hear(Node sender) => Heard = "object " + sender.Name;
    }
}
