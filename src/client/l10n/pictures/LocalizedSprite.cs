namespace Kavora.Client;

public class LocalizedSprite(Node node) : LocalizedPictures(node)
{
    public Sprite? spriteRenderer;
    public AssetReference? spriteAssetReferenceEn;
    public AssetReference? spriteAssetReferenceTw;

    protected override string DebugTag => "[LocalizedSprite]";

    public AssetReference? GetResourceKey(Language language) => Of(language, spriteAssetReferenceEn, spriteAssetReferenceTw);

    protected override AssetReference[]? References(Language language) => GetResourceKey(language) is { } reference ? [reference] : null;

    protected override bool Put(Picture[] pictures)
    {
        if (!spriteRenderer.Exists())
        {
            return false;
        }

        spriteRenderer.Picture = pictures[0];
        return true;
    }
}
