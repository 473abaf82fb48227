using System.Numerics;

namespace Kavora.Games.G001;

/// <summary>What plays on the cells of a reel set when pigs land and break, reel by reel from the top.</summary>
public sealed class PigCells
{
    private readonly int _rows;

    /// <param name="size">Of the symbols, as a part of what their pictures are drawn for.</param>
    public PigCells(ReelsView view, G001_SpriteStore store, float size = 1)
    {
        _rows = view.WinFrames[0].Length;
        var layer = view.NewLayer("pigs");
        int hidden = (view.Faces[0].Length - _rows) / 2;
        for (int reel = 0; reel < view.WinFrames.Length; reel++)
        {
            for (int row = 0; row < _rows; row++)
            {
                var cell = view.OnCell(layer, reel, row);
                objStopSymbol.Add(new SymbolFigure(new Node(cell, "landing") { Scale = new Vector2(size) }, view.Faces[reel][row + hidden].Content));
                vecPigAni.Add(new G001_PigAni(new Node(cell, "badge") { Scale = new Vector2(size) }, store));
            }
        }
    }

    public List<SymbolFigure> objStopSymbol { get; } = [];

    public List<G001_PigAni> vecPigAni { get; } = [];

    public int PlaceOf(int reel, int row) => reel * _rows + row;

    public void Init()
    {
        objStopSymbol.ForEach(figure => figure.Hide());
        vecPigAni.ForEach(pig => pig.Init());
    }
}
