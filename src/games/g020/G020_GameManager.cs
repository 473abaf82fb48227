namespace Kavora.Games.G020;

/// <summary>The hub of the machine.</summary>
public sealed class G020_GameManager(Node node) : FreeHub(node)
{
    [Scene]
    public G020_GameData gameData = null!;

    [Scene]
    public G020_Network gameNetwork = null!;

    [Scene]
    public G020_WinSymbolSystem winSymbolAniSystem = null!;

    [Scene]
    public G020_SoundSystem soundSystem = null!;

    [Scene]
    public G020_CollectMgr collectMgr = null!;

    [Scene]
    public SlotStage stage = null!;

    /// <summary>What stands round the reels.</summary>
    [Scene]
    public Node goBeside = null!;

    public static G020_GameManager Instance => Only<G020_GameManager>.Instance;

    public override Gs.CommonFreeGameInfo Rounds => gameData.extraInfo.FgCommonInfo ?? new Gs.CommonFreeGameInfo();

    public override FadingSounds Sounds => soundSystem;

    public void SetBg(bool isFree) => stage.Sky.Picture = World.Art[stage.Theme.Own(isFree ? "sky-free" : "sky")];

    /// <summary>The wheels take the place of the reels and of all round them.</summary>
    public void ShowReels(bool isSeen) => stage.View.Node.Visible = goBeside.Visible = isSeen;

    protected override void OnCreated() => Only<G020_GameManager>.Enter(this);
}
