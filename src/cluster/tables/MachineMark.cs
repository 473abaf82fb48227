namespace Kavora.Cluster;

internal enum MachineMark
{
    None,
    Hot,
    New,
}
