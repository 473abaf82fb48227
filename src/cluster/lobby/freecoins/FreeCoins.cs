/*
 * Works out, pays and times the free bonuses of the lobby. A sum starts from the player's stake
 * times the bonus's odds, is raised by the drawn factor and the growing multiplier, and gets the
 * VIP share on top. Collect answers a client's request: it checks the wait, starts the next one,
 * plays, lets the multiplier grow and saves the state. Play only draws and credits, without a wait
 * or growth, for games granted elsewhere. Waits, ball games and multiplier share one FreeCoinState
 * in the account, which Read corrects before use.
 */
using Bonus = Pb.TsProtocol.EnumFreeCoinID;

namespace Kavora.Cluster;

/// <summary>
/// Coins for coming back: timed bonuses, the ball game and the roulette, raised by a growing multiplier. The client adds them to the
/// shown balance when they have flown there, so no new balance goes along.
/// </summary>
internal sealed class FreeCoins(
    FreeCoinTable table,
    PlayerTable players,
    VipLevels vip,
    ShopRecords shop,
    Draws draws,
    IServerClock clock)
{
    public const string Record = "free-coins";
    /// <summary>
    /// Stands for "locked" and does not count down: the free roulette reports this wait until
    /// enough ball games have been played.
    /// </summary>
    private const int LockedSeconds = 86400;

    /// <summary>
    /// What Map lists. The two premium games are shown with their sums although Collect refuses
    /// them.
    /// </summary>
    private static readonly Bonus[] All =
    [
        Bonus.FreeCoinTemp,
        Bonus.FreeCoinJpballFree,
        Bonus.FreeCoinJpballPremium,
        Bonus.FreeCoinTrinomenFree,
        Bonus.FreeCoinTrinomenPremium,
        Bonus.FreeCoin3Hour,
    ];

    private long Now => clock.Now.ToUnixTimeSeconds();

    public Ts.PlayerFreeCoinMap Map(Account account)
    {
        var state = Read(account);
        var map = new Ts.PlayerFreeCoinMap();
        foreach (var bonus in All)
        {
            map.Body[(uint)bonus] = new Ts.PlayerFreeCoin
            {
                ID = (uint)bonus,
                RemainCDSec = Wait(state, bonus),
                BaseCoins = Coins.Text(Base(account, state, bonus)),
                GetFreeCoins = Coins.Text(Least(account, state, bonus)),
            };
        }

        return map;
    }

    /// <summary>What the free ball game pays this player for its lowest factor. A big level-up shows it times the highest.</summary>
    public decimal BallPrize(Account account) => Least(account, account.Read<FreeCoinState>(Record), Bonus.FreeCoinJpballFree);

    public Ts.Multiplier Multiplier(Account account)
    {
        var state = Read(account);
        // Levels are stored from 0 and shown from 1. On the last level the need is 0, as Grow
        // expects.
        return new Ts.Multiplier
        {
            MulLv = state.Level + 1,
            Exp = state.Progress,
            LvUpNeed = table.Multiplier.Needs[state.Level],
            Mul = Factor(state),
        };
    }

    public Ts.GetFreeCoinResult Collect(PlayerRequest player)
    {
        // Only the bonus's number counts; its amounts are the server's.
        var bonus = (Bonus)player.Call.Message<Ts.PlayerFreeCoin>().ID;
        var state = Read(player.Account);
        // Premium games cannot be collected by request. The wait is measured at the client's time,
        // and a remainder up to the tolerance passes, so that a countdown which ends slightly
        // early there is not refused.
        if (bonus is not (Bonus.FreeCoinTemp or Bonus.FreeCoin3Hour or Bonus.FreeCoinJpballFree or Bonus.FreeCoinTrinomenFree)
            || Wait(state, bonus, player.Session.TimeOfClient(Now)) > IServerClock.Tolerance)
        {
            throw new Refusal(Cs.EnumErrorCode.DataVerifyFailed, $"Bonus {(int)bonus} is not ready.");
        }

        // The next wait runs from the server's time, not from the client's.
        Use(state, bonus);
        // Kept to see below whether this bonus has raised the multiplier's level.
        int level = state.Level;
        Ts.GetFreeCoinResult result;
        if (bonus is Bonus.FreeCoinTemp or Bonus.FreeCoin3Hour)
        {
            // The client shows this sum, divided by the new factor, as what comes next time.
            Grow(state);
            // Played after growing, so a step from factor 1 to 2 already doubles this sum.
            result = Play(player.Account, state, bonus);
        }
        else
        {
            // Here the old factor still pays; growth only counts from the next game on.
            result = Play(player.Account, state, bonus);
            Grow(state);
            if (bonus == Bonus.FreeCoinJpballFree)
            {
                // Play made this offer with the old factor. It is made again because a premium
                // game bought now would be paid with the grown one.
                result.JbPremium = BallOffer(player.Account, state);
            }
        }

        // Must precede the pushes below: Multiplier and both maps read the state from the account
        // again.
        player.Account.Write(Record, state);
        result.RemainCDSec = Wait(state, bonus);
        result.PopList.Add(player.Session.Push(Ts.EnumRequestCmd.CommandSendMultiplier, Multiplier(player.Account)));
        result.PopList.Add(player.Session.Push(Ts.EnumRequestCmd.CommandSendPlayerMapInfo, PlayerValues.Map(player.Account)));
        // Progress alone changes no sum, but a new level changes those that the factor raises, so
        // the whole map is sent again.
        if (state.Level != level)
        {
            result.PopList.Add(player.Session.Push(Ts.EnumRequestCmd.CommandSendPlayerFreeCoinMap, Map(player.Account)));
        }

        return result;
    }

    /// <summary>Draws a bonus and pays it.</summary>
    public Ts.GetFreeCoinResult Play(Account account, Bonus bonus) => Play(account, Read(account), bonus);

    private Ts.GetFreeCoinResult Play(Account account, FreeCoinState state, Bonus bonus)
    {
        decimal coins = Base(account, state, bonus);
        // BaseCoins is the sum before any factor. Multiplier tells only what was drawn and stays 1
        // for the timed bonuses; the growing factor is not in it.
        var result = new Ts.GetFreeCoinResult { ID = (uint)bonus, BaseCoins = Coins.Text(coins), Multiplier = 1 };
        switch (bonus)
        {
            case Bonus.FreeCoinJpballFree or Bonus.FreeCoinJpballPremium:
                // The draw returns an index, which picks the factor in the same place as its
                // weight.
                result.Multiplier = table.Ball.Factors[draws.Weighted("ball", table.Ball.Weights)];

                // No offer follows a game that was bought or won.
                result.JbPremium = bonus == Bonus.FreeCoinJpballFree ? BallOffer(account, state) : new Ts.VivedadAzuvPremium();
                // A base of 1000, a drawn 5 and a multiplier of 2 make 10,000; a VIP share of 20
                // percent then adds 2000.
                coins *= (decimal)result.Multiplier * Factor(state);
                break;
            case Bonus.FreeCoinTrinomenFree or Bonus.FreeCoinTrinomenPremium:
                result.TrnWheel = Spin(account, state, bonus == Bonus.FreeCoinTrinomenPremium, out int won);
                result.Multiplier = won;
                // The growing multiplier is not applied here, since Base already holds it for the
                // free roulette and the premium one goes without.
                coins *= won;
                break;
            default:
                coins *= Factor(state);
                break;
        }

        decimal total = WithVip(account, coins);
        // The VIP share is told apart, but TotalCoins includes it, and that total is what gets
        // credited.
        result.VipBonus = Coins.Text(total - coins);
        result.TotalCoins = Coins.Text(total);
        account.Credit(total);
        return result;
    }

    /// <summary>
    /// The sum for a drawn factor of 1. The roulette takes no multiplier here, or the free one
    /// would be raised twice.
    /// </summary>
    private decimal Least(Account account, FreeCoinState state, Bonus bonus) => WithVip(
        account, Base(account, state, bonus) * (bonus is Bonus.FreeCoinTrinomenFree or Bonus.FreeCoinTrinomenPremium ? 1 : Factor(state)));

    /// <summary>
    /// The decimal divisor matters: 25 percent becomes 0.25, where whole numbers would give 0.
    /// </summary>
    private decimal WithVip(Account account, decimal coins) => coins + Coins.Times(coins, vip.Of(account).FreeCoinPercent / 100m);

    private Ts.VivedadAzuvPremium BallOffer(Account account, FreeCoinState state) => new()
    {
        ShopLevelRange = shop.BallOffer(account),
        HighestPrizeCoins = Coins.Text(WithVip(account, Base(account, state, Bonus.FreeCoinJpballPremium) * table.Ball.Factors.Max() * Factor(state))),
    };

    /// <summary>All three wheels are drawn at once; a key on one lets the player go on to the next.</summary>
    private Ts.TrinomenWheel Spin(Account account, FreeCoinState state, bool isPremium, out int won)
    {
        won = 0;
        // Once a wheel fails to open the next, this stays false. Later wheels are still drawn and
        // sent, but add nothing to the win.
        bool goesOn = true;
        var round = new Ts.RoundWheel { Round = new Ts.Round() };
        foreach (var wheel in table.Roulette.Wheels)
        {
            int hit = draws.Number("roulette", wheel.Prizes.Count);
            round.Wheels.Add(Draw(wheel, hit));
            if (goesOn)
            {
                won += wheel.Pays(hit, isPremium);
                goesOn = wheel.Opens(hit, isPremium);
            }
        }

        // The offer and the highest prize are those of the premium roulette, also after a free
        // game.
        return new Ts.TrinomenWheel
        {
            WheelRound = { round },
            ShopLevelRange = shop.RouletteOffer(account),
            HighestPrizeCoins = Coins.Text(WithVip(account, Base(account, state, Bonus.FreeCoinTrinomenPremium) * table.Roulette.HighestPremium())),
        };
    }

    private static Ts.Wheel Draw(RouletteWheel wheel, int hit)
    {
        // Cells are added in the order of the prizes, so the index drawn there also points at the
        // right cell here.
        var drawn = new Ts.Wheel { HitCellIndex = hit };
        for (int i = 0; i < wheel.Prizes.Count; i++)
        {
            var cell = new Ts.WheelCell();
            cell.Prizes.Add(new Ts.Prizer { Mpl = new Ts.Prizer.Types.MplPrize { Pay = wheel.Prizes[i] } });
            if (wheel.Keys.Contains(i))
            {
                // Two prizes in one slice are what shows a key.
                cell.Prizes.Add(new Ts.Prizer { Tag = new Ts.Prizer.Types.TagPrize { Content = "key" } });
            }

            drawn.Cells.Add(cell);
        }

        return drawn;
    }

    /// <summary>Clients show no multiplier at the wheels, so theirs is in the base prize.</summary>
    private decimal Base(Account account, FreeCoinState state, Bonus bonus)
    {
        // Free roulette odds of 2 with a multiplier of 3 give 6 stakes. The last case serves the
        // premium roulette, and any number not named above falls into it too.
        decimal odds = bonus switch
        {
            Bonus.FreeCoinTemp => table.Timed.Odds,
            Bonus.FreeCoin3Hour => table.ThreeHours.Odds,
            Bonus.FreeCoinJpballFree => table.Ball.Odds,
            Bonus.FreeCoinJpballPremium => table.Ball.PremiumOdds,
            Bonus.FreeCoinTrinomenFree => table.Roulette.Odds * Factor(state),
            _ => table.Roulette.PremiumOdds,
        };
        return Coins.Times(players.Stake(account), odds);
    }

    /// <summary>After a clock was put back, no bonus is further away than its period.</summary>
    private FreeCoinState Read(Account account)
    {
        var state = account.Read<FreeCoinState>(Record);
        // Goes through a copy, as entries may be replaced on the way.
        foreach (var (bonus, readyAt) in state.ReadyAt.ToArray())
        {
            // With a period of 3600 and the time at 10,000, an entry of 20,000 is pulled back to
            // 13,600. Entries within the period stay, and the record is written only when one was
            // moved.
            long latest = Now + Period((Bonus)bonus);
            if (readyAt > latest)
            {
                state.ReadyAt[bonus] = latest;
                account.Write(Record, state);
            }
        }

        return state;
    }

    /// <summary>
    /// The roulette has no period, as ball games unlock it; the premium games have none either.
    /// </summary>
    private long Period(Bonus bonus) => bonus switch
    {
        Bonus.FreeCoinTemp => table.Timed.Seconds,
        Bonus.FreeCoin3Hour => table.ThreeHours.Seconds,
        Bonus.FreeCoinJpballFree => table.Ball.Seconds,
        _ => 0,
    };

    private ulong Wait(FreeCoinState state, Bonus bonus) => Wait(state, bonus, Now);

    private ulong Wait(FreeCoinState state, Bonus bonus, long now)
    {
        // Checked before the clock, because the roulette's entry in ReadyAt says nothing about the
        // ball games still missing.
        if (bonus == Bonus.FreeCoinTrinomenFree && state.BallGames < table.Roulette.BallGames)
        {
            return LockedSeconds;
        }

        // A bonus never collected has no entry, counts as 0 and is therefore ready at once.
        long left = state.ReadyAt.GetValueOrDefault((uint)bonus) - now;
        // Cut off at 0 before the cast, since a negative number would turn into an enormous wait.
        return (ulong)Math.Max(left, 0);
    }

    private void Use(FreeCoinState state, Bonus bonus)
    {
        state.ReadyAt[(uint)bonus] = Now + Period(bonus);
        // The roulette uses up the whole count: if 3 games are needed and 5 were played, the next
        // one again starts from 0.
        state.BallGames = bonus switch
        {
            Bonus.FreeCoinJpballFree => state.BallGames + 1,
            Bonus.FreeCoinTrinomenFree => 0,
            _ => state.BallGames,
        };
    }

    /// <summary>
    /// Level indexes both Factors and Needs, so the two lists must cover the same levels.
    /// </summary>
    private int Factor(FreeCoinState state) => table.Multiplier.Factors[state.Level];

    private void Grow(FreeCoinState state)
    {
        int need = table.Multiplier.Needs[state.Level];
        // A need of 0 marks the last level, where progress is no longer counted; without it Level
        // would run past the lists. With a need of 3, the third bonus raises the level and
        // progress starts again at 0.
        if (need > 0 && ++state.Progress >= need)
        {
            state.Progress = 0;
            state.Level++;
        }
    }
}
