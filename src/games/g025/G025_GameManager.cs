namespace Kavora.Games.G025;

/// <summary>The hub of the machine.</summary>
public sealed class G025_GameManager(Node node) : FeatureHub(node)
{
    [Scene] public G025_GameData gameData = null!;
    [Scene] public G025_SoundSystem soundSystem = null!;
    [Scene] public G025_TNTManager TNTmanager = null!;

    /// <summary>The three rows of the base game.</summary>
    [Scene] public G025_ReelSet BGreelMgr = null!;

    /// <summary>The six rows of both kinds of free games.</summary>
    [Scene] public G025_ReelSet SFGreelMgr = null!;
    [Scene] public Node JPGroup = null!;

    public static G025_GameManager Instance => Only<G025_GameManager>.Instance;

    /// <summary>The reels in use.</summary>
    public G025_ReelSet Set { get; private set; } = null!;

    public required SlotStage Stage { get; init; }

    public override Gs.CommonFreeGameInfo Rounds => gameData.extraInfo.FgCommonInfo;

    public override FadingSounds Sounds => soundSystem;

    /// <summary>Only these reels are seen and spun from now on.</summary>
    public void Use(G025_ReelSet set)
    {
        Set = set;
        reelMgr = set.Reels;
        reelData = reelMgr.m_vecReel[0].m_reelData;
        winSymbolSystemBase = set.Wins;
        bool isBase = ReferenceEquals(set, BGreelMgr);
        BGreelMgr.View.Node.Visible = isBase;
        SFGreelMgr.View.Node.Visible = !isBase;
    }

    protected override void OnCreated() => Only<G025_GameManager>.Enter(this);
}
