using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// A cell's face goes back to the top as soon as it leaves its place of rest. What it showed slides on out of the cell here, with what was
/// written on it.
/// </summary>
public sealed class LeavingSymbol : Component
{
    private readonly FaceView _face;
    private readonly float _turn;
    private readonly float _row;
    private readonly Sprite _picture;
    private readonly Label _value;
    private Shown _shown;
    private float _height;

    /// <param name="face">What it follows.</param>
    /// <param name="turn">How far a face jumps up.</param>
    /// <param name="row">The height of a face.</param>
    public LeavingSymbol(FaceView face, float turn, float row)
        : base(new Node(face.Node, "leaving"))
    {
        _face = face;
        _turn = turn;
        _row = row;
        _shown = Shown.By(face);
        _height = face.Node.LocalPosition.Y;
        Node.LocalPosition = new Vector2(0, -turn);
        _picture = new Sprite(Node, face.Symbol.Picture) { Color = Color.Clear };
        _value = new Label(new Node(Node, "value") { Scale = face.Value.Node.Scale }, face.Value.Look) { FitWidth = -1, Color = Color.Clear };
    }

    protected override void OnLate()
    {
        float height = _face.Node.LocalPosition.Y;
        float below = height - _turn;
        if (below > 0 || below <= -_row)
        {
            _picture.Color = _value.Color = Color.Clear;
        }
        else if (height > _height)
        {
            (_picture.Picture, _picture.Color) = (_shown.Picture, _shown.Colour);
            (_value.Text, _value.Look, _value.Color) = (_shown.Value, _shown.Look, _shown.Ink);
            (_value.Node.LocalPosition, _value.Node.SizeDelta) = (_shown.Place, _shown.Plate);
            Node.Scale = _face.Content.Scale;
        }

        // Only from the lowest row does a face go back to the top.
        if (height <= _row)
        {
            _shown = Shown.By(_face);
        }

        _height = height;
    }

    private readonly record struct Shown(Picture Picture, Color Colour, string Value, TextLook Look, Color Ink, Vector2 Place, Vector2 Plate)
    {
        public static Shown By(FaceView face) => new(
            face.Symbol.Shown, face.Symbol.Color, face.Written, face.Value.Look, face.Value.Color, face.Value.Node.LocalPosition, face.Value.Node.SizeDelta);
    }
}
