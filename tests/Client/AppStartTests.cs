/*
 * Drives the whole client against local servers, from its first scene to the lobby, and checks
 * that reconnects, failures and kept settings leave it in order. AppRun starts the program and
 * records what it asks for, and the tests run frames until a SCENE_STATE, a button or the end of
 * the login turns up. ReachLobby compares the requests of one start with an expected road, and
 * Inventory makes a text of all that lives and runs, so that two moments can be compared. Servers
 * and client are new for each test, but the client's managers are static, as GameManager.Instance
 * is.
 */
using Kavora.Client;
using Kavora.Cluster;
using Kavora.Host;

namespace Kavora.Tests.Client;

/// <summary>From the first scene to the lobby.</summary>
[Collection("client")]
public sealed class AppStartTests : IDisposable
{
    private readonly AppRun _run = new();

    public void Dispose() => _run.Dispose();

    [Fact]
    public void It_reaches_the_lobby_and_again_after_each_reconnect()
    {
        _run.Start();
        ReachLobby(["InputIpData.json", "is", "CsEntry.json", "JsEntry.json", "bundlejs", "catalog", "catalog"]);

        // The canvas of the masks comes with the first of them.
        GameTool.DestroyMask(GameTool.NewMask("", true));
        _run.Client.Frames(1);
        // The measure for the three rounds below: after each reconnect the same components and
        // tasks must be there, none left over and none missing.
        string first = Inventory();
        for (int round = 0; round < 3; round++)
        {
            GameManager.Instance!.Reconnect();
            // No frame has run since Reconnect, so it must change the state and put all buttons
            // out of reach before it returns.
            Assert.Equal(SCENE_STATE.LOGO, AppRun.State);
            Assert.DoesNotContain(_run.Client.World.Root.FindAll<Button>(false), static button => button.IsInReach);
            // Shorter than the first road: the script archive is not fetched again, and one
            // catalogue file is asked for instead of two.
            ReachLobby(["InputIpData.json", "is", "CsEntry.json", "JsEntry.json", "catalog"]);
        }

        Assert.Equal(first, Inventory());
        Assert.Equal("", string.Join('\n', _run.Client.Errors));
    }

    [Fact]
    public void A_reconnect_at_any_moment_of_the_start_leads_to_one_lobby()
    {
        _run.Start();
        _run.Client.FramesUntil(() => GameManager.Instance is not null);
        int opened = 0;
        _run.Client.World.Scenes.Loaded += key => opened += key == "LobbyScene" ? 1 : 0;
        // Fifteen reconnects, after 1, 5, 9 and so on up to 57 frames, so that each cuts the start
        // off at another point.
        for (int frames = 1; frames < 60; frames += 4)
        {
            _run.Client.Frames(frames);
            GameManager.Instance!.Reconnect();
            // Lobbies opened before this reconnect do not count, so after the last one exactly one
            // may follow.
            opened = 0;
        }

        // Also while the lobby's own scene is on its way, which must not take the place of the first one.
        for (int frames = 0; frames < 12; frames++)
        {
            _run.Client.FramesUntil(() => AppRun.State == SCENE_STATE.GAME_LOBBY);
            _run.Client.Frames(frames);
            GameManager.Instance!.Reconnect();
            opened = 0;
        }

        _run.ReachLobby();
        // Gives a scene load left over from an earlier start the time to turn up and be counted.
        _run.Client.Seconds(20);
        Assert.Equal(1, opened);
        Assert.Equal(SCENE_STATE.GAME_LOBBY, AppRun.State);
        Assert.Equal("", string.Join('\n', _run.Client.Errors));
    }

