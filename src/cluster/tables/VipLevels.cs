namespace Kavora.Cluster;

internal sealed class VipLevels
{
    public VipLevels(IReadOnlyList<VipRow> rows)
    {
        Rows = rows;
    }

    public IReadOnlyList<VipRow> Rows { get; }

    public VipRow Of(Account account) => Rows.Last(row => row.Points <= account.VipPoints);
}
