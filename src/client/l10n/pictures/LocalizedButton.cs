/*
 * Gives a button the normal and pressed pictures of a language. The base class asks References
 * what to load, loads it in that order, and hands the results to Put.
 */
namespace Kavora.Client;

/// <summary>The pictures of a button's states; its own picture stays.</summary>
public class LocalizedButton(Node node) : LocalizedAssets<Picture>(node)
{
    public Button? button;
    public AssetReference? normalSpriteReferenceEn;
    public AssetReference? pressedSpriteReferenceEn;
    public AssetReference? normalSpriteReferenceTw;
    public AssetReference? pressedSpriteReferenceTw;

    protected override string DebugTag => "[LocalizedButton]";

    public AssetReference? GetNormalSpriteAssetReference(Language language) => Of(language, normalSpriteReferenceEn, normalSpriteReferenceTw);

    public AssetReference? GetPressedSpriteAssetReference(Language language) => Of(language, pressedSpriteReferenceEn, pressedSpriteReferenceTw);

    protected override string Describe(Exception error) => $"Error Changing Button: {error}";

    /// <summary>
    /// The order here fixes the indexes in Put: 0 is normal, 1 is pressed. Both must be set, or the
    /// base logs the first missing name and ends the switch.
    /// </summary>
    protected override (string, AssetReference?)[] References(Language language) =>
        [("normalAssetReference", GetNormalSpriteAssetReference(language)), ("pressedAssetReference", GetPressedSpriteAssetReference(language))];

    protected override bool Put(Picture[] assets)
    {
        if (!button.Exists())
        {
            return false;
        }

        // The pressed picture fills the first two places and the normal one the third.
        button.Faces = new ButtonFaces(assets[1], assets[1], assets[0]);
        return true;
    }
}
