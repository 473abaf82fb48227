namespace Kavora.Client;

/// <summary>Says in the lobby what has arrived by itself: as soon as the player can read it, one piece of news after another.</summary>
internal static class CoinNews
{
    public static void Tell(Func<string> words) => CoroutineRunner.Run(WaitTell(words));

    private static IEnumerator<Wait> WaitTell(Func<string> words)
    {
        int run = Starts.Number;
        while (!LobbyNews.IsInLobby || BarTopLobby.Instance is not { IsTelling: false } || !CurtainController.FinishPlaying)
        {
            yield return Wait.Frame;
            if (Starts.IsStale(run, nameof(CoinNews)))
            {
                yield break;
            }
        }

        BarTopLobby.Instance.TellCoins(words());
    }
}
