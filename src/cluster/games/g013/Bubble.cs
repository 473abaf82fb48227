namespace Kavora.Cluster.G013;

/// <summary>A square of cells over the reels, placed by its upper left one. Rows count from far above the reels.</summary>
internal sealed record Bubble(int Number, int X, int Y, int Size, int Image, decimal Odds)
{
    public bool Covers(int x, int y) => x >= X && x < X + Size && y >= Y && y < Y + Size;
}
