namespace Kavora.Client;

/// <summary>The symbol that the server has for a cell of a grid; below zero for none.</summary>
public delegate Gs.ReelSymbol CellSource(int column, int row);
