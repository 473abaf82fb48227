using System.Numerics;

namespace Kavora.Client;

/// <summary>What turning reels look like beyond their way: drawn out at full speed, squashed from the foot when they land.</summary>
public static class ReelFeel
{
    private const float SquashTime = .15f;

    private static readonly Vector2 Drawn = new(.97f, 1.09f);
    private static readonly Vector2 Squashed = new(.08f, -.1f);

    public static void Rush<TFace>(List<TFace> faces)
        where TFace : ReelFace
    {
        foreach (var face in faces)
        {
            face.m_spSymbol.Node.Stretch = Drawn;
        }
    }

    public static void Land<TFace>(Component reel, List<TFace> faces)
        where TFace : ReelFace
    {
        Squash(faces, 1);
        float left = 1;
        reel.World.Tweens.To(() => left, value => Squash(faces, left = value), 0, SquashTime, reel).Eased(Ease.OutBack);
    }

    public static void Rest<TFace>(Component reel, List<TFace> faces)
        where TFace : ReelFace
    {
        reel.World.Tweens.Kill(reel);
        Squash(faces, 0);
    }

    private static void Squash<TFace>(List<TFace> faces, float part)
        where TFace : ReelFace
    {
        foreach (var face in faces)
        {
            if (!face.Exists())
            {
                continue;
            }

            var symbol = face.m_spSymbol;
            symbol.Node.Stretch = Vector2.One + Squashed * part;
            symbol.Node.Shift = new Vector2(0, symbol.Bounds.H * symbol.Node.Scale.Y * Squashed.Y / 2 * part);
        }
    }
}
