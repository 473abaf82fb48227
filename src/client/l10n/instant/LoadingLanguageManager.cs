/*
 * Sets the logo and the tip by the current language as soon as the object is created. It does not
 * listen for later changes; ChangeSprite has to be called again for those.
 */
namespace Kavora.Client;

/// <summary>Logo and tip of a loading screen in the language that it is made in.</summary>
public class LoadingLanguageManager(Node node) : Component(node)
{
    public Sprite? spriteRenderer_Logo;
    public Sprite? spriteRenderer_Tip;
    public Picture? spriteLogo_En;
    public Picture? spriteLogo_Tw;
    public Picture? spriteTip_En;
    public Picture? spriteTip_Tw;

    public void ChangeSprite()
    {
        bool isChinese = LanguageManager.CurrentLanguage == Language.TW;
        Show(spriteRenderer_Logo, isChinese ? spriteLogo_Tw : spriteLogo_En);
        Show(spriteRenderer_Tip, isChinese ? spriteTip_Tw : spriteTip_En);
    }

    protected override void OnCreated() => ChangeSprite();

    private static void Show(Sprite? on, Picture? picture)
    {
        // Logo and tip are checked apart, so one without a sprite or picture does not hold back
        // the other.
        if (on.Exists() && picture is not null)
        {
            on.Picture = picture;
        }
    }
}
