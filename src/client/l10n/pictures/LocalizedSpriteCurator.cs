namespace Kavora.Client;

/// <summary>Pictures by name from a sheet for each language. What the scene has set serves until the first switch.</summary>
public class LocalizedSpriteCurator(Node node) : Component(node), ILocalizedObject
{
    private const string DebugTag = "[LocalizedSpriteCurator]";

    public AssetReference? sheetEn;
    public AssetReference? sheetTw;

    private readonly Dictionary<string, Picture> _spritesMap = [];
    private Language _currentLanguage;

    public void Add(string spriteName, Picture picture) => _spritesMap[spriteName] = picture;

    public bool IsLanguageLoaded(Language language) => language == _currentLanguage;

    /// <summary>The picture of that full name.</summary>
    public Picture? GetSprite(string spriteName) => _spritesMap.GetValueOrDefault(spriteName) ?? Missing(spriteName);

    /// <summary>The picture of a name without the ending of the language. English pictures may do without one.</summary>
    public Picture? GetLocalizedSprite(string spriteNameWithoutSuffix) => _currentLanguage == Language.EN
        ? _spritesMap.GetValueOrDefault(spriteNameWithoutSuffix + "_EN") ?? _spritesMap.GetValueOrDefault(spriteNameWithoutSuffix) ?? Missing(spriteNameWithoutSuffix)
        : _spritesMap.GetValueOrDefault(spriteNameWithoutSuffix + "_TW") ?? Missing(spriteNameWithoutSuffix);

    public IEnumerator<Wait> WaitChangeLanguage(Language language)
    {
        if (IsLanguageLoaded(language))
        {
            yield break;
        }

        if (language is not (Language.TW or Language.EN))
        {
            World.Log.Error(DebugTag + " sheet for current language not found!", this);
            yield break;
        }

        // Pictures without words serve both languages, so a scene need not name a sheet.
        if ((language == Language.TW ? sheetTw : sheetEn) is { } sheet)
        {
            yield return Wait.For(AddressableSystem.LoadAssetUntilSuccessByReference<Picture[]>(sheet, Take));
        }

        _currentLanguage = language;
    }

    /// <summary>Forgets the pictures; a sheet stays loaded for the run.</summary>
    public void ReleaseAsset() => _spritesMap.Clear();

    protected override void OnCreated() => LanguageManager.AddLocalizedObject(this);

    protected override void OnDestroyed()
    {
        LanguageManager.RemoveLocalizedObject(this);
        ReleaseAsset();
    }

    private void Take(AssetOperation<Picture[]> sheet)
    {
        ReleaseAsset();
        foreach (var picture in sheet.Result!)
        {
            _spritesMap[picture.Name[(picture.Name.LastIndexOf('/') + 1)..]] = picture;
        }
    }

    private Picture? Missing(string spriteName)
    {
        World.Log.Error($"{DebugTag} cache not found! spriteName: {spriteName}, lang: {_currentLanguage}", this);
        return null;
    }
}
