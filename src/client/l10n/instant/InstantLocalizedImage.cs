/*
 * Swaps the picture of an image between two that are set beforehand, so that a switch loads
 * nothing, and is registered with LanguageManager for as long as it exists.
 */
namespace Kavora.Client;

public class InstantLocalizedImage(Node node) : Component(node), IInstantLocalizedObject
{
    public Image? image;
    public Picture? spriteEn;
    public Picture? spriteTw;
    public bool setNativeSize;

    private Language _currentLanguage;

    public void ChangeLanguage(Language language)
    {
        if (language == _currentLanguage || !image.Exists())
        {
            return;
        }

        // An unset picture or another language gives null and keeps the shown picture, yet the
        // language still counts as switched.
        image.Picture = InstantPicture.Of(language, spriteEn, spriteTw) ?? image.Picture;
        if (setNativeSize)
        {
            image.SetNativeSize();
        }

        _currentLanguage = language;
    }

    protected override void OnCreated() => LanguageManager.AddInstantLocalizedObject(this);

    protected override void OnDestroyed() => LanguageManager.RemoveInstantLocalizedObject(this);
}
