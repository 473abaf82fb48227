using Kavora.Client;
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
        _run.World.Http.Asked += question => _asked.Add(Path.GetFileName(question.Address.AbsolutePath).Split('_')[0]);
        var module = new ClientModule();
        module.Register(_run.World);
        module.Start(_run.World, new ClientStart { Server = _servers.Now.Assets });
    }

    private static SCENE_STATE? State => GameManager.Instance?.SceneStateController.CurrentState;

    public void Dispose()
    {
        _run.Dispose();
        _servers.Dispose();
    }

    [Fact]
    public void It_reaches_the_scripts_and_again_after_each_reconnect()
    {
        _run.FramesUntil(() => State == SCENE_STATE.LOGIN);
        Assert.Equal(["InputIpData.json", "is", "CsEntry.json", "JsEntry.json", "bundlejs", "catalog", "catalog"], Road());

        int lasting = 0;
        int tasks = 0;
        for (int round = 0; round < 3; round++)
        {
            _asked.Clear();
            GameManager.Instance!.Reconnect();
            Assert.Equal(SCENE_STATE.LOGO, State);
            _run.FramesUntil(() => State == SCENE_STATE.LOGIN);
            _run.Seconds(1);
            Assert.Equal(["InputIpData.json", "is", "CsEntry.json", "JsEntry.json", "catalog"], Road());
            Assert.Single(_run.World.Root.FindAll<AddressableSystem>());
            Assert.Single(_run.World.Root.FindAll<LoadingUI>());
            if (round == 0)
            {
                lasting = Count(_run.World.Root);
                tasks = _run.World.Tasks.Running.Count();
            }
        }

        Assert.Equal(lasting, Count(_run.World.Root));
        Assert.Equal(tasks, _run.World.Tasks.Running.Count());
        Assert.Equal("", string.Join('\n', _run.Errors));
    }

    private string[] Road() => [.. _asked.Where(path => !path.StartsWith("client", StringComparison.Ordinal))];

    private static int Count(Node node) => 1 + node.Children.Sum(Count);
}
