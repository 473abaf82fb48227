using System.Numerics;
using System.Text.Json;

namespace Kavora.Client;

/// <summary>
/// How a feature's house dresses its wheel: rim, hub, pointer and what else turns, the colours of the sectors, and where it stands. The
/// list measures everything on a wheel of 480, or on the window of one that is seen from its edge.
/// </summary>
public sealed class WheelDress
{
    private const float Whole = 480;
    private const float Disc = 196;
    private const float LargestWord = 34;

    private readonly HouseList _list;
    private readonly string _key;
    private readonly JsonElement _wheel;
    private readonly Vector2 _size;
    private readonly (Color Rim, Color Middle)[] _colours;

    /// <param name="key">Where the list has the wheel; "beside" is a small one that belongs to the base game.</param>
    public WheelDress(HouseList list, string key = "wheel")
    {
        (_list, _key, _wheel) = (list, key, list[key]!.Value);
        var window = list.Wheel("wide", key);
        IsRound = _wheel.TryGetProperty("sectors", out _);
        _size = IsRound ? new Vector2(Whole) : new Vector2(window.W, window.H);
        _colours = list["colours"]!.Value.TryGetProperty("segments", out var segments)
            ? [.. segments.EnumerateArray().Select(pair => (HouseList.ColourOf(pair[0]), HouseList.ColourOf(pair[1])))]
            : [];
    }

    /// <summary>The wheel is seen from the front, not from its edge.</summary>
    public bool IsRound { get; }

    public int Sectors => _wheel.GetProperty("sectors").GetInt32();

    public (Color Rim, Color Middle) ColourOf(int sector) => _colours[sector % _colours.Length];

    /// <summary>A group where the house has its wheel, in the measures of the list.</summary>
    public Node Stand(Node on) => new Node(on, "wheel-stand").Stands(PlaceIn("wide"), PlaceIn("upright"));

    /// <param name="colours">Those of the list, if not others, which may change while the wheel stands.</param>
    public WheelView Build(Node on, float size, IReadOnlyList<(Color Rim, Color Middle)>? colours = null)
    {
        colours ??= [.. Enumerable.Range(0, Sectors).Select(ColourOf)];
        var wheel = new Node(on, "wheel").Put(new Place(0, 0, Whole, Whole, size / Whole));
        var turns = AddTurns(wheel);
        Add(wheel, turns, "back");
        _ = new SectorDisc(new Node(turns, "sectors").Fill(), colours);
        var (middle, room) = Words();
        var words = WheelKit.Words(turns, colours.Count, middle, room, new TextLook(Math.Min(LargestWord, .62f * room.Y), Edge: 5));
        Add(wheel, turns, "rim");
        Add(wheel, turns, "hub");
        return new WheelView(wheel, turns, Add(wheel, turns, "pointer")!, words);
    }

    /// <summary>Where the wheel's sectors, or its faces, are seen.</summary>
    public Rect Opening(string form)
    {
        var box = _list.Wheel(form, _key);
        float rim = IsRound ? (Whole / 2 - Disc) * box.W / Whole : 0;
        return new Rect(box.X + rim, box.Y + rim, box.W - 2 * rim, box.H - 2 * rim);
    }

    /// <summary>Adds what stands round the opening, for a picture in which the wheel itself is hidden.</summary>
    public void BuildRim(Node on)
    {
        var stand = Stand(on);
        var turns = AddTurns(stand);
        string[] pieces = ["back", "rim", "hub", "pointer"];
        Array.ForEach(pieces, piece => Add(stand, turns, piece));
    }

    /// <summary>Adds the window in which the faces of a wheel pass that is seen from its edge, behind the frame.</summary>
    /// <param name="stand">Where the wheel stands.</param>
    public Node BuildWindow(Node stand)
    {
        var window = new Node(stand, "window").Fill();
        _ = new RectMask(window);
        string[] pieces = ["rim", "hub", "pointer"];
        Array.ForEach(pieces, piece => Add(stand, stand, piece));
        return window;
    }

    /// <summary>Adds the button on the hub.</summary>
    /// <param name="wheel">As large as the wheel.</param>
    public Button AddButton(Node wheel, Action? press = null)
    {
        float size = _wheel.GetProperty("button").GetSingle() * wheel.SizeDelta.X / Whole;
        float corner = (wheel.SizeDelta.X - size) / 2;
        var button = ButtonKit.Round(wheel, "slot-kit/spin", corner, corner, size, press, carriesOn: true);
        button.Node.Name = "wheel-spin";
        button.Node.Text("", size / 2, .7f * size, new TextLook(.19f * size, Edge: .038f * size), fit: .59f * size).Says("slot_spin");
        return button;
    }

    private static Node AddTurns(Node wheel) => wheel.Box("turns", Whole / 2 - Disc, Whole / 2 - Disc, 2 * Disc, 2 * Disc);

    private Place PlaceIn(string form)
    {
        var box = _list.Wheel(form, _key);
        return new Place(box.X, box.Y, _size.X, _size.Y, box.W / _size.X);
    }

    private (float Middle, Vector2 Room) Words()
    {
        var (words, room) = (_wheel.GetProperty("words"), _wheel.GetProperty("words").GetProperty("room"));
        return (words.GetProperty("middle").GetSingle(), new(room[0].GetSingle(), room[1].GetSingle()));
    }

    private Node? Add(Node wheel, Node turns, string name)
    {
        if (!_wheel.TryGetProperty(name, out var piece))
        {
            return null;
        }

        var at = HouseLayer.BoxOf(piece.GetProperty("on"));
        bool isTurning = piece.TryGetProperty("turns", out _);
        float corner = isTurning ? Whole / 2 - Disc : 0;
        var node = (isTurning ? turns : wheel).Picture(piece.GetProperty("file").GetString()!, at.X - corner, at.Y - corner, at.W, at.H).Node;
        if (piece.TryGetProperty("mirrored", out _))
        {
            wheel.Picture(piece.GetProperty("file").GetString()!, _size.X - at.X - at.W, at.Y, at.W, at.H).Node.Scale = new Vector2(-1, 1);
        }

        if (piece.TryGetProperty("swings", out var about))
        {
            node.TurnAbout(about[0].GetSingle() - at.X, about[1].GetSingle() - at.Y);
        }

        return node;
    }
}
