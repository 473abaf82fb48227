namespace Kavora.Cluster;

/// <summary>A plain machine without features, there to try the road around it.</summary>
internal sealed class TestRules : GameRules
{
    public const int Number = 999;

    readonly Strips m_strips;
    readonly LinePays m_pays;

    public TestRules(LineTable table)
    {
        m_strips = new Strips([.. table.Symbols.Select(symbol => (symbol.Id, symbol.Weight))], table.Reels, table.Rows);
        m_pays = new LinePays(table.Symbols, table.Lines);
    }

    public override int Id => Number;

    public override string Name => "TEST";

    public override MachineFacts Facts { get; } = new();

    public override IReadOnlyList<DrawInfo> Draws { get; } = [.. CommonDraws];

    public override void Open(Round round)
    {
        round.Show(m_strips.Stop(round.Draws));
        round.Give(m_strips);
    }

    public override void Spin(Round round)
    {
        var window = m_strips.Stop(round.Draws);
        round.Show(window);
        round.Give(m_strips);
        round.Pay(m_pays.Find(window));
    }

    public override void Collect(Round round, Gs.EnumCollectGameType kind)
    {
    }
}
