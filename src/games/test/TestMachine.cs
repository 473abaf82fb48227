/*
 * Builds a complete small slot machine from the shared kit, with no game rules of its own. The
 * constructor makes the stage and reels first, then a hub to which the round link, the win symbols
 * and the rule page are tied; the link and the base class work on the same reels object.
 */
namespace Kavora.Games.Test;

/// <summary>A plain machine of five reels and three rows, there to try the road around it.</summary>
public sealed class TestMachine : SlotMainGame
{
    public const string Key = "TEST";
    private const int Rows = 3;
    private const int Seven = 0;

    /// <summary>
    /// Five odds for each symbol from 0 to 4; in this class they go only to the rule page.
    /// </summary>
    private static readonly (int Symbol, decimal[] Odds)[] Pays =
        [(0, [0, 0, 5, 25, 250]), (1, [0, 0, 2, 8, 50]), (2, [0, 0, 1, 4, 20]), (3, [0, 0, .5m, 2, 8]), (4, [0, 0, .3m, 1, 4])];

    private readonly ReelMgr _reels;

    public TestMachine(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g001", 5, Rows);
        _reels = ReelBuilder.PlainReels(stage.View);
        var sounds = new KitSounds(new Node(node, "sounds"));
        Suspense = new ReelSuspense(stage.View, sounds.Add("kit/anticipation-loop")) { SoundEndsWithReel = true };
        StageKit.Mascot(stage.Screen, stage.Theme, "pig", Rows);
        StageKit.Chest(stage.Screen, stage.Theme, Rows);
        var logic = new Node(stage.Screen, "logic");
        var hub = new SlotGameHub(logic);
        // Each spin's reply sets the focus reel from its own screen table, so the value of the
        // spin before does not linger.
        hub.gameNetworkBase = new SlotRoundLink(logic)
        {
            slotGameManager = hub,
            slotGameData = new SlotRoundData(logic),
            reels = _reels,
            SpinCame = reply => _reels.m_iFocusReel = reply.CurrReelScreenTable.FocusAfter(Seven, 2, Rows),
        };
        hub.winSymbolSystemBase = new SlotWinSymbols(logic, stage.View, hub, stepTime: 2);
        (slotGameManager, slotStateBase) = (hub, new SlotStateBase(logic));
        stage.Furnish(hub, "TEST MACHINE");
        hub.gameRule = RulePages.Pays(stage, hub, Pays);
    }

    protected override IReelRow Reels => _reels;
}
