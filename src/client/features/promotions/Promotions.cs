namespace Kavora.Client;

/// <summary>Brings promotions to the player: by the server's lists when the lobby opens, and through its banners.</summary>
public static class Promotions
{
    private static bool _isAsked;
    private static bool _isBack;

    /// <summary>Called after each sign-in. Who only comes back from a machine is told of nothing but what waits to be collected.</summary>
    public static void Begin()
    {
        _isAsked = false;
        LobbyEventManager.OnInitialized -= Ask;
        LobbyEventManager.OnInitialized += Ask;
        var link = GameManager.Instance?.GetNetworkManager();
        link?.RemoveEventListener(Ts.EnumRequestCmd.CommandSendAdvertisementList, ShowWaiting);
        link?.AddEventListener(Ts.EnumRequestCmd.CommandSendAdvertisementList, ShowWaiting);
    }

    /// <summary>Opens a promotion by hand, beside those that wait for their turn.</summary>
    public static void Open(string key)
    {
        if (PopupManager.GetInstance().NeedPending())
        {
            return;
        }

        var popup = GameTool.NewPopup("Advertisement", "Promotions, Open()", App.World.Scenes.Template(key));
        if (popup?.SceneObject?.Find<AdPopupWindow>() is not { } window)
        {
            GameTool.ClosePopup(popup, ClosePopupMethodType.Destroy);
            return;
        }

        window.InitWindowUI();
        window.OnClose += () => GameTool.ClosePopup(popup, ClosePopupMethodType.Destroy);
        window.Open();
    }

    private static void Ask()
    {
        if (!LobbyEventManager.IsCanShowAd || GlobalPopupManager.Instance is not { Destroyed: false } popups)
        {
            return;
        }

        (_isBack, _isAsked) = (_isAsked, true);
        popups.UpdateAdEventType(AdvertisementConfig.AD_EVENT_TYPE_2, bShowImmediately: false, playerUpdInfo: null);
        if (!_isBack)
        {
            popups.UpdateAdEventType(AdvertisementConfig.AD_EVENT_TYPE_3, bShowImmediately: true, playerUpdInfo: null);
        }
    }

    /// <summary>The list of a sign-in starts the show by itself; that of a return only fills the row.</summary>
    private static void ShowWaiting(RequestResultInfo list)
    {
        if (_isBack && LobbyEventManager.IsCanShowAd)
        {
            GlobalPopupManager.Instance?.ShowAd();
        }
    }
}
