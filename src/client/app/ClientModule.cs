namespace Kavora.Client;

/// <summary>Makes the client's screens known by key, and begins the game.</summary>
public sealed class ClientModule : IClientEntry
{
    public IClientView View { get; } = new ClientView();

    public void Register(World world)
    {
        world.Scenes.Register(GodScene.Key, GodScene.Build);
        world.Scenes.Register(DontDestroy.Key, DontDestroy.Build);
        world.Scenes.Register("LobbyLoadingScene", LobbyLoadingScene.Build);
        FallbackScreen.Serve(world);
    }

    public void Prepare(World world)
    {
        App.Begin(world);
        LanguageManager.ResetLanguageInEditor();
        PopupLayers.Install();
    }

    public void Start(World world, ClientStart start)
    {
        string root = start.Server.AbsoluteUri.TrimEnd('/');
        App.Begin(world, new BuildProfile
        {
            TurnsMachinesUpright = start.Upright,
            Deployment = new Deployment
            {
                DefaultAssetRootUrl = root + "/",
                DefaultGatewayHost = start.Server.Authority,
                InternalTesterLogUrl = root,
                GatewayPublicKey = start.ServerKey ?? "",
                LegalPageUrl = root + "/legal",
            },
        });
        PopupLayers.Install();
        world.Scenes.Load(GodScene.Key);
    }
}
