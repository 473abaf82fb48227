namespace Kavora.Client;

/// <summary>Items that bring coins back.</summary>
public partial class CashBackItemManager
{
    private static CashBackItemManager? _instance;

    public static CashBackItemManager Instance() => _instance ??= new CashBackItemManager();
}
