using Gs = Pb.GsProtocol;

namespace Kavora.Benchmarks;

/// <summary>What paid rounds have brought.</summary>
internal sealed class Tally
{
    private long _hits;
    private long _features;
    private double _wins;
    private double _squaredBets;
    private double _squaredWins;
    private double _products;

    public long Rounds { get; private set; }

    /// <summary>All bets together, in coins.</summary>
    public double Bets { get; private set; }

    /// <summary>How often each game was played, and what it has won.</summary>
    public Dictionary<Gs.EnumGameType, (long Times, double Wins)> Games { get; } = [];

    /// <summary>In percent.</summary>
    public double PayBack => 100 * _wins / Bets;

    /// <summary>Two standard errors, in percentage points.</summary>
    public double Noise
    {
        get
        {
            double share = _wins / Bets;
            return 200 * Math.Sqrt(_squaredWins - (2 * share * _products) + (share * share * _squaredBets)) / Bets;
        }
    }

    /// <summary>In percent.</summary>
    public double Hits => 100.0 * _hits / Rounds;

    public long SpinsBetweenFeatures => Rounds / Math.Max(_features, 1);

    public void AddRound(double bet, double win)
    {
        Rounds++;
        _hits += win > 0 ? 1 : 0;
        Bets += bet;
        _wins += win;
        _squaredBets += bet * bet;
        _squaredWins += win * win;
        _products += bet * win;
    }

    public void AddStep(Gs.EnumGameType game, bool begins, double win)
    {
        var (times, wins) = Games.GetValueOrDefault(game);
        Games[game] = (times + (begins ? 1 : 0), wins + win);
    }

    public void AddFeature() => _features++;
}
