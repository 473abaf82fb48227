/*
 * Builds the machine's node tree and fills the hub through which its parts find each other. The
 * order of the lines matters twice: nodes made later are drawn later unless their SiblingIndex is
 * changed, and several constructors read hub members at once. Data, network and sounds therefore
 * come first, then reels, bubbles and wins, and the features last.
 */
namespace Kavora.Games.G013;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G013_SlotMainGame
{
    /// <summary>Narrow reels keep the bubbles round.</summary>
    private const float CellWidth = 114;

    /// <summary>The last reel rests when the bubbles have risen.</summary>
    private static readonly ReelPace Pace = new() { First = 18 };

    public G013_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g013", MainReels, VisibleRows, cellWidth: CellWidth);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        var logic = new Node(screen, "logic");
        var hub = Hub = new G013_GameManager(logic) { slotMainGame = this };
        Connect(hub, hub.gameData = new G013_GameData(logic), hub.gameNetwork = new G013_Network(logic));
        hub.soundSystem = new G013_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = ReelBuilder.TextReels(view, Pace);

        // Below the scenery's floor, which upright hides the bubbles beside the reels.
        var scenery = stage.Sky.Node.Parent!;
        Foam.Rising(scenery, 3).SiblingIndex = scenery.Child("shade")!.SiblingIndex;

        var mermaid = new Mermaid(stage, new Place(26, 230, 240, 300, 1.16f), new Place(256, 270, 240, 300, .76f));
        // Taking the index of the reels puts her behind them. The win system later places its
        // jackpot coins by her index, so this has to come first.
        mermaid.Node.Parent!.SiblingIndex = view.Node.SiblingIndex;
        hub.bubbleManager = new G013_BubbleManager(view, mermaid);
        // Its constructor reads hub.soundSystem and the node of hub.bubbleManager, so both must be
        // set by now.
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G013_WinSymbolSystem(logic, view, hub, mermaid);
        hub.collectBar = Add(new G013_CollectBar(screen, theme, hub));
        hub.pickBubbleGame = new G013_PickBubbleGame(new Node(screen, "pick-field").Fill(), hub, stage);
        stage.Furnish(hub, "Machine_013");
        var boards = new FeatureBoards(screen, theme, hub);
        _freeGame = new G013_SlotFreeGame(new Node(screen, "free"), boards);
        _superFreeGame = new G013_SuperFreeGame(new Node(screen, "super-free").Fill(), boards);
        // Takes the pick field from the hub, which is why the field is made earlier.
        hub.pickBubbleGameManager = new G013_PickBubbleGameManager(new Node(screen, "pick"), boards, hub.pickBubbleGame);
        hub.pickBubbleGameTrans = stage.PassageTo(SlotStage.Pick);
        hub.gameRule = RulePages.Explain(stage, hub, G013_Rules.Book);
    }
}
