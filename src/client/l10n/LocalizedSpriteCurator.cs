namespace Kavora.Client;

/// <summary>Pictures by name from the sheet of the current language.</summary>
public partial class LocalizedSpriteCurator(Node node) : Component(node)
{
    /// <summary>Groups of pictures, one a language.</summary>
    public string sheetEn = "common";
    public string sheetTw = "common";

    public Picture? GetSprite(string spriteName)
    {
        string name = (LanguageManager.CurrentLanguage == Language.TW ? sheetTw : sheetEn) + "/" + spriteName;
        if (World.Art.Has(name))
        {
            return World.Art[name];
        }

        World.Log.Error($"[LocalizedSpriteCurator] cache not found! spriteName: {spriteName}, lang: {LanguageManager.CurrentLanguage}", this);
        return null;
    }
}
