namespace Kavora.Client;

/// <summary>
/// What a classic machine pays, the most first: beside its reels, or upright over them and beside the figure. The line that has won is lit.
/// </summary>
public sealed class ClassicPayTable
{
    private const float Border = 10;

    private static readonly Place Wide = new(828, 152, 444, 424);
    private static readonly Place Upright = new(284, 304, 428, 242);

    private readonly IReadOnlyList<int[]> _lines;
    private readonly Place? _board;
    private readonly Node _table;
    private readonly Node[] _cards;
    private readonly Node[] _lights;
    private int[] _order;

    /// <param name="lines">Three symbols for each pay; three different ones win in any mix.</param>
    /// <param name="board">Where a house has one painted for it, in the upright form.</param>
    public ClassicPayTable(Node screen, SymbolSet symbols, IReadOnlyList<int[]> lines, Place? board = null)
    {
        (_lines, _board) = (lines, board);
        _order = [.. Enumerable.Range(0, lines.Count)];
        _table = (board is null ? RowKit.Plate(screen, 0, 0, 1, 1) : new Node(screen, "pays")).Stands(Wide, board ?? Upright);
        _cards = [.. lines.Select(_ => RowKit.Dark(_table, 0, 0, 1, 1))];
        _lights = [.. _cards.Select(card => card.Bar("kit/button-gold", 0, 0, 200, 80).Node.Fill())];
        Amounts = [.. lines.Select((line, i) => Write(_cards[i], symbols, line))];
        _table.OnForm(_ => Arrange());
        Dim();
    }

    /// <summary>What the lines pay, in their order.</summary>
    public IReadOnlyList<Label> Amounts { get; }

    /// <param name="worth">Of each line.</param>
    public void Sort(IReadOnlyList<decimal> worth)
    {
        _order = [.. _order.OrderByDescending(line => worth.ElementAtOrDefault(line))];
        Arrange();
    }

    /// <summary>Lights the line that these symbols win.</summary>
    public void Light(IEnumerable<int> symbols)
    {
        int won = _lines.ToList().FindIndex(line => symbols.All(line.Contains));
        for (int i = 0; i < _cards.Length; i++)
        {
            _lights[i].Active = i == won;
            Amounts[i].Look = Amounts[i].Look with { Face = i == won ? Face.White : Face.Gold };
            _cards[i].Fade = i == won || won < 0 ? 1 : .5f;
        }

        if (won >= 0)
        {
            _cards[won].Bump(.5f);
        }
    }

    public void Dim() => Light([-1]);

    /// <summary>Writes a line's pay under its symbols, or after them where the cards are low.</summary>
    private Label Write(Node card, SymbolSet symbols, int[] line)
    {
        Node[] pictures = [.. line.Select(_ => new Node(card, "symbol"))];
        foreach (var (picture, symbol) in pictures.Zip(line))
        {
            _ = new FittedImage(picture, symbols.Pictures[symbol]);
        }

        var amount = new Label(new Node(card, "text"), new TextLook(28, Face.Gold, 6));
        card.OnForm(upright =>
        {
            bool isLow = upright && _board is null;
            var (left, width, foot, top) = isLow ? (.03f, .2f, .08f, .92f) : (.05f, .3f, .36f, .97f);
            foreach (var (place, picture) in pictures.Index())
            {
                (picture.AnchorMin, picture.AnchorMax) = (new(left + place * width, foot), new(left + (place + 1) * width, top));
            }

            amount.FitWidth = isLow ? 64 : 150;
            amount.Node.AnchorMin = amount.Node.AnchorMax = isLow ? new(.8f, .5f) : new(.5f, .2f);
        });
        return amount;
    }

    private void Arrange()
    {
        bool isUpright = _table.World.Screen.Upright;
        var room = isUpright ? _board ?? Upright : Wide;
        int columns = isUpright && _board is not null ? 3 : 2;
        int rows = (_cards.Length + columns - 1) / columns;
        var (width, height) = ((room.Width - 2 * Border) / columns, (room.Height - 2 * Border) / rows);
        foreach (var (place, line) in _order.Index())
        {
            // The last row may be shorter. A painted plate fills its end, on any other it stands in the middle.
            int missing = _board is null && place / columns == rows - 1 ? rows * columns - _cards.Length : 0;
            _cards[line].At(Border + (place % columns + missing / 2f) * width + 1, Border + place / columns * height + 1, width - 2, height - 2);
        }
    }
}
