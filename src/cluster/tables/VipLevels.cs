namespace Kavora.Cluster;

internal sealed class VipLevels(IReadOnlyList<VipRow> rows, Events events)
{
    public IReadOnlyList<VipRow> Rows { get; } = rows;

    /// <summary>The level whose benefits the player has now.</summary>
    public VipRow Of(Account account) => Lifted(account)?.Row ?? Own(account);

    /// <summary>The level that the player's points have earned.</summary>
    public VipRow Own(Account account) => Rows.Last(row => row.Points <= account.VipPoints);

    /// <summary>While the VIP event runs: the next level, where there is one, and until when.</summary>
    public (VipRow Row, DateTimeOffset End)? Lifted(Account account) =>
        events.Running(Events.VipUp, account) is var (_, end) && Rows.FirstOrDefault(row => row.Points > account.VipPoints) is { } next ? (next, end) : null;
}
