namespace Kavora.Bake;

/// <summary>What a machine's table says of its symbols' wins, in bets, from one symbol on.</summary>
public sealed record PayTable(List<PayTable.Row> Symbols)
{
    public sealed record Row(int Id, List<decimal>? Pays);
}
