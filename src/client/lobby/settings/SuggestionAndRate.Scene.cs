namespace Kavora.Client;

public partial class SuggestionAndRate
{
    public SuggestionAndRate(Node node)
        : base(node)
    {
        pauseBGInGame = true;
        var dark = PanelKit.Dim(node, 0);
        ecaDark = new EasingColorAlpha(dark.Node) { bAutoWhite = false, colorTemp = Color.Hex(0x12062E), actType = GamePauseSystem.ActType.HighestLevel };
        rtAniRoot = new Node(node, "root").Fill();
        esAniRoot = new EasingScale(rtAniRoot) { actType = GamePauseSystem.ActType.HighestLevel };
        goCongratulationGroup = View("rate_like", "kit/star", 5, "rate_yes", Btn_Congratulation_Yes, "rate_no", Btn_Congratulation_No);
        goRateGroup = View("rate_store", "kit/star", 5, "rate_of_course", Btn_OfCourse);
        goSuggestionGroup = View("rate_suggest", "kit/info", 1, "rate_tell", Btn_Sure);
        goDark4WebView = PanelKit.Dim(new Node(node, "web-dark") { Active = false }, .7f).Node.Parent!;
        _ = new TawkTo(node);
    }

    private Node View(string key, string picture, int count, string yes, Action onYes, string? no = null, Action? onNo = null)
    {
        var group = new Node(rtAniRoot, key).Fill();
        var panel = PanelKit.Framed(group, "", 760, 470, owl: false);
        group.Child("dim")!.DestroyNow();
        PanelKit.TitleOf(panel).Says(key + "_title");
        for (int i = 0; i < count; i++)
        {
            panel.Picture(picture, 382 + (i - count / 2f) * 78, 84, 74);
        }

        panel.Paragraph("", 60, 180, 640, 130, Looks.Row with { Size = 34 }, Align.Middle).Says(key).AlignY = AlignY.Middle;
        ButtonKit.Long(panel, Tone.Green, "", no is null ? 240 : 400, 330, 280, 94, onYes, 36).Says(yes);
        if (no is not null)
        {
            ButtonKit.Long(panel, Tone.Purple, "", 80, 330, 280, 94, onNo, 36).Says(no);
        }

        PanelKit.Close(panel, Btn_Close).CarriesOn = true;
        return group;
    }
}
