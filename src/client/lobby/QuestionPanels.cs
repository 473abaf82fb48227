namespace Kavora.Client;

/// <summary>The owl asks something, and the player answers.</summary>
internal static class QuestionPanels
{
    /// <param name="shows">What the owl holds, a picture of the kit.</param>
    public static Node Panel(Node node, string title, string text, Action close, string? shows = null, float textHeight = 226, bool isOverPanel = true)
    {
        var panel = Frame(node, title, close, isOverPanel);
        panel.OwlOnStage(174, 366, 222, shows);
        var words = panel.Paragraph("", 306, 100, 504, textHeight, Looks.Row with { Size = 35 }, Align.Middle).Says(text);
        words.AlignY = AlignY.Middle;
        return panel;
    }

    /// <summary>A frame with room for a question above its buttons.</summary>
    public static Node Frame(Node node, string title, Action close, bool isOverPanel = true)
    {
        var panel = PanelKit.Framed(node, "", 860, 520, owl: false);
        if (isOverPanel)
        {
            PanelKit.Deepen(node);
        }

        PanelKit.TitleOf(panel).Says(title);
        PanelKit.Close(panel, close);
        return panel;
    }

    public static Button Buttons(Node panel, string stay, Action onStay, string go, Action onGo, Tone tone = Tone.Red)
    {
        ButtonKit.Long(panel, tone == Tone.Green ? Tone.Purple : Tone.Green, "", 70, 388, 340, 92, onStay, 34).Says(stay);
        var button = ButtonKit.Long(panel, tone, "", 450, 388, 340, 92, onGo, 34).Says(go);
        button.Node.Name = "Button_Go";
        return button;
    }
}
