namespace Kavora.Client;

/// <summary>From a paid purchase to its coins: the receipt goes to the server, as often as it takes.</summary>
public static partial class Purchases
{
    private const string StoreName = "LocalStore";
    private const float SecondsToHandInAgain = 60;

    /// <summary>The player knows that a purchase of an earlier run takes longer.</summary>
    private static bool _isDelayTold;

    /// <summary>Another player's purchase waits until he signs in.</summary>
    public static void Process(StorePurchase purchase)
    {
        string[] parts = purchase.Payload.Split(' ');
        if (parts is not [var player, var order] || player != PlayerData.Instance.UserId)
        {
            return;
        }

        // What the last run left open is settled behind the player's back, also while he buys the next thing.
        bool isWaitedFor = purchase.Payload == _payload;
        if (isWaitedFor)
        {
            Cover();
        }

        var receipt = new Ts.PlayerIAPReceipt { Store = StoreName, TransactionID = purchase.TransactionId, Payload = order };
        Link.SendInterfaceSelfHandleErrorResponse(
            HttpInterfaceInfo.BUY_IAP, receipt, reply => Take(reply, purchase, isWaitedFor), Ts.EnumRequestCmd.CommandSendPlayerIapResult);
    }

    private static void Take(RequestResultInfo reply, StorePurchase purchase, bool isWaitedFor)
    {
        if (NetworkManager.CheckIfErrorResponse(reply.HttpStatusCode))
        {
            Keep(purchase, isWaitedFor);
        }
        else if (reply.ReadIfAny(Ts.PlayerIAPResult.Parser) is not { } result)
        {
            LoseSight(purchase, isWaitedFor);
        }
        else if (result.IAPResult is Ts.EnumIAPResult.IapResultNone or Ts.EnumIAPResult.IapResultError)
        {
            Keep(purchase, isWaitedFor);
        }
        else
        {
            Settle(purchase, result.IAPResult, isWaitedFor);
        }
    }

    private static void Settle(StorePurchase purchase, Ts.EnumIAPResult result, bool isWaitedFor)
    {
        _store!.ConfirmPendingPurchase(purchase);
        if (result == Ts.EnumIAPResult.IapResultOk)
        {
            // The new balance and what was granted came with the reply and are handed on after this call.
            decimal known = PlayerData.Instance.MoneyNum + PlayerData.Underway;
            App.World.Outside.After(1, () => Credit(CoinsOf(purchase), known));
        }

        if (result == Ts.EnumIAPResult.IapResultVerifyFail)
        {
            Refuse();
        }
        else if (isWaitedFor)
        {
            End(static info => info.OnSuccess);
        }
        else
        {
            CoinNews.Tell(static () => Wording.Of("shop_came"));
        }
    }

    /// <param name="known">All that he had before the new balance came. What he has collected since the receipt was handed in is not in that one.</param>
    private static void Credit(decimal coins, decimal known)
    {
        var data = PlayerData.Instance;
        decimal sum = known + coins - PlayerData.Underway;
        if (BarTopLobby.Instance is { } bar)
        {
            // The new balance may hold more that nobody has seen yet. Coins whose answer is on its way come with that.
            data.MoneyNum = LobbyTransport.IsGiftOut ? sum : Math.Max(data.MoneyNum, sum);
            Balance.Arrives(data.MoneyNum - bar.m_unaUserCoinNum.m_decEndNum, null);
            return;
        }

        // In a machine that may be the win of this round, so the round's end tells the rest.
        data.MoneyNum = sum;
        Balance.Arrives(coins, null);
        BarTopGame.Instance?.ExpectUntold();
    }

    /// <summary>The coins of a package of the shop; 0 for other purchases, which bring theirs in their own way.</summary>
    private static decimal CoinsOf(StorePurchase purchase) =>
        ServerNumber.DecimalIn(Coins.FirstOrDefault(package => package.PackageName == purchase.Product)?.BuyCoins) ?? 0;

    /// <summary>
    /// The purchase may have been granted or not. Who waits for it is led to a new sign-in, which brings the right balance; who does not is left alone: his
    /// coins are asked for, and the receipt is handed in again.
    /// </summary>
    private static void LoseSight(StorePurchase purchase, bool isWaitedFor)
    {
        if (isWaitedFor)
        {
            Refuse();
            return;
        }

        LobbyNews.Ask();
        CoroutineRunner.Run(HandInAgain(purchase));
    }

    /// <summary>
    /// The purchase is paid and the server has not settled it, so the store keeps it. Who waits for it is led to a new sign-in, which hands it in again.
    /// If that does not help either, he plays on and it is tried again from time to time.
    /// </summary>
    private static void Keep(StorePurchase purchase, bool isWaitedFor)
    {
        App.World.Log.Warning($"the receipt of {purchase.Product} was not settled and will be handed in again");
        if (isWaitedFor)
        {
            Refuse();
            return;
        }

        if (!_isDelayTold)
        {
            _isDelayTold = true;
            Tell(PopupRank.Question, "shop_paid_title", "shop_paid");
        }

        CoroutineRunner.Run(HandInAgain(purchase));
    }

    private static IEnumerator<Wait> HandInAgain(StorePurchase purchase)
    {
        int run = Starts.Number;
        yield return SecondsToHandInAgain;
        yield return Wait.Until(static () => LobbyNews.IsAtRest);
        if (!Starts.IsStale(run, $"the receipt of {purchase.Product}"))
        {
            Process(purchase);
        }
    }
}
