/*
 * Lays a tinted panel and a copy of a reel face's symbol and value over a cell. The constructor
 * builds these once; each Show copies the face anew, since it may carry another symbol by then,
 * and starts the hop. Hide switches off the frame with all that hangs below it.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>A lit cell with a copy of its symbol, which hops over the darkened reels.</summary>
public sealed class WinCell
{
    private const float Hop = 1.12f;
    private const float HopTime = .22f;
    private const float Border = 42;
    private const int AboveLine = 1;

    private readonly Node _frame;
    private readonly FaceView _face;
    private readonly Sprite _symbol;
    private readonly Label _value;

    public WinCell(Node frame, FaceView face)
    {
        _frame = frame;
        _face = face;
        var light = new Node(frame, "light").Fill();
        light.SizeDelta = new Vector2(-Border);
        _ = new Image(light, frame.World.Art.White) { Color = Color.Hex(0xC2379B, .5f) };
        _symbol = new Sprite(new Node(frame, "winner") { Order = AboveLine }, face.Symbol.Picture);
        _value = new Label(new Node(_symbol.Node, "value"), face.Value.Look) { FitWidth = -1 };
    }

    public void Show()
    {
        _frame.Active = true;
        _symbol.Picture = _face.Symbol.Picture;
        // Keeps the copy as large as the symbol on the reels, though the parents differ: world
        // scales of 2 and .5 give 4.
        var scale = _face.Symbol.Node.WorldScale / _frame.WorldScale;
        _symbol.Node.Scale = scale;
        CopyValue();
        var tweens = _frame.World.Tweens;
        // A hop left from an earlier Show would go on changing the stretch, so it ends before the
        // reset.
        tweens.Kill(_symbol.Node);
        _symbol.Node.Stretch = Vector2.One;
        tweens.Stretch(_symbol.Node, new Vector2(Hop), HopTime).Eased(Ease.InOut).Loops(4, true);
    }

    public void Hide() => _frame.Active = false;

    private void CopyValue()
    {
        var value = _face.Value;
        _value.Node.Active = value.Node.IsShown && value.Enabled;
        if (_value.Node.Active)
        {
            _value.Look = value.Look;
            _value.Text = value.Text;
            _value.Node.SizeDelta = value.Node.SizeDelta;
            _value.Node.Scale = value.Node.Scale;
            _value.Node.LocalPosition = value.Node.LocalPosition;
        }
    }
}
