/*
 * Draws one map point as a picture with rays and a word, and switches between its unreached,
 * finished and current looks through Show, which sets just the picture's tint and whether the rays
 * are active.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>A point of a <see cref="Trail"/>: dull until it is reached, and with a word below it.</summary>
public sealed class TrailPoint : IMapPointBase
{
    private readonly Image _picture;
    private readonly Image _light;
    private readonly Color _unreached;

    public TrailPoint(Node content, Picture picture, Vector2 place, bool isBuilding)
        : base(content.Box("point", place.X, place.Y, 0, 0))
    {
        float size = isBuilding ? 190 : 96;
        // A building is untinted even before it is reached, so its unreached and finished looks
        // are the same; other points change from this tint to white.
        _unreached = isBuilding ? Color.White : Color.Hex(0x8C7CB8);
        _light = EffectKit.Rays(Node, 0, isBuilding ? -30 : 0, size * 2.6f, .8f);
        // Subtracting the size from 52 puts the lower edge at 52 for both sizes: 190 spans -138 to
        // 52, 96 spans -44 to 52.
        _picture = new FittedImage(Node.Box("picture", -size / 2, 52 - size, size, size), picture);
        Word = Node.Text("", 0, 76, new TextLook(30, Face.Gold, 6), fit: 160);
    }

    public Label Word { get; }

    public override void SetInit() => Show(_unreached, false);

    public override void SetFinish() => Show(Color.White, false);

    public void SetCurrent() => Show(Color.White, true);

    /// <summary>
    /// Leaves the point in its current look; the bump moves the picture's node alone, not the word
    /// or the rays.
    /// </summary>
    public override void ShowAnimation()
    {
        SetCurrent();
        _picture.Node.Bump(1.5f, .6f);
    }

    private void Show(Color colour, bool shines)
    {
        _picture.Color = colour;
        _light.Node.Active = shines;
    }
}
