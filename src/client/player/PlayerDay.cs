namespace Kavora.Client;

/// <summary>The day by which the servers pay the player: it lasts until he knows the next one.</summary>
public static class PlayerDay
{
    private const long Seconds = 86400;

    /// <summary>When the day ends of which the servers have told last; 0 before a sign-in.</summary>
    private static long _ends;

    /// <summary>The end of the day for which the servers were asked last. A day of which they do not tell comes with the next way home.</summary>
    public static long AskedFor { get; set; }

    public static long Now => _ends == 0 ? ServerClock.Now : Math.Clamp(ServerClock.Now, _ends - Seconds, _ends - 1);

    /// <summary>The event of this kind that runs at that time.</summary>
    public static Ss.Event? FindEvent(string type) => Now == ServerClock.Now
        ? EventManager.GetInstance().GetActiveEvent(type)
        : PlayerData.Instance.EventList?.EventList_?.List.FirstOrDefault(row => row.Type == type && row.Start <= Now && Now < row.End);

    /// <summary>The servers have told of the day that ends then.</summary>
    public static void Begin(long ends) => _ends = AskedFor = ends;

    /// <summary>What the servers have told by their old clock holds no longer. Free coins can be pressed at any time, so they do not wait for their turn.</summary>
    public static void LearnAnew()
    {
        AskedFor = 0;

        // A server that gives none need not know the request.
        if (GameData.Instance.HasFreeCoins)
        {
            GameData.Instance.UpdateFreeCoinMap();
        }
    }
}
