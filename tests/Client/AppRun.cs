using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

/// <summary>The whole client, started as the program starts it, against the local servers.</summary>
internal sealed class AppRun : IDisposable
{
    public AppRun(bool testMode = false)
    {
        Servers = new AppServers(testMode);
        Client.World.Http.Asked += question => Asked.Add(Path.GetFileName(question.Address.AbsolutePath).Split('_')[0]);
        Module.Register(Client.World);
        new SignInScreens().Register(Client.World);
        new LobbyScreens().Register(Client.World);
        new MissionScreens().Register(Client.World);
    }

    public AppServers Servers { get; }

    public ClientRun Client { get; } = new(starts: false);

    /// <summary>The beginnings of the files and requests that were asked for.</summary>
    public List<string> Asked { get; } = [];

    public static SCENE_STATE? State => GameManager.Instance?.State;

    /// <summary>Something tells the player that the client is trying again.</summary>
    public bool SaysThatItRetries => Client.World.Root.Find<MsgNetworkAutoRetry>() is { } view && (view.firstView.IsShown || view.nextView.IsShown);

    private ClientModule Module { get; } = new();

    public void Start(string? settings = null) =>
        Module.Start(Client.World, new ClientStart { Server = Servers.Now.Assets, StorageKey = Servers.Now.StorageKey, Settings = settings });

    public void ReachLobby() => Client.FramesUntil(() => CurtainController.EntireLoginProcessIsDone);

    public void Dispose()
    {
        Client.Dispose();
        Servers.Dispose();
    }
}