    [Fact]
    public void Every_switch_of_the_settings_is_found_as_it_was_left()
    {
        string kept;
        string[] left;
        // The block ends this client before the next one is made, and the settings file is read
        // while its folder still exists.
        using (var before = new AppRun())
        {
            before.Start();
            before.ReachLobby();
            string[] first = Switches(before, press: false);
            left = Switches(before, press: true);
            Assert.All(first.Zip(left), state => Assert.NotEqual(state.First, state.Second));
            kept = File.ReadAllText(Path.Combine(before.Client.Folder, "settings.json"));
        }

        using var next = new AppRun();
        // Must be in place before Start, so that the new client finds the settings as the old one
        // left them.
        File.WriteAllText(Path.Combine(next.Client.Folder, "settings.json"), kept);
        next.Start();
        next.ReachLobby();
        Assert.Equal(left, Switches(next, press: false));

        // Makes a settings panel of its own, reads each switch from the name of its picture and
        // removes the panel again. With press, each switch is pressed once before the reading.
        static string[] Switches(AppRun run, bool press)
        {
            var panel = run.Client.World.Scenes.Make("SettingPanel_Landscape", run.Client.World.NewCanvas("canvas").Attach()).Node;
            run.Client.Seconds(1);
            // The switches are known by their pictures; the button that works one is the nearest
            // above it in the tree.
            var switches = panel.FindAll<Image>().FindAll(image => image.Picture.Name.StartsWith("kit/switch-", StringComparison.Ordinal));
            switches.FindAll(_ => press).ForEach(image => image.Node.Up<Button>()!.Invoke());
            // Read without a frame in between, so a press has to change the picture at once.
            string[] states = [.. switches.Select(image => image.Picture.Name)];
            panel.Destroy();
            return states;
        }
    }

    [Fact]
    public void A_failure_is_reported_once_a_minute_and_tells_no_secret()
    {
        _run.Start();
        _run.ReachLobby();
        var broken = new Broken(_run.Client.NewNode());
        // A rejected promise that no script handles must reach the log collector just as an error
        // of the program does.
        HotfixManager.JsEnv!.Eval("(async () => { throw new Error('lost promise'); })()");
        _run.Client.Seconds(30);
        Assert.Single(Reports("never works"));
        Assert.Single(Reports("lost promise"));
        _run.Client.Seconds(60);
        // The component fails in each frame for 90 seconds in all. One report a minute makes two;
        // a third would be due only after 120.
        Assert.Equal(2, Reports("never works").Count());
        broken.Node.Destroy();

        string token = GameManager.Instance!.GetNetworkManager()!.mAccessToken!;
        // Makes sure that there is a real token to look for; a very short one could turn up in a
        // log by chance.
        Assert.True(token.Length > 8);
        Assert.DoesNotContain(token, _run.Servers.Log);
        Assert.DoesNotContain(_run.Client.Log, entry => entry.Text.Contains(token));
    }

    /// <summary>
    /// Log is read when this is called, so the result shows that moment and has to be asked for
    /// again after more time has run.
    /// </summary>
    private IEnumerable<string> Reports(string text) => _run.Servers.Log.Split('\n').Where(line => line.Contains("client error") && line.Contains(text));

    [Theory]
    [InlineData("/login", Faults.Refused)]
    [InlineData("/lobby/ADVERTISEMENT_LIST", Faults.Expired)]
    [InlineData("/lobby/LUCKY_SPIN_ENTRY", Faults.Expired)]
    public void A_failed_sign_in_leads_through_its_popup_to_the_lobby(string step, string fault)
    {
        _run.Servers.Now.Faults.On(fault, step);
        _run.Start();
        Button? ok = null;
        // The condition also keeps the button it finds, so that it can be pressed below.
        _run.Client.FramesUntil(() => (ok = GameTool.FindPopupCanvas()!.FindAll<Button>(false).Find(button => button.Name == "Button_Ok")) is not null);
        // Leaves the sign-in screen in the middle of another step, to show that the new start puts
        // the progress display back in full view.
        LoginUIManager.Instance?.ShowUI(LoginUIManager.SHOW.FB_CONNECTING);
        ok!.Invoke();
        // LOGO is awaited first so that the LOGIN after it belongs to the new start and not to the
        // failed one.
        _run.Client.FramesUntil(() => AppRun.State == SCENE_STATE.LOGO);
        _run.Client.FramesUntil(() => AppRun.State == SCENE_STATE.LOGIN);
        var screen = GodSceneCreator.ProgressBar!;
        Assert.Equal((true, 1, 1), (screen.Node.IsShown, screen.m_progressbarUI.canvasGroup.Alpha, screen.m_InfoText.Node.Alpha));
        _run.ReachLobby();
        Assert.True(PlayerData.Instance.MoneyNum > 0);
    }

