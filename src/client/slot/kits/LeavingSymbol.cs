using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// A cell's face goes back to the top as soon as it leaves its place of rest. What it showed slides on out of the cell here.
/// </summary>
public sealed class LeavingSymbol : Component
{
    private readonly FaceView _face;
    private readonly float _turn;
    private readonly float _row;
    private readonly Sprite _picture;
    private Picture _shown;
    private Color _colour;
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
        _shown = face.Symbol.Picture;
        _height = face.Node.LocalPosition.Y;
        Node.LocalPosition = new Vector2(0, -turn);
        _picture = new Sprite(Node, _shown) { Enabled = false };
    }

    protected override void OnLate()
    {
        float height = _face.Node.LocalPosition.Y;
        if (height > _height)
        {
            _picture.Picture = _shown;
            _picture.Color = _colour;
        }

        float below = height - _turn;
        _picture.Enabled = below <= 0 && below > -_row;
        Node.Scale = _face.Content.Scale;
        _shown = _face.Symbol.Shown;
        _colour = _face.Symbol.Color;
        _height = height;
    }
}
