/*
 * Puts the loaded picture of a language on an image. The base class does the loading and holding,
 * and calls Put with one picture, as References names one reference.
 */
namespace Kavora.Client;

public class LocalizedImage(Node node) : LocalizedAssets<Picture>(node)
{
    public Image? image;
    public AssetReference? spriteReferenceEn;
    public AssetReference? spriteReferenceTw;
    public bool needToSetNativeSize = true;

    protected override string DebugTag => "[LocalizedImage]";

    public AssetReference? GetResourceKey(Language language) => Of(language, spriteReferenceEn, spriteReferenceTw);

    protected override string Describe(Exception error) => $"Error swapping sprite: {error.Message}, path: {ObjectFinder.GetSceneObjectPath(Node)}";

    protected override (string, AssetReference?)[] References(Language language) => [("assetReferenceSprite", GetResourceKey(language))];

    protected override bool Put(Picture[] assets)
    {
        if (!image.Exists())
        {
            // False keeps the base from recording the language, so the next switch to it loads
            // again.
            return false;
        }

        image.Picture = assets[0];
        if (needToSetNativeSize)
        {
            // Comes after the new picture is set, so the size is taken from that one.
            image.SetNativeSize();
        }

        return true;
    }
}
