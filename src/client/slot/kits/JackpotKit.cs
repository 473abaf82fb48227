namespace Kavora.Client;

public static class JackpotKit
{
    private const float DrawnHeight = 54;
    private const float DrawnFigures = 26;

    private static readonly (JackpotLevel Level, Place Wide, Place Upright, float NameEnd, float NameMiddle, float ValueMiddle)[] Bars =
    [
        (JackpotLevel.Grand, new(0, 0, 262, 54), new(0, 0, 704, 84), 100, 49, 174),
        (JackpotLevel.Major, new(276, 0, 224, 54), new(0, 86, 242, 62), 96, 46, 152),
        (JackpotLevel.Minor, new(514, 0, 206, 54), new(246, 86, 234, 62), 94, 45, 142),
        (JackpotLevel.Mini, new(734, 0, 190, 54), new(484, 86, 220, 62), 78, 37, 126),
    ];

    /// <summary>Three jackpots in the room of four, the greatest first, for a machine without MINI.</summary>
    public static Label[] ThreeJackpots(Node screen)
    {
        var group = Above(screen.Box("jackpots", 178, 57, 924, 54).Stands(new Place(178, 57, 924, 54), new Place(8, 114, 704, 148)));
        Place[] wide = [new(0, 0, 330, 54), new(344, 0, 290, 54), new(648, 0, 276, 54)];
        Place[] upright = [Bars[0].Upright, new(0, 86, 350, 62), new(354, 86, 350, 62)];
        return Alike(group, Bars.Take(wide.Length).Select((bar, i) => Bar(group, bar.Level, wide[i], upright[i], bar.NameEnd, bar.NameMiddle, bar.ValueMiddle)));
    }

    /// <summary>The four jackpots over the reels; the answer holds their amounts in the order of <see cref="JackpotLevel"/>.</summary>
    public static Label[] Jackpots(Node screen)
    {
        var group = Above(screen.Box("jackpots", 178, 57, 924, 54).Stands(new Place(178, 57, 924, 54), new Place(8, 114, 704, 148)));
        return Alike(group, Bars.Select(bar => Bar(group, bar.Level, bar.Wide, bar.Upright, bar.NameEnd, bar.NameMiddle, bar.ValueMiddle)));
    }

    /// <summary>Five jackpots, from the greatest on: one below the other beside narrow reels, upright in two rows.</summary>
    /// <param name="screen">The whole screen.</param>
    /// <param name="places">Other places on the screen, where a machine has no room for these.</param>
    /// <param name="second">What the machine calls the one below the greatest.</param>
    public static Label[] Five(Node screen, (Place Wide, Place Upright)[]? places = null, JackpotLevel second = JackpotLevel.Mega)
    {
        var group = Above(places is null
            ? screen.Box("jackpots", 0, 0, 1, 1).Stands(new Place(12, 76, 264, 302), new Place(8, 114, 704, 142))
            : new Node(screen, "jackpots").Fill());
        (JackpotLevel Level, Place Upright)[] bars =
        [
            (JackpotLevel.Grand, new(0, 0, 384, 72)), (second, new(388, 0, 316, 72)),
            .. Bars.Skip(1).Select(bar => (bar.Level, bar.Upright with { Y = 76 })),
        ];
        return Alike(group, bars.Select((bar, i) =>
            Add(bar.Level, places?[i].Wide ?? new Place(0, 62 * i, 264, 54), places?[i].Upright ?? bar.Upright, Bars[i < 2 ? i : i - 1])));

        Label Add(JackpotLevel level, Place wide, Place upright, (JackpotLevel, Place, Place, float NameEnd, float NameMiddle, float ValueMiddle) like) =>
            Bar(group, level, wide, upright, like.NameEnd, like.NameMiddle, like.ValueMiddle);
    }

