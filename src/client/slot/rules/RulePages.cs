/*
 * Builds the panel, its clipped window and the holders that the base class moves, and fills them
 * with pages written from the machine's facts. Explain and Pays differ only in the two delegates
 * they hand over: one gathers the facts, the other writes the sheets. Write runs both at each
 * opening and whenever the screen turns while the panel is open. Whether it is open is read from
 * the backdrop, which the base class enables in Fade and disables after closing.
 */
namespace Kavora.Client;

/// <summary>A machine's rule pages on a board in its colours that slides up from below. They are written when it opens: for the bet and the language of that moment.</summary>
public sealed class RulePages : GameRuleManager_Slot
{
    private const float ArrowSize = 66;

    /// <summary>
    /// The window through which a page is seen, for each form of the screen. Its width is also the
    /// way that a page moves when turned.
    /// </summary>
    private static readonly Place Wide = new(66, 66, 1048, 520);
    private static readonly Place Upright = new(50, 74, 596, 896);

    private readonly Func<RuleFacts> _facts;
    private readonly Action<RuleSheets> _write;
    private readonly SlotTheme _theme;
    private readonly Label _count;

    private RulePages(SlotStage stage, Func<RuleFacts> facts, Action<RuleSheets> write)
        : base(new Node(stage.Screen, "rules") { Window = WindowFit.Form }.Fill())
    {
        (_theme, _facts, _write) = (stage.Theme, facts, write);
        imgDarkBG = new Image(new Node(Node, "backdrop").Fill(), World.Art.White) { Color = Color.Clear, Hit = true, Enabled = false };
        rtGameRuleGroup = new Node(Node, "panel").Fill();
        var panel = PanelKit.Framed(rtGameRuleGroup, "", 1180, 630, new(696, 1042), owl: false);
        panel.Find<Image>()!.Picture = World.Art[_theme.Piece("slot-kit/board")];
        PanelKit.TitleOf(panel).Says("menu_rules").Node.Parent!.Get<Image>()!.Picture = World.Art[_theme.Piece("slot-kit/ribbon")];
        // The frame's own "dim" has to go, because the backdrop above fades with the panel.
        rtGameRuleGroup.Child("dim")!.DestroyNow();

        var window = panel.Box("pages", 0, 0, 1, 1).Stands(Wide, Upright);
        _ = new RectMask(window);
        rtMoveGroup = new Node(window, "moving").Fill();
        rtLeft = new Node(rtMoveGroup, "left").Fill();
        rtMid = new Node(rtMoveGroup, "middle").Fill();
        rtRight = new Node(rtMoveGroup, "right").Fill();
        // Inactive, so pages that are parked here are not drawn.
        rtTempParent = new Node(window, "others") { Active = false }.Fill();
        _count = new Label(panel.Box("count", 0, 0, 1, 1).Stands(new Place(40, 34, 120, 30), new Place(248, 976, 200, 30)), Looks.Small with { Size = 24 });
        PanelKit.Close(panel, Hide);
        Arrow(panel, "kit/arrow-left", 0, Btn_Left);
        Arrow(panel, "kit/arrow-right", 1, Btn_Right);
        // Comes after all nodes are made, because Turned places them.
        Node.OnForm(Turned);
    }

    public static RulePages Explain(SlotStage stage, ISlotGameManager hub, RuleBook book) =>
        new(stage, () => FactsOf(stage, hub, book.MeterOpensAtThird), sheets => sheets.Book(book, stage.View.WinFrames.Length, stage.View.WinFrames[0].Length));

    /// <summary>Rule pages of a machine that is not the one whose pictures it shows: what its symbols pay on a line, from one on.</summary>
    public static RulePages Pays(SlotStage stage, ISlotGameManager hub, params (int Symbol, decimal[] Odds)[] pays) =>
        new(stage, () => FactsOf(stage, hub, false), sheets => sheets.Pays("rule_pays_lines", pays));

    public override void Show()
    {
        // Writes only when the panel is closed. Otherwise a second call would throw the reader
        // back to page 0, although base.Show ignores it. The pages must exist before base.Show
        // hangs the first one.
        if (!bRuleGroup && !imgDarkBG.Enabled)
        {
            Write(0);
        }

        base.Show();
    }

    protected override void PageChanged() => _count.Text = FormattableString.Invariant($"{iNowPage + 1} / {list_Page.Count}");

    private static RuleFacts FactsOf(SlotStage stage, ISlotGameManager hub, bool meterOpensAtThird)
    {
        var bets = hub.barBottomGame.m_vecBetRange;
        // Without the lowest third, this is the first feature bet, or 0 where the round has none.
        decimal meterBet = meterOpensAtThird ? hub.BetAboveLowestThird() : (hub.slotGameData as RoundData)?.vecFeatureBet.FirstOrDefault() ?? 0;
        return new RuleFacts(hub.World.Art.Facts(stage.Theme.Game), bets, hub.PlayedBet, meterBet);
    }

    private static void Arrow(Node panel, string picture, float side, Action click)
    {
        var arrow = ButtonKit.Round(panel, picture, 0, 0, ArrowSize, click);
        // Anchored to the middle of the left edge (0) or the right edge (1), then moved 16
        // inwards.
        arrow.Node.AnchorMin = arrow.Node.AnchorMax = new(side, .5f);
        arrow.Node.Position = new(side == 0 ? 16 : -16, 0);
    }

    private void Turned(bool isUpright)
    {
        // Set first, because Init and Write both choose by it.
        bPortrait = isUpright;
        fMoveDistanceWidth = (isUpright ? Upright : Wide).Width;
        (fPreScreenWidth, fPreScreenHeight) = isUpright ? (720, 1280) : (1280, 720);
        fMoveDistanceHeight = fPreScreenHeight;
        // A closed panel can be laid out anew. An open one must not go through Init, which would
        // hide the backdrop and push the panel down; it gets new distances and pages, and stays on
        // the page being read.
        if (!imgDarkBG.Enabled)
        {
            Init();
            return;
        }

        SetDistances(isUpright);
        Write(iNowPage);
    }

    private void Write(int page)
    {
        list_Page.ForEach(old => old.DestroyNow());
        // The facts are asked for afresh here, so a changed bet shows in the new pages.
        var sheets = new RuleSheets(rtTempParent, _theme, _facts(), bPortrait ? Upright : Wide);
        _write(sheets);
        list_Page = sheets.Pages;
        ShowPage(page);
        // Comes after ShowPage, which sets the iNowPage that the count is made from.
        PageChanged();
    }
}
