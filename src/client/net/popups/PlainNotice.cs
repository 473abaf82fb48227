namespace Kavora.Client;

/// <summary>Tells the player something that asks nothing of him; OK and the return key close it.</summary>
internal static class PlainNotice
{
    public const string Key = "Msg_Notice";

    /// <param name="title">The text's key for the title.</param>
    /// <param name="text">The text's key for the message.</param>
    /// <param name="arguments">What the message names.</param>
    public static void Show(string title, string text, params string[] arguments)
    {
        var popup = GameTool.NewPopup("Notice", "PlainNotice, Show()", App.World.Scenes.Template(Key));
        if (popup?.SceneObject?.Get<CommonTipUI_OneButtonWithTitle>() is { } tip)
        {
            tip.Init();
            tip.SetDelegate(() => AndroidReturnKeyManager.Instance?.RemoveEvent(tip.OnButtonOKClick));
            AndroidReturnKeyManager.Instance?.AddEvent(tip.OnButtonOKClick);
            PanelKit.TitleOf(tip.textMessage.Node.Parent!).Says(title);
            tip.textMessage.Says(text, arguments);
        }
    }
}
