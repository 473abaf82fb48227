using System.Globalization;
using System.Numerics;
using System.Text.Json;

namespace Kavora.Client;

/// <summary>What the list of a feature's house says. Its keys stand in the art guide.</summary>
public sealed class HouseList
{
    /// <summary>How thick the frame round a board is.</summary>
    private const float Border = 16;

    private readonly JsonElement _list;

    public HouseList(string json)
    {
        using var document = JsonDocument.Parse(json);
        _list = document.RootElement.Clone();
        Layers = [.. Items("layers").Select(layer => new HouseLayer(layer)).Select(layer => HasBars ? layer : layer.OverBars())];
        Dress = this["dress"]?.EnumerateObject().ToDictionary(piece => piece.Name, piece => piece.Value.GetString()!) ?? [];
    }

    public IReadOnlyList<HouseLayer> Layers { get; }

    /// <summary>Names of objects that are hidden in the house.</summary>
    public IEnumerable<string> Hides => Items("hides").Select(name => name.GetString()!);

    /// <summary>Names of objects that come along from the base game, since the feature plays with them.</summary>
    public IEnumerable<string> Takes => this["takes"]?.EnumerateObject().Select(thing => thing.Name) ?? [];

    /// <summary>The jackpots stand in the house as they do at home, so that they stay in sight before the gate.</summary>
    public bool KeepsJackpots(bool upright) => !Hides.Contains("jackpots") && this["jackpots"] switch
    {
        null => true,
        { ValueKind: JsonValueKind.String } form => form.GetString() == (upright ? "upright" : "wide"),
        _ => false,
    };

    /// <summary>What pictures of the machine are replaced by while the house stands.</summary>
    public IReadOnlyDictionary<string, string> Dress { get; }

    /// <summary>Jackpots and bars are seen in the house, too.</summary>
    public bool HasBars => this["topBar"] is not { ValueKind: JsonValueKind.False };

    /// <summary>What is heard on the way into the house and home: the machine's sounds by name, each so many seconds after the gate begins to move.</summary>
    public IEnumerable<(float After, string Sound)> Heard => Sounds("heard") ?? [];

    /// <summary>What is heard on the way home; null where that sounds like the way in.</summary>
    public IEnumerable<(float After, string Sound)>? HeardHome => Sounds("heardHome");

    /// <summary>The time that the way into the house takes.</summary>
    public WayTime Lasts => Time("lasts") ?? new WayTime(WayIn.Usual);

    /// <summary>The time that the way home takes: as long as the way in where the list does not say otherwise.</summary>
    public WayTime LastsHome => Time("lastsHome") ?? Lasts;

    /// <summary>From where what carries the feature arrives: pixels to the right and up.</summary>
    public Vector2 Comes => this["comes"] is { } way ? new Vector2(way[0].GetSingle(), way[1].GetSingle()) : Vector2.Zero;

    /// <summary>Reels stand in the house. Otherwise the feature itself puts something between its pieces.</summary>
    public bool HasReels => this["wheel"] is null && this["places"] is null;

    /// <summary>What the player picks there; none in most houses.</summary>
    public HousePieces? Pieces => this["pieces"] is { } pieces ? new HousePieces(pieces) : null;

    /// <summary>The height at which the ground of the upright form begins if the list names it.</summary>
    public float? OwnFloor => this["floor"]?.GetSingle();

    /// <summary>The height at which the ground of the upright form begins if the list does not name it; none where no reels stand on it.</summary>
    public float? Ground => this["reels"] switch
    {
        { ValueKind: JsonValueKind.Array } => null,
        { } reels when reels.TryGetProperty("upright", out var boards) => HouseLayer.BoxOf(boards[0]).Y - Border,
        _ => 0,
    };

    /// <summary>What the pieces of an order that the machine puts up itself do where the window shows more than the form.</summary>
    public WindowFit FitOf(string order) =>
        this["fits"] is { } fits && fits.TryGetProperty(order, out var fit) ? Enum.Parse<WindowFit>(fit.GetString()!, ignoreCase: true) : WindowFit.None;

    /// <summary>What the list says under a key that only some houses have; null where it says nothing.</summary>
    public JsonElement? this[string key] => _list.TryGetProperty(key, out var value) ? value : null;

    public Color Colour(string role, Color otherwise) =>
        this["colours"] is { } colours && colours.TryGetProperty(role, out var colour) ? ColourOf(colour) : otherwise;

    internal static Color ColourOf(JsonElement colour) => Color.Hex(Convert.ToUInt32(colour.GetString()![1..], 16));

    /// <summary>The kind of gate that leads to the house.</summary>
    public string? Gate => this["gate"]?.GetString();

