namespace Kavora.Games.G031;

/// <summary>For scripts, through the hub: how the grids turn.</summary>
public partial class G031_Voltaris
{
    /// <summary>How the cells of all five grids turn.</summary>
    internal ReelData Settings { get => grids[0].Manager.Settings; set => Array.ForEach(grids, grid => grid.Manager.Settings = value); }
}
