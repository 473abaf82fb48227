using static Kavora.Games.G009.G009_SymbolEnum;

namespace Kavora.Games.G009;

/// <summary>The hub of the machine.</summary>
public sealed class G009_GameManager : FeatureHub
{
    [Scene] public G009_GameData gameData = null!;
    [Scene] public G009_SoundSystem soundSystem = null!;
    [Scene] public G009_WinSymbolSystem winSymbolSystem = null!;
    [Scene] public G009_UICtrl mainUICtrl = null!;
    [Scene] public G009_SlotFreeGame freeGame = null!;
    [Scene] public G009_SpecialGame specialGame = null!;
    [Scene] public G009_Voltaris voltaris = null!;

    public G009_GameManager(Node node)
        : base(node) => Ingots = new CoinLabels(this)
        {
            KeepsDecimal = true,
            FirstJackpot = (int)INGOT_MINI,
            JackpotCoins = INGOT_MAJOR - INGOT_MINI + 1,
            Passing = new()
            {
                [(int)INGOT_LOW] = ([1, 2, 3, 4], [100, 100, 100, 100]),
                [(int)INGOT_HIGH] = ([5, 6, 7, 8, 9, 10, 15, 20, 25, 50, 75, 100, 150], [100, 100, 100, 100, 100, 200, 200, 200, 200, 100, 50, 50, 50]),
            },
        };

    public static G009_GameManager Instance => Only<G009_GameManager>.Instance;

    public CoinLabels Ingots { get; }

    public override Gs.CommonFreeGameInfo Rounds => gameData.extraInfo.FgCommonInfo ?? new Gs.CommonFreeGameInfo();

    public override FadingSounds Sounds => soundSystem;

    public override string FeatureStep => voltaris.Progress;

    protected override void OnCreated() => Only<G009_GameManager>.Enter(this);
}
