/*
 * Handles the weekly side of Missions on the MissionState that the daily side also uses. Today
 * calls BeginWeek when the week changes, which sets aside rewards that were reached but not taken.
 * Weekly derives both rewards' status from points and flags, and CollectWeekly relies on that
 * status before it draws and pays. PayWhatWasLeft uses the same Draw and Pay for what was set
 * aside.
 */
using Status = Pb.TsProtocol.EnumMissionStatus;

namespace Kavora.Cluster;

/// <summary>The week's two rewards, which the points of the missions open: a gift half way and a spin at the goal.</summary>
internal sealed partial class Missions
{
    public Ts.WeeklyMissionCollectResponse CollectWeekly(PlayerRequest player)
    {
        var request = player.Call.Message<Ts.WeeklyMissionCollectRequest>();
        var account = player.Account;
        var state = Today(account);
        var weekly = Weekly(account, state);
        // The id is the week's number, so a request for a week that has just ended is refused; its
        // reward is then among LeftPrizes.
        if (request.MissionId != weekly.Id || (request.Final ? weekly.StateFinal : weekly.StateMid) != Status.MissionCollect)
        {
            throw new Refusal(Cs.EnumErrorCode.MissionStatusUnexpected, "The week's reward does not wait.");
        }

        // Sets just the flag of the reward asked for; the other keeps its value.
        state.HasFinal |= request.Final;
        state.HasMiddle |= !request.Final;
        account.Write(Record, state);
        // Read before Pay runs, so this balance leaves the prize out.
        var answer = new Ts.WeeklyMissionCollectResponse { PlayerCoin = Coins.Text(account.Coins) };
        var (prizes, hit) = Draw(request.Final);
        answer.Hit = hit;
        // Lists all prizes in table order, as Hit is an index into them. Pay runs while Add goes
        // through the query, so going through it twice would pay twice.
        answer.Rewards.Add(prizes.Select((prize, index) => Pay(account, prize, index == hit)));
        return answer;
    }

    private (IReadOnlyList<WeeklyPrize> Prizes, int Hit) Draw(bool isFinal)
    {
        var prizes = isFinal ? _table.Weekly.Wheel : _table.Weekly.Boxes;
        return (prizes, _draws.Weighted(isFinal ? "pack" : "box", [.. prizes.Select(static prize => prize.Weight)]));
    }

    /// <summary>A pack brings what the shop sells for its price.</summary>
    private Ts.Reward Pay(Account account, WeeklyPrize prize, bool isHit)
    {
        decimal coins = _shop.CoinsOf(account, prize.Odds);
        var reward = new Ts.Reward { Type = prize.Type, Worth = prize.Worth, Coin = coins > 0 ? Coins.Text(coins) : "" };
        // A prize that was not hit is only described, nothing is credited or played.
        if (!isHit)
        {
            return reward;
        }

        switch (prize.Type)
        {
            case "jpball_premium":
                reward.FreeCoin = _freeCoins.Play(account, Ts.EnumFreeCoinID.FreeCoinJpballPremium);
                break;
            case "trinomen_premium":
                reward.Trinomen = _freeCoins.Play(account, Ts.EnumFreeCoinID.FreeCoinTrinomenPremium);
                break;
            default:
                account.Credit(coins);
                break;
        }

        return reward;
    }

    /// <summary>
    /// Today runs BeginDay first, so points from the last day are already in. Say the middle is at
    /// 500 and a week is left with 600 points: its gift goes to LeftPrizes. If the clock returns to
    /// that week, the 600 come back with HasMiddle set, so the gift is not given again.
    /// </summary>
    private void BeginWeek(MissionState state, int week)
    {
        if (state.Points >= _middlePoints && !state.HasMiddle)
        {
            state.LeftPrizes.Add(false);
        }

        if (state.Points >= FinalPoints && !state.HasFinal)
        {
            state.LeftPrizes.Add(true);
        }

        // A wrong clock that is put right leads back to the week that was left. What that had reached is paid.
        int points = week == state.LastWeek ? state.LastPoints : 0;
        (state.LastWeek, state.LastPoints) = (state.Week, state.Points);
        (state.Week, state.Points) = (week, points);
        (state.HasMiddle, state.HasFinal) = (points >= _middlePoints, points >= FinalPoints);
    }

    /// <summary>
    /// The final reward stays locked until the middle points are reached.
    /// </summary>
    private Ts.WeeklyMission Weekly(Account account, MissionState state)
    {
        bool isOpen = account.Level >= _openLevel;
        return new Ts.WeeklyMission
        {
            Id = state.Week,
            Point = state.Points,
            StateMid = Reward(isOpen, state.Points >= _middlePoints, state.HasMiddle),
            StateFinal = Reward(isOpen && state.Points >= _middlePoints, state.Points >= FinalPoints, state.HasFinal),
            ExpiresAt = ServerDay.StartOfWeek(state.Week + 1).ToUnixTimeSeconds(),
        };
    }

    /// <summary>
    /// The order matters: taken outranks reached, and reached outranks open.
    /// </summary>
    private static Status Reward(bool isOpen, bool isReached, bool isTaken) =>
        isTaken ? Status.MissionComplete : isReached ? Status.MissionCollect : isOpen ? Status.MissionActive : Status.MissionLock;
}
