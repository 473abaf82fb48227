using System.Globalization;
using System.Numerics;

namespace Kavora.Games.G042;

/// <summary>One jackpot for each number of honey cells, the three greatest over the reels. The one that would be won is marked.</summary>
public sealed class JackpotLadder
{
    /// <summary>Honey that wins the lowest level.</summary>
    public const int DEFAULT_COUNT = 5;

    private const int SmallBars = 8;

    private static readonly (string Colour, Place Wide, Place Upright)[] GreatBars =
    [
        ("minor", new(826, 57, 276, 54), new(364, 200, 348, 62)),
        ("major", new(520, 57, 292, 54), new(8, 200, 348, 62)),
        ("grand", new(178, 57, 328, 54), new(8, 114, 704, 84)),
    ];

    private readonly List<Node> _bars = [];
    private readonly List<Label> _amounts = [];
    private readonly Node _mark;

    internal JackpotLadder(Node screen, SlotTheme theme)
    {
        Node = new Node(screen, "jackpots").Fill();
        (string Colour, Place Wide, Place Upright)[] bars =
        [
            .. Enumerable.Range(0, SmallBars).Select(level => ("mini", new Place(1108, 544 - 30 * level, 168, 30), new Place(408, 484 - 31 * level, 168, 31))),
            .. GreatBars,
        ];

        // Pictures first and texts after them, so that each kind is drawn at once.
        _bars.AddRange(bars.Select(bar => AddBar(theme, bar.Colour, bar.Wide, bar.Upright)));
        Amounts = new SlotGameJpManager(new Node(screen, "jackpot-manager"))
        {
            list_JpNumAni = [.. bars.Select((bar, level) => AddTexts(level, bar.Wide, bar.Upright))],
        };
        _mark = Node.Bar("slot-kit/win-frame", 0, 0, 1, 1).Node;
        _mark.Get<Image>()!.CutScale = .7f;
        _ = new Animator(_mark, new ClipSet("mark", new Clip("glow", .8f, true, new Track("", Moves.Alpha, (0, 1), (.4f, .5f), (.8f, 1)))), "glow");
        _mark.Active = false;
    }

    public Node Node { get; }

    public SlotGameJpManager Amounts { get; }

    /// <summary>The level that is marked, or -1.</summary>
    public int Level { get; private set; } = -1;

    public Node Marked => _bars[Level];

    /// <summary>The three greatest are paid with a board of their own.</summary>
    public static bool IsGreat(int level) => level >= SmallBars;

    public void Mark(int level)
    {
        Level = Math.Clamp(level, 0, _bars.Count - 1);
        _mark.MoveTo(Marked);
        _mark.Fill().SizeDelta = new Vector2(28);
        _mark.Active = true;
        Marked.Bump(1.4f);
        DimOthers();
    }

    public void HideFx()
    {
        Level = -1;
        _mark.Active = false;
        DimOthers();
    }

    private void DimOthers()
    {
        foreach (var (level, bar) in _bars.Index())
        {
            bar.Get<Image>()!.Color = _amounts[level].Color = Level < 0 || level == Level ? Color.White : Color.Hex(0x8A8098);
        }
    }

    private Node AddBar(SlotTheme theme, string colour, Place wide, Place upright)
    {
        var bar = Node.Bar("slot-kit/jackpot-bar-" + colour, 0, 0, wide.Width, wide.Height);
        var cell = bar.Node.Picture(theme.Own("map-cell"), 0, 0).Node;
        return bar.Node.Stands(wide, upright).OnForm(isUpright =>
        {
            float scale = bar.CutScale = (isUpright ? upright : wide).Height / 54;
            cell.At(12 * scale, 12 * scale, 28 * scale, 28 * scale).Active = colour != "mini";
        });
    }

    private NumberAnimation_GameJp_UGUI AddTexts(int level, Place wide, Place upright)
    {
        var count = Node.Text((level + DEFAULT_COUNT).ToString(CultureInfo.InvariantCulture), 0, 0, Looks.Small);
        var amount = Node.Text("", 0, 0, Looks.Small);
        _amounts.Add(amount);
        Node.OnForm(isUpright =>
        {
            var place = isUpright ? upright : wide;
            float scale = place.Height / 54;
            float size = Math.Max(19, 30 * scale);
            float start = (IsGreat(level) ? 96 : 72) * scale;
            count.Look = new TextLook(size);
            count.MoveTo(place.X + (IsGreat(level) ? 60 : 37) * scale, place.Y + 26 * scale);
            amount.Look = new TextLook(size, Face.Gold, size * .16f);
            amount.FitWidth = place.Width - start - 16 * scale;
            amount.MoveTo(place.X + start + amount.FitWidth / 2, place.Y + 26 * scale);
        });
        return new NumberAnimation_GameJp_UGUI(amount.Node);
    }
}
