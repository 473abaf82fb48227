/*
 * Checks the client's static helpers by their visible results, from number texts, weighted draws
 * and screen turns to notifications, stored settings, caches and build values. Each test gets a
 * ClientRun in its field, whose constructor puts the client's statics back, so nothing carries
 * over from the test before. Coroutines and component starts advance by the frames that a test
 * runs on it. The class stands in the collection "client" because those statics are shared.
 */
using System.Globalization;
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class AppToolTests : IDisposable
{
    private readonly ClientRun _run = new();

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// The rows fix how digits are dropped: 1299999 becomes 1.2M where rounding would give 1.3M,
    /// and -1.01 becomes -1.1 because the cut goes down, from -10.1 tenths to -11. The multiplier
    /// moves the point where short forms begin: with 10, 9000 is still written out and 10000 is the
    /// first to become 10K. Without trimming, the zeros of 1.00K stay.
    /// </summary>
    [Theory]
    [InlineData("999", 1, "N1", 1, true, "999")]
    [InlineData("1250", 1, "N1", 1, true, "1.2K")]
    [InlineData("1299999", 1, "N1", 1, true, "1.2M")]
    [InlineData("2500000000000000", 1, "N1", 1, true, "2.5Q")]
    [InlineData("1000", 1, "N2", 2, false, "1.00K")]
    [InlineData("9000", 10, "N0", 0, true, "9,000")]
    [InlineData("10000", 10, "N0", 0, true, "10K")]
    [InlineData("-1.01", 1, "", 1, true, "-1.1")]
    public void Amounts_are_short_on_every_machine(string amount, int multiplier, string format, int digits, bool trims, string text)
    {
        var before = CultureInfo.CurrentCulture;
        // Swapped separators expose any use of the machine's culture: 9,000 would come out as
        // 9.000 and 1.2K as 1,2K. The amount is parsed with the invariant culture, so only the
        // formatting is under test.
        CultureInfo.CurrentCulture = new CultureInfo("") { NumberFormat = new NumberFormatInfo { NumberGroupSeparator = ".", NumberDecimalSeparator = "," } };
        try
        {
            Assert.Equal(text, GameTool.CheckNumberShow(decimal.Parse(amount, CultureInfo.InvariantCulture), multiplier, format, digits, trims));
        }
        finally
        {
            // Restored even when the assertion fails, or later code on this thread would format
            // with the swapped separators.
            CultureInfo.CurrentCulture = before;
        }
    }

    [Fact]
    public void Heavier_numbers_come_more_often_and_weightless_ones_never()
    {
        // Weights 1 and 3 give about 100 and 300 of the 400 draws, a ratio near 3, and the range 2
        // to 4.5 leaves room for chance. Two distinct numbers mean that the 2, with weight 0, was
        // not drawn.
        var drawn = Enumerable.Range(0, 400).Select(_ => GameTool.GetNumberByWeight([1, 2, 3], [1, 0, 3], 0)).CountBy(number => number).ToDictionary();
        Assert.Equal(2, drawn.Count);
        Assert.InRange(drawn[3] / (float)drawn[1], 2, 4.5f);
        // With no weights there is nothing to draw, which is answered with -1 and not with an
        // exception.
        Assert.Equal(-1, GameTool.GetNumberByWeight([1], [], 0));
    }

    [Fact]
    public void The_screen_turns_by_itself_until_the_scripts_take_over()
    {
        GameTool.SetScreenSetting();
        // No script handler is set yet, so the coroutine turns the screen itself; the frames that
        // follow let it finish.
        CoroutineRunner.Run(GameTool.SetScreenInitialOrientationCs(Orientation.Portrait));
        _run.Frames(10);
        Assert.Equal((720, 1280), (GameTool.fScreenCurrentWidth, GameTool.fScreenCurrentHeight));
        Assert.True(GameTool.IsPortrait);
        CoroutineRunner.Run(GameTool.SetScreenInitialOrientationCs(Orientation.LandscapeLeft));
        _run.Frames(10);
        Assert.False(GameTool.IsPortrait);
        // A 4:3 window keeps the landscape width of 1280 and gets its height from the ratio: 1280
        // * 768 / 1024 = 960.
        _run.World.Screen.Look(1024, 768);
        Assert.Equal((1280, 960), (GameTool.fScreenCurrentWidth, GameTool.fScreenCurrentHeight));

        Orientation? asked = null;
        // Once this handler is set, the coroutine only passes the wish on. The screen therefore
        // stays in landscape although portrait was asked for.
        GameTool.SetScreenInitialOrientationTs = (orientation, _) => asked = orientation;
        CoroutineRunner.Run(GameTool.SetScreenInitialOrientationCs(Orientation.Portrait));
        _run.Frames(10);
        Assert.Equal(Orientation.Portrait, asked);
        Assert.False(_run.World.Screen.Upright);
    }

    [Fact]
    public void Announcements_reach_all_listeners_and_stay_readable()
    {
        var heard = new List<string>();
        void Later() => heard.Add("later");
        NotificationCenter.AddListener("name", value => heard.Add("value " + value));
        // Removes another listener in the middle of an announcement and then throws. Later is
        // still heard in the first round and is gone in the second, while the listener that takes
        // a value is reached both times.
        NotificationCenter.AddListener("name", () =>
        {
            NotificationCenter.RemoveListener("name", Later);
            throw new InvalidOperationException("first");
        });
        NotificationCenter.AddListener("name", Later);
        NotificationCenter.Notify("name", 5);
        NotificationCenter.Notify("name");
        Assert.Equal(["later", "value 5", "value "], heard);
        // The second announcement carried no value, and that replaces the 5 of the first.
        Assert.Null(NotificationCenter.LastValue("name"));
        NotificationCenter.Notify("nobody", "kept");
        Assert.Equal("kept", NotificationCenter.LastValue("nobody"));
        // One error for each of the two announcements, since the exception is logged and does not
        // reach the caller of Notify.
        Assert.Equal(2, _run.Errors.Count());
    }

    [Fact]
    public void Settings_are_in_their_file_at_once()
    {
        LocalStorage.SetBool("flag", true);
        LocalStorage.SetLong("long", -5_000_000_000);
        LocalStorage.SetString("text", "幸運", true);
        LocalStorage.SetInt("two", 2);
        // A second store opened on the same file sees only what is already on disk, so it proves
        // that no separate save is needed. A long is kept as text and a true as the number 1.
        var file = new KeyStore(Path.Combine(_run.Folder, "settings.json"), _run.World.Log);
        Assert.Equal(("-5000000000", 1), (file.GetString("long"), file.GetInt("flag")));
        // The stored 2 reads as false although the default is true: a default counts only when the
        // key is missing.
        Assert.Equal((-5_000_000_000, "幸運", false), (LocalStorage.GetLong("long"), LocalStorage.GetString("text", "", true), LocalStorage.GetBool("two", true)));
        // Unreadable values fall back quietly. The encoded text is no number and gives 0, and the
        // minus sign in "-5000000000" is outside the Base64 alphabet, so the default is returned.
        Assert.Equal((0, "no base64!", ""), (LocalStorage.GetLong("text"), LocalStorage.GetString("long", "no base64!", true), LocalStorage.GetLocalFlag("none")));
        Assert.Equal((null, "none"), (LocalStorage.GetString("none", null, true), LocalStorage.GetString(null, "none", true)));
    }

    [Fact]
    public void Small_tools_keep_their_promises()
    {
        Assert.Equal(BundleCatalog.VIP_PANEL, EnumExtension.GetBundleCatalog("VipPanel"));
        Assert.Equal(BundleCatalog.NONE, EnumExtension.GetBundleCatalog("nothing"));
        Assert.Equal("Popup_LuckyBingo_Shop", BundleCatalog.LUCKY_BINGO_SHOP_LANDSCAPE.GetDescription());

        List<int> list = [1, 2, 3];
        list.Move(0, 2);
        // Index 3 is past the end of three items, so this move changes nothing and the list stays
        // 2, 3, 1.
        list.Move(0, 3);
        int[] array = [1, 2, 3];
        array.Move(2, 0);
        Assert.Equal([2, 3, 1], list);
        Assert.Equal([3, 1, 2], array);

        // The long counts milliseconds from 1970, so 1000 is one second, in both directions.
        Assert.Equal(new DateTime(1970, 1, 1, 0, 0, 1), DateTimeConverter.ConvertLongToDateTime(1000));
        Assert.Equal(1000, DateTimeConverter.ConvertDataTimeToLong(new DateTime(1970, 1, 1, 0, 0, 1)));

        ObjectCache.AddCache("key", "first");
        // A second add under the same key keeps the first value but counts as one more user. It
        // therefore takes two removals before the key is gone.
        ObjectCache.AddCache("key", "second");
        ObjectCache.RemoveCache("key");
        Assert.Equal("first", ObjectCache.GetCache("key"));
        ObjectCache.RemoveCache("key");
        Assert.False(ObjectCache.ContainCache("key"));

        var top = _run.NewNode("top");
        Assert.Equal("/top/leaf", ObjectFinder.GetSceneObjectPath(new Node(top, "leaf")));
        top.DestroyNow();
        Assert.Equal("(obj is null)", ObjectFinder.GetSceneObjectPath(top));
    }

    [Theory]
    [InlineData("ChineseTraditional", "TW", true, false)]
    [InlineData("Portuguese", "EN", false, true)]
    public void Build_flags_and_values(string system, string language, bool android, bool editor)
    {
        // Starts the client's statics anew for this profile and system language, on top of the run
        // in the field. A language without texts of its own, here Portuguese, falls back to EN.
        using var run = new ClientRun(new BuildProfile { IsAndroid = android, IsEditor = editor }, system);
        Assert.Equal((language, android ? "Android" : "PC", editor), (GlobalValue.Language, NetworkConfig.Platform, GlobalDefine.IsTestEnvironment()));
        // Valid JSON that is not an object must leave the values empty and not throw.
        GlobalValue.SetupAppConfig("[1]");
        Assert.Equal("", GlobalValue.ClientVersion);
        GlobalValue.SetupAppConfig("{\"IP\": \"1.2.3.4\", \"ClientVersion\": 7}");
        // The number 7 is read as text, and the width has its default because the configuration
        // does not name it.
        Assert.Equal(("1.2.3.4", "7", 1280), (GlobalValue.LoginIP, GlobalValue.ClientVersion, GlobalValue.ScreenWidth));
        GlobalValue.LoginIP = "own";
        Assert.Equal("own", GlobalValue.LoginIP);
    }

    [Fact]
    public void Listeners_of_a_component_go_with_it()
    {
        var root = _run.NewNode();
        var network = new NetworkManager(new Node(root, "NetworkManager"));
        _ = new GameManager(root);
        // Gives the managers a frame to start before a component and a script rely on them.
        _run.Frames();
        var owner = new Owner(_run.NewNode());
        _run.Frames();
        var heard = new List<string>();
        var script = new BaseScript();
        script.ListenCommand(Ts.EnumRequestCmd.CommandGetTime, _ => heard.Add("replaced"));
        // Listening again to the same command replaces the earlier callback of this script, so
        // "replaced" is not heard.
        script.ListenCommand(Ts.EnumRequestCmd.CommandGetTime, reply => heard.Add("heard " + reply.OldResponseCmdInt));
        var message = new RequestResultInfo(null, 0, (int)Ts.EnumRequestCmd.CommandGetTime, System.Net.HttpStatusCode.OK, new ArrayBuffer(null));
        network.InvokeEventListeners(message);
        script.Destroy();
        // Sent once more after the script is destroyed; the single entry in the list shows that
        // its listener went with it.
        network.InvokeEventListeners(message);
        Assert.Equal(["heard 10014"], heard);

        owner.Node.DestroyNow();
        Assert.True(owner.IsDestroy);
    }

    private sealed class Owner(Node node) : BaseBehaviour(node);
}
