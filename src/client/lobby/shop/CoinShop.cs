namespace Kavora.Client;

/// <summary>The packages of coins: the best one large, the others beside it.</summary>
public sealed partial class CoinShop : LobbyPanel
{
    public const string Key = "CoinShop";

    private static readonly PendingUI Turn = new() { Rank = PopupRank.Asked, Show = Show };

    private static CoinShop? _open;

    /// <summary>Opens the shop, but not for a player who has gone elsewhere meanwhile.</summary>
    public static void Open()
    {
        PressSound();
        if (_open.Exists() || GameManager.Instance is null)
        {
            return;
        }

        var scene = App.World.Scenes.Current;
        Purchases.Bring(Key, () =>
        {
            if (scene.Exists())
            {
                PopupManager.GetInstance().Request(Turn);
            }
        });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _open = this;
    }

    /// <summary>Keeps the shown coins up to date. Behind the notice of a lost connection nobody is signed in any more.</summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        if (PlayerData.Instance.UserId.Length > 0)
        {
            _money.Set(PlayerData.Instance.MoneyNum);
        }
    }

    private static bool Show()
    {
        if (_open.Exists())
        {
            return false;
        }

        GameTool.NewPopup(Key, "CoinShop, Open()", App.World.Scenes.Template(Key));
        return true;
    }

    private void Buy(Ts.ShopBuyCoin package)
    {
        if (CanClick)
        {
            PressSound();
            IAPManager.Instance.BuyProduct(
                Ts.EnumIAPShopType.IapShopBuyCoin, package.PackageName, package.ID, 0, package.IncreaseVipPoints, [.. package.GetPackageID], Btn_Close, null);
        }
    }
}
