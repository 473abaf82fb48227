namespace Kavora.Client;

/// <summary>The pictures of a button's states; its own picture stays.</summary>
public class LocalizedButton(Node node) : LocalizedPictures(node)
{
    public Button? button;
    public AssetReference? normalSpriteReferenceEn;
    public AssetReference? pressedSpriteReferenceEn;
    public AssetReference? normalSpriteReferenceTw;
    public AssetReference? pressedSpriteReferenceTw;

    protected override string DebugTag => "[LocalizedButton]";

    public AssetReference? GetNormalSpriteAssetReference(Language language) => Of(language, normalSpriteReferenceEn, normalSpriteReferenceTw);

    public AssetReference? GetPressedSpriteAssetReference(Language language) => Of(language, pressedSpriteReferenceEn, pressedSpriteReferenceTw);

    protected override AssetReference[]? References(Language language) =>
        GetNormalSpriteAssetReference(language) is { } normal && GetPressedSpriteAssetReference(language) is { } pressed ? [normal, pressed] : null;

    protected override bool Put(Picture[] pictures)
    {
        if (!button.Exists())
        {
            return false;
        }

        button.Faces = new ButtonFaces(pictures[1], pictures[1], pictures[0]);
        return true;
    }
}
