using System.Globalization;

namespace Kavora.Client;

/// <summary>Takes the place of the first scene for a developer: signs in through the quick login and goes straight to the lobby or a machine.</summary>
public static class QuickScene
{
    public const string Key = "QuickLoadingScene";

    public static Component Build(Node scene)
    {
        GameTool.SetScreenSetting();
        GameTool.SetSafeArea_Landscape();
        LobbyLoadingScene.Build(scene);
        var node = new Node(scene, "QuickLogin");
        return new QuickLogin(node)
        {
            dontDestroyPrefab = new Template<Component>(Lasting, DontDestroy.Key),
            addressableSystemPrefab = new Template<Component>(content => new AddressableSystem(content), "AddressableSystem"),
            quickLoadCatalog = new QuickLoadCatalog(node) { loadRemoteCatalog = true },
            quickLoadJs = new QuickLoadJs(node),
            serverIp = (QuickLogin.EnumServerIp)App.Profile.QuickLoginServer,
            localServerIpLastNumber = App.Profile.QuickLoginLastNumber,

            // Machines take for granted what has come with the lobby.
            onComplete = () => AddressableSystem.Instance!.LoadAsset<Template<Component>>(SceneFlow.LobbyScene).OnComplete(_ => GoOn()).ScheduleTask(),
        };
    }

    /// <summary>A reconnect runs the first scene, which must not build it again.</summary>
    private static Component Lasting(Node node)
    {
        GodSceneCreator.DontDestroy = node;
        return DontDestroy.Build(node);
    }

    private static void GoOn()
    {
        var manager = GameManager.Instance!;
        var link = manager.GetNetworkManager()!;
        if (!link.IsLoggedIn)
        {
            return;
        }

        link.OnLoginToLobby();
        if (int.TryParse(App.Profile.QuickStart.TrimStart('G', 'g'), CultureInfo.InvariantCulture, out int game))
        {
            manager.EnterGame(game, 0);
        }

        if (manager.State != SCENE_STATE.GAME_BUNDLE_LOADING)
        {
            manager.SetState(SCENE_STATE.GAME_LOBBY);
        }
    }
}
