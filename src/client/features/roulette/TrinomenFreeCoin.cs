namespace Kavora.Client;

/// <summary>
/// The three wheels: a key on one opens the next. The server has decided all three before the first one turns. After the free game a
/// better one is offered, in which a second pointer counts too.
/// </summary>
public sealed partial class TrinomenFreeCoin
{
    private const uint ClassTrinomen = (uint)Ts.EnumClientActionRecordClassType.ClassTrinomen;
    private const string TRINOMEN_BONUS = "TRINOMEN BONUS";
    private const string TRINOMEN_PREMIUM = "TRINOMEN PREMIUM";
    private const float Dark = .7f;
    private const Ts.EnumFreeCoinID Free = Ts.EnumFreeCoinID.FreeCoinTrinomenFree;
    private const Ts.EnumFreeCoinID Premium = Ts.EnumFreeCoinID.FreeCoinTrinomenPremium;

    public float fShowTitleTime = 3;
    public float fShowCollectTime = 3;
    public NightCover imgCoverDark;
    public TrinomenThreeRoulettePanel m_ThreeRoulettePanel;
    public TrinomenTransition m_TrinomenTransition;
    public Image m_Background;

    /// <summary>The ground of the free game, then of the premium game.</summary>
    public List<Picture> m_BackgroundSpriteList;
    public TrinomenPayPremiumPanel m_PayPremiumWindow;
    public TrinomenRulePanel m_TrinomenRulePanel;
    public TrinomenPayBoostPanel m_PayBoostWindow;
    public SoundSys_Trinomen m_SoundSys_Trinomen;
    public EasingTimer m_EasingTimer;
    public Button btnIcon_I;
    public Button BuyButton;

    private Ts.PlayerFreeCoin? _freeCoin;
    private Ts.GetFreeCoinResult? _freeCoinResult;
    private bool _isPurchase;

    /// <summary>A result is here or on its way, so that a press turns the wheel.</summary>
    private bool _firstSpinClicked;

    /// <summary>The wheel was pressed before its result was here. That of a bought game waits for the next press.</summary>
    private bool _turnsWithResult;
    private RouletteType _currentRoulette;
    private bool _isClosing;

    private static GameManager? Manager => GameManager.Instance;

    public override void Init()
    {
        if (_isPurchase)
        {
            BeginPremium();
            return;
        }

        _freeCoin = GameData.Instance.GetFreeCoinData(Free);
        imgCoverDark.Show(1);
        m_TrinomenTransition.Init();
        m_PayBoostWindow.Init();
        m_ThreeRoulettePanel.Open();
        BeginGame(0);
        _firstSpinClicked = false;
    }

    public void BtnHint()
    {
        PlayButtonSound();
        if (imgCoverDark.Enabled)
        {
            imgCoverDark.Hide();
        }
        else if (!m_TrinomenRulePanel.Node.Active)
        {
            // While the rules still close, a second press must not darken the game for good.
            imgCoverDark.Show(Dark);
        }

        m_TrinomenRulePanel.Toggle();
    }

    /// <summary>Plays the bought game.</summary>
    public void Btn_Play()
    {
        PlayButtonSound();
        m_PayPremiumWindow.btnPlay.Interactable = false;
        m_PayPremiumWindow.Close();
        Init();
    }

    public void Btn_Close()
    {
        PlayButtonSound();
        m_PayPremiumWindow.btnPremiumClose.Interactable = false;
        m_PayPremiumWindow.Close();
        Run(SetPayBoostWindowOpen());
    }

    public void CloseTrinomenWindow()
    {
        LobbyMusic.Resume();
        m_ThreeRoulettePanel.DOScale(0, .3f, () =>
        {
            if (Manager is { Destroyed: false } manager)
            {
                manager.GetStampSystem().CheckPendingStampPack();
            }

            FreeCoinRequest.Forget(ReceiveTrinomen);
            PageKit.Leaves(Node, m_Background.Node, [_game]);
            mUiSystem?.CloseUI(UIControl.TRINOMEN);
            if (LobbyEventManager.Instance is { } lobby)
            {
                lobby.CheckFreeCoinCdAfterPlayTrinomen();
            }
        });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Init();
    }

    protected override void OnFirstFrame() => Run(StartShow());

    protected override void OnDestroyed()
    {
        FreeCoinRequest.Forget(ReceiveTrinomen);
        LobbyMusic.Resume();
        Record(99);
        base.OnDestroyed();
    }

    private static void PlayButtonSound() => SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Slot_PressButton);

    private static void Record(uint action) => ActionRecordCenter.SendRecord(ClassTrinomen, action);

    /// <summary>The smallest wheel is ready, the others wait for their keys.</summary>
    private void BeginGame(int background)
    {
        m_ThreeRoulettePanel.Init(_isPurchase);
        m_ThreeRoulettePanel.UnlockButton(RouletteType.SMALL);
        m_ThreeRoulettePanel.LockButton(RouletteType.MEDIUM);
        m_ThreeRoulettePanel.LockButton(RouletteType.BIG);
        _currentRoulette = RouletteType.SMALL;
        m_Background.Picture = m_BackgroundSpriteList[background];
        _tally.Begin(_freeCoinResult?.BaseCoins ?? _freeCoin?.BaseCoins);
    }

    private IEnumerator<Wait> StartShow()
    {
        LobbyMusic.Silence();
        m_SoundSys_Trinomen.PLay(SoundTrinomen.Trinomen_BGM_Main);
        if (Manager is { Destroyed: false, IsTrinomenGame: true })
        {
            BeginPremium();
        }

        imgCoverDark.FadeTo(0);
        yield return fShowTitleTime;
        m_TrinomenTransition.FadeOut(1);
        yield return 1;
        m_TrinomenTransition.Node.Touchable = false;
        _game.Alpha = 1;
        PageKit.TurnAgain(_game);
        Record(1);
    }
}
