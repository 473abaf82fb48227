namespace Kavora.Benchmarks;

/// <summary>What paid rounds have brought.</summary>
internal sealed class Tally
{
    private long _hits;
    private long _features;
    private long _emptyFeatures;
    private long _poorFeatures;
    private double _bets;
    private double _wins;
    private double _squaredBets;
    private double _squaredWins;
    private double _products;

    public long Rounds { get; private set; }

    /// <summary>In percent.</summary>
    public double PayBack => 100 * _wins / _bets;

    /// <summary>Two standard errors, in percentage points.</summary>
    public double Noise
    {
        get
        {
            double share = _wins / _bets;
            return 200 * Math.Sqrt(_squaredWins - (2 * share * _products) + (share * share * _squaredBets)) / _bets;
        }
    }

    /// <summary>In percent.</summary>
    public double Hits => 100.0 * _hits / Rounds;

    public long SpinsBetweenFeatures => Rounds / Math.Max(_features, 1);

    public bool HasEmptyFeatures => _emptyFeatures > 0;

    /// <summary>Features that have paid less than the bet, in percent.</summary>
    public double PoorFeatures => 100.0 * _poorFeatures / Math.Max(_features, 1);

    public void AddRound(double bet, double win)
    {
        Rounds++;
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
