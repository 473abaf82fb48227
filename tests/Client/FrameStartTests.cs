/*
 * Lets the client start itself through ClientModule against running local servers and follows it
 * to the lobby. The ClientRun is told not to start anything, and the constructor records the name
 * of each file asked for over HTTP. ReachLobby compares these names with the expected road, and
 * Inventory shows whether reconnects leave anything behind.
 */
using Kavora.Client;
using Kavora.Cluster;
using Kavora.Host;

namespace Kavora.Tests.Client;

/// <summary>The client's own start against the real local servers.</summary>
[Collection("client")]
public sealed class FrameStartTests : IDisposable
{
    private readonly FrameServers _servers = new();
    private readonly ClientRun _run = new(starts: false);
    private readonly List<string> _asked = [];

    public FrameStartTests()
    {
        // Subscribed before the start, so the first request is recorded too. Only the part of the
        // file name before the first underscore is kept, which drops whatever varies behind it.
        _run.World.Http.Asked += question => _asked.Add(Path.GetFileName(question.Address.AbsolutePath).Split('_')[0]);
        var module = new ClientModule();
        module.Register(_run.World);
        module.Start(_run.World, new ClientStart { Server = _servers.Now.Assets });
    }

    private static SCENE_STATE? State => GameManager.Instance?.SceneStateController.CurrentState;

    /// <summary>
    /// The client goes first, while the servers it talks to are still there.
    /// </summary>
    public void Dispose()
    {
        _run.Dispose();
        _servers.Dispose();
    }

    [Fact]
    public void It_reaches_the_lobby_and_again_after_each_reconnect()
    {
        ReachLobby(["InputIpData.json", "is", "CsEntry.json", "JsEntry.json", "bundlejs", "catalog", "catalog"]);
        string first = Inventory();
        for (int round = 0; round < 3; round++)
        {
            // A reconnect asks for less than the first start: the script bundle is not fetched
            // again, and one catalog request is enough.
            GameManager.Instance!.Reconnect();
            Assert.Equal(SCENE_STATE.LOGO, State);
            ReachLobby(["InputIpData.json", "is", "CsEntry.json", "JsEntry.json", "catalog"]);
        }

        // Three rounds make a leak visible: a component or task left over from a reconnect changes
        // a count or adds a line.
        Assert.Equal(first, Inventory());
        Assert.Equal("", string.Join('\n', _run.Errors));
    }

    [Fact]
    public void A_failed_sign_in_leads_through_its_popup_to_the_lobby()
    {
        new SignInScreens().Register(_run.World);
        _servers.Now.Faults.On(Faults.Garbage, "/login");
        Button? ok = null;
        // The popup appears some frames after the spoiled answer, so the condition itself searches
        // and keeps the button it finds.
        _run.FramesUntil(() => (ok = GameTool.FindPopupCanvas()!.FindAll<Button>(false).Find(button => button.Name == "Button_Ok")) is not null);
        ok!.Invoke();
        _run.FramesUntil(() => CurtainController.EntireLoginProcessIsDone);
        Assert.True(PlayerData.Instance.MoneyNum > 0);
    }

    private void ReachLobby(string[] road)
    {
        _asked.Clear();
        _run.FramesUntil(() => State == SCENE_STATE.LOGIN);
        // Requests that begin with "client" are left out, and the comparison ends at the first
        // "MACHINE", so what is loaded later does not matter.
        Assert.Equal(road, _asked.Where(path => !path.StartsWith("client", StringComparison.Ordinal)).TakeWhile(path => path != "MACHINE"));
        Assert.Single(_run.World.Root.FindAll<AddressableSystem>());
        Assert.Single(_run.World.Root.FindAll<LoadingUI>());
        _run.FramesUntil(() => CurtainController.EntireLoginProcessIsDone);
        // Gives work that goes on after the login time to end, so that Inventory compares settled
        // states.
        _run.Seconds(30);
    }

    /// <summary>What lives and what runs.</summary>
    private string Inventory()
    {
        // Sorted lines of type names with their counts and of task titles, so two inventories can
        // be compared as text whatever the order in the tree.
        var nodes = _run.World.Root.FindAll<Component>().GroupBy(component => component.GetType().Name).Select(group => $"{group.Key} {group.Count()}");
        return string.Join('\n', nodes.Concat(_run.World.Tasks.Running.Select(task => task.Title)).Order());
    }
}
