namespace Kavora.Client;

/// <summary>Puts the welcome picture on the logo screen, in the language of the moment.</summary>
public class WelcomeCheck(Node node) : Component(node)
{
    [Scene] public Template<Component> goWelcome = null!;

    private Component? _welcome;

    protected override void OnFirstFrame()
    {
        var canvas = World.Scenes.FindByName("LogoCanvas");
        if (!canvas.Exists())
        {
            World.Log.Error("no object is named LogoCanvas, so the welcome picture has no place", this);
            return;
        }

        _welcome = goWelcome.Copy(canvas);
        if (_welcome.Node.Get<LocalizedPrefab>() is { } localized)
        {
            localized.ChangeLanguage(LanguageManager.CurrentLanguage);
        }
    }
}
