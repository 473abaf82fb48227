/*
 * Sells a further game after the free one and handles the player's refusal. FreePremium dresses
 * the machine and shows the offer; Buy starts the purchase and listens for the game's result.
 * Buy_Success then brings back the play button, and Btn_Play runs the bought game without asking
 * the server for another. Btn_YouDontWantMiss_Close is the way out for a refusal, and the round
 * also uses it whenever a game ends or cannot go on.
 */
namespace Kavora.Client;

/// <summary>The offer of a bought game, and the question before it is turned down.</summary>
public sealed partial class VivedadAzuvFreeCoin
{
    private static readonly uint[] ShopItems = [40199, 40399, 40599, 40999, 41299, 41499, 41799];

    public Button btnBuy;
    public Label txtBuyPrice;
    public Button btnBuyBenefit;

    public Node goCheckClose;
    public Label txt_CheckCloseUpToCoin;
    public Button btn_CheckClose_Close;
    public Label txt_CheckCloseBuyPrice;
    /// <summary>
    /// The constructor gives this and btnBuy the same button, so a change to one shows in both.
    /// </summary>
    public Button BuyButton;
    public Button BuyForCheckButton;

    /// <summary>
    /// Comes with the offer after a free game and supplies the price texts in FreePremium.
    /// </summary>
    private Ts.ShopLevelRange? _jpBallShopLevelRange;
    /// <summary>
    /// Picked by Take from the shop list through ShopItems; Buy and Btn_BuyBenefit work with this
    /// one.
    /// </summary>
    private Ts.ShopLevelRange? _shopLevelRange;
    private decimal _premiumHighestCoins;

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

    public void Btn_YouDontWantMiss_Close()
    {
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_BackButton);
        btn_CheckClose_Close.Interactable = false;
        PanelKit.Leaves(goCheckClose.Child("panel")!, .2f);
        // Stops listening first, so that a late reply does not start a round on a screen that is
        // leaving.
        FreeCoinRequest.Forget(ReceiveJpBall);
        if (LobbyEventManager.Instance is { } lobby)
        {
            lobby.SendFreeCoinRequestAfterPlayJpBall();
        }
        else if (RunningGame.IsGaming)
        {
            GameData.Instance.UpdateFreeCoinMap();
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

    /// <summary>
    /// Undoes the lock that Buy sets on both buttons against a second press during a purchase.
    /// </summary>
    public void Buy_Fail() => BuyButton.Interactable = BuyForCheckButton.Interactable = true;

    /// <summary>
    /// The rule and the price button share one place on the board, so exactly one of them is shown.
    /// </summary>
    private void ShowOffer(bool isShown)
    {
        btnBuy.Node.Active = btnClose.Node.Active = btnBuyBenefit.Node.Active = isShown;
        _rule.Node.Active = !isShown;
    }

    /// <summary>The machine in its festive dress, with the offer to buy a game or with one that was won.</summary>
    private void FreePremium()
    {
        _freeCoin = GameData.Instance.GetFreeCoinData(Ts.EnumFreeCoinID.FreeCoinJpballPremium);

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
        // A won game is told at a factor of 1, a bought one at _multiplierMul. The board and the
        // balls must get the same factor, or they would promise different sums.
        bool isWon = IsWonGame;
        TellPrize(BaseCoins, isWon ? 1 : _multiplierMul);
        _title.Says("balls_premium_title");
        _kind.Says(isWon ? "balls_won" : "balls_premium");
        txt_CheckCloseUpToCoin.Text = Coins(isWon ? BaseCoins * JpBallMaxCoefficient : _premiumHighestCoins);
        vecJpBall_Nor.ForEach(ball => ball.BallNumInit(isWon ? 1 : _multiplierMul));
        btnPlay.Node.Active = false;
        if (_jpBallShopLevelRange is { } package)
        {
            string price = IAPManager.GetLocalizedPriceString(package.PackageName);
            txtBuyPrice.Text = price;
            txt_CheckCloseBuyPrice.Text = Wording.Of("balls_buy_for", price);
        }

        ShowOffer(true);
        goIntroGroup.Active = true;
    }

    private void Buy(string method)
    {
        BuyButton.Interactable = BuyForCheckButton.Interactable = false;
        World.Log.Info($"按下購買VivedadAzuv Premium，從方法：{method}");
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Slot_PressButton);
        if (_shopLevelRange is not { } package)
        {
            return;
        }

        _isPurchase = true;
        // Clears the mark left by the free game; otherwise WaitShowPanel would go on with the old
        // result.
        _hasReply = false;
        // The result of a bought game arrives without a Send from here, so listening starts before
        // the purchase does.
        FreeCoinRequest.Listen(ReceiveJpBall);
        IAPManager.Instance.BuyProduct(
            Ts.EnumIAPShopType.IapShopJackpotBall, package.PackageName, package.ID, 0, package.IncreaseVipPoints, [.. package.GetPackageID], Buy_Success, Buy_Fail);
    }
}
