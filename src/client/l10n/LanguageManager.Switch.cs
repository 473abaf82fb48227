/*
 * Carries a change of language to everything on show. ChangeLanguage settles which language is
 * readable, sets it, stores it if it is the one asked for, and starts WaitChangeLanguage. That
 * coroutine switches the instant objects first, then waits for the prefabs and the objects that
 * may load, and tells the listeners last. Objects must register to be reached and deregister when
 * they go. ReturnToChosen starts the same path again when newly arrived tables change what can be
 * read.
 */
namespace Kavora.Client;

/// <summary>Everything that shows texts registers here and follows when the player chooses another language.</summary>
public static partial class LanguageManager
{
    private static readonly List<IInstantLocalizedObject> InstantLocalizedObjectList = [];
    private static readonly List<ILocalizedObject> LocalizedObjectList = [];
    private static readonly List<LocalizedPrefab> LocalizedPrefabList = [];
    private static readonly List<Action?> OnLanguageChangedListenerList = [];

    /// <summary>Stores the choice at once; what is shown follows over the next frames. A language without texts is neither shown nor stored.</summary>
    public static void ChangeLanguage(Language language, bool showLoading)
    {
        // From here on lookups use the new language, even while objects on show still wait for
        // their turn.
        CurrentLanguage = Readable(language);
        // Differs when Readable fell back: asking for KO without texts while EN is shown keeps EN
        // and leaves the stored choice alone.
        if (Language == language)
        {
            LocalStorage.SetInt(LocalConfig.LANGUAGE_TYPE, (int)language);
        }
        else
        {
            App.World.Log.Warning($"there are no texts in {language}");
        }

        CoroutineRunner.Run(WaitChangeLanguage(Language, showLoading));
    }

    /// <summary>A table has come. It may be the first one with texts in the language that the player has chosen, or lack the one that is shown.</summary>
    public static void ReturnToChosen()
    {
        // With nothing stored, the language in force counts as the choice.
        var chosen = (Language)LocalStorage.GetInt(LocalConfig.LANGUAGE_TYPE, (int)Language);
        // Comparing what would be shown with what is shown avoids a switch that changes nothing.
        if (Readable(chosen) != Language)
        {
            ChangeLanguage(chosen, false);
        }
    }

    public static IEnumerator<Wait> WaitChangeLanguage(Language language, bool showLoading)
    {
        // Counted by index, because a foreach would throw if an object registered or left during
        // its own call.
        for (int i = 0; i < InstantLocalizedObjectList.Count; i++)
        {
            InstantLocalizedObjectList[i].ChangeLanguage(language);
        }

        // With neither kind registered there is nothing to wait for; the coroutine ends before the
        // mask, the listeners and the record.
        if (LocalizedObjectList.Count == 0 && LocalizedPrefabList.Count == 0)
        {
            yield break;
        }

        var mask = showLoading ? GameTool.NewMask("LanguageManagerPartial的WaitChangeLanguage", false) : null;
        // The finally takes the mask away even if the wait or the record throws.
        try
        {
            yield return Wait.For(CoroutineRunner.WhenAll(Waits(language)));
            TellListeners();
            ActionRecordCenter.SendRecord(12, 20, "LanguageManager.WaitChangeLanguage");
        }
        finally
        {
            GameTool.DestroyMask(mask);
        }
    }

    public static IEnumerator<Wait> ChangeLocalizedObject(Language language, ILocalizedObject localizedObject)
    {
        // WaitChangeLanguage is first called when this iterator runs, not when Waits builds its
        // list.
        yield return Wait.For(localizedObject.WaitChangeLanguage(language));
    }

    /// <summary>Chinese letters ship with the program's own fonts, so that nothing has to be fetched.</summary>
    public static IEnumerator<Wait> WaitLoadChineseFont()
    {
        // The font field is set a frame later, so a caller has to wait for this to finish.
        yield return Wait.Frame;
        chineseTMProFont = App.World.Fonts;
    }

    /// <summary>
    /// None of these lists looks for duplicates: what is added twice is called twice, and each
    /// removal takes out one entry.
    /// </summary>
    public static void AddInstantLocalizedObject(IInstantLocalizedObject instantLocalizedObject) => InstantLocalizedObjectList.Add(instantLocalizedObject);

    public static void RemoveInstantLocalizedObject(IInstantLocalizedObject instantLocalizedObject) =>
        InstantLocalizedObjectList.Remove(instantLocalizedObject);

    public static void AddLocalizedObject(ILocalizedObject localizedObject) => LocalizedObjectList.Add(localizedObject);

    public static void RemoveLocalizedObject(ILocalizedObject localizedObject) => LocalizedObjectList.Remove(localizedObject);

    public static void AddLocalizedPrefab(LocalizedPrefab localizedPrefab) => LocalizedPrefabList.Add(localizedPrefab);

    public static void RemoveLocalizedPrefab(LocalizedPrefab localizedPrefab) => LocalizedPrefabList.Remove(localizedPrefab);

    /// <summary>Called after each switch, when everything shows the new language.</summary>
    public static void AddListenerOnLanguageChanged(Action action) => OnLanguageChangedListenerList.Add(action);

    /// <summary>
    /// Found by delegate equality, so a lambda has to be kept and the same one handed in again.
    /// </summary>
    public static void RemoveListenerOnLanguageChanged(Action action) => OnLanguageChangedListenerList.Remove(action);

    public static string GetDebugLog() =>
        $"多國語系物件數量：\nInstantLocalizedObject：{InstantLocalizedObjectList.Count}\nLocalizedObject：{LocalizedObjectList.Count}\n"
        + $"LocalizedPrefab：{LocalizedPrefabList.Count}\nOnLanguageChangedListener：{OnLanguageChangedListenerList.Count}\n"
        + (AddressableSystem.Instance.Exists() ? AddressableSystem.Instance.GetDebugLog() : "");

    /// <summary>Where the language has no texts the current one, or English if that has none either.</summary>
    internal static Language Readable(Language language) => IsEmpty || HasTexts(language) ? language : HasTexts(Language) ? Language : Language.EN;

    /// <summary>
    /// Looks at the count because Clear empties tables without removing them, and Read creates them
    /// even for empty cells.
    /// </summary>
    private static bool HasTexts(Language language) => LanguageDic.GetValueOrDefault(language) is { Count: > 0 };

    private static List<IEnumerator<Wait>> Waits(Language language)
    {
        var waits = new List<IEnumerator<Wait>>();
        for (int i = LocalizedPrefabList.Count - 1; i >= 0; i--)
        {
            waits.Add(ChangeLocalizedObject(language, LocalizedPrefabList[i]));
        }

        // Runs backward so that removing an entry shifts only those already visited. Destroyed
        // components still on the list are dropped here instead of being called.
        for (int i = LocalizedObjectList.Count - 1; i >= 0; i--)
        {
            if (LocalizedObjectList[i] is Component { Destroyed: true })
            {
                LocalizedObjectList.RemoveAt(i);
            }
            else
            {
                waits.Add(ChangeLocalizedObject(language, LocalizedObjectList[i]));
            }
        }

        return waits;
    }

    private static void TellListeners()
    {
        for (int i = 0; i < OnLanguageChangedListenerList.Count; i++)
        {
            // Caught one by one, so that a failing listener does not keep the rest from being
            // told.
            try
            {
                OnLanguageChangedListenerList[i]?.Invoke();
            }
            catch (Exception error)
            {
                App.World.Log.Error($"[LanguageManager] Invoke OnLanguageChangedListener fail: {error.Message}");
            }
        }
    }
}
