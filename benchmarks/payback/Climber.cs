using Kavora.Cluster;

namespace Kavora.Benchmarks;

/// <summary>
/// A new player on his way to the last machine: an hour a day, another machine each hundred spins, with all free coins and missions, without
/// purchases. When he cannot pay the feature bet he waits a day.
/// </summary>
/// <param name="share">He bets so much of his coins, but never less than the feature bet.</param>
internal sealed class Climber(House house, FreeCoinTable gifts, decimal missions, decimal share, int seed)
{
    private const int RoundsAtMachine = 100;
    private const double SecondsOfDay = 3600;

    private readonly Random _random = new(seed);
    private readonly Dictionary<Machine, Gambler> _seats = [];
    private decimal _coins = house.Players.StartCoins;
    private decimal _experience;
    private int _level = 1;
    private int _factor;
    private int _collected;

    /// <summary>How long he has played when he comes to a level, in hours; from level 1 on.</summary>
    public List<double> Hours { get; } = [0];

    /// <summary>How often he could not pay the feature bet.</summary>
    public int TimesBroke { get; private set; }

    public void Climb(int goal)
    {
        Machine? machine = null;
        for (int round = 0; _level < goal; round++)
        {
            double seconds = round * Gambler.SecondsOfRound;
            TakeGifts(seconds);
            if (round % RoundsAtMachine == 0 || machine is null)
            {
                var open = house.Machines.Where(known => known.Row.UnlockLevel <= _level).ToArray();
                machine = open[_random.Next(open.Length)];
            }

            while (_coins < house.Players.FeatureBet(_level))
            {
                TimesBroke++;
                TakeGiftsOfDay();
            }

            Play(machine, seconds);
        }
    }

    private void Play(Machine machine, double seconds)
    {
        if (!_seats.TryGetValue(machine, out var seat))
        {
            _seats[machine] = seat = new Gambler(house, machine, Habit.All[0], seed: _random.Next());
        }

        decimal wanted = Math.Max(house.Players.FeatureBet(_level), _coins * share);
        var (bet, win) = seat.PlayRound(_level, house.Players.Bets.Take(house.Players.BetCount(_level)).Last(row => row.Coins <= wanted).Coins);
        _coins += win - bet;
        _experience += bet;
        while (_experience >= house.Players.ExperienceOf(_level))
        {
            _experience -= house.Players.ExperienceOf(_level);
            _coins += house.Players.CoinsFor(++_level);
            Hours.Add(seconds / SecondsOfDay);
        }
    }

    private void TakeGifts(double seconds)
    {
        if (seconds % SecondsOfDay < Gambler.SecondsOfRound)
        {
            TakeGiftsOfDay();
        }
        else if (seconds % gifts.Timed.Seconds < Gambler.SecondsOfRound)
        {
            Take(gifts.Timed.Odds);
        }
    }

    private void TakeGiftsOfDay()
    {
        _coins += missions * house.Players.FeatureBet(_level);
        Take(gifts.Timed.Odds);
        Take(gifts.ThreeHours.Odds);
        Take(gifts.Ball.Odds * gifts.Ball.Factors.Zip(gifts.Ball.Weights, (factor, weight) => factor * weight).Sum() / gifts.Ball.Weights.Sum());
    }

    /// <summary>Each gift brings the next factor nearer.</summary>
    private void Take(decimal odds)
    {
        _coins += odds * gifts.Multiplier.Factors[_factor] * house.Players.FeatureBet(_level);
        if (gifts.Multiplier.Needs[_factor] is > 0 and var need && ++_collected >= need)
        {
            (_factor, _collected) = (_factor + 1, 0);
        }
    }
}
