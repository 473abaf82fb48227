using System.Numerics;

namespace Kavora.Games.G002;

public sealed partial class G002_GameManager(Node node) : TextReelHub(node)
{
    private const float MoveTime = .3f;

    /// <summary>How far the bars go for the pick game: out of sight in both forms of the screen.</summary>
    public float fBarTopMoveToJp = 360;
    public float fBarBotMoveToJp = -360;

    [Scene] public Node m_rtBarTopGame = null!;
    [Scene] public Node m_rtBarBottomGame = null!;

    /// <summary>Places of the bars, counted from where the form of the screen puts them.</summary>
    public Vector3 m_v3BarTopPosOri;
    public Vector3 m_v3BarBottomPosOri;
    public Vector3 m_v3BarTopPosJp;
    public Vector3 m_v3BarBottomPosJp;

    public EasingVector3 m_ev3BarTop = new();
    public EasingVector3 m_ev3BarBottom = new();
    public bool m_bMoveBarTop;
    public bool m_bMoveBarBottom;
    public Action? actBarBottomMoveFinished;

    [Scene] public G002_GameData m_G02_GameData = null!;
    [Scene] public G002_Network gameNetwork = null!;
    [Scene] public G002_JpPanelAndBowl jpPanelAndBowl = null!;
    [Scene] public G002_WinSymbolAniSystem winSymbolAniSystem = null!;
    [Scene] public G002_SoundSystem soundSys = null!;

    /// <summary>Darkens what lies behind the coins once the jackpot is decided.</summary>
    [Scene] public Image m_sprDarkBG = null!;

    /// <summary>The cut-scene that hides a change of scene.</summary>
    [Scene] public AnimatorCtrl transtionCtrl = null!;

    public Node m_goTranstion => transtionCtrl.Node;

    /// <summary>The next win goes on top of what the bar shows.</summary>
    public bool m_bShowJpWin { get; set; }

    /// <summary>By reel: lanterns from the first reel on have not been broken off yet.</summary>
    public bool[] m_vecScatterPlaySound { get; set; } = new bool[G002_SlotMainGame.MainReels];

    public static G002_GameManager Instance => SceneSingleton<G002_GameManager>.Instance;

    public override MachineSounds Sounds => soundSys;

    public override void Init()
    {
        base.Init();
        (m_v3BarTopPosOri, m_v3BarBottomPosOri) = (new(m_rtBarTopGame.Shift, 0), new(m_rtBarBottomGame.Shift, 0));
        m_v3BarTopPosJp = m_v3BarTopPosOri + Vector3.UnitY * fBarTopMoveToJp;
        m_v3BarBottomPosJp = m_v3BarBottomPosOri + Vector3.UnitY * fBarBotMoveToJp;
    }

    /// <summary>Both bars leave the screen to the coins, or come back.</summary>
    public void MoveBars(bool isOut, float time = MoveTime)
    {
        Move(m_ev3BarTop, m_rtBarTopGame, isOut ? m_v3BarTopPosJp : m_v3BarTopPosOri);
        Move(m_ev3BarBottom, m_rtBarBottomGame, isOut ? m_v3BarBottomPosJp : m_v3BarBottomPosOri);
        m_bMoveBarTop = m_bMoveBarBottom = time > 0;
        actBarBottomMoveFinished = null;

        void Move(EasingVector3 move, Node bar, Vector3 goal)
        {
            move.SetInformation(time, new Vector3(bar.Shift, 0), goal, EaseType.Linear, EaseType.Linear, EaseType.Linear);
            bar.Shift = time > 0 ? bar.Shift : goal.AsVector2();
        }
    }

    /// <summary>Changes the scene while the cut-scene hides it, and ends with the cut-scene.</summary>
    public IEnumerator<Wait> CutScene(Action change)
    {
        soundSys.Play(G002_SoundSystem.SoundG002.SE_Quivanne_Cutscene);
        transtionCtrl.ShowAndPlay_TS(CarpetCurtain.Motion.Name);
        yield return CarpetCurtain.Covers;
        change();
        yield return CarpetCurtain.Motion.Seconds - CarpetCurtain.Covers;
        m_goTranstion.Active = false;
    }

    protected override void OnCreated() => SceneSingleton<G002_GameManager>.Enter(this);

    protected override void OnFrame()
    {
        m_bMoveBarTop = m_bMoveBarTop && Moves(m_rtBarTopGame, m_ev3BarTop);
        if (m_bMoveBarBottom && !Moves(m_rtBarBottomGame, m_ev3BarBottom))
        {
            actBarBottomMoveFinished?.Invoke();
            m_bMoveBarBottom = false;
        }

        static bool Moves(Node bar, EasingVector3 move)
        {
            bar.Shift = move.Vector3Update().AsVector2();
            return !move.bFinish;
        }
    }
}
