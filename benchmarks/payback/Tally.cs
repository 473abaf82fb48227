namespace Kavora.Benchmarks;

/// <summary>What paid rounds have brought.</summary>
internal sealed class Tally
{
    /// <summary>In percentage points: the mean lies so near with a certainty of 95 %.</summary>
    private const double MostNoise = 1;

    private const long LeastRounds = 200_000;

    /// <summary>Where single enormous wins make most of the noise, more rounds would take too long.</summary>
    private const long MostRounds = 12_000_000;

    private long _rounds;
    private long _hits;
    private long _features;
    private long _emptyFeatures;
    private long _poorFeatures;
    private double _bets;
    private double _wins;
    private double _squaredBets;
    private double _squaredWins;
    private double _products;

    public bool IsEnough => (_rounds >= LeastRounds && Noise <= MostNoise) || _rounds >= MostRounds;

    /// <summary>In percent.</summary>
    public double PayBack => 100 * _wins / _bets;

    /// <summary>Two standard errors.</summary>
    public double Noise
    {
        get
        {
            double share = _wins / _bets;
            return 200 * Math.Sqrt(_squaredWins - (2 * share * _products) + (share * share * _squaredBets)) / _bets;
        }
    }

    /// <summary>In percent.</summary>
    public double Hits => 100.0 * _hits / _rounds;

    public long SpinsBetweenFeatures => _rounds / Math.Max(_features, 1);

    public bool HasEmptyFeatures => _emptyFeatures > 0;

    /// <summary>Features that have paid less than the bet, in percent.</summary>
    public double PoorFeatures => 100.0 * _poorFeatures / Math.Max(_features, 1);

    public void AddRound(double bet, double win)
    {
        _rounds++;
        _hits += win > 0 ? 1 : 0;
        _bets += bet;
        _wins += win;
        _squaredBets += bet * bet;
        _squaredWins += win * win;
        _products += bet * win;
    }

    /// <param name="odds">What it has won, in bets.</param>
    public void AddFeature(double odds)
    {
        _features++;
        _emptyFeatures += odds == 0 ? 1 : 0;
        _poorFeatures += odds < 1 ? 1 : 0;
    }
}
