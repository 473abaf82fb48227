namespace Kavora.Games.G024;

public sealed class G024_GameManager(Node node) : TextReelHub(node)
{
    public const int Drum = 1;
    public const int GoldWild = 2;
    public const int Coin = 3;
    public const int Cloud = 15;

    [Scene] public G024_GameData gameData = null!;
    [Scene] public G024_Network gameNetwork = null!;
    [Scene] public G024_SoundSystem soundSystem = null!;
    [Scene] public G024_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G024_SlotFreeGame freeGame = null!;
    [Scene] public G024_SuperFreeGame superFreeGame = null!;
    [Scene] public G024_ChooseGame chooseGame = null!;
    [Scene] public G024_MatchGame matchGame = null!;
    [Scene] public G024_CollectManager collectManager = null!;
    [Scene] public G024_CoinBowlControl coinBowlControl = null!;

    public static G024_GameManager Instance => SceneSingleton<G024_GameManager>.Instance;

    public FeatureBoards panelManager => Boards;

    public G024_SlotMainGame mainGmae => (G024_SlotMainGame)FeatureMainGame.Of(Node);

    /// <summary>No golden dragon is on its way over its reel.</summary>
    public bool IsGoldWildMoved => !winSymbolAniSystem.IsPulling;

    /// <summary>The way to play the free games has been chosen and shown.</summary>
    public bool IsSelected { get => chooseGame.IsOver; set => chooseGame.IsOver = value; }

    public override Gs.CommonFreeGameInfo Rounds => gameData.extraInfo.FgCommonInfo ?? new Gs.CommonFreeGameInfo();

    public override FadingSounds Sounds => soundSystem;

    protected override decimal MeasuringBet => slotGameData.decCurrentBetCoins;

    protected override void OnCreated() => SceneSingleton<G024_GameManager>.Enter(this);
}
