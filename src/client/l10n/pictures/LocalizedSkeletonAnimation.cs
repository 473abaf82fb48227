namespace Kavora.Client;

/// <summary>A figure that stands in the scene, with motions of its own for each language.</summary>
public class LocalizedSkeletonAnimation(Node node) : LocalizedFigure(node)
{
    public Figure? skeletonAnimation;

    protected override string DebugTag => "[LocalizedSkeletonAnimation]";

    protected override Figure? Figure => skeletonAnimation;

    public AssetReference? GetResourceKey(Language language) => Of(language, skeletonDataReferenceEn, skeletonDataReferenceTw);

    protected override string Describe(Exception error) => $"Error Changing SkeletonAnimation: {error}";

    protected override (string, AssetReference?)[] References(Language language) => [("skeletonDataReference", GetResourceKey(language))];
}
