namespace Kavora.Client;

/// <summary>Items that bring coins back.</summary>
public partial class CashBackItemManager
{
    private static CashBackItemManager? _instance;

    public static CashBackItemManager Instance() => _instance ??= new CashBackItemManager();

    /// <summary>None while the player holds no such item.</summary>
    public Ts.PlayerItemCashBackInfo? GetNowCashBackInfo() => null;

    public long GetCashBackBackExpireTime() => (long)(GetNowCashBackInfo()?.BackExpireTime ?? 0);
}
