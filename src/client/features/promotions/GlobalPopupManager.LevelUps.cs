/*
 * Shows the promotion for the level just reached. OnLevelUp asks the server for the list,
 * WaitShowAdImmediately waits until Take has raised bReceiveUpdateInfoType9, and ShowAdForType9
 * picks the entry for that level. Its popup is then loaded while WaitType9AdShow polls for it, and
 * ShowType9 requests its turn. None of this goes through listAdWaitShow or adCurrentShow.
 */
namespace Kavora.Client;

/// <summary>The promotion of a level-up shows beside those that wait for their turn.</summary>
public partial class GlobalPopupManager
{
    private const string FirstQuest = "myfirstKavQuest";
    private const long ForOneLevel = 2;

    private StepTask? _waitShowAdImmediately;
    private StepTask? _showType9;

    private static bool IsTutorialPlaying =>
        HotfixManager.JsEnv is not null && HotfixManager.Get<bool>("Model_BeginnerGuideInfo", "Model_BeginnerGuideInfo.Instance.GetIsTutorialMissionPlay");

    /// <summary>
    /// The payload has to be a boxed long; unboxing null or an int throws.
    /// </summary>
    private void OnLevelUp(object? level) => UpdateAdEventTypeTS(AdvertisementConfig.AD_EVENT_TYPE_9, bShowImmediately: true, (long)level!);

    private void TakeLevelUps(Ts.AdvertisementList list)
    {
        listAd_EventType_9 = [];
        foreach (var row in list.List)
        {
            // Without a template of the plain name both orientations must exist, since PreLoadObj
            // chooses between them only when it loads.
            if (AdInfo.Exists(row.PrefabID) || AdInfo.Exists(row.PrefabID + "_Landscape") && AdInfo.Exists(row.PrefabID + "_Portrait"))
            {
                listAd_EventType_9.Add(new AdInfo(row));
            }
            else
            {
                Skip(row);
            }
        }
    }

    private IEnumerator<Wait> WaitShowAdImmediately(Gs.PlayerUpdInfo? playerUpdInfo)
    {
        yield return Wait.Until(() => bReceiveUpdateInfoType9);
        ShowAdForType9(playerUpdInfo);
    }

    private void ShowAdForType9(Gs.PlayerUpdInfo? playerUpdInfo)
    {
        // Without player info the player's current level counts.
        long level = playerUpdInfo?.CurrLv ?? PlayerData.Instance.LvNum;
        if (listAd_EventType_9?.Find(ad => ad.PlayerType == ForOneLevel && ad.PlayerTypeID == level) is not { } chosen)
        {
            return;
        }

        // One that is loaded already has its turn.
        if (_showType9 is { Done: false })
        {
            // Stopping the wait does not stop the load, so the entry is dropped too, or its popup
            // would still be made.
            _showType9.Stop();
            adShowType_9?.Drop();
        }

        adShowType_9 = chosen;
        if (chosen.AdName == FirstQuest)
        {
            // Puts off the loading, and with it the popup, until the tutorial is over.
            Run(WaitForTutorial(chosen));
        }
        else
        {
            chosen.PreLoadObj();
        }

        _showType9 = Run(WaitType9AdShow(chosen));
    }

    private static IEnumerator<Wait> WaitForTutorial(AdInfo ad)
    {
        yield return Wait.While(() => IsTutorialPlaying);
        ad.PreLoadObj();
    }

    private IEnumerator<Wait> WaitType9AdShow(AdInfo ad)
    {
        World.Log.Info("等待廣告物件生成並播放");
        for (int look = 0; look < Looks; look++)
        {
            yield return LookSeconds;
            if (ad.bNoPrefab)
            {
                World.Log.Info("準備播放的 Type_9 廣告尚未設定Prefab物件，不播放");
                yield break;
            }

            if (ad.IsInstantiated)
            {
                ShowType9(ad);
                yield break;
            }
        }

        World.Log.Info("等待 Type_9 廣告生成超過100秒，跳過");
    }

    private static void ShowType9(AdInfo ad)
    {
        if (ad.adPopupWindow is not { Destroyed: false } window)
        {
            return;
        }

        // A hold of its own, so that closing this popup does not release the pause of a promotion
        // from the queue.
        var hold = new PauseHold();
        window.OnClose += () =>
        {
            ad.Drop();
            hold.Release();
        };
        Queue(window, hold, "GlobalPopupManager, WaitType9AdShow()");
    }
}
