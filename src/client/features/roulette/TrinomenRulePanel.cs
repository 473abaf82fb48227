/*
 * Shows three rules, each as a row with an icon and a text, in a panel that one button can open
 * and shut. Toggle opens a hidden panel, and shuts an open one with the zoom animation before
 * Close switches the node off. Close by itself hides the panel at once.
 */
namespace Kavora.Client;

public sealed class TrinomenRulePanel : Component
{
    private const float CloseSeconds = .533f;

    public Animator animatorCanvasZoom;

    public TrinomenRulePanel(Node node, Action close)
        : base(node)
    {
        var panel = GroundKit.Panel(node, "menu_rules", 860, 470);
        (string Icon, string Key)[] rules = [("kit/wheel", "wheels_rule_turn"), ("kit/key", "wheels_rule_key"), ("kit/wheel-pointer", "wheels_rule_premium")];
        // Rows start at 80, 196 and 312; each is 104 high, which leaves gaps of 12 and ends at 416
        // within the panel's 470.
        for (int i = 0; i < rules.Length; i++)
        {
            var row = RowKit.Dark(panel, 44, 80 + i * 116, 772, 104);
            _ = new FittedImage(row.Box("icon", 16, 12, 80, 80), World.Art[rules[i].Icon]);
            row.Paragraph("", 116, 18, 630, 70, Looks.Row with { Size = 25 }).Says(rules[i].Key).AlignY = AlignY.Middle;
        }

        PanelKit.Close(panel, close);
        animatorCanvasZoom = PanelKit.Zoom(node);
    }

    public void Open()
    {
        // Cancels the delayed Close of an earlier Toggle, which would hide the panel again.
        StopTasks();
        Node.Active = true;
    }

    public void Close() => Node.Active = false;

    public void Toggle()
    {
        if (!Node.Active)
        {
            Open();
            return;
        }

        animatorCanvasZoom.SetTrigger("Close");
        Delay(CloseSeconds, Close);
    }
}
