namespace Kavora.Client;

/// <summary>Base of what only its template switches.</summary>
public abstract class LocalizedComponent(Node node) : Component(node), ILocalizedObject
{
    public abstract IEnumerator<Wait> WaitChangeLanguage(Language language);
}
