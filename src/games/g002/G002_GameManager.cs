namespace Kavora.Games.G002;

/// <summary>The hub of the machine.</summary>
public sealed class G002_GameManager(Node node) : FeatureHub(node)
{
    private const float MoveTime = .3f;

    /// <summary>How far the bars go for the pick game: out of sight in both forms of the screen.</summary>
    public float fBarTopMoveToJp = 360;
    public float fBarBotMoveToJp = -360;

    [Scene] public Node m_rtBarTopGame = null!;
    [Scene] public Node m_rtBarBottomGame = null!;

    [Scene] public G002_GameData m_G02_GameData = null!;
    [Scene] public G002_Network gameNetwork = null!;
    [Scene] public G002_JpPanelAndBowl jpPanelAndBowl = null!;
    [Scene] public G002_WinSymbolAniSystem winSymbolAniSystem = null!;
    [Scene] public G002_SoundSystem soundSys = null!;

    /// <summary>Darkens what lies behind the coins once the jackpot is decided.</summary>
    [Scene] public Image m_sprDarkBG = null!;

    /// <summary>The sky of the free games, over that of the base game.</summary>
    [Scene] public Image m_sprFreeBG = null!;

    /// <summary>Hides a change of scene.</summary>
    [Scene] public OneShot m_goTranstion = null!;

    public bool m_bInFreeGame
    {
        get => bInFreeGame;
        set => bInFreeGame = value;
    }

    /// <summary>The coins were picked and their jackpot is collected.</summary>
    public bool m_bJpFinish { get; set; }

    /// <summary>The next win goes on top of what the bar shows.</summary>
    public bool m_bShowJpWin { get; set; }

    /// <summary>By reel: lanterns from the first reel on have not been broken off yet.</summary>
    public bool[] m_vecScatterPlaySound { get; } = new bool[G002_SlotMainGame.MainReels];

    public static G002_GameManager Instance => Only<G002_GameManager>.Instance;

    public override Gs.CommonFreeGameInfo Rounds => m_G02_GameData.QuivanneExtraInfo.FgCommonInfo ?? new Gs.CommonFreeGameInfo();

    public override FadingSounds Sounds => soundSys;

    /// <summary>The music of what is played on the reels.</summary>
    public G002_SoundSystem.MusicG002 Music => bInFreeGame ? G002_SoundSystem.MusicG002.BGM_Quivanne_Feature : G002_SoundSystem.MusicG002.BGM_Quivanne_Main;

    public override void Init()
    {
        slotGameData = m_G02_GameData;
        winSymbolSystemBase = winSymbolAniSystem;
        gameNetworkBase = gameNetwork;
        base.Init();
    }

    /// <summary>Both bars leave the screen to the coins, or come back.</summary>
    public void MoveBars(bool isOut, float time = MoveTime)
    {
        Move(m_rtBarTopGame, fBarTopMoveToJp);
        Move(m_rtBarBottomGame, fBarBotMoveToJp);

        void Move(Node bar, float way)
        {
            World.Tweens.Kill(bar);
            World.Tweens.Shift(bar, new(0, isOut ? way : 0), time);
        }
    }

    /// <summary>Changes the scene while the cut-scene hides it, and ends with the cut-scene.</summary>
    public IEnumerator<Wait> CutScene(Action change)
    {
        soundSys.Play(G002_SoundSystem.SoundG002.SE_Quivanne_Cutscene);
        m_goTranstion.Play();
        yield return GameWait.Seconds(G002_SlotMainGame.CutSceneCovers);
        change();
        yield return Wait.While(() => m_goTranstion.Node.Active);
    }

    /// <summary>Fades the sky of the free games in or takes it away.</summary>
    public void ShowFreeSky(bool isFree, float time = 0)
    {
        World.Tweens.Kill(m_sprFreeBG.Node);
        m_sprFreeBG.Node.Active = isFree;
        m_sprFreeBG.Node.Alpha = time > 0 ? 0 : 1;
        World.Tweens.Fade(m_sprFreeBG.Node, 1, time);
    }

    protected override void OnCreated() => Only<G002_GameManager>.Enter(this);
}
