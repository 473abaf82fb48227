namespace Kavora.Client;

/// <summary>The system has nothing to show a web page with: the player learns the address instead.</summary>
internal static class NoBrowserNotice
{
    public const string Key = "Msg_No_Browser";

    /// <summary>Without the query, which names the player's device.</summary>
    public static void Show(Uri page)
    {
        var popup = GameTool.NewPopup("NoBrowser", "NoBrowserNotice, Show()", App.World.Scenes.Template(Key));
        if (popup?.SceneObject?.Get<CommonTipUI_OneButtonWithTitle>() is { } tip)
        {
            tip.Init();
            tip.SetDelegate(() => AndroidReturnKeyManager.Instance?.RemoveEvent(tip.OnButtonOKClick));
            AndroidReturnKeyManager.Instance?.AddEvent(tip.OnButtonOKClick);
            tip.textMessage.Says("signin_browser", page.GetLeftPart(UriPartial.Path));
        }
    }
}
