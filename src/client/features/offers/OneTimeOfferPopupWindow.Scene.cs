/*
 * Builds the popup's node tree and writes the amounts into it. The constructor makes the panel,
 * then Track adds the gauge and the thirty chest tiles, and Side adds the large chest, the two
 * clocks and the buy buttons. ShowAmounts runs later, from SetData, and relies on the labels that
 * Tile and Side have stored. Parts that get two Places stand differently in two layouts.
 */
using System.Numerics;

namespace Kavora.Client;

public partial class OneTimeOfferPopupWindow
{
    private const int Columns = 6;
    private const int DaysOfWeek = 7;
    private const float TileWidth = 112;
    private const float TileHeight = 94;

    private readonly Button _close;
    /// <summary>
    /// Tile adds one label per chest in day order, so index day - 1 fits both this list and
    /// mChests.
    /// </summary>
    private readonly List<Label> _amounts = [];
    private Label _total = null!;
    private Label _inAll = null!;

    public OneTimeOfferPopupWindow(Node node)
        : base(node)
    {
        var panel = PanelKit.Framed(node, "", 1200, 626, new Vector2(696, 960), false);
        PanelKit.TitleOf(panel).Says("offer_title");
        // In the first layout the track ends at x 38 + 672 = 710 and the side starts at 736. In
        // the second the track is scaled by .94 and ends at y 86 + 507.6 = 593.6, just above the
        // side at 600. A change to one size has to respect the other.
        Track(panel.Box("track", 0, 0, Columns * TileWidth, 540)
            .Stands(new Place(38, 70, Columns * TileWidth, 540), new Place(32, 86, Columns * TileWidth, 540, .94f)));
        Side(panel.Box("side", 0, 0, 430, 520).Stands(new Place(736, 74, 430, 520), new Place(32, 600, 632, 330)));
        _close = PanelKit.Close(panel, OnCloseClick);
        mSoundSystem = new OneTimeOfferSounds(new Node(node, "sounds"));
        mCongratulations = new Congratulations(new Node(node, "congratulations") { Active = false });
        antZoom = PanelKit.Zoom(node);
        // Collected last, because the search finds only buttons that already exist.
        allButtons = [.. node.FindAll<Button>()];
    }

    private void Track(Node track)
    {
        mProgress = GaugeKit.Progress(track, 8, 0, Columns * TileWidth - 16, 34);
        // The spread runs the query once. Running it again would build a second set of tiles and
        // labels.
        mChests = [.. Enumerable.Range(0, OneTimeOfferManager.ChestCount).Select(i => Tile(track, i))];
    }

    /// <summary>The last chest of a week is a better one.</summary>
    private Chest Tile(Node track, int index)
    {
        // Days 7, 14, 21 and 28 are the better ones; day 30 is a plain tile, as 30 % 7 is 2.
        int day = index + 1;
        bool isBetter = day % DaysOfWeek == 0;
        // Index / Columns is a whole-number division that gives the row. Day 7 has index 6, so
        // column 0 and row 1: x = 2 and y = 44 + 94 = 138. Five rows end at 44 + 470 = 514, within
        // the track's 540.
        var tile = track.Bar(isBetter ? "kit/row-nineslice" : "kit/row-dark", index % Columns * TileWidth + 2, 44 + index / Columns * TileHeight,
            TileWidth - 4, TileHeight - 4);
        tile.CutScale = .6f;
        if (isBetter)
        {
            EffectKit.WinLight(tile.Node, TileWidth / 2, 30, 112, 84, .7f);
        }

        float width = isBetter ? 80 : 64;
        var chest = new Chest(tile.Node.Box("chest", isBetter ? 25 : 28, isBetter ? -9 : 6, width, width * .89f), width, isBetter ? "C" : "B");
        _amounts.Add(tile.Node.Text("", TileWidth / 2 - 2, 71, Looks.Amount with { Size = 22, Edge = 4.5f }, fit: TileWidth - 16));
        tile.Node.Text(day.ToString(System.Globalization.CultureInfo.InvariantCulture), isBetter ? 19 : 18, 19,
            Looks.Small with { Size = 22, Edge = isBetter ? 5 : 3 });
        return chest;
    }

