using System.Numerics;

namespace Kavora.Client;

/// <summary>Lets the symbol that leaves a cell slide on out of it, with what was written on it: the cell's face itself goes back to the top at once.</summary>
public sealed class LeavingSymbol : Component
{
    private readonly FaceView _face;
    private readonly float _jump;
    private readonly float _faceHeight;
    private readonly Sprite _picture;
    private readonly Label _value;
    private Shown _lastShown;
    private float _lastHeight;

    /// <param name="face">What it follows.</param>
    /// <param name="jump">How far the face goes up.</param>
    /// <param name="faceHeight">How far a symbol slides until it has left the cell.</param>
    public LeavingSymbol(FaceView face, float jump, float faceHeight)
        : base(new Node(face.Node, "leaving"))
    {
        _face = face;
        _jump = jump;
        _faceHeight = faceHeight;
        _lastShown = Shown.By(face);
        _lastHeight = face.Node.LocalPosition.Y;

        // Where the face would be if it had not jumped.
        Node.LocalPosition = new Vector2(0, -jump);
        _picture = new Sprite(Node, face.Symbol.Picture) { Color = Color.Clear };
        _value = new Label(new Node(Node, "value") { Scale = face.Value.Node.Scale }, face.Value.Look) { FitWidth = -1, Color = Color.Clear };
        _picture.Inscription = _value;
    }

    protected override void OnLate()
    {
        _picture.IsFast = _face.Symbol.IsFast;
        float height = _face.Node.LocalPosition.Y;
        bool isInCell = height <= _jump && height > _jump - _faceHeight;
        if (!isInCell)
        {
            _picture.Color = _value.Color = Color.Clear;
        }
        else if (height > _lastHeight)
        {
            Take(_lastShown);
        }

        // Only from the lowest place does a face jump.
        if (height <= _faceHeight)
        {
            _lastShown = Shown.By(_face);
        }

        _lastHeight = height;
    }

    private void Take(in Shown shown)
    {
        (_picture.Picture, _picture.Color) = (shown.Picture, shown.Colour);
        (_value.Text, _value.Look, _value.Color) = (shown.Value, shown.Look, shown.Ink);
        (_value.Node.LocalPosition, _value.Node.SizeDelta) = (shown.Place, shown.Plate);
        Node.Scale = _face.Content.Scale;
    }

    private readonly record struct Shown(Picture Picture, Color Colour, string Value, TextLook Look, Color Ink, Vector2 Place, Vector2 Plate)
    {
        public static Shown By(FaceView face) => new(
            face.Symbol.Picture, face.Symbol.Color, face.Written, face.Value.Look, face.Value.Color, face.Value.Node.LocalPosition, face.Value.Node.SizeDelta);
    }
}
