namespace Kavora.Client;

/// <summary>
/// Loads a picture for each language and holds exactly the ones that are shown. Without a picture for a language the old one stays.
/// </summary>
public abstract class LocalizedPictures(Node node) : Component(node), ILocalizedObject
{
    private readonly List<AssetOperation> _held = [];
    private Language _currentLanguage;

    protected abstract string DebugTag { get; }

    /// <summary>All that a language needs; none where one is missing.</summary>
    protected abstract AssetReference[]? References(Language language);

    public bool IsLanguageLoaded(Language language) => language == _currentLanguage;

    public IEnumerator<Wait> WaitChangeLanguage(Language language)
    {
        if (IsLanguageLoaded(language))
        {
            yield break;
        }

        if (References(language) is not { } references)
        {
            World.Log.Error(DebugTag + " assetReferenceSprite is null!", this);
            yield break;
        }

        var loaded = new List<AssetOperation<Picture>>();
        foreach (var reference in references)
        {
            yield return Wait.For(AddressableSystem.LoadAssetUntilSuccessByReference<Picture>(reference, loaded.Add));
        }

        ReleaseAsset();
        _held.AddRange(loaded);
        if (Put([.. loaded.Select(handle => handle.Result!)]))
        {
            _currentLanguage = language;
        }
    }

    public void ReleaseAsset()
    {
        _held.ForEach(static handle => handle.Release());
        _held.Clear();
    }

    /// <summary>False where there is nothing to put them on.</summary>
    protected abstract bool Put(Picture[] pictures);

    protected static T? Of<T>(Language language, T? english, T? chinese)
        where T : class => language switch
        {
            Language.TW => chinese,
            Language.EN => english,
            _ => null,
        };

    protected override void OnCreated() => LanguageManager.AddLocalizedObject(this);

    protected override void OnDestroyed()
    {
        LanguageManager.RemoveLocalizedObject(this);
        ReleaseAsset();
    }
}
