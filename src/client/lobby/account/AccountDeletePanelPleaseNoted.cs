namespace Kavora.Client;

/// <summary>Tells a player who came back in time that the account stays.</summary>
public partial class AccountDeletePanelPleaseNoted : LobbyPanel
{
    public AccountDeletePanelPleaseNoted(Node node)
        : base(node)
    {
        var panel = QuestionPanels.Panel(node, "delete_noted_title", "delete_noted", Btn_Close, isOverPanel: false);
        ButtonKit.Long(panel, Tone.Green, "", 270, 388, 320, 92, Btn_Close, 36).Says("delete_noted_ok");
        antZoom = PanelKit.Zoom(node);
    }
}
