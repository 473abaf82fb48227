namespace Kavora.Client;

/// <summary>
/// The reels hold their breath while one is held back: all others lie in the dark, and only the symbols that wait for a further one of
/// their kind shine out of it.
/// </summary>
/// <param name="node">Over the strips, under the lights round a held reel.</param>
public sealed class HeldBreath(Node node, ReelsView view) : Visual(node)
{
    private const float Falls = .3f;
    private const float Lifts = .2f;

    private readonly float[] _dark = new float[view.Reels.Length];

    /// <summary>Some of a reel lies in the dark.</summary>
    public bool IsOver(int reel) => _dark[reel] > 0;

    /// <param name="isHeld">Some symbols wait, and a reel is held back for them.</param>
    public void Follow(bool isHeld)
    {
        for (int reel = 0; reel < _dark.Length; reel++)
        {
            bool isDark = isHeld && !view.FocusFrames[reel].Active;
            _dark[reel] = Math.Clamp(_dark[reel] + World.Delta * (isDark ? 1 / Falls : -1 / Lifts), 0, 1);
        }
    }

    public override void Draw(Pen pen)
    {
        var form = World.Screen.Upright ? view.Upright : view.Wide;
        var (sheet, color) = (Node.Box, view.Shade.Color);
        for (int reel = 0; reel < _dark.Length; reel++)
        {
            if (IsOver(reel))
            {
                float x = sheet.X + reel * (form.CellWidth + form.Gap);
                pen.Quad(World.Art.White, new Rect(x, sheet.Y, form.CellWidth, sheet.H), pen.Tint(color.Fade(_dark[reel])));
            }
        }
    }
}
