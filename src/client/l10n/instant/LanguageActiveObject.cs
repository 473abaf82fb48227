namespace Kavora.Client;

/// <summary>Objects that are there in one language only.</summary>
public class LanguageActiveObject(Node node) : Component(node)
{
    public List<Node?> gameObject_EN = [];
    public List<Node?> gameObject_TW = [];

    /// <summary>Shows the objects of the current language and hides the others; ends at the first that is missing.</summary>
    public void ChangeLanguageObject()
    {
        bool isChinese = LanguageManager.CurrentLanguage == Language.TW;
        if (Switch(isChinese ? gameObject_TW : gameObject_EN, true))
        {
            Switch(isChinese ? gameObject_EN : gameObject_TW, false);
        }
    }

    protected override void OnFirstFrame()
    {
        ChangeLanguageObject();
        LanguageManager.AddListenerOnLanguageChanged(ChangeLanguageObject);
    }

    protected override void OnDestroyed() => LanguageManager.RemoveListenerOnLanguageChanged(ChangeLanguageObject);

    private static bool Switch(List<Node?> objects, bool active)
    {
        foreach (var node in objects)
        {
            if (!node.Exists())
            {
                return false;
            }

            node.Active = active;
        }

        return true;
    }
}
