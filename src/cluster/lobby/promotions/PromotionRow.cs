namespace Kavora.Cluster;

/// <summary>
/// A popup of the client, by its screen's key. It shows from a level on, or at one level only, and while what it needs is there: the
/// one-time offer on sale, a chest of it that is ready, or an event. One that announces a machine ends with the first round there.
/// Its number is its place in the order; the same news, told at another time, bears the same one.
/// </summary>
internal sealed record PromotionRow(
    long Id, string Name, string Screen, long Event, int FromLevel = 1, int Level = 0, string Needs = "", bool Once = false, int Machine = 0);
