namespace Kavora.Client;

/// <summary>The tokens of a jackpot reel: 0 is an empty place, then mini to grand.</summary>
public static class TokenKit
{
    public const float Width = 104;

    public static readonly string[] Names = ["none", "mini", "minor", "major", "grand"];

    private static readonly string[] Words = ["", "MINI", "MINOR", "MAJOR", "GRAND"];

    public static SymbolSet Tokens(World world) => new(
        [.. Names.Select(name => world.Art["slot-kit/token-" + name])],
        [.. Names.Select((_, i) => i == 0 ? default : new Rect(-40, -35, 80, 24))]);

    public static void ShowToken(this FaceView face, int token) => face.Show(token, Words[token]);

    /// <summary>A token alone, for panels and prizes.</summary>
    public static Image Token(Node on, int token, float x, float y, float width)
    {
        var image = on.Picture("slot-kit/token-" + Names[token], x, y, width);
        float scale = width / Width;
        if (token > 0)
        {
            image.Node.Text(Words[token], 52 * scale, 73 * scale, new TextLook(22 * scale, Edge: 4 * scale), fit: 74 * scale);
        }

        return image;
    }
}
