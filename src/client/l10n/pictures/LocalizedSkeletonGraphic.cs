/*
 * Adds an optional material to the clip switching of LocalizedFigure. Lacks checks the references
 * first, WaitLoad then loads the clips and, if none is held yet, the material, and Put applies
 * both. The material's handle is kept apart from those of the base, so a switch that releases the
 * old clips leaves it alone.
 */
namespace Kavora.Client;

/// <summary>A figure on a canvas, with motions for each language. It can take a material too: that of the first language which it shows, for good.</summary>
public class LocalizedSkeletonGraphic(Node node) : LocalizedFigure(node)
{
    public Figure? skeletonGraphic;
    public bool needChangeMaterial;
    public AssetReference? materialEn;
    public AssetReference? materialTw;

    private AssetOperation<Material>? _loadMaterialHandle;

    protected override string DebugTag => "[LocalizedSkeletonGraphic]";

    protected override Figure? Figure => skeletonGraphic;

    public AssetReference? GetSkeletonGraphicKey(Language language) => Of(language, skeletonDataReferenceEn, skeletonDataReferenceTw);

    public AssetReference? GetMaterialKey(Language language) => Of(language, materialEn, materialTw);

    /// <summary>
    /// Clearing the field makes a second call do nothing, and lets the next switch load the
    /// material of its own language.
    /// </summary>
    public void ReleaseMaterialHandle()
    {
        _loadMaterialHandle?.Release();
        _loadMaterialHandle = null;
    }

    protected override string Describe(Exception error) => $"Error Changing SkeletonGraphic: {error}";

    protected override (string, AssetReference?)[] References(Language language) => [("skeletonGraphicKey", GetSkeletonGraphicKey(language))];

    /// <summary>
    /// The material of the language must be set even when one is already held. This check comes
    /// before WaitLoad, which relies on it when it uses GetMaterialKey without a null test.
    /// </summary>
    protected override string? Lacks(Language language) =>
        base.Lacks(language) ?? (needChangeMaterial && GetMaterialKey(language) is null ? "materialKey" : null);

    protected override IEnumerator<Wait> WaitLoad(Language language, List<AssetOperation<ClipSet>> loaded)
    {
        yield return Wait.For(base.WaitLoad(language, loaded));
        if (needChangeMaterial && _loadMaterialHandle is null)
        {
            yield return Wait.For(AddressableSystem.LoadAssetUntilSuccessByReference<Material>(GetMaterialKey(language)!, Hold));
        }
    }

    protected override bool Put(ClipSet[] assets)
    {
        if (needChangeMaterial && skeletonGraphic.Exists() && _loadMaterialHandle?.Result is { } material)
        {
            skeletonGraphic.Material = material;
        }

        return base.Put(assets);
    }

    /// <summary>
    /// The base calls this again when a load ends after the object is destroyed, which releases a
    /// material that arrived late.
    /// </summary>
    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        ReleaseMaterialHandle();
    }

    private void Hold(AssetOperation<Material> handle)
    {
        ReleaseMaterialHandle();
        _loadMaterialHandle = handle;
    }
}
