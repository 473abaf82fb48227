namespace Kavora.Client;

/// <summary>
/// Asks for free coins, once for each time that they are ready, from whichever screen. The server credits them with its reply; whoever
/// has asked lets them fly.
/// </summary>
internal static class FreeCoinRequest
{
    private static readonly HashSet<Ts.EnumFreeCoinID> Asked = [];

    /// <summary>The answer for this bonus is on its way, and no record has named its next time yet. The answer for another bonus may still offer it.</summary>
    public static bool IsOut(Ts.EnumFreeCoinID id) => Asked.Contains(id) && ServerClock.Now >= GameData.Instance.GetFreeCoinAvailable(id);

    /// <summary>Nothing is answered any more.</summary>
    public static void OnLogout() => Asked.Clear();

    /// <summary>The server would pay this bonus now. Another screen may have fetched it meanwhile.</summary>
    public static bool IsReady(Ts.EnumFreeCoinID id) =>
        GameData.Instance.GetFreeCoinData(id) is not null && !IsOut(id) && ServerClock.Now >= GameData.Instance.GetFreeCoinAvailable(id);

    public static void Send(Ts.EnumFreeCoinID id, Component? asker)
    {
        if (!Asked.Add(id))
        {
            return;
        }

        var record = GameData.Instance.GetFreeCoinData(id) ?? new Ts.PlayerFreeCoin { ID = (uint)id };

        GameData.Instance.InvokeListener(id);
        GameManager.Instance!.GetNetworkManager()!.SendInterface(
            HttpInterfaceInfo.GET_FREE_COIN, record, reply => Arrive(id, reply, asker), Ts.EnumRequestCmd.CommandSendGetFreeCoinResult);
    }

    /// <summary>Listens to the results of all bonuses. A second call changes nothing.</summary>
    public static void Listen(NetworkManager.cbOnMessage listener)
    {
        Forget(listener);
        if (NetworkManager.Ins is { Destroyed: false } link)
        {
            link.AddEventListener(Ts.EnumRequestCmd.CommandSendGetFreeCoinResult, listener);
        }
    }

    public static void Forget(NetworkManager.cbOnMessage listener)
    {
        if (NetworkManager.Ins is { Destroyed: false } link)
        {
            link.RemoveEventListener(Ts.EnumRequestCmd.CommandSendGetFreeCoinResult, listener);
        }
    }

    /// <summary>Hands a game its result and ends its waiting. A late result of another bonus passes by: then the answer is false.</summary>
    public static bool TakeOwn(
        RequestResultInfo reply, NetworkManager.cbOnMessage listener, Ts.EnumFreeCoinID[] own, ClientErrorModuleEnum module, Action<Ts.GetFreeCoinResult> take)
    {
        bool isOwn = true;
        ReplyGuard.Take(module, listener.Method.Name + ": ", () =>
        {
            var result = reply.ReadFilled(Ts.GetFreeCoinResult.Parser);
            var id = (Ts.EnumFreeCoinID)result.ID;
            isOwn = own.Contains(id) || id == Ts.EnumFreeCoinID.FreeCoinNone || !Enum.IsDefined(id);
            if (isOwn)
            {
                take(result);
            }
        });
        if (isOwn)
        {
            Forget(listener);
        }

        return isOwn;
    }

    /// <summary>A game that was bought before the client was cut off is granted at the next sign-in, where nobody plays it.</summary>
    public static void AddWhatNobodyPlays(RequestResultInfo reply)
    {
        var result = reply.Read(Ts.GetFreeCoinResult.Parser);
        UIControl? game = (Ts.EnumFreeCoinID)result.ID switch
        {
            Ts.EnumFreeCoinID.FreeCoinJpballPremium => UIControl.JACKPOT_BALL,
            Ts.EnumFreeCoinID.FreeCoinTrinomenPremium => UIControl.TRINOMEN,
            _ => null,
        };
        if (game is { } screen && UIControlSystem.Current is { } screens && !screens.IsCallUI(screen))
        {
            Balance.Add(ServerNumber.Decimal(result.TotalCoins), 1);
        }
    }

    /// <summary>Keeps the bonus's next record: what was paid now is what the player can expect next.</summary>
    public static Ts.PlayerFreeCoin Store(Ts.GetFreeCoinResult result)
    {
        var record = NextOf(result);
        GameData.Instance.SetFreeCoinData((Ts.EnumFreeCoinID)result.ID, record);
        return record;
    }

    public static Ts.PlayerFreeCoin NextOf(Ts.GetFreeCoinResult result) =>
        new() { RemainCDSec = result.RemainCDSec, ID = result.ID, GetFreeCoins = result.TotalCoins };

    private static void Arrive(Ts.EnumFreeCoinID id, RequestResultInfo reply, Component? asker)
    {
        Asked.Remove(id);
        if (ReplyGuard.ReadCredit(reply, Ts.GetFreeCoinResult.Parser) is { } result && asker is { Destroyed: true })
        {
            Store(result);
            Balance.Add(ServerNumber.Decimal(result.TotalCoins), 1);
        }
    }
}
