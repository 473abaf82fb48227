/*
 * Draws one leaf of a gate as a row of equal cloth folds with a hem along the foot. GateLeaves
 * scales the node's width to open and shut it. Draw reads that scale anew and keeps no state, so
 * the slant of the cloth depends on nothing but how far the leaf is shut.
 */
namespace Kavora.Client;

/// <summary>Cloth in folds with a golden hem. Its foot follows its top when it is drawn aside.</summary>
internal sealed class Curtain(Node node, GateDress dress) : Visual(node)
{
    private const float FoldWidth = 64;
    private const float HemHeight = .78f;
    private const float Lag = .3f;

    private readonly Picture _fold = dress.Piece("fold");
    private readonly Picture _hem = dress.Piece("hem");

    public override void Draw(Pen pen)
    {
        var box = Node.Box;
        // Whole folds fill the width: 300 units give 5 folds of 60.
        int folds = (int)MathF.Round(box.W / FoldWidth);
        float width = box.W / folds;
        // Makes up for part of the node's scale: at .25 this is about 1.52, so the foot still
        // shows .38 of its width.
        float foot = MathF.Pow(Node.Stretch.X, -Lag);
        float hem = HemHeight * width;
        // The slanting side's width at the hem's upper edge, so that hem and cloth share one
        // outline.
        float aboveHem = foot + (1 - foot) * hem / box.H;
        uint cloth = pen.Tint(dress.Enamel);
        uint plain = pen.Tint(Color.White);
        for (int i = 0; i < folds; i++)
        {
            var (left, right) = (box.X + i * width, box.X + (i + 1) * width);
            Put(World.Art.White, cloth, box.Top, 1, box.Y, foot);
            Put(_fold, plain, box.Top, 1, box.Y, foot);
            Put(_hem, plain, box.Y + hem, aboveHem, box.Y, foot);

            void Put(Picture picture, uint tint, float top, float wideAtTop, float low, float wideAtFoot) => pen.Shape(
                picture.Page.Texture,
                new(left * wideAtTop, top, picture.U0, picture.V0, tint),
                new(right * wideAtTop, top, picture.U1, picture.V0, tint),
                new(right * wideAtFoot, low, picture.U1, picture.V1, tint),
                new(left * wideAtFoot, low, picture.U0, picture.V1, tint));
        }
    }
}
