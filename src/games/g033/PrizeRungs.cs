namespace Kavora.Games.G033;

/// <summary>The tree with the prizes of the pick bonus on its rungs, from the lowest up. It also stands beside the gate that leads there.</summary>
internal sealed class PrizeRungs
{
    public const int Count = 10;
    public const float Pitch = 49;
    public const float Left = 88;
    public const float Width = 264;

    private static readonly TextLook Plain = new(28, Edge: 6);

    private readonly SlotTheme _theme;
    private readonly List<(Image Plank, Label Coins)> _rungs = [];

    public PrizeRungs(Node on, SlotTheme theme)
    {
        _theme = theme;
        Node = new Node(on, "prize-tree").Stands(new Place(8, 114, Left + Width, Count * Pitch), new Place(8, 172, Left + Width, Count * Pitch, .9f));
        Node.Picture(theme.Own("prize-tree"), Left + Width / 2 - 150, -96);
        for (int rung = 0; rung < Count; rung++)
        {
            var plank = Node.Picture(theme.Own("rung"), Left, (Count - 1 - rung) * Pitch, Width);
            _rungs.Add((plank, plank.Node.TextInside("", Plain, 30, .47f)));
        }
    }

    public Node Node { get; }

    public Node this[int rung] => _rungs[rung].Plank.Node;

    /// <summary>Shows the prizes as the bonus begins: its end would pay the lowest.</summary>
    public void Show(IEnumerable<decimal> prizes)
    {
        foreach (var (rung, prize) in _rungs.Zip(prizes))
        {
            rung.Coins.Set(prize);
        }

        Paint(static rung => rung == 0);
    }

    public void Paint(Func<int, bool> isGolden)
    {
        foreach (var (i, (plank, coins)) in _rungs.Index())
        {
            bool isTop = i == Count - 1;
            plank.Picture = Node.World.Art[_theme.Own(isGolden(i) ? "rung-won" : "rung")];
            coins.Look = Plain with { Size = isTop ? 32 : Plain.Size, Face = isTop && !isGolden(i) ? Face.Gold : Face.White };
        }
    }
}
