namespace Kavora.Client;

/// <summary>Pictures of a button by language, put on each time the object is shown.</summary>
public class SAL_ButtonSprite(Node node) : Component(node)
{
    [Scene] public Button Btn_Open = null!;

    /// <summary>Plain and pressed in English, then plain and pressed in all other languages.</summary>
    public List<Picture> ButtonSprite = [];

    public void ChangeButtonSprite()
    {
        int first = LanguageManager.CurrentLanguage == Language.EN ? 0 : 2;
        if (ButtonSprite.Count > first + 1)
        {
            var plain = ButtonSprite[first];
            var pressed = ButtonSprite[first + 1];
            Btn_Open.Faces = new ButtonFaces(pressed, pressed, plain);
        }
    }

    protected override void OnEnabled() => ChangeButtonSprite();
}
