namespace Kavora.Client;

/// <summary>Greets a new VIP level, as soon as the player is in the lobby and nothing else shows.</summary>
public static class VipGreeting
{
    private static bool _isDue;

    /// <summary>Called after each sign-in.</summary>
    public static void Begin()
    {
        var player = PlayerData.Instance;
        player.OnVipLevelUp -= Remember;
        player.OnVipLevelUp += Remember;
        LobbyEventManager.OnInitialized -= Show;
        LobbyEventManager.OnInitialized += Show;
    }

    private static void Remember()
    {
        _isDue = true;
        Show();
    }

    private static void Show()
    {
        if (!_isDue || !LobbyEventManager.IsInitialized)
        {
            return;
        }

        _isDue = false;
        PopupManager.GetInstance().Enqueue(new PendingUI { Rank = PopupRank.Reward, Show = Open });
    }

    private static bool Open()
    {
        UIControlSystem.Current?.CallUI(
            UIControl.VIP_PANEL,
            static () => UIControlSystem.Current?.GetCurrentUIManager<VipPanelPrefabManager>(UIControl.VIP_PANEL)?.vipPanelMgr?.ShowVipLvUpGroup());
        return true;
    }
}
