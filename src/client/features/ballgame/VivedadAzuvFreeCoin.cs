using System.Globalization;

namespace Kavora.Client;

/// <summary>
/// The ball game. Free once in a while, then offered for sale; a bought or won game pays more. The server has drawn the ball before it
/// comes out of the machine.
/// </summary>
public sealed partial class VivedadAzuvFreeCoin
{
    private const uint ClassJpball = (uint)Ts.EnumClientActionRecordClassType.ClassJpball;
    private const string sVivedadAzuvBonusName = "VIVEDADAZUV BONUS";
    private const string sVivedadAzuvPremiumName = "VIVEDADAZUV PREMIUM";
    private const decimal decJpBallMaxCoefficient = 250;
    private const float RollingSeconds = 3;
    private const Ts.EnumFreeCoinID Free = Ts.EnumFreeCoinID.FreeCoinJpballFree;

    private static readonly uint[] ShopItems = [40199, 40399, 40599, 40999, 41299, 41499, 41799];

    public VivedadAzuvFreeCoinLoading? m_Base;
    public EasingTimer etWait;
    public Image imgCoverDark;
    public Node canvasGroupBallBar;
    public Node goIntroGroup;
    public Image imgIntroTitle;
    public Image imgIntroFrame;
    public Image imgJpBallGlass;
    public Image imgJpBallBar;
    public Label txtCoinsNum;
    public Label txtUpToMultiliper;
    public Button btnPlay;
    public EasingCanvasGroupAlpha ecaPlay;
    public Button btnBuy;
    public Label txtBuyPrice;
    public Button btnClose;
    public Button btnBuyBenefit;

    /// <summary>Each first free, then premium.</summary>
    public List<Picture> listSpIntroFrame;
    public List<Picture> listSpGlass;
    public List<Picture> listSpBar;

    /// <summary>In the order of the balls' coefficients.</summary>
    public List<Picture> listSpBall;
    public List<TextLook> listFontBall;
    public Node goPushStick;
    public VivedadAzuv_Ball jpBall_Result;
    public Node tfPushGroupParent;
    public Node tfResultParent;
    public List<VivedadAzuv_Ball> vecJpBall_Nor;
    public Node goCheckClose;
    public Label txt_CheckCloseUpToCoin;
    public Button btn_CheckClose_Close;
    public Label txt_CheckCloseBuyPrice;
    public MultiplierBarUIManager m_MultiplierBar;
    public Particles m_BallNumChangePS;
    public Particles m_BallNumChangeWord;
    public Button m_PlayingButton;
    public LocalizedSpriteCurator localizedSpriteCurator;
    public Button BuyButton;
    public Button BuyForCheckButton;

    private CoinCollectPanel? freeCoinCollectPanel;
    private Ts.PlayerFreeCoin? freeCoin;
    private Ts.GetFreeCoinResult? freeCoinResult;
    private decimal decMultiplierMul = 1;
    private bool bIsPurchase;
    private bool bReceive;
    private Ts.ShopLevelRange? JpBallShopLevelRange;
    private Ts.ShopLevelRange? _shopLevelRange;
    private string sPremiumHighestCoins = "";

    private Node goResultBall => jpBall_Result.Node;

    private static GameManager? Manager => GameManager.Instance;

    private static bool IsWonGame => Manager is { Destroyed: false, IsFreeJackBallGame: true };

    private static string Suffix => LanguageManager.CurrentLanguage == Language.EN ? " COINS" : " X";

    private decimal BaseCoins => freeCoin is { BaseCoins.Length: > 0 } ? ServerNumber.Decimal(freeCoin.BaseCoins) : 0;

    public override void Init()
    {
        goPushStick.Active = goResultBall.Active = false;
        freeCoin = GameData.Instance.GetFreeCoinData(Free);
        TakeMultiplier();
        canvasGroupBallBar.Alpha = 0;
        goIntroGroup.Active = true;
        txtCoinsNum.Text = Coins(BaseCoins);
        txtUpToMultiliper.Text = Times(decJpBallMaxCoefficient);
        btnPlay.Interactable = false;
        btnPlay.Node.Active = false;
        btnPlay.Node.Alpha = 0;
        ShowOffer(false);
        goCheckClose.Active = false;
    }

