namespace Kavora.Client;

/// <summary>Brings promotions to the player: after the sign-in by the server's list, later through the banners of the lobby.</summary>
public static class Promotions
{
    private static bool _isAsked;

    /// <summary>After each sign-in. A player who has only come back from a machine is left in peace.</summary>
    public static void Begin()
    {
        _isAsked = false;
        LobbyEventManager.OnInitialized -= Ask;
        LobbyEventManager.OnInitialized += Ask;
    }

    /// <summary>Opens one by hand, beside those that wait for their turn.</summary>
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
        if (!_isAsked && LobbyEventManager.IsCanShowAd && GlobalPopupManager.Instance.Exists())
        {
            _isAsked = true;
            GlobalPopupManager.Instance.UpdateAdEventType(AdvertisementConfig.AD_EVENT_TYPE_3, true, null);
        }
    }
}
