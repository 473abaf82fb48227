/*
 * Starts the client for its host: it makes the scenes known by key, sets the language and begins
 * the app with a profile built from the start options. The steps build on one another: Register
 * must have run before Start loads a scene by its key, and Start hands App the profile before it
 * reads App.Profile to pick that scene.
 */
using System.Text.Json;
using Kavora.Protocol;

[assembly: ClientModules(
    typeof(Kavora.Client.ClientModule),
    typeof(Kavora.Client.SignInScreens),
    typeof(Kavora.Client.LobbyScreens),
    typeof(Kavora.Client.FeatureScreens),
    typeof(Kavora.Client.MissionScreens),
    typeof(Kavora.Client.OfferScreens),
    typeof(Kavora.Client.KitScreens))]

namespace Kavora.Client;

/// <summary>Makes the client's screens known by key, and begins the game.</summary>
public sealed class ClientModule : IClientEntry
{
    /// <summary>The modules are made while the window still opens.</summary>
    public ClientModule()
    {
        ScriptWarmUp.Begin();
        OwnAddress.Look();
    }

    /// <summary>
    /// Made before the constructor's body runs. ClientView looks the game up at each call, so it
    /// can exist before there is one.
    /// </summary>
    public IClientView View { get; } = new ClientView();

    public void Register(World world)
    {
        world.Scenes.Register(App.FirstScene, GodScene.Build);
        world.Scenes.Register(DontDestroy.Key, DontDestroy.Build);
        world.Scenes.Register(QuickScene.Key, QuickScene.Build);
        world.Scenes.Register("LobbyLoadingScene", LobbyLoadingScene.Build);
        world.Scenes.Register("LobbyScene", LobbyHall.Build);
        world.Scenes.Register("Msg_App_Quit", QuitTip);
        // The lambda asks for the orientation when the view is built, not when it is registered.
        world.Scenes.Register("DebugView", node => new DebugView(node, GameTool.IsPortrait));
        CodeAssets.Register("clips/curtain", DontDestroy.Motion);
        CodeAssets.Register("clips/panel", PanelKit.Motion);
        FallbackScreen.Serve(world);
    }

    public void Prepare(World world)
    {
        App.Begin(world);
        LanguageManager.ResetLanguageInEditor();
        // The saved number is cast as it is, since an enum takes any int, so Readable has the last
        // word on what is set.
        LanguageManager.CurrentLanguage = LanguageManager.Readable((Language)LocalStorage.GetInt(LocalConfig.LANGUAGE_TYPE, (int)GodSceneCreator.FirstLanguage));
        PopupLayers.Install();
    }

    public void Start(World world, ClientStart start)
    {
        App.Begin(world, ProfileOf(start, world.Device));
        PopupLayers.Install();
        world.Scenes.Load(App.Profile.QuickStart.Length > 0 ? QuickScene.Key : App.FirstScene);
    }

    /// <summary>Everything leads to the one server, unless the settings say otherwise.</summary>
    private static BuildProfile ProfileOf(ClientStart start, Device device)
    {
        // The address of a bare host ends in "/". The slash is cut off here and put back for the
        // asset root, so that "/legal" does not become "//legal". Authority keeps a port that is
        // not the scheme's usual one, Host leaves it out.
        string root = start.Server.AbsoluteUri.TrimEnd('/');
        var profile = new BuildProfile
        {
            TurnsMachinesUpright = start.Upright,
            StandInAccount = OutsideAccount.Practice(device),
            Deployment = new Deployment
            {
                DefaultAssetRootUrl = root + "/",
                DefaultGatewayHost = start.Server.Authority,
                FirstLogUrl = root,
                InternalTesterLogUrl = root,
                FirstPingHost = start.Server.Host,
                SecondPingHost = start.Server.Host,
                GatewayPublicKey = start.ServerKey ?? "",
                TestServers = [new TestServer(start.Server.Authority, "")],
                LegalPageUrl = root + "/legal",
                AttributionUrl = root + "/attribution",
                Storage = new TesterStorage { Address = root, Bucket = StorageSignature.LocalBucket, SecretKey = start.StorageKey ?? "" },
                GooglePlayUrl = root + "/update",
            },
        };
        // Settings are read over the profile above, so they win. Unreadable ones stop the start
        // with an ArgumentException before a scene is loaded.
        try
        {
            return start.Settings is null ? profile : PlainJson.ReadOver(profile, start.Settings);
        }
        catch (JsonException error)
        {
            throw new ArgumentException($"the client's settings: {error.Message}", error);
        }
    }

    private static CommonTipUI_TwoButtonWithTitle QuitTip(Node node)
    {
        var view = TipKit.Question(
            node, Wording.Of("quit_title"), Wording.Of("quit_question"), Wording.Of("quit_yes"), Wording.Of("quit_no"), close: false, Tone.Red);
        return new CommonTipUI_TwoButtonWithTitle(node) { textMessage = view.Message, antZoom = PanelKit.Zoom(node) };
    }
}
