namespace Kavora.Games.G008;

public sealed partial class G008_GameManager : TextReelHub
{
    /// <summary>What coins seem to be worth that only pass, in bets, and how often: the low and the high coin of the base game.</summary>
    public List<float> vecFakeCoinMulti_Lower = [1, 2, 3, 4];
    public List<int> vecFakeCoinWeight_Lower = [20, 20, 20, 20];
    public List<float> vecFakeCoinMulti_BaseHigher = [5, 10, 15, 20, 50, 100];
    public List<int> vecFakeCoinWeight_BaseHigher = [20, 4, 4, 4, 2, 2];

    /// <summary>What passing coins of the free games seem to be worth: those on the outer reels, and those on the joined ones.</summary>
    public List<float> vecFakeCoinMulti_FG = [5, 10, 15, 20, 50, 100];
    public List<int> vecFakeCoinWeight_FG = [20, 4, 4, 4, 2, 2];
    public List<float> vecFakeCoinMulti_FGB = [10, 15, 20, 30, 40, 50, 60, 70, 80, 90, 100];
    public List<int> vecFakeCoinWeight_FGB = [800, 700, 750, 700, 600, 200, 25, 40, 30, 20, 10];

    [Scene] public G008_GameData gameData = null!;
    [Scene] public G008_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G008_SoundSystem soundSys = null!;
    [Scene] public G008_FreeGame freeGame = null!;
    [Scene] public G008_Voltaris voltaris = null!;
    [Scene] public G008_UICtrl mainUICtrl = null!;

    public G008_GameManager(Node node)
        : base(node) => Labels = new CoinLabels(this)
        {
            FirstJackpot = G008_SlotMainGame.FirstJackpotCoin,
            WorthComplaint = CoinLabels.UsualComplaint,
            Texts = new AmountTexts(GameTool.UnitCoins),
            PassingWorths = new()
            {
                [G008_SlotMainGame.Coin] = () => GameTool.GetNumberByWeight(vecFakeCoinMulti_Lower, vecFakeCoinWeight_Lower, 0),
                [G008_SlotMainGame.HighCoin] = () => GameTool.GetNumberByWeight(vecFakeCoinMulti_BaseHigher, vecFakeCoinWeight_BaseHigher, 0),
            },
        };

    public static G008_GameManager Instance => SceneSingleton<G008_GameManager>.Instance;

    public bool IsInVoltaris { get; set; }

    public override MachineSounds Sounds => soundSys;

    internal CoinLabels Labels { get; }

    /// <summary>Scatters and coins land with a show.</summary>
    internal bool IsSpecial(int symbol) => symbol == G008_SlotMainGame.Scatter || Labels.IsCoin(symbol);

    protected override void OnCreated() => SceneSingleton<G008_GameManager>.Enter(this);
}
