namespace Kavora.Client;

/// <summary>Free coins and the server time at which each can be collected.</summary>
public partial class GameData
{
    private readonly Dictionary<Ts.EnumFreeCoinID, Ts.PlayerFreeCoin> _freeCoinData = [];

    /// <summary>The server times from which free coins can be collected. A time outlives its record, so ask for the record first.</summary>
    private readonly Dictionary<Ts.EnumFreeCoinID, long> _freeCoinAvailable = [];
    private readonly Dictionary<Ts.EnumFreeCoinID, Action?> _freeCoinDataChangedHandlers = [];

    /// <summary>Whether there are free coins; not every server gives any.</summary>
    public bool HasFreeCoins => _freeCoinData.Count > 0;

    public void AddListenerFreeCoinDataChanged(Ts.EnumFreeCoinID id, Action handler) =>
        _freeCoinDataChangedHandlers[id] = _freeCoinDataChangedHandlers.GetValueOrDefault(id) + handler;

    public void RemoveListenerFreeCoinDataChanged(Ts.EnumFreeCoinID id, Action handler)
    {
        if (_freeCoinDataChangedHandlers.TryGetValue(id, out var handlers))
        {
            _freeCoinDataChangedHandlers[id] = handlers - handler;
        }
    }

    public void InvokeListener(Ts.EnumFreeCoinID id) => _freeCoinDataChangedHandlers.GetValueOrDefault(id)?.Invoke();

    public void UpdateFreeCoinMap() => GameManager.Instance!.GetNetworkManager()!.SendInterface(
        HttpInterfaceInfo.PLAYER_FREE_COIN_MAP, rDataMessage: null, rCallBack: null, Ts.EnumRequestCmd.CommandSendPlayerFreeCoinMap);

    /// <summary>Replaces all records. Each listener is told as soon as its own record is there.</summary>
    public void FetchFreeCoinMap(Ts.PlayerFreeCoinMap map)
    {
        ResetFreeCoinMap();
        foreach (var (id, record) in map.Body)
        {
            SetFreeCoinData((Ts.EnumFreeCoinID)id, record);
        }
    }

    public void ResetFreeCoinMap() => _freeCoinData.Clear();

    public void SetFreeCoinData(Ts.EnumFreeCoinID id, Ts.PlayerFreeCoin record)
    {
        _freeCoinData[id] = record;
        _freeCoinAvailable[id] = ServerNow + (long)record.RemainCDSec;
        InvokeListener(id);
    }

    public bool ContainFreeCoin(Ts.EnumFreeCoinID id) => _freeCoinData.ContainsKey(id);

    public Ts.PlayerFreeCoin? GetFreeCoinData(Ts.EnumFreeCoinID id) => _freeCoinData.GetValueOrDefault(id);

    /// <summary>Server time in seconds, -1 without a record.</summary>
    public long GetFreeCoinAvailable(Ts.EnumFreeCoinID id) => ContainFreeCoin(id) ? _freeCoinAvailable[id] : -1;

    public long GetFreeCoin(Ts.EnumFreeCoinID id) => ServerNumber.Long(_freeCoinData[id].GetFreeCoins);

    private static long ServerNow => GameManager.Instance?.GetNetworkManager()?.ServerTimestamp ?? 0;
}
