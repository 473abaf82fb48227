namespace Kavora.Client;

/// <summary>What the client needs of an analytics service: whether it can run here, and its switch. Nothing is collected.</summary>
public static class Analytics
{
    public static bool IsCollectionEnabled { get; set; }

    /// <summary>The answer comes on a later frame.</summary>
    public static void CheckAndFixDependencies(Action<AnalyticsStatus> answer) =>
        App.World.Outside.After(1, () => answer(App.Profile.HasAnalytics ? AnalyticsStatus.Available : AnalyticsStatus.Missing));
}
