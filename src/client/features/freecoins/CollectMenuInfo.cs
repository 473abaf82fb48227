namespace Kavora.Client;

/// <summary>The timed bonus, which the lobby's button and the collection panel share.</summary>
public sealed class CollectMenuInfo
{
    private const uint ClassFreeCoins = 10;
    private const uint TimedBonus = 1;

    private static CollectMenuInfo? _instance;

    /// <summary>The reply has come and its record is stored.</summary>
    private event Action? OnReceiveCollectResult;

    public static CollectMenuInfo Instance => _instance ??= new CollectMenuInfo();

    public Ts.EnumFreeCoinID FreeCoinID => Ts.EnumFreeCoinID.FreeCoinTemp;

    public long RewardCoin => GameData.Instance.GetFreeCoin(FreeCoinID);

    public bool IsOver() => ServerClock.Now >= GameData.Instance.GetFreeCoinAvailable(FreeCoinID);

    /// <param name="asker">The screen that lets the coins fly when they have come.</param>
    public void SendCollectRequest(Component? asker = null)
    {
        FreeCoinRequest.Listen(OnReceiveFreeCoinResult);
        FreeCoinRequest.Send(FreeCoinID, asker);
    }

    public void AddListenerSendCollectRequest(Action action) => OnReceiveCollectResult += action;

    public void RemoveListenerSendCollectRequest(Action action) => OnReceiveCollectResult -= action;

    private void OnReceiveFreeCoinResult(RequestResultInfo reply) => ReplyGuard.Take(ClientErrorModuleEnum.CollectMenuInfoError, "", () =>
    {
        var result = reply.Read(Ts.GetFreeCoinResult.Parser);
        if (result.ID != (uint)FreeCoinID)
        {
            return;
        }

        FreeCoinRequest.Forget(OnReceiveFreeCoinResult);
        FreeCoinRequest.Store(result);
        OnReceiveCollectResult?.Invoke();
        ActionRecordCenter.SendRecord(ClassFreeCoins, TimedBonus, "2");
    });
}
