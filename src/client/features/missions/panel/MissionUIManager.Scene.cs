/*
 * Builds the nodes of the panel and places them for a wide and an upright screen. The constructor
 * makes the frame, the table with its arrows and the week's bar with its two rewards, then the
 * reward window, the two games and the medal track, which start hidden. When data comes,
 * PlaceTable must settle the pages and the rows on each before Place is called for a row, as Place
 * reads both. On closing, FadeGames takes away what lies over the panel.
 */
namespace Kavora.Client;

public sealed partial class MissionUIManager
{
    /// <summary>As many rows of full size stand below each other.</summary>
    private const int RowsOfPage = 3;

    private readonly Node _rows;
    private readonly Node _week;
    private bool _hasPages;
    /// <summary>
    /// Rows on one page, 3 or more. PlaceTable sets it, and Place derives a row's scale and page
    /// from it.
    /// </summary>
    private int _rowsOfPage;

    public MissionUIManager(Node node)
        : base(node)
    {
        pauseBGInGame = false;
        var panel = PanelKit.Framed(node, "", 980, 614, new(696, 1042));
        PanelKit.TitleOf(panel).Says("missions_title");
        mainCanvasGroup = panel;
        m_TextDailyCountDown = RowKit.Clock(panel, 48, 44, "");
        // Of the two places the first is for the wide form and the second for the upright one.
        m_TextDailyCountDown.Node.Parent!.Stands(new Place(48, 44, 44, 44), new Place(40, 72, 44, 44, 1.11f));

        _rows = panel.Box("rows", 0, 0, 980, 370).Stands(new Place(0, 84, 980, 370), new Place(16, 116, 664, 656));
        m_Table = new Node(_rows, "table");
        m_DailyItem = new Template<DailyMissionUIItem_New>(static item => new DailyMissionUIItem_New(item), "mission");
        m_ScrollBarLeftButton = ButtonKit.Round(panel, "kit/arrow-left", 0, 0, 66, OnBarMoveLight);
        m_ScrollBarLeftButton.Node.Stands(new Place(-28, 236, 66, 66), new Place(-4, 410, 66, 66));
        m_ScrollBarRightButton = ButtonKit.Round(panel, "kit/arrow-right", 0, 0, 66, OnBarMoveRight);
        m_ScrollBarRightButton.Node.Stands(new Place(942, 236, 66, 66), new Place(634, 410, 66, 66));
        // Both arrows stay hidden until FollowPages finds a page to go to.
        m_ScrollBarLeftButton.Node.Active = m_ScrollBarRightButton.Node.Active = false;

        _week = RowKit.Dark(panel, 0, 0, 908, 100).Stands(new Place(36, 463, 908, 100), new Place(36, 774, 624, 212));
        m_TextWeeklyCountDown = Week(_week);
        var track = _week.Bar("kit/progress-track", 0, 0, 560, 38).Node.Stands(new Place(22, 50, 560, 38), new Place(24, 62, 576, 42));
        // The window is a mask in the bar's shape. The fill inside is as wide as the window and is
        // slid to the left, so what sticks out is cut and the window's dark colour shows where
        // points are missing.
        var window = track.Bar("kit/progress-fill", 0, 0, 560, 38);
        window.Node.Fill();
        window.Color = Color.Hex(0x2A1456);
        _ = new ShapeMask(window.Node);
        m_WeeklyBarProgress = window.Node.Bar("kit/progress-fill", 0, 0, 560, 38);
        m_WeeklyBarProgress.Node.Fill();
        m_WeeklyMissionText = track.TextInside("", new TextLook(21, Edge: 4.5f), 18, .47f);
        if (MiddleOfBar is { } middle)
        {
            Halfway(track, middle);
        }

        m_WeeklyItem = Reward(_week, "kit/gift", new Place(596, 2, 130, 96), new Place(70, 108, 130, 96), OnPickGame);
        m_WeeklyFinallItem = Reward(_week, TreasureKit.Greatest, new Place(738, -22, 162, 120), new Place(373, 84, 162, 120), OnWheelGame);

        var corner = panel.Box("medals", 0, 0, 400, 48).Stands(new Place(524, 46, 400, 48), new Place(252, 74, 400, 48));
        // The two need each other: Track takes Medals.Show and must be made later, so the corner
        // reaches Track through a lambda that reads it only when it runs.
        Medals = new MedalCorner(corner, () => Track!.Open());
        corner.Active = false;
        btnClose = PanelKit.Close(panel, OnCloseButtonPress);
        antZoom = popupAnimator = PanelKit.Zoom(node);
        triggerTimerController = new TriggerTimerController(node) { onTrigger = OnCloseButtonPress };
        m_WeeklyMissionSoundSys = new WeeklyMissionSoundSys(new Node(node, "sounds"));

        m_DailyCollectWindowObject = new Node(node, "collect-window") { Active = false }.Fill();
        var board = PanelKit.Framed(m_DailyCollectWindowObject, "", 620, 400, owl: false);
        PanelKit.TitleOf(board).Says("mission_done");
        m_DailyRewardTable = board.Box("rewards", 90, 90, 440, 170);
        m_DailyRewardManager = new Template<DailyRewardManager>(static row => new DailyRewardManager(row), "reward");
        m_OnDailyRewardCollectClick = ButtonKit.Long(board, Tone.Green, "", 170, 280, 280, 86, OnDailyRewardCollectClick, 38, true).Says("mission_collect");
        m_DailyCollectWindowAnimator = PanelKit.Zoom(m_DailyCollectWindowObject);
        m_EasingTimer = new EasingTimer(node) { actType = GamePauseSystem.ActType.HighestLevel };

        m_WeeklyMissionPickSceneObject = new Node(node, "pick-game") { Active = false }.Fill();
        m_WeeklyMissionPickGameManager = new WeeklyMissionPickGameManager(m_WeeklyMissionPickSceneObject);
        m_WeeklyMissionWheelSceneObject = new Node(node, "prize-reel") { Active = false }.Fill();
        m_WeeklyMissionWheelGameManager = new WeeklyMissionWheelGameManager(m_WeeklyMissionWheelSceneObject);
        Track = new MedalTrackScreen(new Node(node, "medal-track") { Active = false }.Fill(), Medals.Show);
    }

