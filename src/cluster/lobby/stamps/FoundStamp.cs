/*
 * Serves as one entry of a player's stamp history, stored newest first.
 */
namespace Kavora.Cluster;

internal sealed record FoundStamp(string Id, string Source, long Time, bool IsNew);