    /// <summary>The title has gone: the console comes up, and the multiplier raises the balls' numbers.</summary>
    public IEnumerator<Wait> StartShow()
    {
        bool isWon = IsWonGame;
        if (isWon)
        {
            FreePremium();
            ShowOffer(false);
        }

        m_PlayingButton.Node.Active = false;
        yield return .4f;
        World.Tweens.Fade(canvasGroupBallBar, 1, .5f).Eased(Ease.Linear).OnComplete(() =>
        {
            if (isWon)
            {
                m_PlayingButton.Node.Active = true;
            }
            else
            {
                m_MultiplierBar.InMoveStart(Node, GAME_OBJ_TYPE.VivedadAzuvFree);
            }
        });
        if (isWon)
        {
            yield return 1;
            StartDataMultiplier();
        }
    }

    public void StartDataMultiplier()
    {
        if (decMultiplierMul > 1)
        {
            m_BallNumChangePS.Play();
            m_BallNumChangeWord.Play();
        }

        txtCoinsNum.Text = Coins(BaseCoins);
        txtUpToMultiliper.Text = Times(decJpBallMaxCoefficient * decMultiplierMul);
        txt_CheckCloseUpToCoin.Text = "X" + Coins(BaseCoins * decJpBallMaxCoefficient * decMultiplierMul);
        vecJpBall_Nor.ForEach(ball => ball.BallNumInit(decMultiplierMul));
        Run(m_MultiplierBar.OutMoveStart());
    }

    public void MultiplierShowEnd()
    {
        btnPlay.Node.Active = true;
        ecaPlay.SetInformationWithCallback(0, .5f, 0, 1, true, false, () => btnPlay.Interactable = true);
    }

    public void Btn_Play()
    {
        btnPlay.Node.Active = false;
        if (!bIsPurchase && !FreeCoinRequest.IsReady(Free))
        {
            Btn_YouDontWantMiss_Close();
            return;
        }

        BeginRolling();
        if (bIsPurchase)
        {
            Run(WaitShowPanel());
            return;
        }

        FreeCoinRequest.Listen(ReceiveJpBall);
        FreeCoinRequest.Send(Free, null);
    }

    /// <summary>Plays the game that was won elsewhere; its result came with it.</summary>
    public void FreeBtn_Play()
    {
        if (Manager is not { Destroyed: false, m_WheelGetFreeCoin: { } won } manager)
        {
            return;
        }

        m_PlayingButton.Node.Active = false;
        BeginRolling();
        Take(won);
        bIsPurchase = true;
        Run(WaitShowPanel());
        manager.m_WheelGetFreeCoin = null;
        manager.IsFreeJackBallGame = false;
    }

    public void Btn_Buy() => Buy(nameof(Btn_Buy));

    public void Btn_Buy_ForCheck() => Buy(nameof(Btn_Buy_ForCheck));

