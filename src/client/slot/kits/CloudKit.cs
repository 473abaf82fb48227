using System.Numerics;

namespace Kavora.Client;

/// <summary>A curtain of pictures that comes from both sides and leaves again, each time its object is switched on.</summary>
public static class CloudKit
{
    private const float Width = 900;

    /// <param name="on">The whole screen.</param>
    /// <param name="picture">What the curtain is made of.</param>
    /// <param name="closes">Seconds until the screen is covered.</param>
    /// <param name="opens">When it begins to open.</param>
    /// <param name="ends">When it has gone.</param>
    public static Node Cover(Node on, string picture, float closes, float opens, float ends)
    {
        var cover = new Node(on, "clouds") { Active = false }.Fill();
        var tracks = new List<Track>();
        for (int i = 0; i < 10; i++)
        {
            bool isLeft = i % 2 == 0;
            string name = "cloud" + i.ToString(System.Globalization.CultureInfo.InvariantCulture);
            var cloud = cover.Picture(picture, 0, 0, Width).Node;
            cloud.Name = name;
            cloud.Position = Vector2.Zero;
            cloud.AnchorMin = cloud.AnchorMax = new Vector2(.5f);
            cloud.OnForm(upright => cloud.Position = new Vector2((isLeft ? -1 : 1) * (upright ? 180 : 380), (2 - i / 2) * (upright ? 290 : 170)));
            float away = isLeft ? -1400 : 1400;
            float late = i / 2 % 2 * .12f * closes;
            tracks.Add(new Track(name, Moves.X, (0, away), (late, away), (closes, 0, Ease.Out), (opens, 0), (ends, away, Ease.In)));
        }

        _ = new Animator(cover, new ClipSet("clouds", new Clip("cross", ends, false, [.. tracks])), "cross");
        return cover;
    }
}
