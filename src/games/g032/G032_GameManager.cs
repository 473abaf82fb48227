using System.Globalization;

namespace Kavora.Games.G032;

public sealed partial class G032_GameManager : TextReelHub
{
    public const int SCATTER_ID = 1;
    public const int FEATURE_C2_ID = 2;
    public const int FEATURE_C3_ID = 3;
    public const int FEATURE_S1_ID = 4;
    public const int WILD_MIN_ID = 5;
    public const int WILD_MAX_ID = 8;

    /// <summary>The picture of a coin that holds the smallest jackpot; the others follow it.</summary>
    public const int FirstJackpotPicture = 17;

    [Scene] public G032_GameData gameData = null!;
    [Scene] public G032_UiManager uiManager = null!;
    [Scene] public G032_SoundSystem soundSystem = null!;
    [Scene] public G032_WinSymbolSystem winSymbolSystem = null!;
    [Scene] public G032_WinSymbolSystemCR winSymbolSystemCR = null!;
    [Scene] public JackpotBetLocks jpBarManager = null!;
    [Scene] public G032_PanelManager panelManager = null!;
    [Scene] public G032_ZuveVeVudazCtrl zuveVeVudazCtrl = null!;
    [Scene] public SceneCover gameTransition = null!;
    [Scene] public G032_SlotMainGame slotMainGame = null!;
    [Scene] public G032_SlotFreeGame slotFreeGame = null!;
    [Scene] public G032_SlotCoinsRespinGame slotCoinsRespinGame = null!;

    public G032_GameManager(Node node)
        : base(node) => Coins = new CoinLabels(this)
        {
            FirstJackpot = FirstJackpotPicture,
            JackpotCoins = JackpotNames.All.Count,
            Texts = new AmountTexts(Write),
            PassingWorths = new() { [FEATURE_C3_ID] = static () => 0 },
            Words = new()
            {
                [SCATTER_ID] = Wording.Of("slot_free_symbol"),
                [WILD_MIN_ID] = SymbolWords.Wild,
                [WILD_MIN_ID + 1] = "X2",
                [WILD_MIN_ID + 2] = "X3",
                [WILD_MAX_ID] = "X5",
            },
        };

    public static G032_GameManager Instance => SceneSingleton<G032_GameManager>.Instance;

    public CoinLabels Coins { get; }

    /// <summary>The respin's board stands.</summary>
    public bool bInCoinsRespinGame { get; set; }

    public override MachineSounds Sounds => soundSystem;

    public override string FeatureStep => slotCoinsRespinGame.Progress;

    /// <summary>An amount in its short form: 1.5K, 12K. One that is nothing, or no number, is empty.</summary>
    public string ReturnCoinsResult(string jpCoins) =>
        decimal.TryParse(jpCoins, NumberStyles.Float, CultureInfo.InvariantCulture, out decimal coins) ? Write(coins) : "";

    /// <summary>The jackpot that a cell holds, 0 the smallest; below zero for coins.</summary>
    internal static int JackpotOf(Gs.ReelSymbol cell) =>
        SymbolInfo.Read(cell.ExtraInfo).Text("JPPrize") is { Length: > 0 } prize ? NumberOf(prize) - 1 : -1;

    protected override void OnCreated() => SceneSingleton<G032_GameManager>.Enter(this);

    private static int NumberOf(string prize)
    {
        int jackpot = JackpotNames.NumberOf(prize);
        if (jackpot < 0)
        {
            App.World.Log.Error("Invalid string : " + prize);
        }

        return jackpot;
    }

    /// <summary>Three digits at most, and the letter of the thousand, million and so on that they count.</summary>
    private static string Write(decimal coins)
    {
        if (coins <= 0)
        {
            return "";
        }

        // Limits and factors are those of single precision, so a sum that lies halfway is mostly rounded up.
        double amount = (double)coins;
        var (factor, letter) = amount switch
        {
            < 1e3 => (1, ""),
            < 1e6 => (1e-3f, "K"),
            < 1e9 => (1e-6f, "M"),
            < 1e12f => (1e-9f, "B"),
            < 1e15f => (1e-12f, "T"),
            _ => (1e-15f, "Q"),
        };
        if (letter.Length == 0)
        {
            return amount.ToString(CultureInfo.InvariantCulture);
        }

        amount *= factor;
        string text = Math.Round(amount, 1).ToString(CultureInfo.InvariantCulture);
        return (text.Length > 3 ? Math.Round(amount).ToString(CultureInfo.InvariantCulture) : text) + letter;
    }
}
