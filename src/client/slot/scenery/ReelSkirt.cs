using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// The cloth that hangs from wide reels where a squarer window shows more below them: pleats in the colour of the frame, over them bows with a
/// golden hem, tassels between these, and the machine's seal in the middle.
/// </summary>
internal sealed class ReelSkirt(SlotTheme theme) : IPainter
{
    /// <summary>What the reels' frame and the lower bar hide of it.</summary>
    private const float Hidden = 12;

    private const float BowWidth = 180;
    private const float Pleats = 3;
    private const float SealPart = .9f;
    private const float LargestSeal = 122;

    /// <summary>How large the machine's seal is at least. Shorter cloth has none: nobody would know the symbol on it.</summary>
    private const float SmallestSeal = 80;

    private const float EmblemPart = .7f;
    private const float EdgeWidth = 4;

    /// <summary>Room in which everything hangs in full size.</summary>
    private const float FullHeight = 128;

    private static readonly Color Outline = Color.Hex(TextLook.Plum);
    private static readonly Color Shadow = Color.Hex(0x0B0424);

    private readonly World _world = theme.World;
    private readonly Color _cloth = theme.Colour("enamelMiddle", 0x4A1E8A).Toward(theme.Colour("enamelLight", 0x8A45E0), .2f);
    private readonly Picture _pleat = Piece(theme, "pleat");
    private readonly Picture _bow = Piece(theme, "swag");
    private readonly Picture _tassel = Piece(theme, "tassel");
    private readonly Picture _seal = theme.World.Art[theme.Piece("slot-kit/gate-seal")];
    private readonly Picture _emblem = theme.Seal(null);

    public bool Draw(Pen pen, Picture picture, in Rect box, uint tint)
    {
        // The land grows, the reels above it do not.
        float scale = 1 / _world.Screen.Cover;
        float top = box.Top - Hidden * scale;
        float seen = box.H - 2 * Hidden * scale;
        float size = Math.Min(scale, seen / FullHeight);
        uint plain = pen.Tint(Color.White);

        int bows = Math.Max(1, 2 * (int)MathF.Round((box.W / (BowWidth * scale) - 1) / 2) + 1);
        float width = box.W / bows;
        float pleat = width / Pleats;
        pen.Quad(picture, box, pen.Tint(_cloth));
        for (int i = 0; i < bows * Pleats; i++)
        {
            pen.Quad(_pleat, new(box.X + i * pleat, box.Y, pleat, box.H), plain);
        }

        Shade(pen, picture, box with { Y = top - seen * .55f, H = box.Top - top + seen * .55f }, .62f, 0);
        Shade(pen, picture, box with { H = seen * .45f }, 0, .6f);
        for (int i = 0; i < bows; i++)
        {
            float height = _bow.Height * size;
            pen.Quad(_bow, new(box.X + i * width, top - height, width, height), plain);
        }

        float edge = EdgeWidth * scale;
        pen.Quad(picture, box with { W = edge }, pen.Tint(Outline));
        pen.Quad(picture, box with { X = box.Right - edge, W = edge }, pen.Tint(Outline));
        for (int i = 0; i <= bows; i++)
        {
            float inward = i == 0 ? 16 * scale : i == bows ? -16 * scale : 0;
            Put(_tassel, new(box.X + i * width + inward, top + 6 * scale - _tassel.Height * size / 2), size);
        }

        float seal = Math.Min(SealPart * seen, LargestSeal * scale);
        if (seal < SmallestSeal * scale)
        {
            return true;
        }

        var middle = new Vector2(box.CenterX, top - seen / 2);
        Put(_seal, middle, seal / _seal.Height);
        Put(_emblem, middle, EmblemPart * seal / Math.Max(_emblem.Width, _emblem.Height));
        return true;

        void Put(Picture what, Vector2 at, float by) =>
            pen.Quad(what, new(at.X - what.Width * by / 2, at.Y - what.Height * by / 2, what.Width * by, what.Height * by), plain);
    }

    private static Picture Piece(SlotTheme theme, string name) => theme.World.Art[theme.Piece("slot-kit/skirt-" + name)];

    private static void Shade(Pen pen, Picture white, in Rect box, float top, float foot) =>
        pen.Quad(white, box, pen.Tint(Shadow.Fade(top)), pen.Tint(Shadow.Fade(foot)));
}
