using System.Globalization;

namespace Kavora.Client;

/// <summary>
/// The ball game. Free once in a while, then offered for sale; a bought or won game pays more. The server has drawn the ball before it
/// comes out of the machine.
/// </summary>
public sealed partial class VivedadAzuvFreeCoin
{
    private const uint ClassJpball = (uint)Ts.EnumClientActionRecordClassType.ClassJpball;
    private const string BonusName = "VIVEDADAZUV BONUS";
    private const string PremiumName = "VIVEDADAZUV PREMIUM";
    private const decimal JpBallMaxCoefficient = 250;
    private const Ts.EnumFreeCoinID Free = Ts.EnumFreeCoinID.FreeCoinJpballFree;

    public VivedadAzuvFreeCoinLoading? m_Base;
    public NightCover imgCoverDark;
    public Node canvasGroupBallBar;
    public Node goIntroGroup;
    public Image imgIntroTitle;
    public Image imgIntroFrame;
    public Image imgJpBallGlass;
    public Image imgJpBallBar;
    public Label txtCoinsNum;
    public Button btnPlay;
    public EasingCanvasGroupAlpha ecaPlay;
    public Button btnClose;

    /// <summary>The board of the free game, then of the premium game. The next two lists are ordered alike.</summary>
    public List<Picture> listSpIntroFrame;
    public List<Picture> listSpGlass;
    public List<Picture> listSpBar;

    /// <summary>The balls' pictures in the order of their coefficients.</summary>
    public List<Picture> listSpBall;
    public List<TextLook> listFontBall;
    public Node goPushStick;
    public VivedadAzuv_Ball jpBall_Result;
    public Node tfPushGroupParent;
    public Node tfResultParent;
    public List<VivedadAzuv_Ball> vecJpBall_Nor;
    public MultiplierBarUIManager m_MultiplierBar;
    public Particles m_BallNumChangePS;
    public Particles m_BallNumChangeWord;
    public Button m_PlayingButton;
    public LocalizedSpriteCurator localizedSpriteCurator;

    private CoinCollectPanel? _freeCoinCollectPanel;
    private Ts.PlayerFreeCoin? _freeCoin;
    private Ts.GetFreeCoinResult? _freeCoinResult;
    private decimal _multiplierMul = 1;
    private bool _isPurchase;
    private bool _hasReply;

    private Node goResultBall => jpBall_Result.Node;

    private static GameManager? Manager => GameManager.Instance;

    private static bool IsWonGame => Manager is { Destroyed: false, IsFreeJackBallGame: true };

    private decimal BaseCoins => ServerNumber.Decimal(_freeCoin?.BaseCoins);

    private decimal? DrawnPrize => ServerNumber.DecimalIn(_freeCoinResult?.BaseCoins);

    public override void Init()
    {
        goPushStick.Active = goResultBall.Active = false;
        _freeCoin = GameData.Instance.GetFreeCoinData(Free);
        TakeMultiplier();
        canvasGroupBallBar.Alpha = 0;
        goIntroGroup.Active = true;
        TellPrize(BaseCoins, 1);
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
        if (_multiplierMul > 1)
        {
            m_BallNumChangePS.Play();
            m_BallNumChangeWord.Play();
        }

        // A quick player has begun the game that was won, and the entry that is held by then names no prize.
        TellPrize(DrawnPrize ?? BaseCoins, _multiplierMul);
        txt_CheckCloseUpToCoin.Text = Coins(BaseCoins * JpBallMaxCoefficient * _multiplierMul);
        vecJpBall_Nor.ForEach(ball => ball.BallNumInit(_multiplierMul));
        Run(m_MultiplierBar.OutMoveStart());
    }

    public void MultiplierShowEnd()
    {
        btnPlay.Node.Active = true;
        ecaPlay.From(0).To(1, .5f).OnComplete(() => btnPlay.Interactable = true);
    }

    /// <summary>One more question before the offer goes.</summary>
    public void Btn_Close()
    {
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_BackButton);
        imgCoverDark.Show(.75f);
        goCheckClose.Active = true;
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

    private static string Coins(decimal amount) => Wording.Of("free_coins_amount", amount.ToString("N0", CultureInfo.InvariantCulture));

    private static void Record(uint action) => ActionRecordCenter.SendRecord(ClassJpball, action);

    /// <summary>The base prize with what the VIP level will add to it, and what each ball makes of it.</summary>
    private void TellPrize(decimal prize, decimal multiplier)
    {
        _board.Tell(prize, multiplier);
        txtCoinsNum.Text = Coins(prize);
        if (VipShare.OfPlayer is > 0 and var percent)
        {
            _prize.MoveTo(46, PrizeY - 15);
            txtCoinsNum.MoveTo(406, PrizeY - 15);
            _vipShare.Says("balls_vip", decimal.Floor(prize * percent / 100).ToString("N0", CultureInfo.InvariantCulture));
        }
    }

    private void TakeMultiplier() => _multiplierMul = GameData.Instance.mulitplier?.Mul ?? 1;

    private void OnTitleImageChange()
    {
        string name = IsWonGame ? "VivedadAzuv_Title_1" : "VivedadAzuv_Title_2";
        if (localizedSpriteCurator.GetSprite(LanguageManager.CurrentLanguage == Language.TW ? name + "_TW" : name) is { } title)
        {
            imgIntroTitle.Picture = title;
        }
    }
}
