namespace Kavora.Client;

/// <summary>What the way home brings, for a player who does not wait for it. Coins are seen to arrive wherever he is by then.</summary>
internal sealed class LobbyNews
{
    private readonly Gs.PlayerUpdInfo? _lastRound = PlayerData.Instance.PlayerUpdInfo;

    private static bool IsInLobby => GameManager.Instance!.SceneStateController.CurrentState == SCENE_STATE.GAME_LOBBY;

    /// <summary>A balance that was told before the last round is too old for a machine; the next round's tells what is missing.</summary>
    private bool IsLatest =>
        ReferenceEquals(_lastRound, PlayerData.Instance.PlayerUpdInfo) && !RunningGame.IsRound && !BarNotices.HasLevelUp;

    /// <summary>The server may have credited coins that no reply has named. In a machine the next round tells.</summary>
    public static void Ask()
    {
        if (IsInLobby)
        {
            var news = new LobbyNews();
            GameManager.Instance!.GetNetworkManager()!
                .SendInterface(HttpInterfaceInfo.RETURN_LOBBY, null, reply => news.Take(reply.ResponseBody.Bytes ?? []));
        }
        else
        {
            BarTopGame.Instance?.ExpectUntold();
        }
    }

    /// <summary>A machine needs nothing of it but the coins; the rest comes with the next way home.</summary>
    public void Take(byte[] bytes)
    {
        var reply = Ts.ReturnLobbyResponse.Parser.ParseFrom(bytes);
        var data = PlayerData.Instance;
        decimal before = data.MoneyNum;
        if (IsInLobby)
        {
            // What he has collected since he asked is not in it.
            LobbyLoadingState.Store(reply);
            data.MoneyNum = Math.Max(before, data.MoneyNum);
        }
        else if (IsLatest && reply.Player is { } player)
        {
            data.MoneyNum = Math.Max(before, ServerNumber.Decimal(player.Coins) - CoinCollectSystem.Underway);
        }
        else
        {
            BarTopGame.Instance?.ExpectUntold();
        }

        Balance.Arrives(data.MoneyNum - before, null);
    }
}
