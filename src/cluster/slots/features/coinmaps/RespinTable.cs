namespace Kavora.Cluster;

/// <summary>The numbers of a machine that has free games beside its respin.</summary>
internal record RespinTable : MintTable
{
    public required FreeRow Free { get; init; }
}
