/*
 * Gathers the localized components below given nodes into one list for each kind, and switches
 * them as a group. The two FindAllReference methods replace the lists, and a switch reaches only
 * what is in them at that time. Switching has two separate paths: ChangeLanguage sets the instant
 * objects within the call, while WaitChangeLanguage runs the others as coroutines, waits for them,
 * and then records the language and raises the event. The object is registered with
 * LanguageManager from its creation to its destruction.
 */
namespace Kavora.Client;

/// <summary>Switches everything localized below its object as one. The lists are filled once, so that a switch need not search.</summary>
public partial class LocalizedPrefab(Node node) : Component(node), IInstantLocalizedObject, ILocalizedObject
{
    /// <summary>The screens that carry a <see cref="LocalizedPrefab"/>.</summary>
    private static readonly string[] Screens = ["SettingPanel_Landscape", "SettingPanel_Portrait"];

    /// <summary>The language of the last finished switch.</summary>
    public Language m_Language;

    /// <summary>Switched together with this one; set by hand.</summary>
    public LocalizedPrefab[] localizedPrefabList = [];

    public InstantLocalizedSprite[] instantLocalizedSpriteList = [];
    public InstantLocalizedImage[] instantLocalizedImageList = [];
    public LocalizedButton[] localizedButtonList = [];
    public LocalizedImage[] localizedImageList = [];
    public LocalizedSkeletonAnimation[] localizedSkeletonAnimationList = [];
    public LocalizedSkeletonGraphic[] localizedSkeletonGraphicList = [];
    public LocalizedSprite[] localizedSpriteList = [];
    public LocalizedText[] localizedTextList = [];
    public LocalizedTextMeshPro[] localizedTextMeshProList = [];
    public LocalizedTextMeshProUGUI[] localizedTextMeshProUGUIList = [];
    public LocalizedSpriteCurator[] localizedSpriteCuratorList = [];
    public LanguageRectTransformPos[] languageRectTransformPosList = [];
    public LocalizedComponent[] m_LocalizedComponents = [];

    /// <summary>
    /// Raised after m_Language is set, so a handler already reads the new language there. A switch
    /// to the language that m_Language holds ends early and does not raise it.
    /// </summary>
    public event Action? OnLanguageChanged;

    /// <summary>
    /// The switch of a loaded screen. Each copy of a screen is built anew, so an unseen one stands for the template: it keeps at hand what the
    /// copies need in the language of the moment.
    /// </summary>
    internal static LocalizedPrefab? Of(string key, object asset) =>
        asset is Template<Component> screen && Screens.Contains(key) ? screen.Build(new Node(App.World, key)).Node.Get<LocalizedPrefab>() : null;

    /// <summary>
    /// Counts by the same test that fills the lists, so nested prefabs are left out.
    /// </summary>
    public static int GetLocalizedObjectCount(Node go) => go.FindAll<Component>().Count(IsListed);

    /// <summary>Switches the objects that have nothing to load.</summary>
    public void ChangeLanguage(Language language)
    {
        foreach (var localized in instantLocalizedSpriteList.Concat<IInstantLocalizedObject>(instantLocalizedImageList).Concat(languageRectTransformPosList))
        {
            // The lists are not updated when an object goes, so a destroyed one can still be in
            // them. The pattern passes over it, and over an empty entry too.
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

        // A nested prefab is switched by its own WaitChangeLanguage, so it compares its own
        // m_Language and goes through its own lists.
        ILocalizedObject[] all =
        [
            .. localizedPrefabList, .. localizedButtonList, .. localizedImageList, .. localizedSkeletonAnimationList, .. localizedSkeletonGraphicList,
            .. localizedSpriteList, .. localizedTextList, .. localizedTextMeshProList, .. localizedTextMeshProUGUIList, .. localizedSpriteCuratorList,
            .. m_LocalizedComponents,
        ];
        // Select is lazy; ToList makes one coroutine for each object here, and all of them go into
        // a single wait.
        var waits = all.Select(localized => WaitChangeLocalizedObject(language, localized));
        yield return Wait.For(CoroutineRunner.WhenAll(waits.ToList()));
        // Set only after the wait, so until then m_Language still names the language before.
        m_Language = language;
        OnLanguageChanged?.Invoke();
    }

    public IEnumerator<Wait> WaitChangeLocalizedObject(Language language, ILocalizedObject localizedObject)
    {
        // Tested when the coroutine first runs, not when it is made, so an object destroyed in
        // between is left out and its coroutine ends without a wait.
        if (localizedObject is not Component { Destroyed: true })
        {
            yield return Wait.For(localizedObject.WaitChangeLanguage(language));
        }
    }

    public void FindAllReferenceInChildren() => FindAllReference([Node], $"name: {Name}");

    public void FindAllReferenceInScene(Node[] rootObjects) => FindAllReference(rootObjects, $"scene: {World.Scenes.CurrentName}");

    protected override void OnCreated() => LanguageManager.AddLocalizedPrefab(this);

    protected override void OnDestroyed() => LanguageManager.RemoveLocalizedPrefab(this);

    /// <summary>
    /// Prefabs are excluded because localizedPrefabList is set by hand. The last three types are
    /// named one by one, as they are declared with IInstantLocalizedObject instead.
    /// </summary>
    private static bool IsListed(Component component) =>
        component is (ILocalizedObject and not LocalizedPrefab) or InstantLocalizedSprite or InstantLocalizedImage or LanguageRectTransformPos;

    private void FindAllReference(Node[] roots, string where)
    {
        // The nodes are searched once and the result is kept, since each list below filters it
        // again. A new kind of ILocalizedObject passes IsListed by itself, but it is switched only
        // if it derives from a listed type or gets a list here and in WaitChangeLanguage.
        var found = roots.SelectMany(static root => root.FindAll<Component>()).Where(IsListed).ToList();
        instantLocalizedSpriteList = [.. found.OfType<InstantLocalizedSprite>()];
        instantLocalizedImageList = [.. found.OfType<InstantLocalizedImage>()];
        localizedButtonList = [.. found.OfType<LocalizedButton>()];
        localizedImageList = [.. found.OfType<LocalizedImage>()];
        localizedSkeletonAnimationList = [.. found.OfType<LocalizedSkeletonAnimation>()];
        localizedSkeletonGraphicList = [.. found.OfType<LocalizedSkeletonGraphic>()];
        localizedSpriteList = [.. found.OfType<LocalizedSprite>()];
        localizedTextList = [.. found.OfType<LocalizedText>()];
        localizedTextMeshProList = [.. found.OfType<LocalizedTextMeshPro>()];
        localizedTextMeshProUGUIList = [.. found.OfType<LocalizedTextMeshProUGUI>()];
        localizedSpriteCuratorList = [.. found.OfType<LocalizedSpriteCurator>()];
        languageRectTransformPosList = [.. found.OfType<LanguageRectTransformPos>()];
        m_LocalizedComponents = [.. found.OfType<LocalizedComponent>()];
        if (found.Count > 0)
        {
            World.Log.Info($"[LocalizedPrefab] Found {found.Count} localized object(s). {where}");
        }
        else
        {
            // The lists have been replaced by empty ones at this point.
            World.Log.Error($"[LocalizedPrefab] No localized object was found! {where}");
        }
    }
}
