namespace Kavora.Games.Test;

/// <summary>A plain machine of five reels and three rows, there to try the road around it.</summary>
public sealed class TestMachine : SlotMainGame
{
    public const string Key = "TEST";
    private const int Rows = 3;
    private const int Seven = 0;

    private static readonly (int Symbol, string[] Lines)[] Pays =
    [
        (0, ["5 x 250", "4 x 25", "3 x 5"]),
        (1, ["5 x 50", "4 x 8", "3 x 2"]),
        (2, ["5 x 20", "4 x 4", "3 x 1"]),
        (3, ["5 x 8", "4 x 2", "3 x 0.5"]),
        (4, ["5 x 4", "4 x 1", "3 x 0.3"]),
    ];

    private readonly ReelMgr _reels;
    private readonly ReelSuspense _suspense;

    public TestMachine(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g001", 5, Rows);
        _reels = ReelBuilder.PlainReels(stage.View);
        var sounds = new KitSounds(new Node(node, "sounds"));
        _suspense = new ReelSuspense(stage.View, sounds.Add("kit/anticipation-loop"));
        StageKit.Mascot(stage.Screen, stage.Theme, "pig", Rows);
        StageKit.Chest(stage.Screen, stage.Theme, Rows);
        stage.Assemble(this, _reels, "TEST MACHINE").SpinCame = reply => _reels.m_iFocusReel = reply.CurrReelScreenTable.FocusAfter(Seven, 2, Rows);
        slotGameManager.gameRule = RulesBuilder.Rules(node, "RULES", RulesKit.Pays(stage.Theme, Pays));
    }

    protected override IReelRow Reels => _reels;

    protected override int FocusBegins(int reel)
    {
        _suspense.Begin(reel);
        return reel + 1 < _reels.Count ? reel + 1 : -1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        base.ReelWaitStopCB(reel);
        _suspense.End(reel);
    }
}
