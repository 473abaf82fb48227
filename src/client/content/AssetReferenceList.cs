namespace Kavora.Client;

/// <summary>References that a scene lists for the scripts.</summary>
public class AssetReferenceList(Node node) : Component(node)
{
    public AssetReference[] AssetReferences = [];
}
