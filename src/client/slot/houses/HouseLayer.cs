using System.Text.Json;

namespace Kavora.Client;

/// <summary>One piece of a feature's house; where it stands in a form of the screen, or null where that does not show it.</summary>
public sealed record HouseLayer(string Picture, string Order, string? Does, Rect? Wide, Rect? Upright)
{
    private const float BarTop = 604;

    public HouseLayer(JsonElement layer)
        : this(Text(layer, "file")!, Text(layer, "order")!, Text(layer, "does"), Box(layer, "wide"), Box(layer, "upright")) =>
        (Rows, IsHigh, IsForTall, Sky, Stays, IsLate, First) = (
            layer.TryGetProperty("rows", out var rows) ? rows.GetSingle() : 0,
            layer.TryGetProperty("high", out _),
            layer.TryGetProperty("tall", out var tall) ? tall.GetBoolean() : null,
            Box(layer, "sky"),
            Text(layer, "stays"),
            layer.TryGetProperty("late", out _) || Picture.Split('/')[^1].Contains("sign", StringComparison.Ordinal),
            layer.TryGetProperty("first", out var first) ? this with { Wide = Box(first, "wide"), Upright = Box(first, "upright") } : null);

    /// <summary>How far apart the rows are in which the piece stands again where the window shows more below it; 0 for none.</summary>
    public float Rows { get; }

    /// <summary>The piece is drawn out to the upper edge of a tall upright window.</summary>
    public bool IsHigh { get; }

    /// <summary>True for a piece that only windows taller than the form show, which have more sky; false for one that only all others show.</summary>
    public bool? IsForTall { get; }

    /// <summary>Where the piece stands in an upright window that has so much more sky than the form.</summary>
    public Rect? Sky { get; }

    /// <summary>What the piece stays with, as large as it is, where the land behind the reels grows with the window: "reels" or "jackpots".</summary>
    public string? Stays { get; }

    /// <summary>The piece is not there while the gate to the house is shut: a board would be empty, a figure comes by itself.</summary>
    public bool IsLate { get; }

    /// <summary>Where the piece stands as the feature begins, if that moves it later.</summary>
    public HouseLayer? First { get; }

    /// <summary>The piece grows with the land behind the reels.</summary>
    public bool IsOfLand => Order is "backdrop" or "back" && Stays is null;

    /// <summary>The piece reaches from side to side of the form, so that a longer window would show where it ends.</summary>
    public bool IsAcross(bool upright) => In(upright)?.W >= (upright ? 720 : 1280);

    /// <summary>The piece ends behind the lower bar, or with the form.</summary>
    public bool ReachesFoot(bool upright) => In(upright)?.Top >= (upright ? 1280 : BarTop);

    /// <summary>What the piece does where the window shows more than the form.</summary>
    public WindowFit Window { get; private init; }

    public bool IsSeen(bool upright) => In(upright) is not null;

    public Rect? In(bool upright) => upright ? Upright : Wide;

    /// <param name="moreSky">By how much the window is taller than the form.</param>
    public Rect? In(bool upright, float moreSky) => upright && moreSky >= Sky?.H ? Sky : In(upright);

    /// <summary>
    /// The piece in a house that covers the bars, too: the ground fills the window, and what stands at the form's lower edge stands at the
    /// window's, unless it stays with the reels.
    /// </summary>
    internal HouseLayer OverBars()
    {
        bool isAtFoot = Order != "back" && Stays is null && (Wide?.Top >= 680 || Upright?.Top >= 1240);
        return this with { Window = Order == "backdrop" ? WindowFit.Covers : isAtFoot ? WindowFit.Foot : WindowFit.None };
    }

    internal static Rect BoxOf(JsonElement box) => new(box[0].GetSingle(), box[1].GetSingle(), box[2].GetSingle(), box[3].GetSingle());

    private static string? Text(JsonElement layer, string key) => layer.TryGetProperty(key, out var text) ? text.GetString() : null;

    private static Rect? Box(JsonElement layer, string key) => layer.TryGetProperty(key, out var box) ? BoxOf(box) : null;
}
