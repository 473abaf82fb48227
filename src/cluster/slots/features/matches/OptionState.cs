namespace Kavora.Cluster;

/// <summary>What a machine whose free games are chosen remembers of a player.</summary>
internal sealed class OptionState : MatchState
{
    /// <summary>The choice, or the step that adds to it, while it waits for its request.</summary>
    public Gs.EnumGameType? Waiting { get; set; }

    /// <summary>The options of the free games under way; empty between free games.</summary>
    public List<FreeOption> Options { get; set; } = [];

    public int Chosen { get; set; }

    /// <summary>What follows the choice: the wheel for nothing, or the mega or the super step.</summary>
    public Gs.EnumGameType Power { get; set; }

    /// <summary>The average bet, when the meter has brought the step.</summary>
    public decimal? MeterBet { get; set; }

    /// <summary>A full meter is shown until its games are over.</summary>
    public int LightsShown { get; set; }
}
