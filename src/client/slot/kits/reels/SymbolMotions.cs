/*
 * Builds the named clips that SymbolFigure plays through its Animator. Of makes a set for one
 * picture from its role and the names of its outer parts, while SymbolSet.MotionsOf falls back on
 * Whole for a picture with no set of its own. Both go through Usual, so either kind of set answers
 * to the same motion names. The role changes only the win and idle clips; the others are alike for
 * all roles.
 */
namespace Kavora.Client;

/// <summary>What symbols do, by their role. A picture drawn in parts moves its first and its last part.</summary>
public static class SymbolMotions
{
    public const string Win = "win";
    /// <summary>
    /// SymbolFigure.Play compares with this name to call Feel on an Audience above the figure, so a
    /// replacement clip must keep it.
    /// </summary>
    public const string Land = "01";

    /// <summary>Loops while the symbol stands: landed on a reel, or locked on a board.</summary>
    public const string Idle = "idle";

    /// <summary>Loops while a further symbol of the same kind is awaited.</summary>
    public const string Hint = "hint";

    /// <summary>The symbol sends something off.</summary>
    public const string Fire = "fire";

    /// <summary>The symbol has been counted and fades away.</summary>
    public const string End = "end";

    /// <summary>
    /// Must stay above .9, the latest fixed key in the win tracks, because tracks use this value as
    /// their closing key.
    /// </summary>
    private const float WinSeconds = 1.1f;
    /// <summary>
    /// Must stay above 1.9, the latest fixed key in the idle tracks.
    /// </summary>
    private const float IdleSeconds = 2.4f;

    /// <summary>
    /// Static fields are set in textual order, and Whole calls Usual, which reads this clip and
    /// Ending; declared below Whole, they would still be null there.
    /// </summary>
    private static readonly Clip Landing = new(
        Land,
        .5f,
        false,
        new Track("", Moves.ScaleX, (0, 1), (.1f, 1.14f), (.26f, .95f), (.5f, 1)),
        new Track("", Moves.ScaleY, (0, 1), (.1f, .84f), (.26f, 1.08f), (.5f, 1)));

    /// <summary>
    /// Finishes enlarged and transparent instead of back at rest, so the figure has to be hidden or
    /// brought to rest afterwards.
    /// </summary>
    private static readonly Clip Ending = new(
        End,
        .5f,
        false,
        new Track("", Moves.Scale, (0, 1), (.1f, .88f), (.5f, 1.5f, Ease.Out)),
        new Track("", Moves.Alpha, (.2f, 1), (.5f, 0)));

    /// <summary>The motions of a picture that is none of the machine's symbols: it moves in one piece.</summary>
    public static ClipSet Whole { get; } = new("symbol", Usual("special", "", ""));

    /// <param name="more">Further motions; one with the name of a usual one takes its place.</param>
    public static ClipSet Of(Picture symbol, string role, params Clip[] more)
    {
        // The count is checked first because indexing an empty list would throw; with a single
        // part, first and last are the same one.
        string first = symbol.Parts.Count == 0 ? "" : symbol.Parts[0].Name;
        string last = symbol.Parts.Count == 0 ? "" : symbol.Parts[^1].Name;
        // DistinctBy keeps the first clip of each name, so the further motions must come before
        // the usual ones to replace them.
        return new ClipSet(symbol.Name, [.. more.Concat(Usual(role, first, last)).DistinctBy(clip => clip.Name)]);
    }

    private static Clip[] Usual(string role, string first, string last) =>
        [Winning(role, first, last), Idling(role, first, last), Hinting(first), Firing(first), Landing, Ending];

    /// <summary>
    /// Roles not listed, such as "coin", "jackpot" and "special", take the last case. Each track
    /// ends on its starting value, so the loop repeats without a jump.
    /// </summary>
    private static Clip Winning(string role, string first, string last) => new(Win, WinSeconds, true, role switch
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
    });

    /// <summary>
    /// "low" has no tracks but still yields a clip named idle, which SymbolFigure.End looks for
    /// before it decides to hide the figure.
    /// </summary>
    private static Clip Idling(string role, string first, string last) => new(Idle, IdleSeconds, true, role switch
    {
        "low" => [],
        "mid" or "classic" => [new Track(last, Moves.Scale, (0, 1), (.3f, 1.06f), (.6f, 1))],
        "high" => [new Track(last, Moves.Angle, (0, 0), (.6f, 2), (1.8f, -2), (IdleSeconds, 0))],
        "coin" =>
        [
            new Track("", Moves.Y, (0, 0), (.6f, 4), (1.8f, -2), (IdleSeconds, 0)),
            new Track("", Moves.Angle, (0, 0), (.9f, 3), (1.9f, -3), (IdleSeconds, 0)),
            new Track(first, Moves.Scale, (0, 1), (1.2f, 1.06f), (IdleSeconds, 1)),
        ],
        "jackpot" =>
        [
            new Track("", Moves.Scale, (0, 1), (.2f, 1.09f), (.4f, 1), (.6f, 1.07f), (.9f, 1)),
            new Track(first, Moves.Angle, (0, 0), (.6f, 6), (1.8f, -6), (IdleSeconds, 0)),
        ],
        _ =>
        [
            new Track("", Moves.Scale, (0, 1), (1.2f, 1.04f), (IdleSeconds, 1)),
            new Track(first, Moves.Angle, (0, 0), (.6f, 5), (1.8f, -5), (IdleSeconds, 0)),
        ],
    });

    /// <summary>
    /// The overall scale swings between 1.04 and 1.15, so a hinting symbol stays larger than one at
    /// rest.
    /// </summary>
    private static Clip Hinting(string first) => new(
        Hint,
        .5f,
        true,
        new Track(first, Moves.Scale, (0, 1), (.25f, 1.12f), (.5f, 1)),
        new Track("", Moves.Scale, (0, 1.04f), (.12f, 1.15f), (.5f, 1.04f)),
        new Track("", Moves.Angle, (0, 0), (.1f, 4), (.2f, -4), (.3f, 2), (.4f, 0)));

    /// <summary>
    /// The first part waits until .12, when the squash is deepest, and then swells as the whole
    /// stretches.
    /// </summary>
    private static Clip Firing(string first) => new(
        Fire,
        .6f,
        false,
        new Track(first, Moves.Scale, (.12f, 1), (.28f, 1.25f, Ease.Out), (.6f, 1)),
        new Track("", Moves.ScaleX, (0, 1), (.12f, 1.12f), (.26f, .94f), (.6f, 1)),
        new Track("", Moves.ScaleY, (0, 1), (.12f, .82f), (.26f, 1.2f, Ease.Out), (.6f, 1)),
        new Track("", Moves.Y, (0, 0), (.12f, -8), (.28f, 16, Ease.Out), (.6f, 0)));
}
