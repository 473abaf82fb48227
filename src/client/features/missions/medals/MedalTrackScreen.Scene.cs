/*
 * Builds the medal track's fixed scene once, in the constructor: a framed panel with gauge,
 * captions, a sideways list and two arrow buttons, and after it an inactive board for a reward. No
 * rows are made here; Open fills the list the first time, and ShowReward opens the board. The
 * screen's form is read once, and the page size, the list's width and the places of the captions
 * and arrows follow from it.
 */
namespace Kavora.Client;

internal sealed partial class MedalTrackScreen
{
    private readonly MedalGauge _gauge;
    private readonly Label _premium;
    private readonly ScrollArea _area;
    private readonly ReuseScrollView _list;

    /// <summary>Levels in sight, always whole ones. An odd number has one of them in the middle.</summary>
    private readonly int _page;
    /// <summary>
    /// Its Active flag is what IsRewardOpen reports.
    /// </summary>
    private readonly Node _board;
    private readonly Animator _zoom;
    private readonly RewardView _reward;

    public MedalTrackScreen(Node node, Action closed)
        : base(node)
    {
        _closed = closed;
        PanelKit.Night(node);
        var panel = PanelKit.Framed(node, "", 1200, 622, new(696, 860));
        PanelKit.TitleOf(panel).Says("medals_title");
        _gauge = new MedalGauge(panel.Box("gauge", 0, 0, 300, 48).Stands(new Place(44, 54, 300, 48), new Place(153, 84, 300, 48, 1.3f)), 300);
        var about = panel.Text("", 0, 0, Looks.Row with { Size = 24 }, fit: 610).Says("medals_about");
        _premium = panel.Text("", 0, 0, Looks.Amount with { Size = 24, Edge = 5 }, fit: 610);

        bool upright = World.Screen.Upright;
        about.MoveTo(upright ? 348 : 680, upright ? 180 : 66);
        _premium.MoveTo(upright ? 348 : 680, upright ? 218 : 97);
        // Upright shows 3 rows, 3 * 208 = 624 wide and set in by (696 - 624) / 2 = 36. Otherwise 5
        // rows are 1040 wide and set in by 80.
        _page = upright ? 3 : 5;
        float width = _page * MissionMedalReuseItem.Width;
        _area = ListKit.Area(
            panel, ((upright ? 696 : 1200) - width) / 2, upright ? 256 : 118, width, MissionMedalReuseItem.Height, width + 1, MissionMedalReuseItem.Height);
        _list = new ReuseScrollView(_area.Node) { ScrollDirection = Direction.Horizontal, scrollRect = _area };
        ButtonKit.Round(panel, "kit/arrow-left", upright ? 250 : 1020, upright ? 744 : 50, upright ? 80 : 60, () => Turn(-_page)).Node.Name = "earlier";
        ButtonKit.Round(panel, "kit/arrow-right", upright ? 366 : 1090, upright ? 744 : 50, upright ? 80 : 60, () => Turn(_page)).Node.Name = "later";
        PanelKit.Close(panel, Close);
        _zoom = PanelKit.Zoom(node);

        _board = new Node(node, "reward") { Active = false }.Fill();
        PanelKit.Night(_board);
        _reward = RewardKit.Reward(_board, "", "", Collect);
        _reward.Collect.Says("mission_collect").Node.Name = "collect-medals";
        PanelKit.Zoom(_board);
    }
}
