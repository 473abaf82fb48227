namespace Kavora.Client;

/// <summary>The packages of coins: the best one large, the others beside it.</summary>
public sealed partial class CoinShop : LobbyPanel
{
    public const string Key = "CoinShop";

    private static CoinShop? _open;

    /// <summary>Asks for the present prices first.</summary>
    public static void Open()
    {
        PressSound();
        if (_open.Exists() || GameManager.Instance is null)
        {
            return;
        }

        Purchases.Refresh(static () =>
        {
            if (!_open.Exists())
            {
                GameTool.NewPopup(Key, "CoinShop, Open()", App.World.Scenes.Template(Key));
            }
        });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _open = this;
    }

    /// <summary>Coins may arrive meanwhile. Behind the notice of a lost connection nobody is signed in any more.</summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        if (PlayerData.Instance.UserId.Length > 0)
        {
            _money.Set(PlayerData.Instance.MoneyNum);
        }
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
