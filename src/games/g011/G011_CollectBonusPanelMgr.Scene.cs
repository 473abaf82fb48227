/*
 * Builds the village panel once, in the constructor, and wires its buttons to the handlers in the
 * other half of the class. The pages sit side by side on a strip behind a mask, so turning a page
 * only moves the strip. Everything but the house button hangs under _shown, which starts inactive
 * until ShowPage turns it on. The house button sits on the sign of hub.green, so that must exist
 * before this constructor runs.
 */
using System.Numerics;

namespace Kavora.Games.G011;

public sealed partial class G011_CollectBonusPanelMgr
{
    private const float ArrowSize = 66;

    /// <summary>The land of a page, as large as the panel's inside.</summary>
    private static readonly Vector2 Green = new(1002, 574);
    /// <summary>
    /// Both forms leave the same margins in the panel: 1040 - 1002 = 696 - 658 = 38 across, and 620
    /// - 574 = 1042 - 996 = 46 down.
    /// </summary>
    private static readonly Vector2 GreenUpright = new(658, 996);

    private readonly Node _window;
    private readonly Node _dark;

    internal G011_CollectBonusPanelMgr(Node screen, G011_GameManager hub, SlotTheme theme)
        : base(new Node(screen, "village").Fill())
    {
        g011gm = hub;
        _shown = new Node(Node, "shown") { Active = false };
        var panel = rtCollectBonusGroupRoot = PanelKit.Framed(_shown, "", 1040, 620, new(696, 1042), owl: false);
        PanelKit.TitleOf(panel).Says("g011_houses");
        _dark = _shown.Child("dim")!;
        _dark.Get<Image>()!.Color = PanelKit.Dark.Fade(.75f);
        _window = panel.Box("pages", 0, 0, 1, 1).Stands(new Place(19, 17, Green.X, Green.Y), new Place(19, 17, GreenUpright.X, GreenUpright.Y));
        // The pages go to index 1 and the rim to 2, just above them; foot and arrows are added
        // later and so lie over both.
        _window.SiblingIndex = 1;
        _ = new RectMask(_window);
        rtPageMoveParent = new Node(_window, "strip").Fill();
        foreach (var (i, page) in VillagePage.All.Index())
        {
            // Anchors i to i + 1 with no extra size make each page one window wide: page index 2
            // starts two widths to the right, and ShowPage brings it in with X = -2 * width.
            var sheet = new Node(rtPageMoveParent, "page") { AnchorMin = new Vector2(i, 0), AnchorMax = new Vector2(i + 1, 1), SizeDelta = Vector2.Zero };
            // The index counts from 0 but the handler takes pages from 1, hence i + 1.
            listBonusPageCtrl.Add(new G011_CollectBonusPageCtrl(sheet, theme, page, house => BtnMethodForBuyHouse(i + 1, house)));
        }

        // The land fills the panel, so the frame lies over it, and the ribbon over both.
        var rim = panel.Bar("kit/panel-rim", 0, 0, 1040, 620).Node.Fill();
        rim.SiblingIndex = 2;
        var foot = panel.Box("foot", 0, 0, 560, 50).Stands(new Place(240, 528, 560, 50), new Place(68, 950, 560, 50));
        listPagePoint = [.. VillagePage.All.Select((page, i) => foot.Picture(theme.Own(page.House), 320 + i * 60, -4, 54))];
        txtFootMarkNum = HouseSign.Field(foot, theme, 10, 4, 200);
        ButtonKit.Round(foot, "kit/info", 218, 0, 50, Btn_FootMarkGroupHint);
        _pointHint = TipKit.Bubble(foot, "", 243, 0, 440, 104).Says("g011_paws_hint").Node.Parent!;
        btn_LeftArrow = Arrow(panel, "kit/arrow-left", 0, Btn_LeftArrow);
        btn_RightArrow = Arrow(panel, "kit/arrow-right", 1, Btn_RightArrow);
        btn_Close = PanelKit.Close(panel, Btn_Close);
        goAllOpenEft = new Node(panel, "all-open") { Active = false };
        EffectKit.WinBeams(goAllOpenEft, 0, 0, 1300);
        EffectKit.Sparks(new Node(goAllOpenEft, "sparks"), 90, new Vector2(30, 70), new Vector2(60, 240), new Vector2(620, 440));
        // Added after the panel under the same parent, so while active it lies over the panel's
        // buttons.
        goCover = PanelKit.Dim(new Node(_shown, "cover") { Active = false }, 0).Node.Parent!;
        btnHouse_Base = new RoundButton(hub.green.House.Node, null);
        hub.green.House.Picture.Hit = true;
        btnHouse_Base.AddClick(Btn_ShowCollectBonusGroupRoot);
    }

    private static Button Arrow(Node panel, string picture, float side, Action click)
    {
        var arrow = ButtonKit.Round(panel, picture, 0, 0, ArrowSize, click);
        arrow.Node.AnchorMin = arrow.Node.AnchorMax = new Vector2(side, .5f);
        // The sign points inwards: the left arrow moves by +16 and the right one by -16, or by 48
        // when upright.
        arrow.Node.OnForm(upright => arrow.Node.Position = new Vector2((side == 0 ? 1 : -1) * (upright ? 48 : 16), 0));
        return arrow;
    }
}
