namespace Kavora.Client;

/// <summary>The hub of a machine with features. What the shared steps read of its record is named here.</summary>
public abstract partial class FeatureHub(Node node) : ISlotGameManager(node)
{
    /// <summary>The stage of free games stands, whoever spins them.</summary>
    public bool bInFreeGame { get; set; }

    /// <summary>The free games on the stage are super free games, also those that a machine plays as a feature of another kind.</summary>
    public bool bInSuperFreeGame { get; set; }

    /// <summary>Off while free games run; on once they are collected and their total may be shown.</summary>
    public bool bFreeCollectedCanShowWin { get; set; }

    /// <summary>The reels of the base game.</summary>
    public abstract IReelRow MainReels { get; }

    /// <summary>What the main reels share: their pace, and one list of pictures for all.</summary>
    public ReelData reelData { get => MainReels.Settings; set => MainReels.Settings = value; }

    public RoundData Data => (RoundData)slotGameData;

    public Gs.CommonFreeGameInfo FreeCount => Data.FreeCount;

    /// <summary>The machine's own sounds.</summary>
    public abstract MachineSounds Sounds { get; }

    /// <summary>The hub of the machine on whose screen a node lies.</summary>
    public static T Of<T>(Node node)
        where T : FeatureHub => (T)FeatureMainGame.Of(node).slotGameManager;

    /// <summary>The lowest bet that fills the machine's meter; without one it is locked.</summary>
    public decimal TodaysMeterBet() => Data.vecFeatureBet.FirstOrDefault(decimal.MaxValue);

    /// <summary>The lowest bet that filled the machine's meter when an interrupted round began, for meters that go by that.</summary>
    public decimal RecordedMeterBet() => bIsRecover && Data.reConnectInfo is { } round
        ? ServerNumber.DecimalIn(round.LastFeatureBetRecord.FirstOrDefault()) ?? decimal.MaxValue
        : TodaysMeterBet();

    /// <summary>Adds a coin's worth to the win on the bar, also while that still counts.</summary>
    /// <param name="canBeCut">A press on the win ends the count.</param>
    public void AddToBar(decimal worth, float seconds, bool canBeCut = false) =>
        barBottomGame.RollBotBarMoney(
            barBottomGame.GetBotBarCurrentMoney(),
            barBottomGame.m_decShowWinNum + worth,
            bBig: false,
            seconds,
            actFinishCb: null,
            bOpenRollImmediatelyBtn: canBeCut);

    /// <summary>For each reel, whether the result of the last reply shows one of these symbols there, landed or not.</summary>
    protected List<bool> ReelsThatShow(params int[] symbols) => [.. Enumerable.Range(0, MainReels.Count).Select(reel =>
    {
        var result = MainReels.At(reel).m_vecReelResultSymbol ?? [];
        return result.Skip((result.Count - Stage.Rows) / 2).Take(Stage.Rows).Any(symbol => symbols.Contains(symbol.Id));
    })];
}
