/*
 * Collects the keys of the lobby's content from the scripts, then asks for the download size of
 * each, one after another, and adds the answers to static totals. LobbyBundleState takes the
 * prefab keys and the total size from here, so this state has to finish before that one is
 * created.
 */
namespace Kavora.Client;

/// <summary>Asks the scripts what the lobby needs and adds up what of it must be downloaded.</summary>
public sealed class LoadBundleInfoState : ISceneState
{
    public static long TotalDownloadSize;
    public static int TotalFileCount;
    public static List<string> prefabKeys = [];
    public static string spriteAtlasKey = "ItemIcons";

    /// <summary>Texts that the lobby needs; only the scripts name any.</summary>
    public static List<string> textAssetKeys = [];

    private readonly int _run = Starts.Number;

    public void StateBegin()
    {
        TraceTool.Start(LoginTraceConfig.LoadBundleInfoState);
        // Both lists are emptied before the scripts are asked, so that keys of an earlier login do
        // not stay.
        prefabKeys = [];
        textAssetKeys = [];
        ActionRecordCenter.SendRecord(Ts.EnumClientActionRecordClassType.ClassLogin, 10, "9", "1");
        if (HotfixManager.Get<string[]?>("TsApplication", "TsApplication.Instance.OnPreloadPrefabs()") is { } keys)
        {
            // A key named twice would have its size counted twice. When the scripts return null,
            // the list stays empty.
            prefabKeys.AddRange(keys.Distinct());
        }

        CoroutineRunner.Instance!.StartCoroutine(WaitSizes());
    }

    private IEnumerator<Wait> WaitSizes()
    {
        for (int i = 0; i < prefabKeys.Count; i++)
        {
            yield return Wait.For(AddressableSystem.GetDownloadSizeUntilSuccessByKey(prefabKeys[i], query => Count(query, "Prefab Success")));
        }

        yield return Wait.For(AddressableSystem.GetDownloadSizeUntilSuccessByKey(spriteAtlasKey, query => Count(query, "SpriteAtlas Success")));
        for (int i = 0; i < textAssetKeys.Count; i++)
        {
            yield return Wait.For(AddressableSystem.GetDownloadSizeUntilSuccessByKey(textAssetKeys[i], query => Count(query, "TextAsset Success")));
        }

        // The queries can outlast the login that began them; an outdated run must not move the
        // scene on.
        if (Starts.IsStale(_run, nameof(LoadBundleInfoState)))
        {
            yield break;
        }

        TraceTool.Stop();
        GameManager.Instance!.SetState(SCENE_STATE.LOBBY_BUNDLE);
    }

    private static void Count(AssetOperation<long> query, string kind)
    {
        // The result is read before Release gives the query back.
        TotalDownloadSize += query.Result;
        TotalFileCount++;
        query.Release();
        ActionRecordCenter.SendRecord(Ts.EnumClientActionRecordClassType.ClassLogin, 15, "5", kind);
    }
}
