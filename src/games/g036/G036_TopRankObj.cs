namespace Kavora.Games.G036;

/// <summary>One place of the final: its gift of games, and those that whoever holds it has gathered.</summary>
public sealed class G036_TopRankObj
{
    public const float Width = 87;

    private const float Height = 82;

    private readonly Label _textSpinGift;
    private readonly Label _textFreeSpin;
    private readonly Node _own;

    internal G036_TopRankObj(Node bar, SlotTheme theme, int rank, float x)
    {
        Node = bar.Box(FormattableString.Invariant($"place-{rank}"), x, 3, Width, Height);
        _own = RowKit.Plate(Node, 0, 0, Width, Height);
        Node.Picture(theme.Own(FormattableString.Invariant($"place-{rank}")), 2, 2, 44);
        Node.Text("", 24, 22, new TextLook(19, Edge: 4)).Set(rank);
        _textSpinGift = Node.Text("", 47, 24, new TextLook(30, Face.Gold, 5), Align.Left, 38);
        Node.Picture(theme.Own("wyrm-crown"), 8, 47, 32);
        _textFreeSpin = Node.Text("", 47, 62, new TextLook(26, Edge: 5), Align.Left, 38);
    }

    public Node Node { get; }

    /// <param name="gift">Unchanged where the server has none for this place.</param>
    /// <param name="isOwn">The player holds the place.</param>
    public void Show(int? gift, long freeSpin, bool isOwn)
    {
        if (gift is { } games)
        {
            _textSpinGift.Text = FormattableString.Invariant($"{games}");
        }

        _textFreeSpin.Set(freeSpin);
        _own.Active = isOwn;
    }
}
