using System.Globalization;

namespace Kavora.Client;

/// <summary>
/// The road of a purchase: an order at the lobby server, the store, the receipt to the server, the confirmation to the store. Cut off
/// anywhere, it goes on from there at the next sign-in, and the server grants each purchase once.
/// </summary>
public static class Purchases
{
    private const string StoreName = "LocalStore";
    private const float SecondsToHandInAgain = 60;

    private static readonly Dictionary<string, uint> Cents = [];
    private static IStore? _store;
    private static IapInfo? _buying;

    /// <summary>What the store got with the purchase that the player is at.</summary>
    private static string? _payload;

    /// <summary>Lies over the screen while the shop or a purchase waits for the servers.</summary>
    private static PopupInfo? _cover;

    /// <summary>The player knows that a purchase of an earlier run takes longer.</summary>
    private static bool _isDelayTold;

    private static NetworkManager Link => GameManager.Instance!.GetNetworkManager()!;

    /// <summary>The packages of coins, as the lobby server last listed them.</summary>
    public static IReadOnlyList<Ts.ShopBuyCoin> Coins { get; private set; } = [];

    /// <summary>After each sign-in: learns what is sold and takes up what was left open, also when the list cannot be read.</summary>
    public static void Begin() => Ask(_ => (_store ??= new LocalStore(App.World)).Initialize(IAPManager.Instance, Cents));

    /// <summary>Brings the screen on which to buy, and the present packages and prices. Where there are none the player is told; he need not wait.</summary>
    public static void Bring(string screen, Action done)
    {
        if (_cover is not null || UIControlSystem.Current is not { } screens)
        {
            return;
        }

        Cover();
        var cover = _cover;
        MaskUIManager.Of(cover)?.GiveUp = Uncover;
        screens.Bring(screen, () => Ask(isKnown =>
        {
            if (!ReferenceEquals(cover, _cover))
            {
                return;
            }

            Uncover();
            if (isKnown)
            {
                done();
            }
            else
            {
                Tell(PopupRank.Asked, "shop_closed_title", "shop_closed");
            }
        }));
    }

    /// <summary>Features bring the prices of what they sell with their own records.</summary>
    public static void Learn(string packageName, uint cents) => Cents[packageName] = cents;

    /// <summary>A purchase may settle long after its price was asked: the server tells what it has brought, and the shop asks anew when it opens.</summary>
    public static void Learn(Ts.ShopBuyCoinList granted) =>
        Coins = [.. granted.List, .. Coins.ExceptBy(granted.List.Select(static package => package.PackageName), static package => package.PackageName)];

    public static string PriceOf(string packageName) => _store?.PriceOf(packageName) ?? "";

    public static void Buy(IapInfo info)
    {
        if (_store is null || _buying is not null)
        {
            info.OnFail?.Invoke();
            return;
        }

        _buying = info;
        Cover();

        // Nothing is paid yet, so whoever does not wait for the order simply has none.
        var cover = _cover;
        MaskUIManager.Of(cover)?.GiveUp = () => End(static info => info.OnFail);
        var order = new Ts.PlayerOrderShopItem { ShopType = (Ts.EnumIAPShopType)info.IapShopType, PackageID = info.PackageID, PackageName = info.PackageName };
        Link.SendInterfaceSelfHandleErrorResponse(HttpInterfaceInfo.ORDER_SHOP_ITEM, order, reply =>
        {
            if (!ReferenceEquals(cover, _cover))
            {
                return;
            }

            // What was offered may be gone meanwhile; the new sign-in behind the popup learns what is sold now.
            if (NetworkManager.CheckIfErrorResponse(reply.HttpStatusCode) || reply.ReadIfAny(Ts.OrderShopItemResponse.Parser) is not { } ordered)
            {
                Refuse();
                return;
            }

            Uncover();
            _payload = string.Create(CultureInfo.InvariantCulture, $"{PlayerData.Instance.UserId} {ordered.ShopItemSN}");
            _store.InitiatePurchase(info.PackageName, _payload);
        });
    }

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

