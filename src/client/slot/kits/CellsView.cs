namespace Kavora.Client;

/// <summary>A board of cells that turn one by one. Each has the visible face last and those that come above it before.</summary>
public sealed record CellsView(Node Node, Node[][] Cells, FaceView[][][] Faces, SymbolSet Symbols, float FaceHeight);
