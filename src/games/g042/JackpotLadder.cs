using System.Globalization;

namespace Kavora.Games.G042;

/// <summary>
/// One jackpot for each number of honey cells, the three greatest over the reels. In the respin the bars take the meter's room, and a
/// plate tells in large what the marked one pays.
/// </summary>
public sealed class JackpotLadder : Component
{
    /// <summary>Honey that wins the lowest level.</summary>
    public const int DEFAULT_COUNT = 5;

    private const int SmallBars = 8;

    /// <summary>Upright they are low, so that the bee has room; in the respin they are what is played for.</summary>
    private static readonly (string Colour, Place Wide, Place Upright, Place InRespin)[] GreatBars =
    [
        ("minor", new(826, 57, 276, 54), new(496, 116, 216, 54), new(364, 200, 348, 62)),
        ("major", new(520, 57, 292, 54), new(270, 116, 220, 54), new(8, 200, 348, 62)),
        ("grand", new(178, 57, 328, 54), new(8, 116, 256, 54), new(8, 114, 704, 84)),
    ];

    public readonly List<G042_JpBarFxCtrl> listJpBarFxCtrl;

    private readonly Node _plate;
    private readonly Label _honey;
    private readonly Label _prize;
    private bool _isInRespin;
    private decimal? _standsOn;

    internal JackpotLadder(Node screen, SlotTheme theme) : base(JackpotKit.Above(new Node(screen, "jackpots").Fill()))
    {
        // Pictures first and texts after them, so that each kind is drawn at once.
        var (bars, texts, effects) = (new Node(Node, "bars").Fill(), new Node(Node, "texts").Fill(), new Node(Node, "effects").Fill());
        listJpBarFxCtrl =
        [
            .. Enumerable.Repeat("mini", SmallBars).Concat(GreatBars.Select(bar => bar.Colour))
                .Select((colour, level) => new G042_JpBarFxCtrl(bars, texts, effects, theme, colour, level + DEFAULT_COUNT)),
        ];
        Amounts = new SlotGameJpManager(new Node(screen, "jackpot-manager")) { list_JpNumAni = [.. listJpBarFxCtrl.Select(bar => bar.Amount)] };
        _plate = Node.Box("prize", 2, 160, 176, 190);
        EffectKit.WinBeams(_plate, 88, 80, 340, .7f);
        _plate.Bar("kit/row-nineslice", 0, 34, 176, 156);
        _plate.Picture(theme.Own("map-cell"), 48, -8, 80);
        _honey = _plate.Text("", 88, 31, new TextLook(36));
        _plate.Text("", 88, 94, new TextLook(32, Face.Gold), fit: 156).Says("g042_jackpot");
        _prize = BarKit.Field(_plate, 6, 120, 164, 58).TextInside("", Looks.Amount, 8);
        _plate.Active = false;
        Node.OnForm(Lay);
    }

    public SlotGameJpManager Amounts { get; }

    /// <summary>The level that is marked, or -1.</summary>
    public int Level { get; private set; } = -1;

    public G042_JpBarFxCtrl Marked => listJpBarFxCtrl[Level];

    public void MakeRoom(bool isInRespin)
    {
        _isInRespin = isInRespin;
        Lay(World.Screen.Upright);
    }

    /// <summary>Marks a level; tells whether it was not marked before.</summary>
    public bool Mark(int level)
    {
        level = Math.Clamp(level, 0, listJpBarFxCtrl.Count - 1);
        if (listJpBarFxCtrl[level].IsOpen)
        {
            return false;
        }

        listJpBarFxCtrl.ForEach(bar => bar.HideFx(isDimmed: true));
        Level = level;
        Marked.ShowFx();
        _honey.Text = (level + DEFAULT_COUNT).ToString(CultureInfo.InvariantCulture);
        _plate.Bump(1.25f);
        return true;
    }

    /// <summary>The marked bar stops on what it pays.</summary>
    public void StandOn(decimal prize)
    {
        _standsOn = prize;
        Amounts.StandOn(Level, prize);
    }

    /// <summary>The jackpot that was won begins anew, and none is marked.</summary>
    public void Restart()
    {
        Amounts.SetJpNumByType(Level);
        (Level, _standsOn, _plate.Active) = (-1, null, false);
        listJpBarFxCtrl.ForEach(bar => bar.HideFx(isDimmed: false));
    }

    protected override void OnFrame()
    {
        if (Level >= 0)
        {
            _prize.Set(_standsOn ?? Marked.Amount.Amount);
        }
    }

    private static bool IsGreat(int level) => level >= SmallBars;

    private void Lay(bool isUpright)
    {
        // Upright the queen stands there, and the marked bar tells enough.
        _plate.Visible = !isUpright;
        foreach (var (level, bar) in listJpBarFxCtrl.Index())
        {
            bar.Put((IsGreat(level), isUpright, _isInRespin) switch
            {
                (true, false, _) => GreatBars[level - SmallBars].Wide,
                (true, true, false) => GreatBars[level - SmallBars].Upright,
                (true, true, true) => GreatBars[level - SmallBars].InRespin,
                (_, false, false) => new Place(1106, 536 - 38 * level, 172, 36),
                (_, false, true) => new Place(1106, 520 - 57 * level, 172, 54),
                (_, true, false) => new Place(539 - level % 4 * 177, 216 - level / 4 * 40, 173, 37),
                (_, true, true) => new Place(448 - level / 4 * 270, 452 - level % 4 * 61, 264, 58),
            });
        }
    }
}
