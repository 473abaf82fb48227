/*
 * Builds the machine in one constructor and fills the hub on the way. The order serves two ends:
 * nodes added to the screen later are drawn over earlier ones, and several parts read from the hub
 * what an earlier line put there. LongReels supplies the reels, whose macaw has an additional tall
 * picture.
 */
namespace Kavora.Games.G012;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G012_SlotMainGame
{
    private const int MainReels = 5;

    public G012_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g012", MainReels, VisibleRows);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        G012_WinSymbolSystem.TeachChilli(theme);
        var logic = new Node(screen, "logic");
        var hub = g012gm = new G012_GameManager(logic);
        Connect(hub, hub.gameData = new G012_GameData(logic), hub.gameNetwork = new G012_Network(logic));
        hub.spriteStore = new G012_SpriteStore(logic, theme);
        hub.soundSys = new G012_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = LongReels(view, theme);
        // One object under two fields: the common code uses the base type, this game its own.
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G012_WinSymbolSystem(logic, view, hub);
        // Takes its source from soundSys, which must exist by now.
        Suspense = new ReelSuspense(view, hub.soundSys.Entry(G012_SoundSystem.Sound.ReadyHand).Source) { SoundEndsWithReel = true };
        hub.titanex = new G012_Titanex(new Node(screen, "respin"), hub, stage);
        // Passed as a function, so the state is read when asked for and not fixed here.
        StageKit.Mascot(screen, theme, "chilli", VisibleRows, () => hub.winSymbolAniSystem.Enabled);
        StageKit.Chest(screen, theme, VisibleRows);
        StartSign.Add(stage, stage.View.Symbols.Pictures[Chilli]);
        // Made before the boards, so what the respin shows here lies beneath them.
        var signs = new Node(screen, "signs").Fill();
        stage.Furnish(hub, "Machine_012");
        hub.uiCtrl = new G012_MainUICtrl(new Node(screen, "boards").Fill(), signs, stage, hub);
        // Reads its boards from hub.uiCtrl while being built, so it cannot move above that line.
        FreeGames = hub.freeGame = new G012_FreeGame(new Node(screen, "free-game"), hub);
        hub.gameRule = RulePages.Explain(stage, hub, G012_Rules.Book);
    }

    private static LongSymbol_ReelMgr LongReels(ReelsView view, SlotTheme theme)
    {
        float row = view.FaceHeight * World.PixelsPerUnit;
        // Scales the picture to the height of the visible rows, given that height grows with the
        // size asked for. With a row of 100 and a height of 250 at that size, 100 * 3 * 100 / 250
        // asks for 120, which is 300 high.
        var tall = theme.Symbol("macaw-tall", row * VisibleRows * row / theme.Symbol("macaw-tall", row).Height);
        return ReelBuilder.Row(
            view,
            node => new LongSymbol_ReelMgr(node),
            node => new LongSymbol_Reel(node) { longSymbolID = [Macaw] },
            node => new LongSymbol_ReelData(node) { m_vecReelSprite_Long = [tall] },
            ReelBuilder.PlainFace);
    }
}
