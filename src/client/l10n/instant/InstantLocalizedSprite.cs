/*
 * Swaps the picture of a sprite between two that are set beforehand, without loading, and is
 * registered with LanguageManager for as long as it exists.
 */
namespace Kavora.Client;

public class InstantLocalizedSprite(Node node) : Component(node), IInstantLocalizedObject
{
    public Sprite? spriteRenderer;
    public Picture? spriteEn;
    public Picture? spriteTw;

    private Language _currentLanguage;

    public void ChangeLanguage(Language language)
    {
        // While the sprite is missing the language is not recorded, so a later call tries again.
        if (language != _currentLanguage && spriteRenderer.Exists())
        {
            spriteRenderer.Picture = InstantPicture.Of(language, spriteEn, spriteTw) ?? spriteRenderer.Picture;
            _currentLanguage = language;
        }
    }

    protected override void OnCreated() => LanguageManager.AddInstantLocalizedObject(this);

    protected override void OnDestroyed() => LanguageManager.RemoveInstantLocalizedObject(this);
}
