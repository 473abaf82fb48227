using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// What turning reels look like beyond their way: smeared at full speed, in pictures that the bake makes and without numbers; sharp and squashed
/// from the foot when they land.
/// </summary>
public static class ReelFeel
{
    private const float SquashTime = .15f;

    /// <summary>The part of their full speed above which symbols are seen smeared.</summary>
    private const float Fast = .54f;

    /// <summary>Parts of a face's height a step for which symbols are smeared; what is faster is drawn out, too.</summary>
    private const float SmearedFor = .28f;

    private const float LongestDrawn = 1.3f;

    private static readonly Vector2 Squashed = new(.08f, -.1f);

    /// <param name="faces">Of a reel that turns.</param>
    /// <param name="data">The reel's settings.</param>
    /// <param name="distance">The reel's present step.</param>
    public static void Turn<TFace>(List<TFace> faces, ReelData data, float distance)
        where TFace : ReelFace
    {
        bool isFast = distance > Fast * data.m_fLoopDistanceNormal;
        float drawn = isFast ? Math.Clamp(distance / data.m_fReelFaceHeight / SmearedFor, 1, LongestDrawn) : 1;
        foreach (var face in faces)
        {
            face.IsFast = isFast;
            face.m_spSymbol.Node.Stretch = new Vector2(1, drawn);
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

            face.IsFast = false;
            var symbol = face.m_spSymbol;
            symbol.Node.Stretch = Vector2.One + Squashed * part;
            symbol.Node.Shift = new Vector2(0, symbol.Bounds.H * symbol.Node.Scale.Y * Squashed.Y / 2 * part);
        }
    }
}
