/*
 * Clicks buttons, scrolls a long list and runs count-downs in a ClientRun, then checks what a
 * player would see. xUnit builds a new object for each case, so a case has its own run and canvas
 * until Dispose ends them. Cases build elements, advance frames, give input or a target, advance
 * again and assert. The "client" collection keeps its classes from running side by side, which
 * matters because statics such as LanguageManager are set here.
 */
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class UiInputTests : IDisposable
{
    private readonly ClientRun _run = new();
    private readonly Node _canvas;

    public UiInputTests() => _canvas = _run.World.NewCanvas("canvas", _run.World.Scenes.Current).Attach();

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_locked_button_hears_one_of_two_quick_clicks_and_answers_in_the_frame(bool shows)
    {
        int clicks = 0;
        var button = NewButton();
        button.AddClick(() => clicks++);
        _ = new ButtonUnrepeateClick(button.Node) { showInteractableAction = shows };
        var scaler = new ButtonScaler(button.Node) { attachButton = button };
        _run.Frames(2);
        _run.World.Input.Click(button.Node);
        _run.Frames();
        Assert.Equal(1, clicks);
        // Only one frame after the first click, this one is swallowed. Another .6 seconds later
        // the lock is over, so the third click brings the count to 2.
        _run.World.Input.Click(button.Node);
        _run.Seconds(.6f);
        Assert.Equal(1, clicks);
        _run.World.Input.Click(button.Node);
        _run.Seconds(1);
        Assert.Equal((2, 1f), (clicks, scaler.Node.Scale.X));
    }

    [Fact]
    public void A_click_passes_to_one_element_beneath_and_a_failing_one_does_not_end_passing()
    {
        int under = 0;
        var lowest = NewButton();
        // Worth 100, so that a click passed down too far cannot hide in the expected total of 1.
        lowest.AddClick(() => under += 100);
        var beneath = NewButton();
        beneath.AddClick(() => throw new InvalidOperationException("as it happens"));
        beneath.AddClick(() => under++);
        var top = NewButton();
        _ = new PassEvent(top.Node) { m_bPassOne = true };
        _run.Frames(2);
        _run.World.Input.Click(top.Node);
        _run.Frames();
        beneath.RemoveAllClicks();
        beneath.AddClick(() => under++);
        _run.World.Input.Click(top.Node);
        _run.Frames();
        Assert.Equal(1, under);
    }

    [Fact]
    public void A_thousand_rows_of_two_kinds_scroll_with_few_items_and_without_gaps()
    {
        var view = new Node(_canvas, "list").At(0, 0, 400, 300);
        var list = new ReuseScrollView(view) { spacing = 10 };
        int made = 0;
        var low = Row(100);
        var high = Row(160);
        // Rows 0, 3, 6 and so on are 160 high and the others 100, so both sizes have to be placed
        // and reused side by side.
        list.SetReuseItemData([.. Enumerable.Range(0, 1000).Select(i => new ReuseItemData(i % 3 == 0 ? 1 : 0, i % 3 == 0 ? high : low))]);
        list.SetItemUpdataAction(static _ => { });
        _run.Frames(2);
        list.BuildContent();
        foreach (int target in (int[])[3, 500, 497, 999, 0, 40])
        {
            list.Navigate(target, target == 497 ? .3f : 0);
            _run.Seconds(.5f);
            var items = list.GetItemsLinkedListByList();
            Assert.Contains(items, item => item.dataIndex == target);
            Assert.InRange(items.Count, 2, 6);
            Assert.All(items.Zip(items.Skip(1)), pair => Assert.Equal(10, pair.First.Bottom - pair.Second.Top, .1f));
            Assert.Equal(400, items[0].rectTransform.Size.X);
        }

        // Counts builds of both kinds over all six jumps: at most 16 for 1000 rows proves reuse.
        Assert.InRange(made, 4, 16);

        Template<Component> Row(float height) => new(node =>
        {
            node.SizeDelta = new(100, height);
            made++;
            return new ReuseItem(node);
        });
    }

    /// <summary>Left of an end, in seconds, as each count-down writes it.</summary>
    [Theory]
    [InlineData(0, "00:00:00", "00:00:00", "00:00:00LEFT")]
    [InlineData(3725, "01:02:05", "01:02:05", "01:02:05LEFT")]
    [InlineData(86400, "1 day", "24:00:00", "24:00:00LEFT")]
    [InlineData(90000, "1 day", "1\u2009DAYS", "1 DAY LEFT")]
    [InlineData(266400, "3 days", "3\u2009DAYS", "3 DAYS LEFT")]
    public void Times_left_read_as_players_expect(int left, string onceASecond, string everyFrame, string weekly)
    {
        LanguageManager.SetupLanguage("TIME_DAY_5\t\t\t{0} day\nTIME_DAY_6\t\t\t{0} days");
        // The end is cut to whole seconds. Starting in the first half of a second leaves room for
        // the frames below; otherwise 01:02:05 could already read 01:02:04.
        _run.FramesUntil(() => _run.World.Now.Millisecond < 500);
        long end = _run.World.Now.ToUnixTimeSeconds() + left;
        int ups = 0;
        var slow = new CountDownTimer(_run.NewNode()) { entireTextFormat = "" };
        slow.OnTimeUp += () => ups++;
        var fast = new UICountDown(_run.NewNode()) { mDay = true };
        fast.vText = new Label(fast.Node, new TextLook(20));
        _run.Frames();
        slow.SetEndTimestamp(end);
        slow.StartCountDown();
        fast.SetEndTime(end);
        _run.Frames();
        // At exactly 86400 only the first text turns to days. At 266400, which is 3 days and 2
        // hours, all three drop the hours.
        Assert.Equal((onceASecond, everyFrame, weekly), (slow.Node.Get<Label>()!.Text, fast.vText.Text, UICountDownController.GetWeeklyTimerString(left)));
        Assert.Equal(left == 0 ? 1 : 0, ups);
    }

    /// <summary>
    /// Gives the same rectangle to all buttons, so one click point lies within the whole stack.
    /// </summary>
    private Button NewButton()
    {
        var node = new Node(_canvas, "button").At(100, 100, 200, 80);
        return new Button(node, new Image(node, _run.World.Art.White));
    }
}
