/*
 * Assembles, under one root, the managers that outlive the scenes. GodSceneCreator makes the scene
 * named DontDestroy once the content system is ready, and reuses it on later starts. Build creates
 * the GameManager first, gives the other systems nodes below the same root, stores several of them
 * in its fields and returns it. Curtain joins a hidden cover with the controller and the animator
 * that plays the clips of Motion.
 */
namespace Kavora.Client;

/// <summary>What is built once and stays for the whole run.</summary>
public static class DontDestroy
{
    public const string Key = "DontDestroy";

    /// <summary>The curtain lies above every scene, and below the popups that tell what has gone wrong behind it.</summary>
    internal const int CurtainOrder = 450;

    public static Component Build(Node root)
    {
        // Has to come first, since the lines below assign to its fields.
        var manager = new GameManager(root);
        Child(root, "NetworkManager", node => new NetworkManager(node));
        Child(root, "HeartBeatManager", node => new HeartBeatManager(node));
        Child(root, "LoginSystem", node => new Login(node) { DebugConsoleTemplate = new Template<Component>(TesterTools.Build, "DebugConsole") });
        Child(root, "FacebookManager", node => new FacebookManager(node));
        Child(root, "CoinCollectSystem", node => new CoinCollectSystem(node));
        Child(root, "AppleLoginManager", node => new AppleLoginManager(node));
        manager.m_StampSystem = Child(root, "StampSystem", node => new StampSystem(node));
        manager.m_PersonalSystem = Child(root, "PersonalSystem", node => new PersonalSystem(node));
        manager.soundSystemCommon = Child(root, "SoundSystemCommon", node => new SoundSystemCommon(node));
        manager.CurtainController = Curtain(root);
        Child(root, "CoroutineRunner", node => new CoroutineRunner(node));
        Child(root, "AndroidReturnKeyManager", node => new AndroidReturnKeyManager(node));
        Child(root, "NewDay", node => new NewDay(node));
        Child(root, "Plugin", node => new Plugin(node));
        Child(root, "GlobalPopupManager", node => new GlobalPopupManager(node));
        Child(root, "MobileNotificationManager", node => new MobileNotificationManager(node));
        _ = new BroadcastManager(root.World.NewCanvas("BroadcastManager", root).Attach());
        _ = new ScreenWatcher(root.World.NewCanvas("ScreenWatcher", root).Attach());
        return manager;
    }

    /// <summary>
    /// Gives each system a node of its own, whose name is the one it can be found by in the tree.
    /// </summary>
    private static T Child<T>(Node root, string name, Func<Node, T> build)
        where T : Component => build(new Node(root, name));

    /// <summary>The controller stays active while its cover is hidden, so that hiding the cover does not stop the opening.</summary>
    private static CurtainController Curtain(Node root)
    {
        var canvas = root.World.NewCanvas("CurtainCanvas", root);
        canvas.Order = CurtainOrder;
        var cover = new Node(canvas, "Curtain") { Active = false }.Fill();
        PanelKit.Night(cover).Get<Image>()!.Hit = true;
        Emblem.Build(new Node(cover, "emblem"));
        var controller = new CurtainController(canvas) { curtainControllerGO = cover, curtainAnimator = new Animator(cover, Motion, "closed") };
        // Ties the curtain to the first scene: its two canvases are destroyed on this event, and a
        // later start then keeps its own.
        controller.OnLobbyBehind += GodSceneCreator.DestroyCanvases;
        canvas.Attach();
        return controller;
    }

    /// <summary>
    /// Keys are pairs of time and value, and the last falls on the clip's length. In "open" the
    /// cover keeps alpha 1 until .2 and reaches 0 at .6, while the emblem swells to 1.08 at .15 and
    /// shrinks to .4. The track name "emblem" must match the node made in Curtain; the empty name
    /// stands for the cover itself.
    /// </summary>
    internal static readonly ClipSet Motion = new(
        "curtain",
        new Clip("closed", .2f, false, new Track("emblem", Moves.Scale, (0, .9f), (.12f, 1.03f), (.2f, 1)), new Track("", Moves.Alpha, (0, 1))),
        new Clip(
            "open",
            .6f,
            false,
            new Track("emblem", Moves.Scale, (0, 1), (.15f, 1.08f), (.6f, .4f, Ease.In)),
            new Track("", Moves.Alpha, (0, 1), (.2f, 1), (.6f, 0))));
}
