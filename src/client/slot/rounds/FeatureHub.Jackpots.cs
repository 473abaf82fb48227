namespace Kavora.Client;

/// <summary>What the features of a round do to the jackpot bars.</summary>
public abstract partial class FeatureHub
{
    /// <summary>How servers and scripts name the jackpots, and their numbers where there are four.</summary>
    public const string JPTYPE_NULLJP = "NullJP";
    public const string JPTYPE_MINI = "MINI";
    public const string JPTYPE_MINOR = "MINOR";
    public const string JPTYPE_MAJOR = "MAJOR";
    public const string JPTYPE_GRAND = "GRAND";
    public const int JP_NULL_ID = 0;
    public const int JP_MINI_ID = 1;
    public const int JP_MINOR_ID = 2;
    public const int JP_MAJOR_ID = 3;
    public const int JP_GRAND_ID = 4;

    /// <summary>Holds the jackpot bars or lets them go on. What a round's jackpots pay is fixed with its paid spin, so they stand until it is over.</summary>
    public void HoldJackpots(bool areHeld)
    {
        foreach (var bar in (gameJpManager?.list_JpNumAni ?? []).Concat(featureJpManager?.list_JpNumAni ?? []))
        {
            bar.IsHeld = areHeld;
        }
    }

    /// <summary>Pays a coin of a jackpot: the first one what the bar shows, each further one the least that the jackpot pays.</summary>
    /// <param name="won">What the respin's coins have won before.</param>
    public decimal WinJackpot(int jackpot, ISet<int> won)
    {
        decimal prize = Data.PrizeOf(jackpot, isFirst: won.Add(jackpot));
        gameJpManager?.ComeDownTo(jackpot, prize);
        return prize;
    }

    /// <summary>Lets the jackpots go on after a respin, those that were won from their start.</summary>
    public void RestartJackpots(IEnumerable<int> won)
    {
        if (gameJpManager.Exists())
        {
            gameJpManager.Enabled = true;
            won.ToList().ForEach(gameJpManager.SetJpNumByType);
        }
    }

    /// <summary>Lets the jackpots stand on what they will pay during a respin.</summary>
    public void FreezeJackpots()
    {
        if (gameJpManager.Exists())
        {
            FreezeJackpots(Data.vecVoltarisRandJp);
        }
    }
}
