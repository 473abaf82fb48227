/*
 * Holds the limits that measured numbers are judged by and the line format that carries them
 * between processes. A measuring process calls Tell; Table reads the line in the parent process,
 * finds the value by the budget's Name and lets Row judge and print it. An entry in All for which
 * no part has told a value makes the table's lookup throw.
 */
using System.Globalization;

namespace Kavora.Benchmarks;

/// <summary>One number that must stay on its side of a limit.</summary>
internal sealed record Budget(string Name, string What, string Unit, double Limit, bool AtLeast = false)
{
    /// <summary>In the order of the table. A part prints each number under its name.</summary>
    public static readonly Budget[] All =
    [
        new("lobby", "Start to the lobby, content in place", "s", 2),
        new("curtain", "Press on a machine until its curtain begins to open", "s", .3),
        new("frame", "A frame while reels turn, without rasterising", "ms", .3),
        new("host", "of it in the host", "ms", .1),
        new("commands", "Draw commands of that frame", "", 100),
        new("bytes", "Managed bytes a frame while reels turn", "", 0),
        new("collections", "Garbage collections while reels turn", "", 0),
        new("feature", "A frame of the fullest features, without rasterising", "ms", .6),
        new("feature-commands", "Draw commands of that frame", "", 200),
        new("feature-collections", "Garbage collections in those frames", "", 0),
        new("speed", "Play without a window, times real speed", "", 200, true),
        new("spins", "1,000 spins with servers and scripts", "s", 60),
        new("peak", "Peak memory after a feature in each of ten machines, drawn at 1280x720", "MB", 600),
        new("evening", "Memory after any visit in two further hours at all machines", "MB", 650),
        new("growth", "Managed memory that each further visit adds", "MB", .1),
    ];

    /// <summary>
    /// Table splits the line at its first two spaces, so a name may hold none. The space after the
    /// value stays even when the note is empty, because a line of fewer than three pieces is
    /// skipped.
    /// </summary>
    public static void Tell(string name, double value, string note = "") => Console.WriteLine(FormattableString.Invariant($"{name} {value} {note}"));

    /// <summary>
    /// The limit itself still holds: 0 against at most 0, 200 against at least 200.
    /// </summary>
    public bool Holds(double value) => AtLeast ? value >= Limit : value <= Limit;

    /// <summary>
    /// The verdict uses the unrounded value, so .304 against .3 is shown as 0.3 and still misses.
    /// </summary>
    public string Row(double value, string note) =>
        string.Create(CultureInfo.InvariantCulture, $"| {What} | {Number(value)} | {(AtLeast ? "at least" : "at most")} {Number(Limit)} | {(Holds(value) ? "holds" : "**misses**")} | {note} |");

    /// <summary>
    /// From 100 on a number is whole and grouped, below that it has up to two decimals: 1234.6
    /// becomes 1,235 and .256 becomes 0.26.
    /// </summary>
    private string Number(double value)
    {
        // Without the zero a small loss would be written as "-0".
        string number = (Math.Round(value, 2) + 0).ToString(value >= 100 ? "#,##0" : "0.##", CultureInfo.InvariantCulture);
        return Unit.Length > 0 ? $"{number} {Unit}" : number;
    }
}