        // A balance that a later request has told meanwhile holds the coins of this purchase.
        var lastTold = GameData.Instance.pb_player;
        bool IsTold() => !ReferenceEquals(lastTold, GameData.Instance.pb_player);
        var receipt = new Ts.PlayerIAPReceipt { Store = StoreName, TransactionID = purchase.TransactionId, Payload = order };
        Link.SendInterfaceSelfHandleErrorResponse(
            HttpInterfaceInfo.BUY_IAP, receipt, reply => Take(reply, purchase, isWaitedFor, IsTold()), Ts.EnumRequestCmd.CommandSendPlayerIapResult);
    }

    public static void Fail(string product, PurchaseFailureReason reason)
    {
        App.World.Log.Info($"{product} was not bought: {reason}");
        End(static info => info.OnFail);
    }

    /// <summary>A sign-out ends what was not paid yet.</summary>
    public static void Forget()
    {
        _isDelayTold = false;
        Leave();
    }

    private static void Leave()
    {
        _buying = null;
        _payload = null;
        Uncover();
    }

    /// <summary>A list that cannot be read is asked for again.</summary>
    private static void Ask(Action<bool> answered, int tries = 3) => Link.SendInterface(HttpInterfaceInfo.ENTER_SHOP_LIST, null, reply =>
    {
        if (reply.ReadIfAny(Ts.EnterShopListResponse.Parser)?.ShopBuyCoin is { List.Count: > 0 } packages)
        {
            Coins = [.. packages.List];
            foreach (var package in Coins)
            {
                Learn(package.PackageName, package.Price);
            }

            answered(true);
        }
        else if (tries > 1)
        {
            Ask(answered, tries - 1);
        }
        else
        {
            answered(false);
        }
    });

    private static void Take(RequestResultInfo reply, StorePurchase purchase, bool isWaitedFor, bool isTold)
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
            Settle(purchase, result.IAPResult, isWaitedFor, isTold);
        }
    }

    private static void Settle(StorePurchase purchase, Ts.EnumIAPResult result, bool isWaitedFor, bool isTold)
    {
        _store!.ConfirmPendingPurchase(purchase);
        if (result == Ts.EnumIAPResult.IapResultOk)
        {
            // The new balance and what was granted came with the reply and are handed on after this call.
            decimal known = PlayerData.Instance.MoneyNum + CoinCollectSystem.Underway;
            App.World.Outside.After(1, () => Credit(isTold ? 0 : CoinsOf(purchase), known));
        }

        if (result == Ts.EnumIAPResult.IapResultVerifyFail)
        {
            Refuse();
        }
        else if (isWaitedFor)
        {
            End(static info => info.OnSuccess);
        }
    }

    /// <param name="known">All that he had before the new balance came. What he has collected since the receipt was handed in is not in that one.</param>
    private static void Credit(decimal coins, decimal known)
    {
        var data = PlayerData.Instance;
        decimal sum = known + coins - CoinCollectSystem.Underway;
        if (BarTopLobby.Instance is { } bar)
        {
            // The new balance may hold more that nobody has seen yet.
            data.MoneyNum = Math.Max(data.MoneyNum, sum);
            Balance.Arrives(data.MoneyNum - bar.m_unaUserCoinNum.m_decEndNum, null);
        }
        else
        {
            // In a machine that may be the win of this round, so the round's end tells the rest.
            data.MoneyNum = sum;
            Balance.Arrives(coins, null);
            BarTopGame.Instance?.ExpectUntold();
        }
    }

    /// <summary>Other purchases than coins bring theirs in their own way.</summary>
    private static decimal CoinsOf(StorePurchase purchase) =>
        ServerNumber.DecimalIn(Coins.FirstOrDefault(package => package.PackageName == purchase.Product)?.BuyCoins) ?? 0;

    /// <summary>
    /// It may have been granted or not. Who waits for it is led to a new sign-in, which brings the right balance; who does not is left alone: his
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
    /// It is paid and the server has not settled it, so the store keeps it. Who waits for it is led to a new sign-in, which hands it in again.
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

    private static void Tell(PopupRank rank, string title, string text) => PopupManager.GetInstance().Request(new PendingUI
    {
        Rank = rank,
        DestroyOnLoadScene = false,
        Show = () =>
        {
            PlainNotice.Show(title, text);
            return true;
        },
    });

    private static IEnumerator<Wait> HandInAgain(StorePurchase purchase)
    {
        int run = SceneStateController.RunNumber;
        yield return SecondsToHandInAgain;
        yield return LobbyNews.Rest();
        if (!SceneStateController.IsStale(run, $"the receipt of {purchase.Product}"))
        {
            Process(purchase);
        }
    }

    /// <summary>Tells the player. The sign-in behind this popup hands in again what the store still holds.</summary>
    private static void Refuse()
    {
        End(static info => info.OnFail);
        UIControlSystem.Current?.CallUI(UIControl.ERROR_OOPS_PURCHASE);
    }

    private static void Cover() => _cover ??= GameTool.NewMask("Purchases, Cover()", false);

    private static void Uncover()
    {
        GameTool.DestroyMask(_cover);
        _cover = null;
    }

    private static void End(Func<IapInfo, Action?> tell)
    {
        var info = _buying;
        Leave();
        if (info is { } bought)
        {
            tell(bought)?.Invoke();
        }
    }
}
