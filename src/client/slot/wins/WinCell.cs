using System.Numerics;

namespace Kavora.Client;

/// <summary>A lit cell in which the symbol itself moves, over the darkened reels.</summary>
public sealed class WinCell
{
    private const float Border = 42;
    private readonly Node _frame;
    private readonly Image? _border;
    private readonly Image _light;
    private readonly FaceView _face;
    private readonly SymbolSet _symbols;
    private readonly SymbolFigure _figure;

    /// <param name="frame">The light round the cell.</param>
    /// <param name="face">What the cell holds.</param>
    /// <param name="symbols">The pictures of the reels.</param>
    /// <param name="order">Among the winning symbols and the line, which has 0.</param>
    public WinCell(Node frame, FaceView face, SymbolSet symbols, int order = 1)
    {
        _frame = frame;
        _border = frame.Get<Image>();
        _face = face;
        _symbols = symbols;

        // Behind the frames of all cells, which take one draw command then.
        var light = new Node(frame, "light") { Order = -1 }.Fill();
        light.SizeDelta = new Vector2(-Border);
        _light = new Image(light, frame.World.Art.White) { Color = Color.Hex(0xC2379B, .5f) };
        _figure = new SymbolFigure(new Node(frame, "winner") { Order = order }, face.Content);
    }

    /// <param name="isAlive">Otherwise something else shows the symbol, and the cell is only framed.</param>
    /// <param name="isFramed">Otherwise the symbol moves alone.</param>
    public void Show(bool isAlive = true, bool isFramed = true)
    {
        _frame.Active = true;
        _border?.Enabled = isFramed;
        _light.Enabled = isAlive && isFramed;
        if (!isAlive)
        {
            return;
        }

        var picture = _face.Symbol.Picture;
        _figure.Node.Scale = _face.Symbol.Node.WorldScale / _frame.WorldScale / World.PixelsPerUnit;
        _figure.Take(picture, _symbols.MotionsOf(picture), _face.Value.Enabled ? _face.Value.Text : "");
        _figure.WriteLike(_face.Value);
        _figure.Play(SymbolMotions.Win);
    }

    /// <summary>Plays another motion of the symbol that is shown.</summary>
    public void Play(string motion) => _figure.Play(motion);

    /// <summary>Lets the symbol that is shown stand still.</summary>
    public void Stand() => _figure.Stand();

    public void Hide()
    {
        _figure.Hide();
        _frame.Active = false;
    }
}
