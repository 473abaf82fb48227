/*
 * Builds the clips a symbol plays on winning and landing. The role picks the win tracks, which
 * join one landing clip shared by all sets; SlotTheme.Motions calls this once per distinct picture
 * and keeps the results. Each track ends at its resting value, scale 1 or offset and angle 0.
 */
using Kavora.Host;

namespace Kavora.Client;

/// <summary>What symbols do when they land and win, by their class. A picture drawn in parts moves its parts.</summary>
public static class SymbolMotions
{
    public const string Win = "win";
    public const string Land = "01";

    private const float WinSeconds = 1.1f;

    /// <summary>
    /// The two scales work against each other: at .1 s the symbol is 1.14 wide and .84 high, at .26
    /// s .95 and 1.08.
    /// </summary>
    private static readonly Clip Landing = new(
        Land,
        .5f,
        false,
        new Track("", Moves.ScaleX, (0, 1), (.1f, 1.14f), (.26f, .95f), (.5f, 1)),
        new Track("", Moves.ScaleY, (0, 1), (.1f, .84f), (.26f, 1.08f), (.5f, 1)));

    public static ClipSet Of(Picture symbol, string role, params Clip[] more)
    {
        // A picture without parts has no last element to index, so its part tracks share the
        // target of the others.
        string last = symbol.Parts.Count == 0 ? "" : symbol.Parts[^1].Name;
        string first = symbol.Parts.Count == 0 ? "" : symbol.Parts[0].Name;
        // Roles not named here, such as "scatter" or "special", take the last case.
        Track[] win = role switch
        {
            "low" => [new Track("", Moves.Scale, (0, 1), (.3f, 1.12f), (.6f, 1), (WinSeconds, 1))],
            "mid" or "classic" =>
            [
                new Track("", Moves.Y, (0, 0), (.22f, 9, Ease.Out), (.44f, 0, Ease.In), (.58f, 4, Ease.Out), (.7f, 0, Ease.In)),
                new Track(last, Moves.Scale, (0, 1), (.3f, 1.12f), (.6f, 1), (.9f, 1.12f), (WinSeconds, 1)),
            ],
            "high" =>
            [
                new Track("", Moves.ScaleX, (0, 1), (.2f, 1.06f), (.5f, .98f), (.8f, 1.06f), (WinSeconds, 1)),
                new Track("", Moves.ScaleY, (0, 1), (.2f, .95f), (.5f, 1.05f), (.8f, .95f), (WinSeconds, 1)),
                new Track(last, Moves.Angle, (0, 0), (.25f, 8), (.65f, -8), (WinSeconds, 0)),
            ],
            _ =>
            [
                new Track("", Moves.Y, (0, 0), (.2f, 14, Ease.Out), (.42f, 0, Ease.In), (.6f, 7, Ease.Out), (.78f, 0, Ease.In)),
                new Track(first, Moves.Scale, (0, 1), (.35f, 1.18f), (WinSeconds, 1)),
                new Track(last, Moves.Angle, (0, 0), (.2f, 6), (.45f, -6), (.7f, 3), (WinSeconds, 0)),
            ],
        };
        // Duplicate names are not filtered here, while SlotTheme.Teach keeps the first clip of
        // each name.
        return new ClipSet(symbol.Name, [new Clip(Win, WinSeconds, true, win), Landing, .. more]);
    }
}