    /// <summary>The greatest jackpots, as many as there are places on the screen for them. An amount stands on its bar.</summary>
    public static Label[] At(Node screen, params (Place Wide, Place Upright)[] places)
    {
        var group = Above(new Node(screen, "jackpots").Fill());
        return Alike(group, Bars.Zip(places, (bar, place) => Bar(group, bar.Level, place.Wide, place.Upright, bar.NameEnd, bar.NameMiddle, bar.ValueMiddle)));
    }

    /// <summary>A bar by itself, in its jackpot's colour, that tells what has been won.</summary>
    public static Label Won(Node on, JackpotLevel level, Place place)
    {
        var like = Bars.First(bar => bar.Level == level);
        return Bar(on, level, place, place, like.NameEnd, like.NameMiddle, like.ValueMiddle);
    }

    /// <summary>A padlock on the lower left corner of a bar, where it covers neither name nor amount.</summary>
    public static Node Padlock(Node bar)
    {
        var padlock = BadgeKit.Lock(bar, 0, 0).Node;
        return padlock.OnForm(_ => padlock.At(-9, bar.Box.H - 32, 28, 34));
    }

    /// <summary>A jackpot with its gem, as tiles and panels show it.</summary>
    public static Label Tile(Node on, JackpotLevel level, float x, float y, float width)
    {
        float scale = width / 280;
        var tile = on.Picture("kit/jackpot-tile-" + NameOf(level), x, y, width).Node;
        var node = tile.Box("value", 68 * scale, 13 * scale, 186 * scale, 38 * scale);
        return new Label(node, new TextLook(MathF.Max(18, 24 * scale), Face.Gold, 4 * scale)) { FitWidth = -1 };
    }

    public static string NameOf(JackpotLevel level) => level.ToString().ToLowerInvariant();

    public static Picture GemOf(World world, JackpotLevel level) => world.Art["slot-kit/gem-" + NameOf(level)];

    /// <summary>Lets a group of jackpots stand against the top bar upright, however tall the window is.</summary>
    public static Node Above(Node group) => group.OnForm(upright => group.Window = upright ? WindowFit.Top : WindowFit.None);

    /// <summary>Gives the figures of these jackpots one size. Upright the greatest has a bar that is larger than the others.</summary>
    private static Label[] Alike(Node group, IEnumerable<Label> bars)
    {
        Label[] amounts = [.. bars];
        _ = new SharedSize(group, amounts, amount => group.World.Screen.Upright ? 0 : DrawnFigures * amount.Node.Parent!.Size.Y / DrawnHeight);
        return amounts;
    }

    private static Label Bar(Node group, JackpotLevel level, Place wide, Place upright, float nameEnd, float nameMiddle, float valueMiddle)
    {
        string name = NameOf(level);
        var bar = group.Bar("slot-kit/jackpot-bar-" + name, wide.X, wide.Y, wide.Width, wide.Height);
        bar.Node.Name = name;
        var title = bar.Node.Text(name.ToUpperInvariant(), nameMiddle, 26, new TextLook(21, Edge: 4.2f));
        var value = bar.Node.Text("", valueMiddle, 26, new TextLook(25, Face.Gold, 4));
        bar.Node.Stands(wide, upright).OnForm(isUpright =>
        {
            var place = isUpright ? upright : wide;
            float scale = place.Height / DrawnHeight;
            bar.CutScale = scale;
            title.Look = title.Look with { Size = 21 * scale, Edge = 4.2f * scale };
            title.FitWidth = (nameEnd - 28) * scale;
            title.MoveTo(nameMiddle * scale, 26 * scale);
            float start = (nameEnd - 10) * scale;
            float end = place.Width - 16 * scale;
            float size = place.Width > 700 ? 60 : DrawnFigures * scale;
            value.Look = value.Look with { Size = size, Edge = size * .16f };
            value.FitWidth = end - start - 2 * scale;
            value.MoveTo((start + end) / 2 + 4 * scale, 26 * scale);
        });
        return value;
    }
}
