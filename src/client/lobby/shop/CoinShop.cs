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

    /// <summary>What the last run left unpaid out may still arrive.</summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        _money.Set(PlayerData.Instance.MoneyNum);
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
