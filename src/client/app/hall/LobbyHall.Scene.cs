/*
 * Builds the lobby's node tree and wires its components together. Build makes the canvas and hangs
 * a LobbyHall below it; the constructor then creates the machine list, the left column, the town,
 * the bars and the helpers. Player data comes later, in OnFirstFrame, so labels and the machine
 * config start without it. The fields set here are what the per-frame code and the click handlers
 * work on.
 */
using System.Numerics;

namespace Kavora.Client;

public sealed partial class LobbyHall
{
    /// <summary>Hints and covers lie above the bars.</summary>
    private const int HintOrder = 30;
    /// <summary>
    /// PointAt also reckons with this width: in a lobby 1280 wide the bubble's middle stays within
    /// (1280 - 330) / 2 - 10 = 465 of the centre.
    /// </summary>
    private const float HintWidth = 330;

    private const float SecondsPerTurn = 1.9f;

    /// <summary>The width of the free coins at the left edge. Machines slide on below them.</summary>
    internal const float LeftColumn = 132;

    public LobbyHall(Node node)
        : base(node)
    {
        node.Fill();
        Night(node);
        var middle = node.Box("machines", 0, 78, 1280, 516);
        // 258 is half of the height 516, as 250 is half of 500 for the left column:
        // LobbyMiddleUiMgr scales both nodes by the same factor.
        middle.TurnAbout(0, 258);
        _machines = new MachineList(middle, Machines, Enter);
        var left = node.Box("left", 0, 92, LeftColumn, 500);
        left.TurnAbout(0, 250);
        var rich = new RichButton(left, 0);
        var wheels = new WheelsCard(left, 1);
        var collect = new CollectMenuButton(left, 2);
        // Needs the finished machine list, whose scroll area it widens or narrows with the window.
        _ = new LobbyMiddleUiMgr(node) { m_rtLeftAd = left, rtLobbyMachineMenu = middle, rtHorizontalScroll = _machines.Area.Node };
        var town = node.Box("town", 0, 0, 1280, 720);
        town.Window = WindowFit.Foot;
        _town = new FairTown(town);
        (_bottom, var freeCoins) = LobbyBars.Bottom(node, Open);
        _top = LobbyBars.Top(node, () => Open(UIControl.SETTING_PANEL));
        _hint = Hint(node);
        _config = new LobbyGameConfig(node);
        _entry = Entry(node);
        _ = new SoundSys_Lobby(new Node(node, "sounds"));
        // CallNext asks in this order, going on after the last one asked and passing over those
        // whose Play returns false.
        _calls = [rich.Call, wheels.Call, collect.Call, freeCoins];
        // Two of the six steps call the player, the others move machines. The condition is false
        // while coins fly to the counter.
        _ = new Turns(node, SecondsPerTurn, () => !_top.playerCoinNumText.IsCoinFly)
            .Add(_machines.Act).Add(_machines.Act).Add(CallNext)
            .Add(_machines.ActLarge).Add(_machines.Act).Add(CallNext);
    }

    /// <summary>The scene, with the canvas that popups look for.</summary>
    public static Component Build(Node scene)
    {
        var canvas = scene.World.NewCanvas("MainCanvas", scene);
        canvas.Tag = "MainCanvas";
        canvas.Attach();
        return new LobbyHall(new Node(canvas, "LobbyHall"));
    }

    private static void Night(Node node)
    {
        PanelKit.Night(new Node(node, "ground"));
        // Three sparkles a second that live four seconds make about 12 at once, below the limit of
        // 16.
        _ = new Particles(node.Box("lights", 0, 0, 1280, 720), new ParticleLook
        {
            Picture = "kit/sparkle",
            PerSecond = 3,
            Loops = true,
            Life = 4,
            Size = new Vector2(5, 18),
            Speed = new Vector2(4, 16),
            Area = new Vector2(1280, 620),
            Blend = Blend.Add,
            Color = Color.Hex(0xFFE9A8, .7f),
            Most = 16,
        });
    }

    private static LevelLockHint Hint(Node node)
    {
        var holder = new Node(node, "hint") { Active = false, Order = HintOrder, Touchable = false };
        var label = TipKit.Bubble(holder, "", 0, 0, HintWidth, 104);
        return new LevelLockHint(holder) { hintText = label };
    }

    private static LobbyEventManager Entry(Node node)
    {
        // Clear in colour but open to hits, and one order above the hint, so it can catch presses
        // without being seen.
        var cover = new Image(new Node(node, "cover") { Order = HintOrder + 1 }.Fill(), node.World.Art.White) { Color = Color.Clear, Hit = true };
        return new LobbyEventManager(node)
        {
            imgCoverRaycast = cover,
            timerJpBall = new Timer(new Node(node, "timerJpBall")),
            timerRichReward = new Timer(new Node(node, "timerRichReward")),
        };
    }
}
