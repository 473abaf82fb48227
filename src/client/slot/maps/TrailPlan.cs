namespace Kavora.Client;

/// <summary>What a machine's map is made of. Pictures are the machine's own.</summary>
/// <param name="Buildings">The points with super free games, counted from 1; the last one ends the map.</param>
/// <param name="Treasure">The picture of all other points.</param>
public sealed record TrailPlan(string Title, string Marker, string Treasure, params (int Step, string Picture)[] Buildings)
{
    public int Points => Buildings[^1].Step;

    /// <summary>Below zero for a point that is none.</summary>
    public int BuildingAt(int step) => Array.FindIndex(Buildings, building => building.Step == step);

    public string PictureOf(int step) => BuildingAt(step) is >= 0 and var building ? Buildings[building].Picture : Treasure;
}
