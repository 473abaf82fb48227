/*
 * Builds the machine's screen in the constructor: stage, hub, reels and win symbols, then the
 * frame with what gives way to it, and last the coins, boards, bonus games and rules. Nodes are
 * made in drawing order, so moving a line can change what covers what, or read a hub member that
 * is not set yet. What is passed to GivesWay runs later, in order of registration, each time the
 * frame lays itself out.
 */
using System.Numerics;
using Sound = Kavora.Games.G026.G026_SoundSystem.Sound;

namespace Kavora.Games.G026;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G026_SlotMainGame
{
    /// <summary>
    /// PlaceWorth reads the row height from it, so no symbol can be written before the constructor
    /// has set it.
    /// </summary>
    private readonly G026_ReelFrame _frame;

    public G026_SlotMainGame(Node node)
        : base(node)
    {
        const int Most = G026_ReelFaceTransfrom.MostRows;
        var form = new ReelForm(5, Most, false, false, cellWidth: 172, cellHeight: G026_ReelFrame.RowHeight);
        // Hidden counts one side only, so six are passed: with them 9 closed symbols leave 3
        // visible rows, 12 leave 6, and fully grown columns have 14.
        var stage = new SlotStage(node, "g026", reels: 5, Most, hidden: 2 * G026_ReelFaceTransfrom.Hidden, onlyForm: form, restRows: 3);
        SceneryKit.Arrange(stage.Scenery, top: 588);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        var logic = new Node(screen, "logic");
        var hub = g026_GameManager = new G026_GameManager(logic) { Stage = stage };
        Connect(hub, hub.gameData = new G026_GameData(logic), hub.gameNetwork = new G026_Network(logic, hub));
        var sounds = hub.soundSystem = new G026_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = WolfReels(view, theme);
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G026_WinSymbolSystem(logic, view, hub);
        Suspense = new ReelSuspense(view, sounds.Entry(Sound.G026_G020_SE_ReadyHand_C1).Source);

        var beside = stage.Beside = new Node(screen, "beside").Fill();
        var wolf = StageKit.Mascot(beside, theme, "wolf", 3, () => Wins.IsCelebrating);
        var pig = StageKit.Mascot(beside, theme, "pig-mason", 3, () => Wins.IsCelebrating);
        Seat(wolf.Place);
        Seat(pig.Place);
        hub.wolfControl = new G026_WolfControl(beside, stage, wolf);
        hub.collectBar = Add(new G026_CollectBar(beside, hub));
        // The frame takes over this node's parent and sibling index, so the node has to move first
        // for the frame to come after the figures and the bar.
        view.Node.MoveTo(beside);
        _frame = new G026_ReelFrame(view, hub.winSymbolAniSystem.Figures);
        // Each pair is wide, then upright. Half way to the tall form on a wide screen the wolf is
        // at X 26.5 and Y 432.
        _frame.GivesWay(wolf.Place, (new(3, 450, 176, 176), new(150, 344, 176, 176, 1.43f)), (new(50, 414, 176, 176), new(14, 290, 176, 176, .72f)));
        _frame.GivesWay(pig.Place, (new(1102, 420, 176, 176), new(440, 386, 176, 176, 1.2f)), (new(1112, 428, 176, 176, .9f), new(580, 290, 176, 176, .72f)));
        _frame.Carries(stage.Scenery.Node.Child("skirt")!);
        var house = stage.HouseOf(SlotStage.FreeGames);
        // Hidden from the first step of growth. Super free games rest at six rows, which counts as
        // tall, so it stays hidden there.
        _frame.GivesWay((tall, _) => hub.collectBar.Node.Visible = tall == 0);
        _frame.GivesWay((tall, _) =>
        {
            if (house.Stands)
            {
                house.FitBy(tall);
            }
        });
        // Lay sets RowNow before it calls these, so the texts are sized for the new row height.
        _frame.GivesWay((_, _) => hub.reelMgr.m_vecReel.ForEach(reel => reel.m_vecReelFace.ForEach(PlaceWorth)));
        hub.reelFaceTransfrom = new G026_ReelFaceTransfrom(beside, hub, _frame);

        var jackpots = new Node(screen, "jackpot-bars").Fill();
        stage.Furnish(hub, "Machine_026", jackpotsOn: jackpots);
        _frame.GivesWay((tall, isUpright) => Stack(jackpots.Child("jackpots")!, isUpright ? 0 : tall));
        hub.winSymbolAniSystem.AddOmens(screen);
        hub.flights = new Flights(new Node(screen, "coins").Fill(), "kit/coin", 52);
        hub.panelManager = new FeatureBoards(screen, theme, hub);
        hub.wheelGame = new G026_WheelGame(new Node(screen, "wheel-game"), hub);
        hub.freeGame = new G026_FreeGame(new Node(screen, "free"), hub);
        hub.superFreeGame = new G026_SuperFreeGame(new Node(screen, "super-free"), hub);
        hub.gameRule = RulePages.Explain(stage, hub, G026_Rules.Book);
    }

    /// <summary>The wolf stands over three symbols of any reel that shows him whole.</summary>
    private static LongSymbol_TextDouble_ReelMgr WolfReels(ReelsView view, SlotTheme theme) => ReelBuilder.Row(
        view,
        node => new LongSymbol_TextDouble_ReelMgr(node),
        node => new LongSymbol_TextDouble_Reel(node) { longSymbolID = [G026_ReelFaceTransfrom.SYMBOL_2_ID] },
        node => new LongSymbol_ReelData(node) { m_vecReelSprite_Long = [theme.Symbol("wolf-tall", G026_ReelFrame.RowHeight, "high")] },
        face => new TextDouble_ReelFace(face.Node) { m_spSymbol = face.Symbol, m_txtShowString = face.Value, PlaceText = face.PlaceValue });

    /// <summary>Both figures are busts. Squarer windows show how they end, so there they sit in the grass.</summary>
    private static void Seat(Node place)
    {
        var grass = place.Picture("g026/tuft", -16, 142, 208).Node;
        grass.OnForm(upright => grass.Visible = !upright && grass.World.Screen.Beyond.Y > 0);
    }

    /// <summary>Beside tall reels the jackpots hang one below the other, in the house's own window.</summary>
    private static void Stack(Node bars, float part)
    {
        foreach (var (place, bar) in bars.Children.Index())
        {
            // The shift is set whole, so repeated layouts do not add up: part 0 leaves a bar in
            // its place, part 1 brings the third one to Y -33 - 90.8 = -123.8.
            bar.Shift = part * (new Vector2(-46, -33 - 45.4f * place) - bar.Position);
            bar.Scale = new Vector2(float.Lerp(1, .82f, part));
        }
    }
}
