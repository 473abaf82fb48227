namespace Kavora.Client;

/// <summary>A figure with motions of its own for each language. What it played goes on.</summary>
public class LocalizedSkeletonGraphic(Node node) : Component(node), ILocalizedObject
{
    public Figure? skeletonGraphic;
    public ClipSet? skeletonDataEn;
    public ClipSet? skeletonDataTw;

    private Language _currentLanguage;

    public bool IsLanguageLoaded(Language language) => language == _currentLanguage;

    public IEnumerator<Wait> WaitChangeLanguage(Language language)
    {
        if (IsLanguageLoaded(language) || !skeletonGraphic.Exists())
        {
            yield break;
        }

        var clips = language switch
        {
            Language.TW => skeletonDataTw,
            Language.EN => skeletonDataEn,
            _ => null,
        };
        if (clips is null)
        {
            World.Log.Error("[LocalizedSkeletonGraphic] skeletonGraphicKey is null!", this);
            yield break;
        }

        var playing = skeletonGraphic.Current;
        skeletonGraphic.Clips = clips;
        if (playing is not null)
        {
            skeletonGraphic.Play(playing.Name, playing.Loops);
        }

        _currentLanguage = language;
    }

    protected override void OnCreated() => LanguageManager.AddLocalizedObject(this);

    protected override void OnDestroyed() => LanguageManager.RemoveLocalizedObject(this);
}
