namespace Kavora.Games.G004;

/// <summary>The hub of the machine.</summary>
public sealed class G004_GameManager(Node node) : GameHub(node)
{
    [Scene] public G004_GameData gameData = null!;
    [Scene] public Obj_ReelMgr reelMgr = null!;
    [Scene] public G004_Network gameNetwork = null!;
    [Scene] public G004_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G004_SoundSystem soundSys = null!;
    [Scene] public G004_PickGame pickGame = null!;
    [Scene] public G004_CollectBar collectBar = null!;
    [Scene] public G004_CollectionGameUICtrl collectionGameUICtrl = null!;
    [Scene] public G004_MainUICtrl mainUICtrl = null!;

    /// <summary>The screen shakes before the reels of this spin land.</summary>
    public bool bBigWinShake;

    public static G004_GameManager Instance => Only<G004_GameManager>.Instance;

    public override IReelRow MainReels => reelMgr;

    /// <summary>The machine has no free games.</summary>
    public override Gs.CommonFreeGameInfo Rounds { get; } = new();

    public override FadingSounds Sounds => soundSys;

    protected override void OnCreated() => Only<G004_GameManager>.Enter(this);
}
