/*
 * Stops the strips and pays wins on lines, with nothing carried over between rounds. The
 * constructor builds strips and line pays from one table, so both work on the same symbols.
 */
namespace Kavora.Cluster;

/// <summary>A plain machine without features, there to try the road around it.</summary>
internal sealed class TestRules : GameRules
{
    public const int Number = 999;

    private readonly Strips _strips;
    private readonly LinePays _pays;

    public TestRules(LineTable table)
    {
        _strips = new Strips([.. table.Symbols.Select(symbol => (symbol.Id, symbol.Weight))], table.Reels, table.Rows);
        _pays = new LinePays(table.Symbols, table.Lines);
    }

    public override MachineFacts Facts { get; } = new();

    public override IReadOnlyList<DrawInfo> Draws { get; } = [.. CommonDraws];

    /// <summary>
    /// Shows a first window without paying for it, whatever it holds.
    /// </summary>
    public override void Open(Round round)
    {
        round.Show(_strips.Stop(round.Draws));
        round.Give(_strips);
    }

    public override void Spin(Round round)
    {
        // The window that is shown must also be the one that is paid, so the strips stop once.
        var window = _strips.Stop(round.Draws);
        round.Show(window);
        round.Give(_strips);
        round.Pay(_pays.Find(window));
    }

    public override void Collect(Round round, Gs.EnumCollectGameType kind)
    {
    }
}
