using Kavora.Host;

namespace Kavora.Client;

/// <summary>Lets single symbols of the reels move in their cells, for example when they land.</summary>
public sealed class CellFigures
{
    private readonly ReelsView _view;
    private readonly SymbolFigure[][] _figures;
    private readonly int _above;

    public CellFigures(ReelsView view)
    {
        _view = view;
        var layer = view.NewLayer("figures");
        _above = (view.Faces[0].Length - view.WinFrames[0].Length + 1) / 2;
        _figures = [.. view.WinFrames.Select((frames, reel) => frames.Select((_, row) =>
            new SymbolFigure(new Node(view.OnCell(layer, reel, row), "figure"), view.Faces[reel][row + _above].Content)).ToArray())];
    }

    /// <summary>The middle of a visible cell.</summary>
    public Node PlaceOf(int reel, int row) => _figures[reel][row].Node.Parent!;

    public void Play(int reel, int row, string motion) => Take(reel, row).Play(motion);

    /// <summary>The symbol stands still again when the motion is over.</summary>
    public void PlayOnce(int reel, int row, string motion) => Take(reel, row).PlayOnce(motion);

    public void Stop()
    {
        foreach (var figure in _figures.SelectMany(reel => reel))
        {
            figure.Hide();
        }
    }

    private SymbolFigure Take(int reel, int row)
    {
        var face = _view.Faces[reel][row + _above];
        var picture = face.Symbol.Picture;
        var figure = _figures[reel][row];
        figure.Take(picture, _view.Symbols.MotionsOf(picture), face.Value.Enabled ? face.Value.Text : "");
        return figure;
    }
}
