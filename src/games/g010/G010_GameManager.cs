/*
 * Holds the parts of the machine that other classes reach through the hub, and the state they
 * share. The constructor sets up the labels that write worths and jackpots on coins, with
 * PassingWorth supplying numbers for coins that only pass. CheckTNXIsDouble decides from the bet
 * whether the respin has two boards, and ChangeBGUI moves the stage between looks. Instance is
 * served by SceneSingleton, which OnCreated enters.
 */
namespace Kavora.Games.G010;

public sealed partial class G010_GameManager : TextReelHub
{
    public const int Scatter = 0;
    public const int BlueCoin = 1;
    public const int RedMoon = 2;
    public const int Wild = 3;
    /// <summary>
    /// Jackpot coins follow directly after this id: FirstJackpot is RedCoin + 1, so they begin at
    /// 15. Moving this number moves them as well.
    /// </summary>
    public const int RedCoin = 14;
    public const int Rows = 3;

    /// <summary>What coins seem to be worth that only pass, in bets; each entry is as likely as any other.</summary>
    public List<float> vecFakeCoinMulti =
        [1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 3, 3, 3, 3, 3, 4, 4, 4, 4, 4, 5, 5, 5, 8, 8, 8, 10, 10, 15, 50, 100];

    [Scene] public G010_GameData gameData = null!;
    [Scene] public G010_SoundSystem soundSystem = null!;
    [Scene] public G010_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G010_MeterBar meterBar = null!;
    [Scene] public G010_PanelManager panelManager = null!;
    [Scene] public G010_WheelBonus wheelBonus = null!;
    [Scene] public G010_MapManager mapManager = null!;
    [Scene] public G010_Voltaris voltaris = null!;
    [Scene] public Flights flights = null!;

    /// <summary>What belongs to the base game alone: moon, meter and map.</summary>
    [Scene] public Node goBaseOnly = null!;

    private readonly SlotStage _stage;

    public G010_GameManager(Node node, SlotStage stage)
        : base(node)
    {
        Labels = new CoinLabels(this)
        {
            FirstJackpot = RedCoin + 1,
            JackpotCoins = JackpotNames.All.Count,
            WorthComplaint = "符號id為金幣，但是金幣內容字串為空，請檢查",
            JackpotComplaint = "符號id為JP金幣，但是金幣內容字串為空，請檢查",
            PassingWorths = new() { [BlueCoin] = PassingWorth, [RedCoin] = PassingWorth },
            Words = new() { [Wild] = SymbolWords.Wild },
        };
        _stage = stage;
    }

    public enum Look
    {
        Base,
        Free,
        Respin,
    }

    public static G010_GameManager Instance => SceneSingleton<G010_GameManager>.Instance;

    public CoinLabels Labels { get; }

    /// <summary>The respin runs on two boards.</summary>
    public bool bIsTNXDouble { get; private set; }

    public override MachineSounds Sounds => soundSystem;

    /// <summary>The bet that fills the meter opens the second board.</summary>
    public void CheckTNXIsDouble()
    {
        // Without a list of bets there is nothing to compare with, so the error is logged and
        // bIsTNXDouble keeps its earlier value.
        if (gameData.vecFeatureBet.Count == 0)
        {
            World.Log.Error("<color=red>vecMapFeatureBet.Count == 0</color>", this);
            return;
        }

        // A bet equal to the first entry is already enough.
        bIsTNXDouble = RoundBet >= gameData.vecFeatureBet[0];
    }

    public void ChangeBGUI(Look look)
    {
        _stage.GoTo(look switch { Look.Free => Gs.EnumGameType.GameFree, Look.Respin => Gs.EnumGameType.GameTitanex, _ => Gs.EnumGameType.GameBase });
        // Whatever belongs to the base game alone is both hidden and made untouchable in the other
        // looks.
        goBaseOnly.Visible = goBaseOnly.Touchable = look == Look.Base;
    }

    /// <summary>
    /// A worth repeated in the list comes up more often: 1 fills 10 of the 41 entries, 100 only
    /// one.
    /// </summary>
    private float PassingWorth() => World.Random.Pick(vecFakeCoinMulti);

    protected override void OnCreated() => SceneSingleton<G010_GameManager>.Enter(this);
}
