namespace Kavora.Client;

/// <summary>Switches everything localized below its object.</summary>
public partial class LocalizedPrefab : Component, IInstantLocalizedObject, ILocalizedObject
{
    public LocalizedPrefab(Node node)
        : base(node)
    {
    }

    public void ChangeLanguage(Language language)
    {
        foreach (var localized in Node.FindAll<IInstantLocalizedObject>())
        {
            if (!ReferenceEquals(localized, this))
            {
                localized.ChangeLanguage(language);
            }
        }
    }

    public IEnumerator<Wait> WaitChangeLanguage(Language language)
    {
        ChangeLanguage(language);
        yield break;
    }
}
