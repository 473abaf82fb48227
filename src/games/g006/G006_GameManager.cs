using Music = Kavora.Games.G006.G006_SoundSystem.Music;

namespace Kavora.Games.G006;

public sealed partial class G006_GameManager(Node node) : FeatureHub(node)
{
    public const int Scatter = 0;
    public const int Columns = 5;
    public const int Rows = 6;
    public const int FacesAbove = 3;
    public const int TowerRows = 3;

    /// <summary>The totem's symbol at each level.</summary>
    public static readonly List<int> listHalvexId = [2, 1, 9, 8];

    public static readonly List<int> listSpecialIdNo18 = [3, 4, 5, 6];
    public static readonly List<int> listSpecialId = [.. listSpecialIdNo18, 18];

    [Scene] public G006_GameData gameData = null!;
    [Scene] public LongSymbol_ReelMgr reelMgr = null!;
    [Scene] public G006_SpriteStore spriteStore = null!;
    [Scene] public G006_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G006_SoundSystem soundSystem = null!;
    [Scene] public G006_TopBarBase topBarBase = null!;
    [Scene] public G006_SlotFreeGame freeGame = null!;
    [Scene] public G006_RespinGame respinGame = null!;
    [Scene] public G006_WheelGame wheelGame = null!;

    /// <summary>The reels and what stands round them; the respin has a board of its own.</summary>
    [Scene] public Node goBaseGame = null!;

    public bool bInRespinGame;

    /// <summary>The first reel has landed on a totem and the others turn on until the respin covers them.</summary>
    public bool bIsChangingToRespine;

    public enum G006_SpecialId
    {
        Bomb = 3,
        Jp = 4,
        LevelUp = 5,
        AddRow = 6,
        Sp = 18,
    }

    public static G006_GameManager Instance => SceneSingleton<G006_GameManager>.Instance;

    public override IReelRow MainReels => reelMgr;

    public override MachineSounds Sounds => soundSystem;

    public override string FeatureStep =>
        bInRespinGame ? FormattableString.Invariant($", respin {gameData.extraInfo.RsCommonInfo?.CurrRound}, ball {respinGame.iSpRecoverFinishedCount}") : "";

    internal Music CurrentMusic => bInRespinGame ? Music.G006_BGM_FeatureGames : bInFreeGame ? Music.G006_BGM_FreeGames : Music.G006_BGM_Main;

    public static bool CheckHalvexId(int id) => listHalvexId.Contains(id);

    public static bool CheckSpecialId(int id) => listSpecialId.Contains(id);

    /// <summary>The face of a visible cell of the reels.</summary>
    internal ReelFace FaceAt(int reel, int row) => reelMgr.m_vecReel[reel].m_vecReelFace[FacesAbove + row];

    /// <summary>A whole tower ends here; it may be a hidden row.</summary>
    internal bool IsFootOfTower(int reel, int row) =>
        FaceAt(reel, row).m_spSymbol is { Enabled: true } symbol && ReferenceEquals(symbol.Picture, spriteStore.Tower);

    /// <summary>The way into the respin, and out of it.</summary>
    internal SceneCover RespinPassage => Stage.PassageTo(SlotStage.Respin);

    /// <summary>Place and reels of what is played now.</summary>
    internal void ShowScene()
    {
        Stage.GoTo(bInRespinGame ? Gs.EnumGameType.GameVoltaris : bInFreeGame ? Gs.EnumGameType.GameFree : Gs.EnumGameType.GameBase);
        goBaseGame.Visible = !bInRespinGame;
    }

    protected override void OnCreated() => SceneSingleton<G006_GameManager>.Enter(this);
}