    public void Btn_BuyBenefit()
    {
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_PressButton);
        if (_shopLevelRange is { } package)
        {
            mUiSystem?.CallTsBenefit(package.IncreaseVipPoints, [.. package.GetPackageID], "GameCoverAdv", 1500);
        }
    }

    /// <summary>One more question before the offer goes.</summary>
    public void Btn_Close()
    {
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_BackButton);
        Cover(.75f);
        goCheckClose.Active = true;
    }

    public void Btn_YouDontWantMiss_Close()
    {
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_BackButton);
        btn_CheckClose_Close.Interactable = false;
        FreeCoinRequest.Forget(ReceiveJpBall);
        if (LobbyEventManager.Instance is { } lobby)
        {
            lobby.SendFreeCoinRequestAfterPlayJpBall();
        }

        if (m_Base.Exists())
        {
            m_Base.Btn_Close();
        }
    }

    public void Buy_Success()
    {
        World.Log.Info("購買 JP 球成功");
        Record(4);
        imgCoverDark.Enabled = false;
        goCheckClose.Active = false;
        ShowOffer(false);
        btnPlay.Node.Active = btnPlay.Interactable = true;
        btnPlay.Node.Alpha = 1;
    }

    public void Buy_Fail() => BuyButton.Interactable = BuyForCheckButton.Interactable = true;

    /// <summary>The drawn ball comes to the front.</summary>
    public void ShowResultDark()
    {
        Cover(0);
        FadeCover(.7f, null);
        goResultBall.MoveTo(tfResultParent);
        Sounds?.PLay(SoundJpBall.SE_VivedadAzuv_FlyOut);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        LanguageManager.AddListenerOnLanguageChanged(OnTitleImageChange);
    }

    protected override void OnFirstFrame() => Init();

    protected override void OnDestroyed()
    {
        mUiSystem?.DestroyTsBenefit();
        LanguageManager.RemoveListenerOnLanguageChanged(OnTitleImageChange);
        FreeCoinRequest.Forget(ReceiveJpBall);
        LobbyMusic.Resume();
        base.OnDestroyed();
    }

    private SoundSys_JpBall? Sounds => m_Base is { Destroyed: false } intro ? intro.soundSys_JpBall : null;

    private static string Coins(decimal amount) => amount.ToString("N0", CultureInfo.InvariantCulture) + Suffix;

    private static string Times(decimal factor) => FormattableString.Invariant($"X{factor:0}");

    private static void Record(uint action) => ActionRecordCenter.SendRecord(ClassJpball, action);

    private void TakeMultiplier() => decMultiplierMul = GameData.Instance.mulitplier?.Mul ?? 1;

    private void ShowOffer(bool isShown) => btnBuy.Node.Active = btnClose.Node.Active = btnBuyBenefit.Node.Active = isShown;

    private void BeginRolling()
    {
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Slot_PressButton);
        goIntroGroup.Active = false;
        jpBall_Result.SetAnimationFinish(0);
        vecJpBall_Nor.ForEach(static ball => ball.ShowStartAni());
        Sounds?.FadeIn(SoundJpBall.SE_VivedadAzuv_BallRolling, 1);
    }

    private void ReceiveJpBall(RequestResultInfo reply)
    {
        FreeCoinRequest.Forget(ReceiveJpBall);
        ReplyGuard.Take(ClientErrorModuleEnum.VivedadAzuvFreeCoinError, "ReceiveJpBall: ", () =>
        {
            Take(reply.Read(Ts.GetFreeCoinResult.Parser));
            if (!bIsPurchase)
            {
                if (LobbyEventManager.Instance is { } lobby)
                {
                    lobby.CheckJpBallCD();
                }

                Run(WaitShowPanel());
            }
        });

        // Without a result nothing would ever lead out of the game.
        if (!bReceive)
        {
            Btn_YouDontWantMiss_Close();
        }
    }

    private void Take(Ts.GetFreeCoinResult result)
    {
        World.Log.Info($"freeCoinResultTemp: {result}");
        if (result.JbPremium is { } offer)
        {
            JpBallShopLevelRange = offer.ShopLevelRange;
            sPremiumHighestCoins = ServerNumber.Decimal(offer.HighestPrizeCoins).ToString("N0", CultureInfo.InvariantCulture);
        }

        _shopLevelRange = TrinomenData.Instance.ShopLevelRangeList?.List.FirstOrDefault(static package => ShopItems.Contains(package.ID)) ?? _shopLevelRange;
        switch ((Ts.EnumFreeCoinID)result.ID)
        {
            case Free:
                freeCoin = FreeCoinRequest.Store(result);
                break;
            case Ts.EnumFreeCoinID.FreeCoinJpballPremium:
                freeCoin = FreeCoinRequest.NextOf(result);
                break;
            default:
                World.Log.Error($"VivedadAzuv 收到錯誤編號: {result.ID}");
                freeCoin = FreeCoinRequest.NextOf(result);
                break;
        }

        freeCoinResult = result;
        jpBall_Result.SetCoefficient((int)result.Multiplier, (int)decMultiplierMul);
        bReceive = true;
    }

    private IEnumerator<Wait> WaitShowPanel()
    {
        yield return RollingSeconds;
        yield return Wait.Until(() => bReceive);
        World.Log.Info("ShowResultAnimation ===================================");
        goResultBall.Active = goPushStick.Active = true;
        jpBall_Result.ShowResult();
        yield return Wait.Until(jpBall_Result.GetAnimationFinish);
        if (bIsPurchase)
        {
            Record(5);
        }

        World.Log.Info("ResultAnimationFinish =============================");
        Sounds?.PLay(SoundJpBall.SE_VivedadAzuv_Hooray);
        Sounds?.FadeOut(SoundJpBall.SE_VivedadAzuv_BallRolling, .3f);
        mUiSystem?.CallUI(UIControl.FREE_COIN_COLLECT_PANEL, ShowSum);
    }

    private void ShowSum()
    {
        freeCoinCollectPanel = Manager!.GetFreeCoinCollectPanelManager()?.GetFreeCoinCollectPanel();
        if (freeCoinCollectPanel.Exists())
        {
            decimal multiplier = (decimal)freeCoinResult!.Multiplier * decMultiplierMul;
            freeCoinCollectPanel.ShowResult(freeCoinResult, bIsPurchase ? sVivedadAzuvPremiumName : sVivedadAzuvBonusName, multiplier, false, () =>
            {
                Record(bIsPurchase ? 6u : 2u);
                Run(WaitCoinCollectPanel());
            });
        }
    }

    private IEnumerator<Wait> WaitCoinCollectPanel()
    {
        if (bIsPurchase)
        {
            if (m_Base.Exists())
            {
                World.Tweens.Fade(m_Base.canvasGroupRoot, 0, .3f).Eased(Ease.Linear);
            }

            Btn_YouDontWantMiss_Close();
            yield break;
        }

        bool isDark = false;
        FadeCover(1, () => isDark = true);
        yield return Wait.Until(() => isDark);
        yield return Wait.EndOfFrame;
        goResultBall.MoveTo(tfPushGroupParent);
        goResultBall.Active = goPushStick.Active = false;
        vecJpBall_Nor.ForEach(static ball => ball.Init());
        jpBall_Result.Init();
        FreePremium();
        FadeCover(0, () => imgCoverDark.Enabled = false);
        yield return Wait.Until(() => !imgCoverDark.Enabled);
        Record(3);
    }

    /// <summary>The machine in its festive dress, with the offer to buy a game or with one that was won.</summary>
    private void FreePremium()
    {
        freeCoin = GameData.Instance.GetFreeCoinData(Ts.EnumFreeCoinID.FreeCoinJpballPremium);

        // The game before may have raised it.
        TakeMultiplier();
        if (m_Base.Exists())
        {
            m_Base.imgBG.Picture = m_Base.listSpBG[1];
        }

        imgIntroFrame.Picture = listSpIntroFrame[1];
        imgJpBallGlass.Picture = listSpGlass[1];
        imgJpBallBar.Picture = listSpBar[1];
        OnTitleImageChange();
        txtCoinsNum.Text = Coins(BaseCoins);
        bool isWon = IsWonGame;
        txtUpToMultiliper.Text = Times(decJpBallMaxCoefficient * (isWon ? 1 : decMultiplierMul));
        txt_CheckCloseUpToCoin.Text = isWon ? Coins(BaseCoins * decJpBallMaxCoefficient) : sPremiumHighestCoins + Suffix;
        vecJpBall_Nor.ForEach(ball => ball.BallNumInit(isWon ? 1 : decMultiplierMul));
        btnPlay.Node.Active = false;
        if (JpBallShopLevelRange is { } package)
        {
            string price = IAPManager.GetLocalizedPriceString(package.PackageName);
            txtBuyPrice.Text = price;
            txt_CheckCloseBuyPrice.Text = Wording.Of("balls_buy_for", price);
        }

        ShowOffer(true);
        goIntroGroup.Active = true;
    }

    private void OnTitleImageChange()
    {
        string name = IsWonGame ? "VivedadAzuv_Title_1" : "VivedadAzuv_Title_2";
        if (localizedSpriteCurator.GetSprite(LanguageManager.CurrentLanguage == Language.TW ? name + "_TW" : name) is { } title)
        {
            imgIntroTitle.Picture = title;
        }
    }

    private void Buy(string method)
    {
        if (_shopLevelRange is not { } package)
        {
            return;
        }

        BuyButton.Interactable = BuyForCheckButton.Interactable = false;
        World.Log.Info($"按下購買VivedadAzuv Premium，從方法：{method}");
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Slot_PressButton);
        bIsPurchase = true;
        bReceive = false;
        FreeCoinRequest.Listen(ReceiveJpBall);
        IAPManager.Instance.BuyProduct(
            Ts.EnumIAPShopType.IapShopJackpotBall, package.PackageName, package.ID, 0, package.IncreaseVipPoints, [.. package.GetPackageID], Buy_Success, Buy_Fail);
    }

    private void Cover(float alpha)
    {
        World.Tweens.Kill(imgCoverDark);
        imgCoverDark.Color = Color.Black.Fade(alpha);
        imgCoverDark.Enabled = true;
    }

    private void FadeCover(float to, Action? then)
    {
        imgCoverDark.Enabled = true;
        World.Tweens.To(() => imgCoverDark.Color.A, alpha => imgCoverDark.Color = Color.Black.Fade(alpha), to, 1, imgCoverDark).Eased(Ease.Linear).OnComplete(then);
    }
}
