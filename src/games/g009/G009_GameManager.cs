using System.Globalization;
using static Kavora.Games.G009.G009_SymbolEnum;

namespace Kavora.Games.G009;

public sealed partial class G009_GameManager : TextReelHub
{
    private const float MiniMark = 9991;

    /// <summary>From how many bets on a worth has golden letters, as only high ingots do.</summary>
    private const float GoldenFrom = 5;

    /// <summary>What ingots seem to be worth that only pass, in bets, and how often. The last three stand for the jackpots' ingots.</summary>
    public List<float> vecFakeCoinMulti = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 15, 20, 25, 50, 75, 100, 150, MiniMark, MiniMark + 1, MiniMark + 2];
    public List<int> vecFakeCoinWeight = [100, 100, 100, 100, 100, 100, 100, 100, 100, 200, 200, 200, 200, 100, 50, 50, 50, 200, 100, 50];

    /// <summary>Ingots are drawn by so much of the sum of their weights; 0 is the whole of it.</summary>
    public int iFakeCoinWeightTotal;

    [Scene] public G009_GameData gameData = null!;
    [Scene] public G009_PanelManager panelManager = null!;
    [Scene] public G009_TransitionManager m_TransitionManager = null!;
    [Scene] public G009_SoundSystem soundSystem = null!;
    [Scene] public G009_WinSymbolSystem winSymbolSystem = null!;
    [Scene] public G009_UICtrl mainUICtrl = null!;
    [Scene] public G009_SlotFreeGame freeGame = null!;
    [Scene] public G009_SpecialGame specialGame = null!;
    [Scene] public G009_Voltaris voltaris = null!;

    public G009_GameManager(Node node)
        : base(node) => (Ingots, BoardIngots) = (LabelsWith(Round), LabelsWith(GameTool.UnitCoins));

    public static G009_GameManager Instance => SceneSingleton<G009_GameManager>.Instance;

    public CoinLabels Ingots { get; }

    /// <summary>What stands on the ingots of the respin's board, where amounts are cut, not rounded.</summary>
    internal CoinLabels BoardIngots { get; }

    public override MachineSounds Sounds => soundSystem;

    public override string FeatureStep => voltaris.Progress;

    protected override void OnCreated() => SceneSingleton<G009_GameManager>.Enter(this);

    /// <summary>One digit after the point, rounded: 1,250,000 is 1.3M.</summary>
    private static string Round(decimal coins) =>
        coins < GameTool.decThousand ? coins.ToString("N0", CultureInfo.InvariantCulture) : GameTool.CheckNumberShow(coins, 1, "N1", -1, true);

    private IngotLabels LabelsWith(Func<decimal, string> shorten) => new(this)
    {
        Texts = new AmountTexts(shorten),
        WorthComplaint = CoinLabels.UsualComplaint,
        FirstJackpot = (int)INGOT_MINI,
        PassingWorths = new() { [(int)INGOT_LOW] = () => PassingWorth(0, GoldenFrom), [(int)INGOT_HIGH] = () => PassingWorth(GoldenFrom, MiniMark) },
        PassesAs = () => (int)(PassingMultiple() - MiniMark),
    };

    private float PassingMultiple() => GameTool.GetNumberByWeight(vecFakeCoinMulti, vecFakeCoinWeight, iFakeCoinWeightTotal);

    /// <summary>The jackpots' ingots have had their turn already.</summary>
    private float PassingWorth(float from, float below) => GameTool.GetNumberByWeight(
        vecFakeCoinMulti,
        [.. vecFakeCoinMulti.Zip(vecFakeCoinWeight, (multiple, weight) => multiple >= from && multiple < below ? weight : 0)],
        0);
}
