/*
 * Keeps one player's seat, records and clock in memory. Gambler sets the Dealer after
 * construction, because the dealer takes the guest himself, and moves the clock on after each paid
 * round.
 */
using Kavora.Cluster;

namespace Kavora.Benchmarks;

/// <summary>A player of the servers without client or disk. His clock goes by his rounds.</summary>
internal sealed class Guest : IRecords, IServerClock
{
    public const double SecondsOfRound = 4.5;

    public static readonly DateTimeOffset FirstDay = DateTimeOffset.UnixEpoch.AddYears(56);

    public Guest(decimal coins, int level, DateTimeOffset now)
    {
        Now = now;
        Seat = new Seat(new Account(this, 1, "", "", coins, now) { Level = level }, new Session("", "", ""));
    }

    public Dictionary<string, object> Records { get; } = [];

    public Seat Seat { get; }

    public Account Account => Seat.Account;

    public Dealer Dealer { get; set; } = null!;

    public DateTimeOffset Now { get; set; }

    /// <summary>
    /// The player's name is ignored, as a guest keeps only his own records; one never written gives
    /// null.
    /// </summary>
    T? IRecords.ReadRecord<T>(string player, string name)
        where T : class => (T?)Records.GetValueOrDefault(name);

    void IRecords.WriteRecord<T>(string player, string name, T record) => Records[name] = record;
}