    /// <summary>What a gate has to cover where the feature's boards do not stand where the base game's reels do.</summary>
    public Rect? Doorway(string form)
    {
        if (this["doorway"] is { } whole)
        {
            return HouseLayer.BoxOf(whole.GetProperty(form));
        }

        var boxes = Pieces is { } pieces ? [.. pieces.In(form)] : Boards(form);
        return boxes.Length == 0 ? null : boxes.Aggregate(static (all, box) => all.With(box));
    }

    /// <summary>What a gate has to cover before so many sets of reels; null where the list names no other doorway for them.</summary>
    public Rect? Doorway(string form, int sets) =>
        CountOf(sets) is { } count && count.TryGetProperty("doorway", out var doorway) ? HouseLayer.BoxOf(doorway.GetProperty(form)) : null;

    public bool HasRoundDoorway => this["doorway"] is { } whole && whole.TryGetProperty("round", out _);

    /// <summary>One frame stands round all boards.</summary>
    public bool HasFrame => this["reels"] is not { ValueKind: JsonValueKind.Array } && Boards("wide").Length < 2;

    /// <summary>Where the feature's boards stand; none are listed where they stand as the base game's reels do.</summary>
    public Rect[] Boards(string form) => this["reels"] switch
    {
        { ValueKind: JsonValueKind.Object } reels when reels.TryGetProperty(form, out var boards) =>
            [.. boards.EnumerateArray().Select(HouseLayer.BoxOf).Where(box => box.W > Border)],
        _ => [],
    };

    /// <summary>A piece as it stands with so many sets of reels.</summary>
    public HouseLayer With(int sets, HouseLayer layer)
    {
        if (CountOf(sets) is not { } count)
        {
            return layer;
        }

        string file = layer.Picture[(layer.Picture.LastIndexOf('/') + 1)..] + ".svg";
        return layer with { Wide = In("wide", layer.Wide), Upright = In("upright", layer.Upright) };

        Rect? In(string form, Rect? otherwise) => !count.TryGetProperty(form, out var boxes) || !boxes.TryGetProperty(file, out var box) ? otherwise
            : box.ValueKind == JsonValueKind.Null ? null : HouseLayer.BoxOf(box);
    }

    /// <summary>The box of a wheel: a square, unless the wheel is seen from its edge.</summary>
    internal Rect Wheel(string form, string wheel = "wheel")
    {
        var box = this[wheel]!.Value.GetProperty(form);
        var (x, y, width) = (box[0].GetSingle(), box[1].GetSingle(), box[2].GetSingle());
        return new Rect(x, y, width, box.GetArrayLength() > 3 ? box[3].GetSingle() : width);
    }

    /// <summary>Where the feature itself puts something into the house: a row of numbers for each.</summary>
    public float[][] Spots(string name, bool upright)
    {
        var rows = this["places"]!.Value.GetProperty(name).GetProperty(upright ? "upright" : "wide");
        return rows[0].ValueKind == JsonValueKind.Array ? [.. rows.EnumerateArray().Select(Numbers)] : [Numbers(rows)];
    }

    /// <summary>Where the feature itself puts one thing into the house: a box, or a point with the scale of what stands there.</summary>
    public Place Spot(string name, bool upright) => PlaceOf(Spots(name, upright)[0]);

    /// <summary>Where the house has an object that comes along from the base game, as large as it is.</summary>
    public Place Taken(Node thing, bool upright) =>
        PlaceOf(Numbers(this["takes"]!.Value.GetProperty(thing.Name).GetProperty(upright ? "upright" : "wide"))) with
        {
            Width = thing.SizeDelta.X,
            Height = thing.SizeDelta.Y,
        };

    private JsonElement? CountOf(int sets) =>
        this["sets"] is { } counts && counts.TryGetProperty(sets.ToString(CultureInfo.InvariantCulture), out var count) ? count : null;

    private IEnumerable<(float After, string Sound)>? Sounds(string key) =>
        this[key]?.EnumerateArray().Select(static sound => (sound[0].GetSingle(), sound[1].GetString()!));

    private WayTime? Time(string key) => this[key] is not { } time ? null : Numbers(time) is [var change, var end] ? new WayTime(change, end) : new WayTime(time[0].GetSingle());

    private static Place PlaceOf(float[] numbers) => numbers switch
    {
        [var x, var y] => new(x, y, 0, 0),
        [var x, var y, var scale] => new(x, y, 0, 0, scale),
        [var x, var y, var width, var height] => new(x, y, width, height),
        _ => default,
    };

    private static float[] Numbers(JsonElement row) => [.. row.EnumerateArray().Select(number => number.GetSingle())];

    private IEnumerable<JsonElement> Items(string key) => this[key] is { ValueKind: JsonValueKind.Array } items ? items.EnumerateArray() : [];
}
