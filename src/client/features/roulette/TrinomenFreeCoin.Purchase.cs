/*
 * Leads from the end of a free game to the offer of a premium one, and from there to a purchase or
 * out of the game. WaitShowPremiumBackground swaps the scene in the dark and opens the premium
 * panel. Buying runs through BuyMethod to Buy_Success, which shows the play button, or to
 * Buy_Fail, which frees the buy buttons again. Btn_YouDontWantMiss_Close is the common way out,
 * for refused offers as well as for finished or failed games.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>The offer of a bought game, and the question before it is turned down.</summary>
public sealed partial class TrinomenFreeCoin
{
    public void Btn_Buy()
    {
        // Both panels sell the same package, so both buttons are blocked until the purchase is
        // answered.
        BuyButton.Interactable = m_PayBoostWindow.m_Btn_Buy.Interactable = false;
        BuyMethod();
    }

    public void BuyMethod()
    {
        PlayButtonSound();
        if (TrinomenData.Instance.GetShopLevelRange() is { } range)
        {
            _isPurchase = true;
            // The free game's result must go, as Btn_Spin ignores presses while no result is here.
            // The listener is set before the purchase starts, so that the bought game's result
            // finds it.
            _freeCoinResult = null;
            FreeCoinRequest.Listen(ReceiveTrinomen);
            IAPManager.Instance.BuyProduct(
                Ts.EnumIAPShopType.IapShopTrinomen, range.PackageName, range.ID, 0, range.IncreaseVipPoints, [.. range.GetPackageID], Buy_Success, Buy_Fail);
        }
    }

    public void Buy_Success()
    {
        World.Log.Info("TrinomenFreeCoin Buy_Success");
        Record(4);
        imgCoverDark.Hide();
        m_PayBoostWindow.Close();
        m_PayPremiumWindow.Open();
        m_PayPremiumWindow.ShowBtnPlay();
    }

    public void Buy_Fail() => BuyButton.Interactable = m_PayBoostWindow.m_Btn_Buy.Interactable = true;

    public void Btn_YouDontWantMiss_Close()
    {
        // Several paths end here, so the flag lets the closing run once; Btn_Spin also reads it
        // and ignores later presses.
        if (_isClosing)
        {
            return;
        }

        _isClosing = true;
        imgCoverDark.Hide();
        m_SoundSys_Trinomen.FadeOut(SoundTrinomen.Trinomen_BGM_Main);
        PlayButtonSound();
        m_PayBoostWindow.FadeOut();
        if (LobbyEventManager.Instance is { } lobby)
        {
            lobby.SendFreeCoinRequestAfterPlayTrinomen();
        }
        else if (RunningGame.IsGaming)
        {
            GameData.Instance.UpdateFreeCoinMap();
        }

        CloseTrinomenWindow();
    }

    private void BeginPremium()
    {
        // A game won elsewhere comes here without a purchase, so the flag is set here as well; it
        // selects premium rules, texts and records.
        _isPurchase = true;
        _freeCoin = GameData.Instance.GetFreeCoinData(Premium);
        BeginGame(1);
        m_ThreeRoulettePanel.Set3RouletteColorPoint();
    }

    private IEnumerator<Wait> WaitShowPremiumBackground()
    {
        // Nothing follows a game that was bought or won, nor one whose result names no offer.
        if (_isPurchase || _freeCoinResult!.TrnWheel is not { ShopLevelRange: not null } wheel)
        {
            Btn_YouDontWantMiss_Close();
            yield break;
        }

        imgCoverDark.Show(0);
        bool isDark = false;
        imgCoverDark.FadeTo(1, () => isDark = true);
        // The picture and the tally change only once the cover is fully dark, so that the swap is
        // not seen.
        yield return Wait.Until(() => isDark);
        yield return Wait.EndOfFrame;
        Offer(wheel);
        imgCoverDark.FadeTo(0);
        yield return Wait.Until(() => !imgCoverDark.Enabled);
        m_ThreeRoulettePanel.Set3RouletteColorPoint();
        m_SoundSys_Trinomen.PLay(SoundTrinomen.Trinomen_SE_PointBurst);
        yield return 1.5f;
        m_PayPremiumWindow.Open();
        imgCoverDark.Show(Dark);
        // The wheels already take their premium form, but all stay locked behind the offer;
        // BeginGame unlocks the smallest one when play starts.
        m_ThreeRoulettePanel.Init(true);
        foreach (var roulette in Enum.GetValues<RouletteType>())
        {
            m_ThreeRoulettePanel.LockButton(roulette);
        }

        Record(3);
    }

    private void Offer(Ts.TrinomenWheel wheel)
    {
        _freeCoin = GameData.Instance.GetFreeCoinData(Premium);
        m_Background.Picture = m_BackgroundSpriteList[1];
        _tally.Begin(_freeCoin?.BaseCoins);
        // BuyMethod takes the package from TrinomenData and not from this result, so the renewed
        // VIP points must be stored there before anyone can buy.
        TrinomenData.Instance.Renew(wheel.ShopLevelRange);
        // A prize of 1234567 is written as 1,234,567 whatever the device's culture; one that
        // cannot be read counts as 0.
        string prize = (ServerNumber.DecimalIn(wheel.HighestPrizeCoins) ?? 0).ToString("N0", CultureInfo.InvariantCulture);
        m_PayPremiumWindow.SetCoinNumber(prize);
        m_PayBoostWindow.SetCoinNumber(prize);
        m_PayPremiumWindow.SetBtnBuyText(wheel.ShopLevelRange.PackageName);
        m_PayBoostWindow.SetBtnBuyText(wheel.ShopLevelRange.PackageName);
    }

    private IEnumerator<Wait> SetPayBoostWindowOpen()
    {
        yield return .5f;
        m_PayBoostWindow.Open();
        imgCoverDark.Show(Dark);
    }
}
