using System.Numerics;

namespace Kavora.Games.G004;

public sealed partial class G004_GameManager(Node node) : FeatureHub(node)
{
    private const float BarRaised = 109;

    /// <summary>How far the bottom bar goes down: out of sight in both forms of the screen.</summary>
    private const float BarLowered = -360;

    [Scene] public G004_GameData gameData = null!;
    [Scene] public Obj_ReelMgr reelMgr = null!;
    [Scene] public G004_Network gameNetwork = null!;
    [Scene] public G004_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G004_SoundSystem soundSys = null!;
    [Scene] public G004_PickGame pickGame = null!;
    [Scene] public G004_CollectBar collectBar = null!;
    [Scene] public G004_CollectionGameUICtrl collectionGameUICtrl = null!;
    [Scene] public G004_MainUICtrl mainUICtrl = null!;

    /// <summary>Places of the bars, counted from where the form of the screen puts them.</summary>
    public Vector3 m_v3BarTopPosOri;
    public Vector3 m_v3BarBottomPosOri;
    public Vector3 m_v3BarBottomPosJp;

    /// <summary>The screen shakes before the reels of this spin land.</summary>
    public bool bBigWinShake;

    public static G004_GameManager Instance => SceneSingleton<G004_GameManager>.Instance;

    public Node m_rtBarTopGame => barTopGame.Node;

    public Node m_rtBarBottomGame => barBottomGame.Node;

    public override IReelRow MainReels => reelMgr;

    public override MachineSounds Sounds => soundSys;

    public override void Init()
    {
        base.Init();
        (m_v3BarTopPosOri, m_v3BarBottomPosOri) = (new(m_rtBarTopGame.Shift, 0), new(m_rtBarBottomGame.Shift, 0));
        (m_v3BarTopPosJp, m_v3BarBottomPosJp) = (m_v3BarTopPosOri + Vector3.UnitY * BarRaised, m_v3BarBottomPosOri + Vector3.UnitY * BarLowered);
    }

    protected override void OnCreated() => SceneSingleton<G004_GameManager>.Enter(this);
}
