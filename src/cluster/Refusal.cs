namespace Kavora.Cluster;

/// <summary>A request that the servers do not grant. Whatever it had changed is undone.</summary>
internal sealed class Refusal : Exception
{
    public Refusal(Cs.EnumErrorCode code, string reason)
        : base(reason)
    {
        Code = code;
    }

    public Cs.EnumErrorCode Code { get; }
}
