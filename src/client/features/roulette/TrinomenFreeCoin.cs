using System.Globalization;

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
    public Image imgCoverDark;
    public TrinomenThreeRoulettePanel m_ThreeRoulettePanel;
    public TrinomenTransition m_TrinomenTransition;
    public Image m_Background;

    /// <summary>Free, then premium.</summary>
    public List<Picture> m_BackgroundSpriteList;
    public TrinomenPayPremiumPanel m_PayPremiumWindow;
    public TrinomenRulePanel m_TrinomenRulePanel;
    public TrinomenPayBoostPanel m_PayBoostWindow;
    public SoundSys_Trinomen m_SoundSys_Trinomen;
    public EasingTimer m_EasingTimer;
    public Button btnIcon_I;
    public Button BuyButton;

    private CoinCollectPanel? freeCoinCollectPanel;
    private Ts.PlayerFreeCoin? freeCoin;
    private Ts.GetFreeCoinResult? freeCoinResult;
    private bool bIsPurchase;

    /// <summary>A result is here or on its way, so that a press turns the wheel.</summary>
    private bool m_FirstSpinClicked;
    private RouletteType m_CurrentRoulette;
    private bool _isClosing;

    private static GameManager? Manager => GameManager.Instance;

    public override void Init()
    {
        if (bIsPurchase)
        {
            BeginPremium();
            return;
        }

        freeCoin = GameData.Instance.GetFreeCoinData(Free);
        Cover(1);
        m_TrinomenTransition.Init();
        m_PayBoostWindow.Init();
        m_ThreeRoulettePanel.Open();
        BeginGame(0);
        m_FirstSpinClicked = false;
    }

    public void Btn_Spin()
    {
        if (_isClosing || (m_FirstSpinClicked && freeCoinResult is null))
        {
            return;
        }

        PlayButtonSound();
        m_SoundSys_Trinomen.PLay(SoundTrinomen.Trinomen_LSE_RunWheel);
        btnIcon_I.Interactable = false;
        if (m_FirstSpinClicked)
        {
            ShowSpinAnimation();
            return;
        }

        if (Manager is { Destroyed: false, m_WeeklyMissionTrinomenData: { } won } manager)
        {
            ReceiveTrinomen(won);
            manager.m_WeeklyMissionTrinomenData = null;
            manager.IsTrinomenGame = false;
        }
        else if (!FreeCoinRequest.IsReady(Free))
        {
            Btn_YouDontWantMiss_Close();
            return;
        }
        else
        {
            FreeCoinRequest.Listen(ReceiveTrinomen);
            FreeCoinRequest.Send(Free, null);
        }

        m_FirstSpinClicked = true;
    }

    public void ReceiveTrinomen(RequestResultInfo reply)
    {
        FreeCoinRequest.Forget(ReceiveTrinomen);
        ReplyGuard.Take(ClientErrorModuleEnum.TrinomenFreeCoinError, "ReceiveTrinomen: ", () => ReceiveTrinomen(reply.Read(Ts.GetFreeCoinResult.Parser)));

        // Without a result nothing would ever lead out of the game.
        if (freeCoinResult is null)
        {
            Btn_YouDontWantMiss_Close();
        }
    }

    public void ReceiveTrinomen(Ts.GetFreeCoinResult result)
    {
        World.Log.Info($"freeCoinResultTemp: {result}");
        if ((Ts.EnumFreeCoinID)result.ID is not (Free or Premium))
        {
            World.Log.Error($"Trinomen 收到錯誤編號:  {result.ID}");
        }

        freeCoin = result.ID == (uint)Free ? FreeCoinRequest.Store(result) : FreeCoinRequest.NextOf(result);
        freeCoinResult = result;
        if (result.TrnWheel?.WheelRound.FirstOrDefault() is { } round)
        {
            m_ThreeRoulettePanel.Show(round);
        }

        if (!bIsPurchase)
        {
            ShowSpinAnimation();
        }
    }

    public void ShowSpinAnimation()
    {
        m_ThreeRoulettePanel.DisableSpinButton(m_CurrentRoulette);
        if (freeCoinResult is null)
        {
            World.Log.Error("freeCoinResult = null");
            return;
        }

        if (freeCoinResult.TrnWheel is null)
        {
            World.Log.Error("freeCoinResult.TrnWheel = null");
            return;
        }

        var wheel = freeCoinResult.TrnWheel.WheelRound[0].Wheels[(int)m_CurrentRoulette];
        int hit = wheel.HitCellIndex;
        bool hasKey = HasKey(wheel, hit) || (bIsPurchase && HasKey(wheel, (hit + wheel.Cells.Count - 1) % wheel.Cells.Count));
        m_ThreeRoulettePanel.Spin(m_CurrentRoulette, hit, () => GoOn(hasKey), hasKey);
    }

    public void BtnHint()
    {
        World.Log.Info("TrinomenFreeCoin BtnHint");
        PlayButtonSound();
        if (imgCoverDark.Enabled)
        {
            HideCover();
        }
        else
        {
            Cover(Dark);
        }

        m_TrinomenRulePanel.Toggle();
    }

    public void Btn_Buy()
    {
        if (TrinomenData.Instance.GetShopLevelRange() is null)
        {
            return;
        }

        BuyButton.Interactable = m_PayBoostWindow.m_Btn_Buy.Interactable = false;
        World.Log.Info("TrinomenFreeCoin Btn_Buy");
        BuyMethod();
    }

    public void BuyMethod()
    {
        PlayButtonSound();
        bIsPurchase = true;
        freeCoinResult = null;
        FreeCoinRequest.Listen(ReceiveTrinomen);
        if (TrinomenData.Instance.GetShopLevelRange() is { } range)
        {
            IAPManager.Instance.BuyProduct(
                Ts.EnumIAPShopType.IapShopTrinomen, range.PackageName, range.ID, 0, range.IncreaseVipPoints, [.. range.GetPackageID], Buy_Success, Buy_Fail);
        }
    }

    public void Buy_Success()
    {
        World.Log.Info("TrinomenFreeCoin Buy_Success");
        Record(4);
        HideCover();
        m_PayBoostWindow.Close();
        m_PayPremiumWindow.Open();
        m_PayPremiumWindow.ShowBtnPlay();
    }

    public void Buy_Fail() => BuyButton.Interactable = m_PayBoostWindow.m_Btn_Buy.Interactable = true;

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
        World.Log.Info("TrinomenFreeCoin Btn_Close");
        PlayButtonSound();
        m_PayPremiumWindow.btnPremiumClose.Interactable = false;
        m_PayPremiumWindow.Close();
        Run(SetPayBoostWindowOpen());
    }

    public void Btn_YouDontWantMiss_Close()
    {
        if (_isClosing)
        {
            return;
        }

        _isClosing = true;
        HideCover();
        m_SoundSys_Trinomen.FadeOut(SoundTrinomen.Trinomen_BGM_Main);
        PlayButtonSound();
        m_PayBoostWindow.Close();
        if (LobbyEventManager.Instance is { } lobby)
        {
            lobby.SendFreeCoinRequestAfterPlayTrinomen();
        }

        CloseTrinomenWindow();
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

    private static bool HasKey(Ts.Wheel wheel, int cell) => wheel.Cells[cell].Prizes.Count == 2;

    private static void PlayButtonSound() => SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Slot_PressButton);

    private static void Record(uint action) => ActionRecordCenter.SendRecord(ClassTrinomen, action);

    /// <summary>The smallest wheel is ready, the others wait for their keys.</summary>
    private void BeginGame(int background)
    {
        m_ThreeRoulettePanel.Init(bIsPurchase);
        m_ThreeRoulettePanel.UnlockButton(RouletteType.SMALL);
        m_ThreeRoulettePanel.LockButton(RouletteType.MEDIUM);
        m_ThreeRoulettePanel.LockButton(RouletteType.BIG);
        m_CurrentRoulette = RouletteType.SMALL;
        m_Background.Picture = m_BackgroundSpriteList[background];
    }

    private void BeginPremium()
    {
        bIsPurchase = true;
        freeCoin = GameData.Instance.GetFreeCoinData(Premium);
        BeginGame(1);
        m_ThreeRoulettePanel.Set3RouletteColorPoint();
    }

    private IEnumerator<Wait> StartShow()
    {
        LobbyMusic.Silence();
        m_SoundSys_Trinomen.PLay(SoundTrinomen.Trinomen_BGM_Main);
        if (Manager is { Destroyed: false, IsTrinomenGame: true })
        {
            BeginPremium();
        }

        FadeCover(0, HideCover);
        yield return fShowTitleTime;
        m_TrinomenTransition.FadeOut(1);
        yield return 1;
        m_TrinomenTransition.Node.Touchable = false;
        Record(1);
    }

    private void GoOn(bool hasKey)
    {
        if (hasKey && m_CurrentRoulette != RouletteType.BIG)
        {
            m_CurrentRoulette++;
            m_ThreeRoulettePanel.UnlockButton(m_CurrentRoulette);
            btnIcon_I.Interactable = true;
            return;
        }

        if (bIsPurchase)
        {
            Record(5);
        }

        Run(WaitShowPanel());
    }

    private IEnumerator<Wait> WaitShowPanel()
    {
        m_EasingTimer.SetInformation(fShowCollectTime, true, false);
        yield return Wait.Until(() => m_EasingTimer.bIsFinish);
        foreach (var roulette in Enum.GetValues<RouletteType>())
        {
            m_ThreeRoulettePanel.DisableSpinButton(roulette);
        }

        m_SoundSys_Trinomen.PLay(SoundTrinomen.Trinomen_SE_Hooray);
        mUiSystem?.CallUI(UIControl.FREE_COIN_COLLECT_PANEL, ShowSum);
    }

    private void ShowSum()
    {
        Cover(Dark);
        freeCoinCollectPanel = Manager!.GetFreeCoinCollectPanelManager()?.GetFreeCoinCollectPanel();
        if (freeCoinCollectPanel.Exists())
        {
            freeCoinCollectPanel.ShowResult(freeCoinResult!, bIsPurchase ? TRINOMEN_PREMIUM : TRINOMEN_BONUS, (decimal)freeCoinResult!.Multiplier, true, () =>
            {
                Record(bIsPurchase ? 6u : 2u);
                Run(WaitShowPremiumBackground());
            });
        }
    }

    private IEnumerator<Wait> WaitShowPremiumBackground()
    {
        if (bIsPurchase)
        {
            Btn_YouDontWantMiss_Close();
            yield break;
        }

        Cover(0);
        bool isDark = false;
        FadeCover(1, () => isDark = true);
        yield return Wait.Until(() => isDark);
        yield return Wait.EndOfFrame;
        Offer(freeCoinResult!.TrnWheel);
        FadeCover(0, HideCover);
        yield return Wait.Until(() => !imgCoverDark.Enabled);
        m_ThreeRoulettePanel.Set3RouletteColorPoint();
        m_SoundSys_Trinomen.PLay(SoundTrinomen.Trinomen_SE_PointBurst);
        yield return 1.5f;
        m_PayPremiumWindow.Open();
        Cover(Dark);
        m_ThreeRoulettePanel.Init(true);
        foreach (var roulette in Enum.GetValues<RouletteType>())
        {
            m_ThreeRoulettePanel.LockButton(roulette);
        }

        Record(3);
    }

    private void Offer(Ts.TrinomenWheel wheel)
    {
        freeCoin = GameData.Instance.GetFreeCoinData(Premium);
        m_Background.Picture = m_BackgroundSpriteList[1];
        string prize = ServerNumber.Decimal(wheel.HighestPrizeCoins).ToString("N0", CultureInfo.InvariantCulture);
        m_PayPremiumWindow.SetCoinNumber(prize);
        m_PayBoostWindow.SetCoinNumber(prize);
        m_PayPremiumWindow.SetBtnBuyText(wheel.ShopLevelRange.PackageName);
        m_PayBoostWindow.SetBtnBuyText(wheel.ShopLevelRange.PackageName);
    }

    private IEnumerator<Wait> SetPayBoostWindowOpen()
    {
        World.Log.Info("TrinomenFreeCoin SetPayBoostWindowOpen");
        yield return .5f;
        m_PayBoostWindow.Open();
        Cover(Dark);
    }

    private void Cover(float alpha)
    {
        World.Tweens.Kill(imgCoverDark);
        imgCoverDark.Color = Color.Black.Fade(alpha);
        imgCoverDark.Enabled = true;
    }

    private void HideCover()
    {
        World.Tweens.Kill(imgCoverDark);
        imgCoverDark.Color = Color.Black.Fade(0);
        imgCoverDark.Enabled = false;
    }

    private void FadeCover(float to, Action then)
    {
        imgCoverDark.Enabled = true;
        World.Tweens.To(() => imgCoverDark.Color.A, alpha => imgCoverDark.Color = Color.Black.Fade(alpha), to, 1, imgCoverDark).Eased(Ease.Linear).OnComplete(then);
    }
}
