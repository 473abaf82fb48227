namespace Kavora.Client;

/// <summary>A row whose reels are columns of cells.</summary>
public interface IReelGrid : IReelRow
{
    /// <summary>The symbols that may stand on a cell for which the server has none.</summary>
    Range Fillers { get; set; }

    /// <summary>The cells of a column, from the top.</summary>
    IReadOnlyList<ReelBase> Column(int column);
}
