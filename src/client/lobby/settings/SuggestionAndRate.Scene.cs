/*
 * Builds the three views of the rating question, congratulation, store and suggestion, under one
 * root that is zoomed as a whole. They come from the same question panel and differ in texts,
 * buttons and stars. All three are made at once, and Show later leaves one of them active.
 */
namespace Kavora.Client;

public partial class SuggestionAndRate
{
    private const int Stars = 5;

    public SuggestionAndRate(Node node)
        : base(node)
    {
        pauseBGInGame = true;
        var dark = PanelKit.Dim(node, 0);
        ecaDark = new EasingColorAlpha(dark.Node) { bAutoWhite = false, colorTemp = PanelKit.Dark, actType = GamePauseSystem.ActType.HighestLevel };
        rtAniRoot = new Node(node, "root").Fill();
        esAniRoot = new EasingScale(rtAniRoot) { actType = GamePauseSystem.ActType.HighestLevel };
        goCongratulationGroup = View("rate_like", true, "rate_yes", Btn_Congratulation_Yes, "rate_no", Btn_Congratulation_No);
        goRateGroup = View("rate_store", true, "rate_of_course", Btn_OfCourse);
        goSuggestionGroup = View("rate_suggest", false, "rate_tell", Btn_Sure);
        goDark4WebView = PanelKit.Dim(new Node(node, "web-dark") { Active = false }, .7f).Node.Parent!;
        _ = new TawkTo(node);
    }

    private Node View(string key, bool isRating, string yes, Action onYes, string? no = null, Action? onNo = null)
    {
        var group = new Node(rtAniRoot, key).Fill();
        // Without a text for "no" the question gets null for that button, so Cancel may be used
        // only where one was given.
        var view = TipKit.Question(group, "", "", "", no is null ? null : "", shows: isRating ? null : "kit/info");
        // The question brings its own dimming. It is taken out because the three views share the
        // one behind the root, which ecaDark fades.
        group.Child("dim")!.DestroyNow();
        PanelKit.TitleOf(view.Panel).Says(key + "_title");
        view.Message.Says(key);
        view.Ok!.Says(yes).AddClick(onYes);
        if (no is not null && onNo is not null)
        {
            view.Cancel!.Says(no).AddClick(onNo);
        }

        if (isRating)
        {
            view.Message.Node.At(306, 172, 468, 106);
            AddStars(view.Panel, 540, 78);
        }

        view.Close!.AddClick(Btn_Close);
        view.Close.CarriesOn = true;
        return group;
    }

    /// <summary>Adds the stars in an arc, the middle one largest.</summary>
    private static void AddStars(Node panel, float middle, float top)
    {
        for (int i = 0; i < Stars; i++)
        {
            // Counts from the middle star: i = 0 gives -2, so size 86 - 14 = 72, 20 lower than the
            // middle one and turned by 14; i = 2 gives 0, full size and upright.
            float aside = i - (Stars - 1) / 2f;
            float size = 86 - 7 * Math.Abs(aside);
            panel.Picture("kit/star", middle + aside * 82 - size / 2, top + 5 * aside * aside, size).Node.Angle = -7 * aside;
        }
    }
}
