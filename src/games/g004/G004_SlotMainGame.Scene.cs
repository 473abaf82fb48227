/*
 * Builds the machine's objects and ties them together through the hub. The constructor makes the
 * hub first and hangs the data, network, sounds, reels and bars on it, then the boards and the two
 * features that use them. The order matters beyond the drawing, because many constructors read hub
 * fields that earlier lines have set.
 */
using System.Numerics;

namespace Kavora.Games.G004;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G004_SlotMainGame
{
    private const float CoinSize = 58;

    public G004_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g004", reels: 5, Rows);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        var logic = new Node(screen, "logic");
        var hub = g004_GM = new G004_GameManager(logic);
        // The assignments inside the call fill the hub before anything below reads its data or
        // network; G004_SuperFreeGame, for one, subscribes to the network in its constructor.
        Connect(hub, hub.gameData = new G004_GameData(logic), hub.gameNetwork = new G004_Network(logic));
        hub.soundSys = new G004_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = ReelBuilder.Row(view, on => new Obj_ReelMgr(on), on => new Obj_Reel(on), on => new ReelData(on), CoinFace);
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G004_WinSymbolSystem(logic, stage, hub);

        var beside = stage.Beside = new Node(screen, "base-game").Fill();
        StageKit.Mascot(beside, theme, "squirrel", Rows, () => hub.winSymbolAniSystem.Enabled);
        StageKit.Chest(beside, theme, Rows);
        hub.collectBar = Add(new G004_CollectBar(beside, stage, hub));
        var wheels = new G004_WheelUICtrl(stage);
        hub.pickGame = new G004_PickGame(new Node(screen, "pick-game").Fill(), stage, hub);
        stage.Furnish(hub, "Machine_004");
        hub.mainUICtrl = new G004_MainUICtrl(logic, stage, hub) { shakeEfx = new G004_ShakeEffect(logic, stage) };

        _flights = new Flights(new Node(screen, "coins").Fill(), "kit/coin", CoinSize) { Path = (EaseType.EaseOutQuad, EaseType.EaseInQuart) };
        var multipliers = new G004_MultiplierChoice(screen, theme);
        hub.collectionGameUICtrl = new G004_CollectionGameUICtrl(new Node(screen, "banks").Fill(), stage, hub);
        _ = new FeatureBoards(screen, theme, hub);
        // The pick game is built before FeatureBoards, so its board is added here and not in its
        // constructor. The two features below take their boards from the hub while they are
        // constructed, and so come later.
        hub.pickGame.AddBoard();
        _wheelBonus = new G004_WheelBonusGame(new Node(screen, "wheel-bonus"), hub, wheels);
        _bankGame = new G004_SuperFreeGameMgr(new Node(screen, "bank-game"), hub, new G004_SuperFreeGame(hub, multipliers));
        hub.gameRule = RulePages.Explain(stage, hub, G004_Rules.Book);
    }

    /// <summary>A coin sits on the lower right corner of its symbol, over all symbols.</summary>
    private static Obj_ReelFace CoinFace(FaceView face)
    {
        const int OverSymbols = 100;
        var picture = face.Node.World.Art["kit/coin"];
        // Scales the picture to CoinSize whatever its own width: one 116 wide gets .5.
        var coin = new Node(face.Content, "coin") { Order = OverSymbols, Position = new Vector2(.46f, -.38f), Scale = new Vector2(CoinSize / picture.Width) };
        var shown = new Sprite(coin, picture) { Enabled = false };
        return new Obj_ReelFace(face.Node) { m_spSymbol = face.Symbol, m_spSubSymbol = shown, Beside = shown };
    }
}
