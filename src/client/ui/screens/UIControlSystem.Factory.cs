/*
 * Builds the manager of a screen from its identifier and sends the record that some screens leave
 * on opening. CallUI refuses a screen already shown before it gets here, then calls SendOpenRecord
 * and only after that CreateUIManagerByType, so the record goes out before any prefab is asked
 * for.
 */
namespace Kavora.Client;

public partial class UIControlSystem
{
    /// <summary>
    /// Each call builds a fresh manager bound to this system and does not store it: CallUI puts it
    /// in the dictionary, while PreloadUI uses it only to preload. An identifier without an arm
    /// gives null, which CallUI logs as an error and PreloadUI passes over in silence.
    /// </summary>
    private BaseUIManager? CreateUIManagerByType(UIControl type) => type switch
    {
        UIControl.JACKPOT_BALL_LOADING => new VivedadAzuvLoadingManager(this),
        UIControl.JACKPOT_BALL => new VivedadAzuvManager(this),
        UIControl.TRINOMEN => new TrinomenManager(this),
        UIControl.FREE_COIN_COLLECT_PANEL => new CoinCollectPanelManager(this),
        UIControl.DAILY_MISSION => new DailyMissionManager(this),
        UIControl.VIP_PANEL => new VipPanelPrefabManager(this),
        UIControl.ERROR_OOPS_PURCHASE => new ErrorOopsPurchaseGameManager(this),
        UIControl.ERROR_OOPS_NETWORK => new ErrorOopsNetworkGameManager(this),
        UIControl.FACEBOOK_LOGOUT_CHECK => new FBLogoutManager(this),
        UIControl.FACEBOOK_BIND_REWARD => new FBBindGiftManager(this),
        UIControl.STAMP => new StampPrefabManager(this),
        UIControl.STAMP_HELPER => new StampHelperPrefabManager(this),
        UIControl.STAMP_GET => new StampGetPrefabManager(this),
        UIControl.NOTICE_APP_FORCE_UPDATE => new NoticeForceUpdateManager(this),
        UIControl.NOTICE_APP_SUGGEST_UPDATE => new NoticeSuggestUpdateManager(this),
        UIControl.SUGGESTION_AND_RATE => new SuggestionAndRateManager(this),
        UIControl.SETTING_PANEL => new SettingPanelManager(this),
        UIControl.LUCKY_77_WIN => new Lucky77PrefabManager(this),
        UIControl.FREE_COIN_COLLECTION => new FreeCoinCollectionPrefabManager(this),
        UIControl.ACCOUNT_DELELTE_PANEL_MAIN => new AccountDeletePanelMainManager(this),
        UIControl.ACCOUNT_DELELTE_PANEL_SURE => new AccountDeletePanelSureManager(this),
        UIControl.ACCOUNT_DELELTE_PANEL_FINAL => new AccountDeletePanelFinalManager(this),
        UIControl.ACCOUNT_DELELTE_PANEL_PLEASE_NOTED => new AccountDeletePanelPleaseNotedManager(this),
        _ => null,
    };

    /// <summary>Some screens leave a record when they open.</summary>
    private static void SendOpenRecord(UIControl type)
    {
        (uint ClassType, uint Act, string Arg1, string Arg2)? record = type switch
        {
            UIControl.FACEBOOK_LOGOUT_CHECK => (1, 11, "2", "1"),
            UIControl.STAMP => (8, 40, "1", ""),
            UIControl.NOTICE_APP_FORCE_UPDATE => (12, 16, "1", ""),
            UIControl.NOTICE_APP_SUGGEST_UPDATE => (12, 17, "1", ""),
            UIControl.SETTING_PANEL => (11, 1, "1", ""),
            _ => null,
        };
        // The pattern matches only when a record was chosen, and takes it apart in the same step:
        // STAMP sends 8, 40, "1" and an empty text, while TRINOMEN falls to null and sends
        // nothing.
        if (record is var (classType, act, arg1, arg2))
        {
            ActionRecordCenter.SendRecord(classType, act, arg1, arg2);
        }
    }
}
