namespace Kavora.Client;

/// <summary>Coins that come back after a time.</summary>
public partial class CashBackManager
{
    private static CashBackManager? _instance;

    public static CashBackManager GetInstance() => _instance ??= new CashBackManager();

    public void Update()
    {
    }
}
