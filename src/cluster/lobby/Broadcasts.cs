/*
 * Pushes a broadcast after a round that won a jackpot or reached at least tier 3, and stays silent
 * otherwise. A jackpot takes precedence: its sum and type are told even when the win's tier would
 * do.
 */
using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>Announces jackpots and the greatest wins.</summary>
internal sealed class Broadcasts : IRoundFollower
{
    private const int LeastTier = 3;

    public void Follow(Account account, PlayedRound round, Action<Ts.EnumRequestCmd, IMessage> push)
    {
        // Tier 2 without a jackpot ends here; a jackpot of any size passes whatever the tier.
        if (round.Jackpot == 0 && round.BigWinTier < LeastTier)
        {
            return;
        }

        push(Ts.EnumRequestCmd.CommandBroadcast, new Ts.Broadcast
        {
            PlayerId = account.Id,
            PlayerName = PlayerRecords.NameOf(account),
            Type = round.Jackpot > 0 ? Ts.BonusType.Jackpot : Ts.BonusType.Win,
            Bonus = Coins.Text(round.Jackpot > 0 ? round.Jackpot : round.Won),
            SlotName = round.Machine.Title,
        });
    }
}
