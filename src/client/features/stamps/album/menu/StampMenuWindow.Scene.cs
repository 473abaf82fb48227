/*
 * Builds the rules, prizes and history windows of the album's menu. Rules and prizes follow one
 * scheme: Window makes the frame, Row a sliding strip behind a mask, Page the pages on that strip
 * and Arrows the two buttons that turn them. The history window has a scrolling list, a text for
 * when it is empty and a template from which its rows are copied. The constructor only creates;
 * OnCreated later sets the pages side by side and hides the windows.
 */
using System.Numerics;

namespace Kavora.Client;

public sealed partial class StampMenuWindow : Component
{
    private const float PanelWidth = 980;
    private const float PanelHeight = 614;
    private const float Inside = 908;
    /// <summary>
    /// The lines made for sets on the prizes page; SpecialCheck fills at most this many, and unused
    /// ones stay hidden.
    /// </summary>
    private const int Lines = 4;
    private const float LineHeight = 142;

    public StampMenuWindow(Node node)
        : base(node)
    {
        m_RulesObj = Window("rules", "stamps_rules", out var rules);
        m_RulesTableEasingMove = Row(rules);
        // The order here is the order of turning, as the index in the array is the page number.
        m_RulesPageObj =
        [
            Rule(m_RulesTableEasingMove.Node, "stamps/Stamp_Album_2020_1", "stamps_rule_find",
                BetStampMeter.LevelLimit.ToString(System.Globalization.CultureInfo.InvariantCulture)),
            Rule(m_RulesTableEasingMove.Node, TreasureKit.Greatest, "stamps_rule_sets"),
            Rule(m_RulesTableEasingMove.Node, "stamps/pack-lucky", "stamps_rule_lucky"),
        ];
        (m_RulesBackButtonObj, m_RulesNextButtonObj) = Arrows(rules, OnRulesBackPageClick, OnRulesNextPageClick);

        m_PrizesObj = Window("prizes", "stamps_prizes", out var prizes);
        m_PrizesTableEasingMove = Row(prizes);
        var sets = Page(m_PrizesTableEasingMove.Node);
        // The lines all start at the same spot; FillPage spreads out those in use.
        m_StampPrizesBarItem = [.. Enumerable.Range(0, Lines).Select(_ => new StampPrizesBarItem(RowKit.Plate(sets, 40, 0, 828, LineHeight)))];
        var whole = Page(m_PrizesTableEasingMove.Node);
        EffectKit.WinLight(whole, 454, 130, 820, 330, .5f);
        whole.Picture("treasure/safe", 76, 52, 256);
        whole.Picture("treasure/cart", 590, 70, 256);
        whole.Picture(TreasureKit.Greatest, 284, -10, 340);
        whole.Text("", 454, 262, Looks.Name with { Size = 34 }, fit: 800).Says("stamps_whole_album");
        m_BookCoins = whole.Text("", 454, 312, Looks.Amount with { Size = 56, Edge = 10 }, fit: 800);
        // No reference is kept, because the item fills itself in its OnCreated.
        _ = new StampPrizesVipItem(RowKit.Dark(whole, 204, 360, 500, 104));
        m_PrizesPageObj = [sets, whole];
        (m_PrizesBackButtonObj, m_PrizesNextButtonObj) = Arrows(prizes, OnPrizesBackPageClick, OnPrizesNextPageClick);

        m_HistoryObj = Window("history", "stamps_history", out var history);
        m_HistoryEmpty = history.Paragraph("", PanelWidth / 2 - 370, 340, 740, 190, Looks.Row with { Size = 32 }, Align.Middle).Says("stamps_history_empty");
        m_HistoryEmpty.UnderAlbum();
        var list = ListKit.Area(history, 36, 84, Inside, 480, Inside, 480);
        list.Vertical = true;
        m_StampMenuHistroyTable = list.Content.GrowsDown();
        m_StampMenuHistroyItem = new Template<StampMenuHistroyItem>(static copy => new StampMenuHistroyItem(copy), "row");
    }

    /// <summary>Three sets fill the page; more of them are smaller.</summary>
    private void FillPage(int sets)
    {
        const float Step = 156;
        // Up to three sets keep full size. Four give a scale of .75, so the step of 156 becomes
        // 117 and the last line starts at 14 + 3 * 117 = 365.
        float scale = Math.Min(1, 3f / Math.Max(1, sets));
        // The index is not tested against the array; the caller limits sets to its length.
        for (int i = 0; i < sets; i++)
        {
            // The shift by half the lost width keeps the line centred: at .75 it is 621 wide and
            // starts at 143.5, so its middle stays at 454 as in full size.
            m_StampPrizesBarItem[i].Node.Put(new Place(40 + 414 * (1 - scale), 14 + Step * scale * i, 828, LineHeight, scale));
        }
    }

    private static Node Page(Node row) => new(row, "page") { SizeDelta = new Vector2(Inside, 470) };

    private static Node Rule(Node row, string picture, string text, params string[] arguments)
    {
        var page = Page(row);
        EffectKit.WinLight(page, 454, 146, 820, 300, .7f);
        var image = new FittedImage(page.Box("picture", 254, 0, 400, 290), page.World.Art[picture]);
        image.Node.Name = "picture";
        page.Paragraph("", 44, 300, 820, 164, Looks.Row with { Size = 38 }, Align.Middle).Says(text, arguments).AlignY = AlignY.Middle;
        return page;
    }

    private Node Window(string name, string title, out Node panel)
    {
        var window = new Node(Node, name).Fill();
        panel = PanelKit.Framed(window, "", PanelWidth, PanelHeight, owl: false);
        PanelKit.Deepen(window);
        PanelKit.TitleOf(panel).Says(title);
        // The close button of each window leads to the same method, which hides all three.
        PanelKit.Close(panel, () => OnCloseClick(true));
        PanelKit.Zoom(window);
        return window;
    }

    /// <summary>A row of pages behind a window that shows one of them.</summary>
    private static EasingMove Row(Node panel)
    {
        var window = panel.Box("pages", 36, 84, Inside, 490);
        // Cuts off the neighbouring pages on the strip. They lie m_TableSizeX apart, which is more
        // than the 908 of this window, so a row at rest shows one page only.
        _ = new RectMask(window);
        return new EasingMove(new Node(window, "row")) { actType = GamePauseSystem.ActType.HighestLevel };
    }

    /// <summary>
    /// Both buttons stand out from the frame by 24: the left one starts at -24, the right one at
    /// 980 - 42 = 938 and ends, 66 wide, at 1004.
    /// </summary>
    private static (Button Back, Button Next) Arrows(Node panel, Action back, Action next)
    {
        var left = ButtonKit.Round(panel, "kit/arrow-left", -24, 284, 66, back);
        var right = ButtonKit.Round(panel, "kit/arrow-right", PanelWidth - 42, 284, 66, next);
        left.Node.Name = "Button_Back";
        right.Node.Name = "Button_Next";
        return (left, right);
    }
}
