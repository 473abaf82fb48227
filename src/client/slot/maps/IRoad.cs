namespace Kavora.Client;

/// <summary>What a meter and its map read of a machine's record.</summary>
public interface IRoad
{
    MapPlan Plan { get; }

    Gs.Progress Progress { get; }

    /// <summary>How many points are behind the player.</summary>
    int MapStep { get; }

    /// <summary>The point of the feature under way. A server may be back at the start already when that is the last one.</summary>
    int NewPoint => MapStep == 0 ? Plan.Points : MapStep;
}
