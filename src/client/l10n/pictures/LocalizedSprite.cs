/*
 * Hands the base class one picture reference for each language and puts the loaded picture on a
 * sprite. References returns a single entry, which is why Put looks only at the first picture.
 */
namespace Kavora.Client;

public class LocalizedSprite(Node node) : LocalizedAssets<Picture>(node)
{
    public Sprite? spriteRenderer;
    public AssetReference? spriteAssetReferenceEn;
    public AssetReference? spriteAssetReferenceTw;

    protected override string DebugTag => "[LocalizedSprite]";

    public AssetReference? GetResourceKey(Language language) => Of(language, spriteAssetReferenceEn, spriteAssetReferenceTw);

    protected override string Describe(Exception error) => $"Error Changing Sprite: {error}";

    protected override (string, AssetReference?)[] References(Language language) => [("assetReferenceSprite", GetResourceKey(language))];

    protected override bool Put(Picture[] assets)
    {
        // A missing sprite yields false, and the picture is not placed.
        if (!spriteRenderer.Exists())
        {
            return false;
        }

        spriteRenderer.Picture = assets[0];
        return true;
    }
}
