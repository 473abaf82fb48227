namespace Kavora.Client;

/// <summary>The hint bubbles of a machine, of which one is open at a time.</summary>
public class CashBackInGameHintManager
{
    private static CashBackInGameHintManager? instance;

    private readonly List<CashBackInGameHint> cashBackInGameHintList = [];

    public static CashBackInGameHintManager Instance() => instance ??= new CashBackInGameHintManager();

    public void SetToGameHintManager(CashBackInGameHint hint) => cashBackInGameHintList.Add(hint);

    public List<CashBackInGameHint> GetCashBackInGameHintList() => cashBackInGameHintList;

    public void ClearCashBackInGameHintList() => cashBackInGameHintList.Clear();
}
