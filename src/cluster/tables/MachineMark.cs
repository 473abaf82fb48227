namespace Kavora.Cluster;

internal enum MachineMark
{
    None,
    Hot,
    New,

    /// <summary>The server plays it already, the lobby does not open it yet.</summary>
    Soon,
}
