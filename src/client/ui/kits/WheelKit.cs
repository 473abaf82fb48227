using System.Numerics;

namespace Kavora.Client;

/// <summary>Wheels of fortune with any number of sectors.</summary>
public static class WheelKit
{
    /// <summary>From so many sectors on the words keep to the rim.</summary>
    private const int Many = 14;

    /// <summary>With fewer sectors the words stand upright.</summary>
    private const int Few = 6;

    private const float Whole = 480;
    private const float Disc = 196;

    private static readonly (Color Rim, Color Middle)[] Colours =
    [
        (Color.Hex(0xFF7BD0), Color.Hex(0x9A1478)),
        (Color.Hex(0xFFE98A), Color.Hex(0xE89400)),
        (Color.Hex(0x6FF5EC), Color.Hex(0x087B8C)),
        (Color.Hex(0xB98BFF), Color.Hex(0x4A149C)),
        (Color.Hex(0xFF9A80), Color.Hex(0xB8101A)),
        (Color.Hex(0xB7F766), Color.Hex(0x148A14)),
    ];

    /// <summary>The first word stands below the pointer; the others follow the clock.</summary>
    public static WheelView Wheel(Node on, float x, float y, float size, params string[] words) =>
        Painted(on, x, y, size, [.. words.Select((_, i) => ColourOf(i, words.Length))], words);

    /// <summary>A wheel in colours of its own, which may change while it stands.</summary>
    public static WheelView Painted(Node on, float x, float y, float size, IReadOnlyList<(Color Rim, Color Middle)> colours, string[] words)
    {
        float scale = size / Whole;
        var group = on.Box("wheel", x, y, size, size);
        var frame = group.Figure("kit/wheel", 0, 0, size);
        string[] replaced = ["segments", "depth", "bulbs", "hub"];
        foreach (var part in frame.Children.Where(part => replaced.Contains(part.Name)).ToArray())
        {
            part.DestroyNow();
        }

        var turns = group.Box("turns", (Whole / 2 - Disc) * scale, (Whole / 2 - Disc) * scale, 2 * Disc * scale, 2 * Disc * scale);
        _ = new SectorDisc(turns, colours);
        for (int i = 0; i < words.Length; i++)
        {
            AddSpoke(turns, (i + .5f) * 360 / words.Length, scale);
        }

        // All words come after all spokes, so that each kind is drawn in one command.
        Label[] labels = [.. words.Select((word, i) => AddWord(turns, word, i * 360f / words.Length, scale, words.Length))];
        var top = group.Figure("kit/wheel", 0, 0, size);
        string[] kept = ["bulbs", "hub"];
        foreach (var part in top.Children.Where(part => !kept.Contains(part.Name)).ToArray())
        {
            part.DestroyNow();
        }

        var pointer = group.Picture("kit/wheel-pointer", size / 2 - 34 * scale, -34 * scale, 68 * scale);
        return new WheelView(group, turns, pointer.Node, labels);
    }

    /// <summary>Spokes and empty words, which run from the hub to the rim, on a disc of this size.</summary>
    /// <param name="middle">How far the middle of each word stands from that of the wheel.</param>
    public static Label[] Words(Node disc, int count, float middle, Vector2 room, TextLook look)
    {
        float scale = disc.SizeDelta.X / (2 * Disc);
        for (int i = 0; i < count; i++)
        {
            AddSpoke(disc, (i + .5f) * 360 / count, scale);
        }

        return [.. Enumerable.Range(0, count).Select(i => Arm(disc, "word", i * 360f / count)).Select(arm =>
            count < Few ? AddAcross(arm, "", scale) : AddAlong(arm, "", middle, room, look))];
    }

    /// <summary>Lights the sector below the pointer and darkens all others; off at rest.</summary>
    /// <param name="count">More than one: also those before it.</param>
    public static Node Light(WheelView wheel, int count = 1)
    {
        var night = PanelKit.Dark.Fade(.72f);
        var light = new Node(wheel.Node, "light") { SizeDelta = wheel.Turns.SizeDelta, SiblingIndex = wheel.Turns.SiblingIndex + 1, Active = false };
        _ = new SectorDisc(light, [.. wheel.Words.Select((_, i) => i == 0 || i > wheel.Words.Length - count ? (Color.White.Fade(.2f), Color.White.Fade(0)) : (night, night))]);
        return light;
    }

    /// <summary>Neighbours never share a colour, also where the circle closes.</summary>
    private static (Color Rim, Color Middle) ColourOf(int index, int count) =>
        index == count - 1 && index % Colours.Length == 0 ? Colours[3] : Colours[index % Colours.Length];

    private static void AddSpoke(Node disc, float degrees, float scale)
    {
        var spoke = Arm(disc, "spoke", degrees);
        var line = new Image(new Node(spoke, "line"), disc.World.Art["kit/wheel-spoke"]);
        line.Node.SizeDelta = new(10 * scale, Disc * scale);
        line.Node.Position = new(0, Disc * scale / 2);
    }

    private static Label AddWord(Node disc, string word, float degrees, float scale, int count)
    {
        var arm = Arm(disc, word, degrees);
        if (count >= Many)
        {
            return AddAlong(arm, word, 134 * scale, new Vector2(100, Math.Max(40, 740f / count)) * scale, new TextLook(28 * scale, Edge: 5 * scale));
        }

        if (count < Few)
        {
            return AddAcross(arm, word, scale);
        }

        return AddAlong(arm, word, 124 * scale, new Vector2(118, Math.Min(60, 620f / count)) * scale, new TextLook(34 * scale, Edge: 6 * scale));
    }

    private static Label AddAcross(Node arm, string word, float scale) =>
        new(new Node(arm, "text") { Position = new(0, 126 * scale), SizeDelta = new Vector2(150, 80) * scale }, new TextLook(64 * scale, Edge: 10 * scale))
        {
            Text = word,
            FitWidth = -1,
            LeastScale = .4f,
        };

    private static Label AddAlong(Node arm, string word, float middle, Vector2 room, TextLook look) =>
        new(new Node(arm, "text") { Position = new(0, middle), Angle = 90, SizeDelta = room }, look) { Text = word, FitWidth = -1 };

    private static Node Arm(Node disc, string name, float degrees) => new(disc, name) { Angle = -degrees };
}
