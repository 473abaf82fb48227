namespace Kavora.Cluster;

/// <summary>A request that the servers do not grant. Whatever it had changed is undone.</summary>
internal sealed class Refusal(Cs.EnumErrorCode code, string reason) : Exception(reason)
{
    public Cs.EnumErrorCode Code { get; } = code;
}
