/*
 * Ignores bets and answers updates with an empty message, leaving the account, its level included,
 * untouched.
 */
using Kavora.Cluster;
using Gs = Pb.GsProtocol;

namespace Kavora.Benchmarks;

/// <summary>Keeps a player at his level.</summary>
internal sealed class NoGrowth : IPlayerGrowth
{
    public void Bet(Account account, decimal bet)
    {
    }

    public Gs.PlayerUpdInfo Update(Account account, int levelBefore, decimal miniBet, bool withBets) => new();
}
