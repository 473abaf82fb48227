using System.Numerics;
using Kavora.Host;
using SkiaSharp;

namespace Kavora.Play;

/// <summary>Tells what a player can find to press: nothing opaque lies over its middle.</summary>
public sealed class Sight
{
    /// <summary>A button of which less shines through cannot be made out.</summary>
    private const float Least = .1f;

    private const int PagesKept = 16;

    private readonly DrawList _over = new();
    private readonly Dictionary<PicturePage, SKBitmap> _pages = [];
    private Dictionary<Button, Vector2> _covered = [];

    /// <param name="button">One that is in reach: whatever lies over it lets the press through.</param>
    public bool Sees(Button button)
    {
        var order = button.World.Order;
        var box = order.OnScreen(button.Node);
        var (x, y) = (box.CenterX, box.CenterY);
        order.ListOver(button.Node, x, y, _over);
        float left = 1;
        foreach (var (state, first, count) in _over.Commands)
        {
            for (int quad = first; quad < first + count && state.Blend == Blend.Alpha; quad++)
            {
                var corner = _over.Vertices.Slice(4 * quad, 4);
                left *= 1 - Math.Max(Opacity(corner[0], corner[1], corner[2]), Opacity(corner[0], corner[2], corner[3]));
            }

            float Opacity(in Vertex a, in Vertex b, in Vertex c)
            {
                float whole = Area(b.X - a.X, b.Y - a.Y, c.X - a.X, c.Y - a.Y);
                float toB = Area(x - a.X, y - a.Y, c.X - a.X, c.Y - a.Y) / whole;
                float toC = Area(b.X - a.X, b.Y - a.Y, x - a.X, y - a.Y) / whole;
                if (!(toB >= 0 && toC >= 0 && toB + toC <= 1))
                {
                    return 0;
                }

                var (u, v) = (a.U + toB * (b.U - a.U) + toC * (c.U - a.U), a.V + toB * (b.V - a.V) + toC * (c.V - a.V));
                return (a.Color >> 24) / 255f * Alpha(button.World.Art, state.Texture, u, v);
            }
        }

        return left > Least;
    }

    /// <summary>Told of what lies covered each time that something else is pressed; finds what has lain so before, at the same place.</summary>
    public Button? FindLost(IEnumerable<Button> covered)
    {
        var before = _covered;
        _covered = covered.ToDictionary(button => button, button => button.Node.WorldPosition);
        return _covered.FirstOrDefault(now => before.TryGetValue(now.Key, out var place) && place == now.Value).Key;
    }

    private static float Area(float ax, float ay, float bx, float by) => ax * by - bx * ay;

    /// <summary>Letters and what came from outside are on none of the baked pages, and cover nothing.</summary>
    private float Alpha(Art art, int texture, float u, float v)
    {
        if (texture == art.White.Page.Texture || art.PageOf(texture) is not { } page)
        {
            return texture == art.White.Page.Texture ? 1 : 0;
        }

        if (!_pages.TryGetValue(page, out var pixels))
        {
            if (_pages.Count == PagesKept)
            {
                _pages.Clear();
            }

            using var encoded = page.OpenHalf?.Invoke() ?? page.Open();
            _pages[page] = pixels = SKBitmap.Decode(encoded);
        }

        return pixels.GetPixel((int)(u * pixels.Width), (int)(v * pixels.Height)).Alpha / 255f;
    }
}