    internal MedalCorner Medals { get; }

    internal MedalTrackScreen Track { get; }

    /// <summary>Where on the week's bar the gift opens.</summary>
    private static void Halfway(Node track, int points)
    {
        // The share of the full bar serves as anchor, so the mark keeps its place when the track
        // changes its width: 500 of 1000 points gives 0.5.
        float part = (float)points / FullBar;
        var mark = new Node(track, "halfway") { AnchorMin = new(part, 1), AnchorMax = new(part, 1) };
        mark.Picture("kit/wheel-pointer", -9, -14, 18);
        mark.Picture("kit/gift", -44, -40, 30);
        mark.Text("", -10, -24, new TextLook(20, Face.Gold, 4), Align.Left).Set(points);
    }

    private static Label Week(Node row)
    {
        var title = row.Text("", 24, 27, Looks.Row with { Face = Face.Gold, Size = 25 }, Align.Left, 220).Says("mission_weekly");
        var left = row.Text("", 582, 27, new TextLook(22, Edge: 4), Align.Right, 220);
        row.OnForm(upright =>
        {
            title.MoveTo(24, upright ? 34 : 27);
            left.MoveTo(upright ? 600 : 582, upright ? 34 : 27);
        });
        return left;
    }

    /// <summary>A reward of the week: one picture for each state, of which the one that waits leads to its game.</summary>
    private static WeeklyMissionUIItem Reward(Node row, string picture, Place wide, Place upright, Action open)
    {
        var box = row.Box("reward", 0, 0, wide.Width, wide.Height).Stands(wide, upright);
        var locked = Look("locked", Color.Hex(0x7A6CA8));
        BadgeKit.Lock(locked, wide.Width / 2 - 22, 30, 44);
        var waiting = new Node(box, "waiting").Fill();
        EffectKit.Rays(waiting, wide.Width / 2, wide.Height / 2, 190, .9f);
        Fitted(waiting, picture);
        // The button's node takes the name of its handler, OnPickGame or OnWheelGame, so renaming
        // the method renames the node.
        ButtonKit.Long(waiting, Tone.Green, "", 0, wide.Height - 44, wide.Width, 48, open, 23).Says("mission_open").Node.Name = open.Method.Name;
        var done = Look("done", Color.Hex(0xB8A8E0));
        BadgeKit.Check(done, wide.Width / 2 - 28, 26, 56);
        return new WeeklyMissionUIItem(box)
        {
            m_LockBoxObject = locked,
            m_MissionBoxObject = Look("running", Color.White),
            m_CollectBoxObject = waiting,
            m_CompleteBoxObject = done,
        };

        // Three of the states differ mainly by tint. The waiting one is built apart, as it carries
        // the rays and the button.
        Node Look(string name, Color color)
        {
            var state = new Node(box, name).Fill();
            Fitted(state, picture).Color = color;
            return state;
        }
    }

