using System.Globalization;

namespace Kavora.Client;

/// <summary>
/// The road of a purchase: an order at the lobby server, the store, the receipt to the server, the confirmation to the store. Cut off
/// anywhere, it goes on from there at the next sign-in, and the server grants each purchase once.
/// </summary>
public static partial class Purchases
{
    private static readonly Dictionary<string, uint> Cents = [];
    private static IStore? _store;

    /// <summary>What the store got with the purchase that the player is at.</summary>
    private static string? _payload;

    /// <summary>Lies over the screen while the shop or a purchase waits for the servers.</summary>
    private static PopupInfo? _cover;

    private static NetworkManager Link => GameManager.Instance!.GetNetworkManager()!;

    /// <summary>What the player is about to pay, while the store asks him.</summary>
    internal static IapInfo? Buying { get; private set; }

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
        if (_store is null || Buying is not null)
        {
            info.OnFail?.Invoke();
            return;
        }

        Buying = info;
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

    public static void Fail(string product, PurchaseFailureReason reason)
    {
        App.World.Log.Info($"{product} was not bought: {reason}");
        End(static info => info.OnFail);
        if (reason == PurchaseFailureReason.Unknown)
        {
            PlainNotice.Show("shop_unpaid_title", "shop_unpaid");
        }
    }

    /// <summary>A sign-out ends what was not paid yet.</summary>
    public static void Forget()
    {
        _isDelayTold = false;
        Leave();
    }

    private static void Leave()
    {
        Buying = null;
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
        var info = Buying;
        Leave();
        if (info is { } bought)
        {
            tell(bought)?.Invoke();
        }
    }
}