    /// <summary>The large chest, and below it or beside it what can be done with the offer.</summary>
    private void Side(Node side)
    {
        var art = side.Box("art", 0, 0, 430, 262).Stands(new Place(0, 0, 430, 262), new Place(-10, 34, 430, 262, .74f));
        EffectKit.WinLight(art, 215, 112, 400, 290, .7f);
        EffectKit.WinBeams(art, 215, 112, 350, .6f);
        mChestAOnPayTable = new Chest(art.Box("chest", 105, -16, 220, 196), 220, "A");
        art.Picture("kit/coin-pile", 30, 108, 124);
        art.Picture("kit/coin-pile", 276, 108, 124);
        // Needs the chest made above, since it takes that chest's graphic.
        spineFader = new SkeletonGraphicFader(art) { skeletonGraphicList = [mChestAOnPayTable.skeletonGraphic] };
        _total = art.Text("", 215, 210, Looks.Amount with { Size = 50, Edge = 10 }, fit: 310);
        _inAll = art.Text("", 215, 248, Looks.Row with { Size = 24 }, fit: 300).Says("offer_total");
        mOnlyOneChance = art.Bar("kit/tag-red", 0, 0, 180, 48).Node.Stands(new Place(274, 10, 150, 44), new Place(100, -34, 180, 48));
        mOnlyOneChance.Angle = -8;
        mOnlyOneChance.TextInside("", Looks.Row with { Size = 25 }, 10, .48f).Says("offer_once");
        var words = side.Text("", 215, 282, Looks.Name with { Size = 30 }, fit: 390).Says("offer_daily");
        words.Node.OnForm(upright => words.MoveTo(upright ? 438 : 215, upright ? 64 : 290));
        // This box spans y 362 to 492 and overlaps the sale clock and the buy group below. SetData
        // shows either this one or those two, so they must not be switched on together.
        mCountDown = Clock(side.Box("next", 0, 0, 430, 130).Stands(new Place(0, 362, 430, 130), new Place(223, 110, 430, 130)), "offer_next");
        mBuyCountDown = Clock(side.Box("sale", 0, 0, 430, 90).Stands(new Place(0, 308, 430, 90), new Place(223, 86, 430, 90)), "");
        mBuyGroup = side.Box("buy", 0, 0, 430, 110).Stands(new Place(0, 400, 430, 110), new Place(210, 184, 430, 110));
        var buy = ButtonKit.Long(mBuyGroup, Tone.Green, "", 60, 0, 280, 98, OnBuyClick, 42);
        buy.Node.Name = "Button_Buy";
        priceText = ButtonKit.TextOf(buy);
        ButtonKit.Round(mBuyGroup, "kit/info", 356, 18, 62, OnBenefitsClick).Node.Name = "Button_Benefits";
    }

    /// <summary>
    /// Days must lie in 1 to 30, because the day is used as an index; SetData filters the list for
    /// that. An empty list hides the total and shows "0 / 30".
    /// </summary>
    private void ShowAmounts(IReadOnlyList<Ts.OneTimeOffer> chests)
    {
        // Cleared first, so a day missing from the list doesn't keep an old amount.
        _amounts.ForEach(static amount => amount.Text = "");
        foreach (var chest in chests)
        {
            _amounts[(int)chest.Days - 1].Text = GameTool.UnitCoins(ServerNumber.Decimal(chest.Coins));
        }

        _total.Set(chests.Sum(static chest => ServerNumber.Decimal(chest.Coins)));
        _total.Node.Active = _inAll.Node.Active = chests.Count > 0;
        mProgress.Text.Text = FormattableString.Invariant($"{chests.Count(static chest => chest.Status == Chest.Collected)} / {mChests.Length}");
    }

    /// <summary>
    /// An empty key leaves out the title and moves the clock up from 46 to 22. The label is handed
    /// over as text, which ShowSale writes to directly.
    /// </summary>
    private static CountDown Clock(Node on, string key)
    {
        if (key.Length > 0)
        {
            on.Text("", 215, 20, Looks.Row with { Size = 26 }, fit: 400).Says(key);
        }

        var label = RowKit.Clock(on, 118, key.Length > 0 ? 46 : 22, CountDown.Zero, 54);
        return new CountDown(on) { text = label };
    }
}
