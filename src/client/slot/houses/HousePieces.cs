using System.Text.Json;

namespace Kavora.Client;

/// <summary>The things that a player picks in a feature's house: how large they are and where they lie.</summary>
public sealed class HousePieces(JsonElement pieces)
{
    /// <summary>How far below its middle a piece shows what it has hidden.</summary>
    public float Drop => pieces.TryGetProperty("drop", out var drop) ? drop.GetSingle() : 0;

    /// <summary>The boxes of the things in a form of the screen.</summary>
    public IReadOnlyList<Rect> In(string form)
    {
        var (size, at) = (pieces.GetProperty(form).GetProperty("size"), pieces.GetProperty(form).GetProperty("at"));
        return [.. at.EnumerateArray().Select(corner => new Rect(corner[0].GetSingle(), corner[1].GetSingle(), size[0].GetSingle(), size[1].GetSingle()))];
    }

    /// <summary>A node for one of the things, in the size of the wide form, which the upright one scales.</summary>
    public Node Place(Node on, int piece)
    {
        var (wide, upright) = (In("wide")[piece], In("upright")[piece]);
        return new Node(on, "piece").Stands(
            new Place(wide.CenterX, wide.CenterY, 0, 0),
            new Place(upright.CenterX, upright.CenterY, 0, 0, upright.W / wide.W));
    }
}
