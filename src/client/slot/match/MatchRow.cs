/*
 * Shows one jackpot's name and prize and counts its finds in gems. Init empties the row for a new
 * match, each Light fills the next gem from the left, and Celebrate makes the plate pulse, with a
 * new prize if one is given.
 */
namespace Kavora.Client;

/// <summary>A jackpot on the match board: its name, its prize and a gem for each of its pieces that was found.</summary>
public sealed class MatchRow : Component
{
    public const int ToWin = 3;
    public const float Width = 288;
    public const float Height = 166;

    private const float GemSize = 56;
    private const float PrizeSize = 46;

    private readonly Node _plate;
    private readonly Label _prize;
    private readonly Image[] _gems;
    private readonly Picture _lit;

    /// <summary>
    /// Both the number of lit gems and the index of the next one to light, from 0 to ToWin.
    /// </summary>
    private int _found;

    public MatchRow(Node node, House house, int jackpot)
        : base(node)
    {
        _plate = node.Box("row", 0, 0, Width, Height);
        _plate.Picture($"{house.Group}/plate", 1, -6, Width - 2);
        _plate.Bar("slot-kit/jackpot-ribbon-" + JackpotKit.NameOf(JackpotNames.LevelOf(jackpot)), 4, -12, Width - 8, 62);
        _plate.Text(MatchPiece.NameOf(jackpot), Width / 2, 16, Looks.Name);
        _prize = _plate.Text("", Width / 2, 74, new TextLook(PrizeSize, Face.Gold, 8), fit: Width - 52);
        // The gems stand 70 apart around the middle: with a width of 288 and a size of 56, their
        // left edges are at 46, 116 and 186.
        _gems = [.. Enumerable.Range(0, ToWin).Select(gem => _plate.Picture("slot-kit/gem-none", Width / 2 + (gem - 1) * 70 - GemSize / 2, 104, GemSize))];
        _lit = JackpotKit.GemOf(World, JackpotNames.LevelOf(jackpot));
    }

    /// <summary>Gives the prizes of a board one size.</summary>
    public static MatchRow[] Alike(Node on, MatchRow[] rows)
    {
        _ = new SharedSize(on, Array.ConvertAll(rows, row => row._prize), static _ => PrizeSize);
        return rows;
    }

    public void Init(decimal prize)
    {
        _found = 0;
        _prize.Set(prize);
        _plate.Calm();
        Array.ForEach(_gems, gem => gem.Picture = World.Art["slot-kit/gem-none"]);
    }

    public void Light()
    {
        // A full row ignores further finds; without this the index would run past the last gem.
        if (_found == ToWin)
        {
            return;
        }

        var gem = _gems[_found++];
        gem.Picture = _lit;
        gem.Node.Bump(2, .35f);
    }

    /// <summary>
    /// Null keeps the prize that Init wrote. Zero is not null and would be written.
    /// </summary>
    public void Celebrate(decimal? prize)
    {
        if (prize is { } won)
        {
            _prize.Set(won);
        }

        _plate.Pulse(1.07f, .7f);
    }
}
