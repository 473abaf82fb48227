namespace Kavora.Client;

/// <summary>Names one entry of the content catalog, as scenes hold it.</summary>
public sealed record AssetReference(string RuntimeKey)
{
    public override string ToString() => RuntimeKey;
}