    [Fact]
    public void A_machine_that_cannot_be_built_ends_in_the_popup_and_is_tried_no_more()
    {
        int tries = 0;
        // Counts the attempts to build the machine and lets each of them fail.
        _run.Client.World.Scenes.Register(MachineScenes.KeyOf("G001"), _ => throw new InvalidOperationException($"attempt {++tries}"));
        _run.Start();
        _run.ReachLobby();
        SceneFlow.EnterGame(1, 0);
        Button? ok = null;
        _run.Client.FramesUntil(() => (ok = GameTool.FindPopupCanvas()!.FindAll<Button>(false).Find(button => button.Name == "Button_Ok")) is not null);
        Assert.Contains(GameTool.FindPopupCanvas()!.FindAll<Label>(false), label => label.Text.StartsWith("CAA002", StringComparison.Ordinal));
        ok!.Invoke();
        _run.ReachLobby();
        _run.Client.Seconds(10);
        // Five attempts in all: neither the press of OK nor the ten seconds in the lobby add a
        // sixth.
        Assert.Equal((5, "LobbyScene"), (tries, _run.Client.World.Scenes.CurrentName));
        Assert.Null(_run.Client.World.Root.Find<GameLoading>());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_lobby_sends_on_to_a_new_machine_once_it_is_seen_and_keeps_a_player_whom_that_one_refuses(bool isOpen)
    {
        if (isOpen)
        {
            // A bare label is enough of a scene for the machine to count as there. Without this
            // registration the lobby has to keep the player.
            _run.Client.World.Scenes.Register(MachineScenes.KeyOf("G001"), static node => new Label(node, new TextLook(20)));
        }

        _run.Start();
        _run.Client.FramesUntil(() => AppRun.State == SCENE_STATE.GAME_LOBBY);
        var manager = GameManager.Instance!;
        // Set after the lobby state has begun but before the login process is done, so the move to
        // the machine can wait for the end of that process.
        manager.ShowNewGame4BetID = 1;
        _run.Client.FramesUntil(() => CurtainController.EntireLoginProcessIsDone);
        _run.Client.Frames(2);
        Assert.Equal(isOpen ? SCENE_STATE.GAME_BUNDLE_LOADING : SCENE_STATE.GAME_LOBBY, AppRun.State);
        // The curtain and the cover over the lobby stay only if the player is leaving; left in
        // place otherwise, they would block a lobby that is still in use.
        Assert.Equal(isOpen, manager.CurtainController.curtainControllerGO.Active);
        Assert.Equal(isOpen, LobbyEventManager.Instance!.imgCoverRaycast.Enabled);
    }

    /// <summary>
    /// Call it right after Start or Reconnect, before any frame runs: it empties the list of
    /// requests first, so earlier ones would be lost from the road.
    /// </summary>
    private void ReachLobby(string[] road)
    {
        _run.Asked.Clear();
        _run.Client.FramesUntil(() => AppRun.State == SCENE_STATE.LOGIN);
        // Requests whose names begin with "client" are left out, and the comparison ends at the
        // first MACHINE request, so later traffic does not matter.
        Assert.Equal(road, _run.Asked.Where(path => !path.StartsWith("client", StringComparison.Ordinal)).TakeWhile(path => path != "MACHINE"));
        Assert.Single(_run.Client.World.Root.FindAll<AddressableSystem>());
        Assert.Single(_run.Client.World.Root.FindAll<LoadingUI>());
        _run.ReachLobby();
        // Lets passing tasks and effects end, so that the inventory shows only what lasts.
        _run.Client.Seconds(30);
    }

    /// <summary>What lives and what runs.</summary>
    private string Inventory()
    {
        var world = _run.Client.World;
        var alive = world.Root.FindAll<Component>().GroupBy(component => component.GetType().Name).Select(group => $"{group.Key} {group.Count()}");
        // One line for each component type with its number, such as "Button 3" for three buttons,
        // and one for each running task. Sorting makes the text independent of the order in which
        // things were made.
        return string.Join('\n', alive.Concat(world.Tasks.Running.Select(task => task.Title)).Order());
    }

    private sealed class Broken(Node node) : Component(node)
    {
        /// <summary>
        /// Logs the error instead of throwing it, with the same message each time, so that the
        /// reports can be recognised as one.
        /// </summary>
        protected override void OnFrame() => World.Log.Exception(new InvalidOperationException("never works"));
    }
}
