using Bonus = Pb.TsProtocol.EnumFreeCoinID;

namespace Kavora.Cluster;

/// <summary>
/// Coins for coming back: timed bonuses, the ball game and the roulette, raised by a growing multiplier. The client adds them to the
/// shown balance when they have flown there, so no new balance goes along.
/// </summary>
internal sealed class FreeCoins
{
    public const string Record = "free-coins";
    private const int LockedSeconds = 86400;

    private static readonly Bonus[] All =
    [
        Bonus.FreeCoinTemp,
        Bonus.FreeCoinJpballFree,
        Bonus.FreeCoinJpballPremium,
        Bonus.FreeCoinTrinomenFree,
        Bonus.FreeCoinTrinomenPremium,
        Bonus.FreeCoin3Hour,
    ];

    private readonly FreeCoinTable _table;
    private readonly PlayerTable _players;
    private readonly VipLevels _vip;
    private readonly ShopRecords _shop;
    private readonly Draws _draws;
    private readonly IServerClock _clock;

    public FreeCoins(
        FreeCoinTable table,
        PlayerTable players,
        VipLevels vip,
        ShopRecords shop,
        Draws draws,
        IServerClock clock)
    {
        _table = table;
        _players = players;
        _vip = vip;
        _shop = shop;
        _draws = draws;
        _clock = clock;
    }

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
                BaseCoins = Coins.Text(Base(account, bonus)),
                GetFreeCoins = Coins.Text(WithVip(account, Base(account, bonus) * Factor(state))),
            };
        }

        return map;
    }

    /// <summary>What the free ball game pays this player for its lowest factor. A big level-up shows it times the highest.</summary>
    public decimal BallPrize(Account account) => WithVip(account, Base(account, Bonus.FreeCoinJpballFree) * Factor(account.Read<FreeCoinState>(Record)));

    public Ts.Multiplier Multiplier(Account account)
    {
        var state = Read(account);
        return new Ts.Multiplier
        {
            MulLv = state.Level + 1,
            Exp = state.Progress,
            LvUpNeed = _table.Multiplier.Needs[state.Level],
            Mul = Factor(state),
        };
    }

    public Ts.GetFreeCoinResult Collect(PlayerRequest player)
    {
        // Only the bonus's number counts; its amounts are the server's.
        var bonus = (Bonus)player.Call.Message<Ts.PlayerFreeCoin>().ID;
        var state = Read(player.Account);
        if (bonus is not (Bonus.FreeCoinTemp or Bonus.FreeCoin3Hour or Bonus.FreeCoinJpballFree or Bonus.FreeCoinTrinomenFree)
            || Wait(state, bonus) > 0)
        {
            throw new Refusal(Cs.EnumErrorCode.DataVerifyFailed, $"Bonus {(int)bonus} is not ready.");
        }

        Use(state, bonus);
        var level = state.Level;
        Ts.GetFreeCoinResult result;
        if (bonus is Bonus.FreeCoinTemp or Bonus.FreeCoin3Hour)
        {
            // The client shows this sum, divided by the new factor, as what comes next time.
            Grow(state);
            result = Play(player.Account, state, bonus);
        }
        else
        {
            result = Play(player.Account, state, bonus);
            Grow(state);
            if (bonus == Bonus.FreeCoinJpballFree)
            {
                result.JbPremium = BallOffer(player.Account, state);
            }
        }

        player.Account.Write(Record, state);
        result.RemainCDSec = Wait(state, bonus);
        result.PopList.Add(player.Session.Push(Ts.EnumRequestCmd.CommandSendMultiplier, Multiplier(player.Account)));
        result.PopList.Add(player.Session.Push(Ts.EnumRequestCmd.CommandSendPlayerMapInfo, PlayerValues.Map(player.Account)));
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
        var coins = Base(account, bonus);
        var result = new Ts.GetFreeCoinResult { ID = (uint)bonus, BaseCoins = Coins.Text(coins), Multiplier = 1 };
        switch (bonus)
        {
            case Bonus.FreeCoinJpballFree or Bonus.FreeCoinJpballPremium:
                result.Multiplier = _table.Ball.Factors[_draws.Weighted("ball", _table.Ball.Weights)];
                result.JbPremium = BallOffer(account, state);
                coins *= (decimal)result.Multiplier * Factor(state);
                break;
            case Bonus.FreeCoinTrinomenFree or Bonus.FreeCoinTrinomenPremium:
                result.TrnWheel = Spin(account, bonus == Bonus.FreeCoinTrinomenPremium, out var won);
                result.Multiplier = won;
                coins *= won;
                break;
            default:
                coins *= Factor(state);
                break;
        }

        var total = WithVip(account, coins);
        result.VipBonus = Coins.Text(total - coins);
        result.TotalCoins = Coins.Text(total);
        account.Credit(total);
        return result;
    }

    private decimal WithVip(Account account, decimal coins) => coins + Coins.Times(coins, _vip.Of(account).FreeCoinPercent / 100m);

    private Ts.VivedadAzuvPremium BallOffer(Account account, FreeCoinState state) => new()
    {
        ShopLevelRange = _shop.BallOffer(account),
        HighestPrizeCoins = Coins.Text(WithVip(account, Base(account, Bonus.FreeCoinJpballPremium) * _table.Ball.Factors.Max() * Factor(state))),
    };

    /// <summary>All three wheels are drawn at once; a key on one lets the player go on to the next.</summary>
    private Ts.TrinomenWheel Spin(Account account, bool isPremium, out int won)
    {
        won = 0;
        var goesOn = true;
        var round = new Ts.RoundWheel { Round = new Ts.Round() };
        foreach (var wheel in _table.Roulette.Wheels)
        {
            var hit = _draws.Number("roulette", wheel.Prizes.Count);
            round.Wheels.Add(Draw(wheel, hit));
            if (goesOn)
            {
                won += wheel.Pays(hit, isPremium);
                goesOn = wheel.Opens(hit, isPremium);
            }
        }

        return new Ts.TrinomenWheel
        {
            WheelRound = { round },
            ShopLevelRange = _shop.RouletteOffer(account),
            HighestPrizeCoins = Coins.Text(WithVip(account, Base(account, Bonus.FreeCoinTrinomenPremium) * _table.Roulette.HighestPremium())),
        };
    }

    private static Ts.Wheel Draw(RouletteWheel wheel, int hit)
    {
        var drawn = new Ts.Wheel { HitCellIndex = hit };
        for (var i = 0; i < wheel.Prizes.Count; i++)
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

    private decimal Base(Account account, Bonus bonus)
    {
        var odds = bonus switch
        {
            Bonus.FreeCoinTemp => _table.Timed.Odds,
            Bonus.FreeCoin3Hour => _table.ThreeHours.Odds,
            Bonus.FreeCoinJpballFree => _table.Ball.Odds,
            Bonus.FreeCoinJpballPremium => _table.Ball.PremiumOdds,
            Bonus.FreeCoinTrinomenFree => _table.Roulette.Odds,
            _ => _table.Roulette.PremiumOdds,
        };
        return Coins.Times(_players.FeatureBet(account.Level), odds);
    }

    /// <summary>After a clock was put back, no bonus is further away than its period.</summary>
    private FreeCoinState Read(Account account)
    {
        var state = account.Read<FreeCoinState>(Record);
        foreach (var (bonus, readyAt) in state.ReadyAt.ToArray())
        {
            var latest = _clock.Now.ToUnixTimeSeconds() + Period((Bonus)bonus);
            if (readyAt > latest)
            {
                state.ReadyAt[bonus] = latest;
                account.Write(Record, state);
            }
        }

        return state;
    }

    private long Period(Bonus bonus) => bonus switch
    {
        Bonus.FreeCoinTemp => _table.Timed.Seconds,
        Bonus.FreeCoin3Hour => _table.ThreeHours.Seconds,
        Bonus.FreeCoinJpballFree => _table.Ball.Seconds,
        _ => 0,
    };

    private ulong Wait(FreeCoinState state, Bonus bonus)
    {
        if (bonus == Bonus.FreeCoinTrinomenFree && state.BallGames < _table.Roulette.BallGames)
        {
            return LockedSeconds;
        }

        var left = state.ReadyAt.GetValueOrDefault((uint)bonus) - _clock.Now.ToUnixTimeSeconds();
        return (ulong)Math.Max(left, 0);
    }

    private void Use(FreeCoinState state, Bonus bonus)
    {
        state.ReadyAt[(uint)bonus] = _clock.Now.ToUnixTimeSeconds() + Period(bonus);
        state.BallGames = bonus switch
        {
            Bonus.FreeCoinJpballFree => state.BallGames + 1,
            Bonus.FreeCoinTrinomenFree => 0,
            _ => state.BallGames,
        };
    }

    private int Factor(FreeCoinState state) => _table.Multiplier.Factors[state.Level];

    private void Grow(FreeCoinState state)
    {
        var need = _table.Multiplier.Needs[state.Level];
        if (need > 0 && ++state.Progress >= need)
        {
            state.Progress = 0;
            state.Level++;
        }
    }
}
