namespace Kavora.Client;

/// <summary>A board of cells that turn one by one. Each has the visible face last and those that come above it before.</summary>
public sealed record CellsView(Node Node, Node[][] Cells, FaceView[][][] Faces, SymbolSet Symbols, float FaceHeight)
{
    /// <summary>The colour of strips during a respin.</summary>
    public static readonly Color Grey = Color.Hex(0x8C9690);

    /// <summary>The colour of symbols that are no coins, or no longer any, during a respin.</summary>
    public static readonly Color Pale = Color.Hex(0x6E6488);

    public void GreyOut()
    {
        foreach (var cell in Cells.SelectMany(column => column))
        {
            cell.Get<Image>()!.Color = Grey;
        }
    }
}
