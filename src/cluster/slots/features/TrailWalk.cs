namespace Kavora.Cluster;

/// <summary>A player's meter and his place on the map that it leads along.</summary>
internal sealed class TrailWalk
{
    public int Meter { get; set; }

    /// <summary>The point that was reached last; 0 before the first.</summary>
    public int Step { get; set; }

    /// <summary>The meter was filled and its step is not taken yet.</summary>
    public bool IsStepDue { get; set; }

    /// <summary>The bets since the last building.</summary>
    public BetAverage Bets { get; set; } = new();

    public static DrawInfo[] Draws { get; } =
    [
        new("meter", "1 fills the meter"),
        new("step", "the point of the map where the player stands, from 0"),
    ];

    /// <summary>Counts what a spin has shown, if its bet is high enough. A meter that waits for its step takes nothing.</summary>
    /// <param name="usual">What fills the meter, but for the first steps.</param>
    public void Fill(Round round, int symbols, int usual)
    {
        int full = round.NextStep(usual);
        Step = round.Draws.Forced("step") ?? Step;
        bool isForced = round.Draws.Happens("meter", oneIn: 0);
        if (round.Bet < round.FeatureBet || IsStepDue)
        {
            return;
        }

        Bets.Add(round.Bet);
        Meter = Math.Max(Meter, isForced ? full : Math.Min(full, Meter + symbols));
        IsStepDue = Meter >= full;
    }

    public void TakeStep(Round round, int usual)
    {
        IsStepDue = false;
        Meter = round.TakeStep(Meter, usual);
        Step++;
    }

    /// <summary>A building has been played; after the last one the map starts over.</summary>
    public void LeaveBuilding(int points)
    {
        Bets = new BetAverage();
        Step %= points;
    }
}
