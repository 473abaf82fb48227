namespace Kavora.Client;

public class LocalizedImage(Node node) : LocalizedPictures(node)
{
    public Image? image;
    public AssetReference? spriteReferenceEn;
    public AssetReference? spriteReferenceTw;
    public bool needToSetNativeSize = true;

    protected override string DebugTag => "[LocalizedImage]";

    public AssetReference? GetResourceKey(Language language) => Of(language, spriteReferenceEn, spriteReferenceTw);

    protected override AssetReference[]? References(Language language) => GetResourceKey(language) is { } reference ? [reference] : null;

    protected override bool Put(Picture[] pictures)
    {
        if (!image.Exists())
        {
            return false;
        }

        image.Picture = pictures[0];
        if (needToSetNativeSize)
        {
            image.SetNativeSize();
        }

        return true;
    }
}
