/*
 * Plays the wheel bonus one turn for each request, with WheelRun in the player's state remembering
 * which wheel comes next. Turn moves Next into Now and plays that wheel; TurnBig and Multiply then
 * either set a new Next or call End, which offers the win. The wheel of picks instead deals a
 * PickRun and leaves the bonus to the pick game. ToMessage describes the wheels from the same
 * WheelRun.
 */
using EnumWheelType = Pb.GsProtocol.TessivarExtraInfo.Types.EnumWheelType;

namespace Kavora.Cluster.G004;

/// <summary>The big wheel wins a jackpot, coins that a small wheel multiplies, or picks that the other small wheel counts.</summary>
internal sealed class WheelBonus(WheelsRow table)
{
    /// <summary>
    /// The index is the jackpot level of a slice, so the order must match the levels in the table.
    /// </summary>
    private static readonly string[] Jackpots = ["Mini", "Minor", "Major", "Grand"];

    /// <summary>The first request of the bonus only asks what stands on the wheels.</summary>
    public void Turn(Round round, G004State own)
    {
        if (own.Wheel is not { } run)
        {
            own.Wheel = new WheelRun();
            return;
        }

        (run.Now, run.Next) = (run.Next, EnumWheelType.None);
        switch (run.Now)
        {
            case EnumWheelType.WheelBig:
                TurnBig(round, run);
                break;
            case EnumWheelType.WheelCoins:
                Multiply(round, run);
                break;
            default:
                run.Small = round.Draws.Hit("small", table.Picks);
                own.Picks = PickRun.Deal(round.Draws, (int)table.Picks[run.Small].Odds, table.Tokens, round.Bet);
                round.Lead(Gs.EnumGameType.GamePick);
                break;
        }
    }

    /// <summary>The small wheel that is told is the one that the last slice of the big one leads to.</summary>
    public Gs.TessivarWheelMap ToMessage(Round round, WheelRun run)
    {
        // A slice without a tag, jackpots included, shows the multipliers.
        var small = table.Big[run.Big].Tag is null ? table.Multipliers : table.Picks;
        return new Gs.TessivarWheelMap
        {
            NowWheelType = run.Now,
            NextWheelType = run.Next,
            BigWheelGridNameInfo = { table.Big.Select(NameOf) },
            BigWheelGridCoinInfo = { table.Big.Select(slice => Coins.Text(slice.WinOf(round))) },
            SmallWheelGridNameInfo = { small.Select(NameOf) },
            SmallWheelGridCoinInfo = { small.Select(slice => Coins.Text(slice.Odds)) },
            BigWheelIndex = run.Big,
            SmallWheelIndex = run.Small,
            WheelgameWinCoins = Coins.Text(run.Won),
        };
    }

    /// <summary>
    /// A jackpot level goes before a tag, and a slice with neither is plain coins: level 0 gives
    /// PrizeType.Mini.
    /// </summary>
    private static string NameOf(WheelSlice slice) => "PrizeType." + (slice.Jackpot is { } level ? Jackpots[level] : slice.Tag ?? "Coins");

    private static void End(Round round, decimal win)
    {
        round.Lead(Gs.EnumGameType.GameBase);
        round.Offer(Gs.EnumCollectGameType.CollectTessivarWheelBonus, win, paidApart: false);
    }

    private void TurnBig(Round round, WheelRun run)
    {
        run.Big = round.Draws.Hit("big", table.Big);
        var slice = table.Big[run.Big];
        if (slice.Jackpot is null)
        {
            run.Next = slice.Tag is null ? EnumWheelType.WheelCoins : EnumWheelType.PicksGame;
        }
        else
        {
            // The jackpot is added to coins from earlier turns: 1500 won before and a jackpot of
            // 10000 offer 11500.
            End(round, run.Won + slice.WinOf(round));
            round.HitJackpot(slice.WinOf(round));
        }
    }

    private void Multiply(Round round, WheelRun run)
    {
        run.Small = round.Draws.Hit("small", table.Multipliers);
        var slice = table.Multipliers[run.Small];
        // Big still points to the slice of the turn before, whose coins are multiplied here: 500
        // times 3 adds 1500. A tagged slice keeps that sum and turns the big wheel again.
        run.Won += table.Big[run.Big].WinOf(round) * slice.Odds;
        if (slice.Tag is null)
        {
            End(round, run.Won);
        }
        else
        {
            run.Next = EnumWheelType.WheelBig;
        }
    }
}
