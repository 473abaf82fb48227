namespace Kavora.Games.G035;

public sealed partial class G035_GameManager : TextReelHub
{
    public const int FEATURE_C1_ID = 1;
    public const int FEATURE_C2_ID = 2;
    public const int FEATURE_C3_ID = 3;
    public const int FEATURE_C4_ID = 4;
    public const int FEATURE_C5_ID = 5;
    public const string JPTYPE_MAXI = "MAXI";

    /// <summary>How many of a hundred great wins are foretold.</summary>
    public const int BIG_WIN_FORECAST = 30;

    /// <summary>What the wheel can multiply by.</summary>
    public const uint PRIZE_XODDS_2 = 2;
    public const uint PRIZE_XODDS_3 = 3;
    public const uint PRIZE_XODDS_5 = 5;

    public static readonly int[] PurseIds = [FEATURE_C2_ID, FEATURE_C3_ID, FEATURE_C4_ID, FEATURE_C5_ID];

    /// <summary>What stands on the respin's open cells.</summary>
    public static readonly Range Decorations = 6..16;

    /// <summary>The jackpots as the server names them, the smallest first.</summary>
    public static readonly string[] Jackpots = [JPTYPE_MINI, JPTYPE_MINOR, JPTYPE_MAJOR, JPTYPE_MAXI, JPTYPE_GRAND];

    /// <summary>What purses that only pass seem to be worth, in bets.</summary>
    private static readonly float[] PassingWorths = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 1, 1, 1, 2, 2, 2, 4, 5, 6, 7, 8, 9];

    [Scene] public G035_GameData gameData = null!;
    [Scene] public G035_SoundSystem soundSystem = null!;
    [Scene] public G035_WinSymbolSystem winSymbolSystem = null!;
    [Scene] public G035_WinSymbolSystemSpecial winSymbolSystemSpecial = null!;
    [Scene] public G035_PurseManager purseManager = null!;
    [Scene] public G035_TantalizeReelManager tantalizeReelManager = null!;
    [Scene] public G035_FeatureBetNoticBoard featureBetNoticBoard = null!;
    [Scene] public G035_TransitionSpineCtrl transitionSpineCtrl = null!;
    [Scene] public JackpotBetLocks jackpotLockManager = null!;
    [Scene] public G035_UiManager uiManager = null!;
    [Scene] public G035_PanelManager panelManager = null!;
    [Scene] public G035_WheelManager wheelManager = null!;
    [Scene] public G035_SlotFreeGame slotFreeGame = null!;
    [Scene] public G035_SlotSpecialGame slotSpecialGame = null!;

    public G035_GameManager(Node node)
        : base(node) => Purses = new PurseLabels(this)
        {
            FirstJackpot = FEATURE_C4_ID,
            JackpotCoins = 2,
            PassingWorths = new() { [FEATURE_C2_ID] = PassingWorth, [FEATURE_C3_ID] = PassingWorth },
        };

    public static G035_GameManager Instance => SceneSingleton<G035_GameManager>.Instance;

    public CoinLabels Purses { get; }

    public override MachineSounds Sounds => soundSystem;

    public override string FeatureStep => slotSpecialGame.Progress;

    /// <summary>The number of a jackpot: 1 for MINI to 5 for GRAND, 0 for none.</summary>
    public static int ReturnJpResult(string strJpPrize)
    {
        int level = Array.IndexOf(Jackpots, strJpPrize);
        if (level >= 0 || strJpPrize == JPTYPE_NULLJP)
        {
            return level + 1;
        }

        App.World.Log.Error($"Invalid string : {strJpPrize}");
        return -1;
    }

    /// <summary>An amount in so many letters: 1.5K, 12K. Nothing for what is none.</summary>
    public static string ReturnCoinsAbbreviation(string strJpCoins, int iLength) =>
        ServerNumber.DecimalIn(strJpCoins) is > 0 and var coins ? GameTool.ShortCoins(coins, iLength) : "";

    /// <summary>Only the first of its kind in a respin pays what an unlocked jackpot has grown to.</summary>
    public string PrizeOf(int jackpot, bool isFirst = true) =>
        (isFirst && jackpotLockManager.IsUnlocked(jackpot) ? gameData.vecVoltarisRandJp : gameData.vecVoltarisBaseJp).ElementAtOrDefault(jackpot) ?? "0";

    private float PassingWorth() => World.Random.Pick(PassingWorths);

    protected override void OnCreated() => SceneSingleton<G035_GameManager>.Enter(this);
}
