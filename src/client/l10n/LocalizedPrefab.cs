namespace Kavora.Client;

/// <summary>Switches everything localized below its object as one. The lists are filled once, so that a switch need not search.</summary>
public partial class LocalizedPrefab(Node node) : Component(node), IInstantLocalizedObject, ILocalizedObject
{
    /// <summary>The language of the last finished switch.</summary>
    public Language m_Language;

    /// <summary>Switched together with this one; set by hand.</summary>
    public LocalizedPrefab[] localizedPrefabList = [];
    public InstantLocalizedSprite[] instantLocalizedSpriteList = [];
    public InstantLocalizedImage[] instantLocalizedImageList = [];
    public LanguageRectTransformPos[] languageRectTransformPosList = [];

    /// <summary>Texts, pictures, buttons and figures.</summary>
    public ILocalizedObject[] m_LocalizedComponents = [];

    public event Action? OnLanguageChanged;

    public static int GetLocalizedObjectCount(Node go) => Localized(go).Length + Instant(go).Count;

    /// <summary>The part that loads nothing.</summary>
    public void ChangeLanguage(Language language)
    {
        foreach (var localized in instantLocalizedSpriteList.Concat<IInstantLocalizedObject>(instantLocalizedImageList).Concat(languageRectTransformPosList))
        {
            if (localized is Component { Destroyed: false })
            {
                localized.ChangeLanguage(language);
            }
        }
    }

    public IEnumerator<Wait> WaitChangeLanguage(Language language)
    {
        if (m_Language == language)
        {
            yield break;
        }

        var waits = localizedPrefabList.Concat(m_LocalizedComponents).Select(localized => WaitChangeLocalizedObject(language, localized));
        yield return Wait.For(CoroutineRunner.WhenAll(waits.ToList()));
        m_Language = language;
        OnLanguageChanged?.Invoke();
    }

    public IEnumerator<Wait> WaitChangeLocalizedObject(Language language, ILocalizedObject localizedObject)
    {
        if (localizedObject is not Component { Destroyed: true })
        {
            yield return Wait.For(localizedObject.WaitChangeLanguage(language));
        }
    }

    public void FindAllReferenceInChildren() => FindAllReference([Node], $"name: {Name}");

    public void FindAllReferenceInScene(Node[] rootObjects) => FindAllReference(rootObjects, $"scene: {World.Scenes.CurrentName}");

    protected override void OnCreated() => LanguageManager.AddLocalizedPrefab(this);

    protected override void OnDestroyed() => LanguageManager.RemoveLocalizedPrefab(this);

    private static ILocalizedObject[] Localized(Node root) => [.. root.FindAll<ILocalizedObject>().Where(static found => found is not LocalizedPrefab)];

    private static List<IInstantLocalizedObject> Instant(Node root) =>
        root.FindAll<IInstantLocalizedObject>().FindAll(static found => found is InstantLocalizedSprite or InstantLocalizedImage or LanguageRectTransformPos);

    private void FindAllReference(Node[] roots, string where)
    {
        m_LocalizedComponents = [.. roots.SelectMany(Localized)];
        var instant = roots.SelectMany(Instant).ToList();
        instantLocalizedSpriteList = [.. instant.OfType<InstantLocalizedSprite>()];
        instantLocalizedImageList = [.. instant.OfType<InstantLocalizedImage>()];
        languageRectTransformPosList = [.. instant.OfType<LanguageRectTransformPos>()];
        int count = m_LocalizedComponents.Length + instant.Count;
        if (count > 0)
        {
            World.Log.Info($"[LocalizedPrefab] Found {count} localized object(s). {where}");
        }
        else
        {
            World.Log.Error($"[LocalizedPrefab] No localized object was found! {where}");
        }
    }
}