    private static FittedImage Fitted(Node on, string picture) => new(new Node(on, "picture").Fill(), on.World.Art[picture]);

    /// <summary>More missions than fit below each other stand on two pages, the first one to the right of the middle.</summary>
    private void PlaceTable(int missions)
    {
        _hasPages = missions > RowsOfPage;
        // Half of the missions, rounded up, but 3 at the least: 4 missions give 3 rows a page, 7
        // give 4.
        _rowsOfPage = Math.Max(RowsOfPage, (missions + 1) / 2);
        if (_hasPages)
        {
            _ = new RectMask(_rows);
            m_Table.OnForm(upright =>
            {
                // Applying a form puts the table on its first page and has FollowPages measure the
                // place anew, since the arrows go by it.
                m_Table.X = HalfPage(upright);
                _isGetBarMax = true;
            });
        }
    }

    /// <summary>
    /// Half the distance between the middles of the two pages, which is 980 wide and 696 upright,
    /// the width of the panel in each form.
    /// </summary>
    private static float HalfPage(bool upright) => upright ? 348 : 490;

    /// <summary>Rows beyond the sixth make all smaller.</summary>
    private void Place(Node item, int seat)
    {
        // With 3 rows a page this is 1; with 4 it is 0.75, and the steps between the rows shrink
        // with it.
        float scale = (float)RowsOfPage / _rowsOfPage;
        int row = seat % _rowsOfPage;
        // The row's middle is put on the middle of its page, 454 being half of 908 and 312 half of
        // 624. With 6 missions in the wide form, seat 4 is row 1 of the second page: x is 490 -
        // 454 = 36 and y is 121 - 173 = -52.
        item.Stands(
            new Place(Page(false) - 454 * scale, 121 * row * scale - 173, 908, 114, scale),
            new Place(Page(true) - 312 * scale, 214 * row * scale - 316, 624, 204, scale));

        // In the wide form -490 for the first page and 490 for the second, or 0 when there is just
        // one. The table itself stands at 490 at first, which brings the first page to the middle.
        float Page(bool upright) => _hasPages ? (seat / _rowsOfPage * 2 - 1) * HalfPage(upright) : 0;
    }

    /// <summary>What lies over the panel leaves in its place, and the night behind it last.</summary>
    private void FadeGames()
    {
        foreach (var game in (ReadOnlySpan<Node>)[m_WeeklyMissionPickSceneObject, m_WeeklyMissionWheelSceneObject, Track.Node])
        {
            // The panel would show through a fading game, so it is hidden if one is open; the &=
            // keeps it hidden when the next one is not.
            mainCanvasGroup.Visible &= !game.Active;
            foreach (var thing in game.Children.Where(static child => child.Name != "night"))
            {
                World.Tweens.Fade(thing, 0, CloseSeconds / 2);
            }

            // The second half of the time takes the rest, night included. Both halves together
            // fill the CloseSeconds that WaitClose waits.
            World.Tweens.Fade(game, 0, CloseSeconds / 2).After(CloseSeconds / 2);
        }
    }
}
