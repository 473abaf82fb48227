namespace Kavora.Client;

/// <summary>The hint bubbles of a machine, of which one is open at a time.</summary>
public class CashBackInGameHintManager
{
    private static CashBackInGameHintManager? _instance;

    private readonly List<CashBackInGameHint> _cashBackInGameHintList = [];

    public static CashBackInGameHintManager Instance() => _instance ??= new CashBackInGameHintManager();

    public void SetToGameHintManager(CashBackInGameHint hint) => _cashBackInGameHintList.Add(hint);

    public List<CashBackInGameHint> GetCashBackInGameHintList() => _cashBackInGameHintList;

    public void ClearCashBackInGameHintList() => _cashBackInGameHintList.Clear();
}
