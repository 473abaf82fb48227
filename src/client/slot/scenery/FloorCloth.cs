namespace Kavora.Client;

/// <summary>What the upright reels stand on is plain, and they hide it. Squarer windows show it on both sides of them, or below the wide ones: there it is cloth in folds.</summary>
internal sealed class FloorCloth(SlotTheme theme, Color reels, Color ground) : IPainter
{
    private const int Folds = 15;
    private const float ShadeAbove = .35f;
    private const float ShadeBelow = .75f;

    private readonly World _world = theme.World;
    private readonly Picture _fold = theme.World.Art[theme.Piece("slot-kit/skirt-pleat")];

    private readonly Color _top = GateDress.Bright(reels).Toward(ground, ShadeAbove);
    private readonly Color _foot = GateDress.Bright(reels).Toward(ground, ShadeBelow);

    public bool Draw(Pen pen, Picture picture, in Rect box, uint tint)
    {
        if (_world.Screen.Upright && _world.Screen.Beyond.X == 0)
        {
            return false;
        }

        pen.Quad(picture, box, pen.Tint(_top), pen.Tint(_foot));
        uint plain = pen.Tint(Color.White);
        float width = box.W / Folds;
        for (int i = 0; i < Folds; i++)
        {
            pen.Quad(_fold, new(box.X + i * width, box.Y, width, box.H), plain);
        }

        return true;
    }
}
