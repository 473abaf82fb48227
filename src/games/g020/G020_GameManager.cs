namespace Kavora.Games.G020;

/// <summary>The hub of the machine.</summary>
public sealed class G020_GameManager(Node node) : FeatureHub(node)
{
    [Scene] public G020_GameData gameData = null!;
    [Scene] public G020_Network gameNetwork = null!;
    [Scene] public G020_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G020_SoundSystem soundSystem = null!;
    [Scene] public G020_CollectMgr collectMgr = null!;

    public required SlotStage Stage { get; init; }

    public static G020_GameManager Instance => Only<G020_GameManager>.Instance;

    public override Gs.CommonFreeGameInfo Rounds => gameData.extraInfo.FgCommonInfo;

    public override FadingSounds Sounds => soundSystem;

    protected override void OnCreated() => Only<G020_GameManager>.Enter(this);
}
