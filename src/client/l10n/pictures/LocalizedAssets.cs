namespace Kavora.Client;

/// <summary>
/// Loads the assets of a language and holds exactly the ones that are shown. Without one for a language the old one stays.
/// </summary>
public abstract class LocalizedAssets<T>(Node node) : Component(node), ILocalizedObject
    where T : class
{
    private readonly List<AssetOperation> _held = [];
    private Language _currentLanguage;

    protected abstract string DebugTag { get; }

    public bool IsLanguageLoaded(Language language) => language == _currentLanguage;

    public IEnumerator<Wait> WaitChangeLanguage(Language language)
    {
        if (IsLanguageLoaded(language))
        {
            yield break;
        }

        if (Lacks(language) is { } name)
        {
            World.Log.Error($"{DebugTag} {name} is null!", this);
            yield break;
        }

        var loaded = new List<AssetOperation<T>>();
        yield return Wait.For(WaitLoad(language, loaded));
        ReleaseAsset();
        _held.AddRange(loaded);
        if (Destroyed)
        {
            // The switch runs elsewhere and has outlived this object.
            OnDestroyed();
            yield break;
        }

        try
        {
            if (Put([.. loaded.Select(handle => handle.Result!)]))
            {
                _currentLanguage = language;
            }
        }
        catch (Exception error)
        {
            World.Log.Error($"{DebugTag} {Describe(error)}", this);
        }
    }

    public void ReleaseAsset()
    {
        _held.ForEach(static handle => handle.Release());
        _held.Clear();
    }

    protected static AssetReference? Of(Language language, AssetReference? english, AssetReference? chinese) => language switch
    {
        Language.TW => chinese,
        Language.EN => english,
        _ => null,
    };

    /// <summary>What a language needs, each with its name in the log.</summary>
    protected abstract (string Name, AssetReference? Reference)[] References(Language language);

    /// <summary>The name of the first reference that the scene has not set.</summary>
    protected virtual string? Lacks(Language language) => Array.Find(References(language), static need => need.Reference is null).Name;

    protected virtual IEnumerator<Wait> WaitLoad(Language language, List<AssetOperation<T>> loaded)
    {
        foreach (var (_, reference) in References(language))
        {
            yield return Wait.For(AddressableSystem.LoadAssetUntilSuccessByReference<T>(reference!, loaded.Add));
        }
    }

    /// <summary>Puts a language's assets on; false where there is nothing to put them on.</summary>
    protected abstract bool Put(T[] assets);

    /// <summary>The log's line for assets that could not be put on; the switch goes on with the other objects.</summary>
    protected abstract string Describe(Exception error);

    protected override void OnCreated() => LanguageManager.AddLocalizedObject(this);

    protected override void OnDestroyed()
    {
        LanguageManager.RemoveLocalizedObject(this);
        ReleaseAsset();
    }
}
