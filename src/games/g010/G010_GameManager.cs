namespace Kavora.Games.G010;

/// <summary>The hub of the machine.</summary>
public sealed class G010_GameManager : FeatureHub
{
    public const int Scatter = 0;
    public const int BlueCoin = 1;
    public const int RedMoon = 2;
    public const int Wild = 3;
    public const int RedCoin = 14;
    public const int Rows = 3;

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
        (List<float>, List<int>) passing = ([1, 2, 3, 4, 5, 8, 10, 15, 50, 100], [10, 10, 5, 5, 3, 3, 2, 1, 1, 1]);
        Labels = new CoinLabels(this) { FirstJackpot = RedCoin + 1, Passing = new() { [BlueCoin] = passing, [RedCoin] = passing } };
        _stage = stage;
    }

    public enum Look
    {
        Base,
        Free,
        Respin,
    }

    public CoinLabels Labels { get; }

    /// <summary>The respin runs on two boards. The server says so: the bet that opens them may have risen since the spin.</summary>
    public bool bIsTNXDouble => gameData.extraInfo.ScreenChildList is not null;

    public override Gs.CommonFreeGameInfo Rounds => gameData.extraInfo.FgCommonInfo;

    public override FadingSounds Sounds => soundSystem;

    public void ChangeBGUI(Look look)
    {
        _stage.ShowSky(look switch { Look.Free => "sky-free", Look.Respin => "sky-respin", _ => "sky" });
        goBaseOnly.Visible = goBaseOnly.Touchable = look == Look.Base;
    }
}
