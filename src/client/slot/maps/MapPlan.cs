namespace Kavora.Client;

/// <summary>What a machine's map is made of. Points count from 1; pictures are the machine's own.</summary>
/// <param name="Title">Its key.</param>
/// <param name="Treasure">Stands for all points without a building.</param>
/// <param name="Buildings">The points with the greater feature; the last one ends the map.</param>
/// <example><code>new MapPlan("g007_map", "treasury-closed", (2, "building-1"), (7, "building-2"))</code></example>
public sealed record MapPlan(string Title, string Treasure, params (int Step, string Picture)[] Buildings)
{
    public int Points => Buildings[^1].Step;

    /// <summary>Which building stands on a point, from 0; below zero for a treasure.</summary>
    public int BuildingAt(int step) => Array.FindIndex(Buildings, building => building.Step == step);

    public bool IsBuilding(int step) => BuildingAt(step) >= 0;

    /// <summary>The building at or ahead of a point, from 0.</summary>
    public int StretchOf(int step) => Buildings.Count(building => building.Step < step);

    /// <summary>The point of the building before a stretch; 0 for the first.</summary>
    public int StartOf(int stretch) => stretch == 0 ? 0 : Buildings[stretch - 1].Step;

    public int TreasuresOf(int stretch) => Buildings[stretch].Step - StartOf(stretch) - 1;

    public string PictureOf(int step) => IsBuilding(step) ? Buildings[BuildingAt(step)].Picture : Treasure;
}
