using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// The place that a feature goes to, as its list tells it. While it stands, what belongs to the base game is gone, and all strips and
/// frames on the screen wear the feature's colours.
/// </summary>
public sealed partial class House : Component
{
    /// <summary>How far the frame of a house stands over that of the machine.</summary>
    private const float Overhang = 8;

    /// <summary>Upright.</summary>
    private const float BarTop = 972;

    /// <summary>What starts the respin, which is true of the base game alone.</summary>
    internal const string StartSign = "start-sign";

    private static readonly string[] OfBaseGame = ["scenery", "mascot", "chest", "map", "map-dark", StartSign];

    private readonly SlotStage _stage;
    private readonly string _group;
    private readonly HouseList _list;
    private readonly Color _shade;
    private readonly Node _behind;
    private readonly Node _before;
    private readonly List<Node> _hidden = [];
    private readonly HashSet<Node> _taken = [];
    private readonly List<Image> _dressed = [];
    private readonly List<FrameLights> _dark = [];
    private readonly List<LandingLight> _lights = [];
    private readonly List<(HouseLayer Layer, Node Node)> _pieces = [];

    /// <summary>Who shows its pictures: the place itself, and a passage.</summary>
    private int _callers;

    /// <summary>Where the pieces stand with the count of sets that they make room for.</summary>
    private readonly Dictionary<HouseLayer, HouseLayer> _fitted = [];

    private float _part;

    private House(SlotStage stage, string group, HouseList list)
        : base(new Node(list.HasBars ? stage.Behind : stage.Screen, group).Fill())
    {
        (_stage, _group, _list, _shade) = (stage, group, list, stage.View.Shade.Color);
        _behind = new Node(Node, "behind") { Active = false }.Fill();
        _before = new Node(list.HasBars ? stage.Before : Node, group) { Active = false }.Fill();
        Middle = new Node(_before, "middle").Fill();
        if (!list.HasBars)
        {
            // No bar holds it, so it stays in the middle of the window.
            Node.Window = WindowFit.Form;
        }

        Build(_behind, "place", "back");
        AddFloor(_behind);
        if (_list["wheel"] is not null)
        {
            WheelDress = new WheelDress(_list);
            WheelStand = WheelDress.Stand(Middle);
        }

        Build(_before, "host", "prop", "front");
        Node.OnForm(upright =>
        {
            HangOnReels(_behind, upright);
            CallPages();
        });
    }

    /// <summary>What its pictures are called before the slash.</summary>
    public string Group => _group;

    public HouseList List => _list;

    public SlotStage Stage => _stage;

    public Picture Frame => Own("frame", "slot-kit/reel-frame");

    public Picture Strip => Own("reel-strip", "slot-kit/reel-strip");

    public bool Stands => _behind.Active;

    public WheelDress? WheelDress { get; }

    /// <summary>The dress of a small wheel beside the reels of the base game.</summary>
    public WheelDress SmallWheel => new(_list, "beside");

    /// <summary>Who lives there, in both forms of the screen.</summary>
    public IEnumerable<Mascot> Hosts => _pieces.Where(piece => piece.Layer.Does == "lives").Select(piece => piece.Node.Find<Mascot>()!);

    /// <summary>Before the scenery, behind whoever sits round it.</summary>
    public Node Middle { get; }

    /// <summary>Where the wheel turns there.</summary>
    public Node? WheelStand { get; }

    /// <summary>Before all of it, for what the feature itself puts there.</summary>
    public Node Before => _before;

    /// <summary>Its pictures can be seen.</summary>
    public bool IsReady => World.Art.IsReady(_group);

    /// <summary>Null for a feature whose place nobody has drawn.</summary>
    public static House? Of(SlotStage stage, string feature)
    {
        string group = $"{stage.Theme.Game}-{feature}";
        return stage.Screen.World.Art.Facts(group).List is { } list ? new House(stage, group, new HouseList(list)) : null;
    }

    /// <summary>A painted sign, for live text.</summary>
    public Node Sign(string name = "sign") => Piece(name) ?? throw new ArgumentException($"{_group} has no {name}", nameof(name));

    /// <summary>A group at one of the places that the list names, before all pieces or on one of the layers.</summary>
    public Node GroupAt(string name, Node? on = null) =>
        new Node(on ?? _before, name).Stands(_list.Spot(name, upright: false), _list.Spot(name, upright: true));

    /// <summary>Brings its pictures into memory.</summary>
    public void Call()
    {
        _callers++;
        CallPages();
    }

    /// <summary>They may go once all who called them have said so.</summary>
    public void Dismiss()
    {
        if (--_callers == 0)
        {
            World.Art.Rest(_group);
        }
    }

    public void PutUp()
    {
        Call();
        _behind.Active = _before.Active = true;

        // Looked up late: a machine adds boards and figures of its own after the stage.
        HideBaseGame();
        TakeAlong();
        Dress();
        _stage.View.Shade.Color = _list.Colour("dark", _shade).Fade(_shade.A);
    }

    public void TakeDown()
    {
        _behind.Active = _before.Active = false;
        _hidden.ForEach(static node => node.Visible = true);
        _dressed.ForEach(static image => (image.Override, image.Overhang) = (null, 0));
        _dark.ForEach(static lights => lights.Enabled = true);
        _hidden.Clear();
        _dressed.Clear();
        _dark.Clear();
        PlaceTaken();
        _stage.View.Shade.Color = _shade;
        Dismiss();
    }

    /// <summary>It has no place here and only rests: what the feature needs stands in the place itself. A map may have come to light again.</summary>
    public bool IsAtRest(Node node) => _hidden.Exists(hidden => !hidden.Visible && node.IsBelow(hidden));

    public Node? Piece(string name) => _before.Children.Concat(_behind.Children).FirstOrDefault(piece => piece.Name == name);

    /// <summary>All that have been painted with one of these pictures, as a form of the screen shows them.</summary>
    public IEnumerable<Node> Pieces(bool upright, params string[] names) =>
        from piece in _pieces
        where piece.Layer.IsSeen(upright) && names.Contains(piece.Node.Name)
        select piece.Node;

    /// <summary>The pieces make room for so many sets of reels, and new ones are dressed.</summary>
    public void Fit(int sets)
    {
        if (Stands)
        {
            Dress();
        }

        foreach (var layer in _list.Layers)
        {
            _fitted[layer] = _list.With(sets, layer);
        }

        GoTo(1);
    }

    /// <summary>The pieces are on their way from their own places to those that <see cref="Fit"/> gave them, at 1.</summary>
    public void GoTo(float part)
    {
        _part = part;
        bool isUpright = World.Screen.Upright;
        foreach (var (layer, node) in _pieces)
        {
            Stand(node, layer, isUpright);
        }
    }

    /// <summary>Something has landed on the reels.</summary>
    public void Answer() => _lights.ForEach(static light => light.Flare());

    /// <summary>Over the bars each layer knows itself what it does in the window.</summary>
    private void HangOnReels(Node land, bool isUpright)
    {
        if (_list.HasBars)
        {
            SceneryKit.HangOnReels(land, FloorTop, isUpright);
        }
    }

    private void CallPages()
    {
        if (_callers > 0)
        {
            World.Art.Wake(_group, World.Screen.Upright);
        }
    }

    /// <summary>Upright. Reels that can grow leave room above them, and some places have none of it before the lower bar.</summary>
    private float FloorTop => _list.OwnFloor ?? Math.Min(BarTop, Math.Max(_stage.View.Upright.Top, _list.Ground ?? 0));

    private bool HasOwnFrame => World.Art.Has($"{_group}/frame");

    private void Stand(Node piece, HouseLayer layer, bool isUpright)
    {
        HouseKit.Stand(piece, layer, _fitted.GetValueOrDefault(layer, layer), _part, isUpright);
        if (layer is { Stays: { } with, Order: "place" or "back" })
        {
            Hold(piece, with == "jackpots", isUpright);
        }
        else if (layer.Stays == "jackpots")
        {
            // What stands before the reels does not grow, and only upright the jackpots stand against the top bar.
            piece.Window = isUpright ? WindowFit.Top : layer.Window;
        }
    }

    /// <summary>What lies behind the reels grows about it, which is counted from the top left corner.</summary>
    private Vector2 MiddleOfLand(bool isUpright) => isUpright ? new Vector2(360, FloorTop) : new Vector2(640, 360);

    /// <summary>Undoes what <see cref="HangOnReels"/> does to one piece.</summary>
    private void Hold(Node piece, bool belowJackpots, bool isUpright)
    {
        var screen = World.Screen;
        var middle = MiddleOfLand(isUpright) * new Vector2(1, -1);
        float up = belowJackpots ? 2 * screen.Beyond.Y : 0;
        piece.Position = middle + (piece.Position - middle + new Vector2(0, up)) / screen.Cover;
        piece.Scale /= screen.Cover;
    }

    private void Build(Node on, params string[] orders)
    {
        var layers = _list.Layers.Where(layer => orders.Contains(layer.Order));
        foreach (var (layer, node) in HouseKit.Build(on, layers, moves: true, () => _stage.View.Lights.Fast, Stand))
        {
            _pieces.Add((layer, node));
            if (layer.Does == "answers")
            {
                _lights.Add(new LandingLight(node, () => _stage.View.Lights.Fast));
            }
        }
    }

    /// <summary>Upright, the reels stand on ground of their own colour.</summary>
    private void AddFloor(Node on)
    {
        if (_list.Ground is null)
        {
            return;
        }

        var floor = new Node(on, "floor").At(0, FloorTop, 720, 1280 - FloorTop);
        var ground = _list.Colour("reelEnds", Color.Hex(0x140B3A));
        var cloth = new FloorCloth(_stage.Theme, _list.Colour("reelMiddle", _stage.Theme.Colour("reelMiddle", 0x4A2E96)), ground);
        _ = new Image(floor, World.Art.White) { Color = ground, Painter = cloth };
        on.OnForm(upright => floor.Active = upright);
        if (_list["wheel"] is not null)
        {
            // No reels stand there, but a wheel before the whole place.
            floor.SiblingIndex = 0;
        }
    }

    private void HideBaseGame()
    {
        string[] names = [.. OfBaseGame, .. _list.Hides];
        Node?[] reels = _list.HasReels ? [] : [_stage.View.Node, _stage.Beside];
        var gone = _stage.BesideReels.Where(node => names.Contains(node.Name)).Concat(reels.OfType<Node>());

        // What lies in a hidden group stays as it is, so that it comes along if the feature shows the group again.
        foreach (var node in gone.Where(node => node.Visible && !_hidden.Exists(node.IsBelow)))
        {
            node.Visible = false;
            _hidden.Add(node);
        }
    }

    private void TakeAlong()
    {
        foreach (string name in _list.Takes)
        {
            var thing = _stage.BesideReels.First(node => node.Name == name);
            if (_taken.Add(thing))
            {
                thing.OnForm(upright => Take(thing, upright));
            }
        }

        PlaceTaken();
    }

    private void Take(Node thing, bool upright)
    {
        if (Stands)
        {
            thing.Put(_list.Taken(thing, upright));
        }
    }

    /// <summary>Where they stand at home, and then here if the place stands.</summary>
    private void PlaceTaken() => _taken.SelectMany(thing => thing.Components.OfType<FormSwitch>()).ToList().ForEach(form => form.Again());

    /// <summary>The machine's piece where the place has none.</summary>
    private Picture Own(string name, string piece) => World.Art[World.Art.Has($"{_group}/{name}") ? $"{_group}/{name}" : _stage.Theme.Piece(piece)];

    private void Dress()
    {
        var (frame, strip) = (_stage.Theme.Piece("slot-kit/reel-frame"), _stage.Theme.Piece("slot-kit/reel-strip"));
        foreach (var image in _stage.Screen.FindAll<Image>().Where(image => image.Override is null))
        {
            if (image.Picture.Name == frame && HasOwnFrame)
            {
                (image.Override, image.Overhang) = (Frame, Overhang);
                _dark.AddRange(image.Node.FindAll<FrameLights>().Where(lights => lights.Enabled));
                _dressed.Add(image);
            }
            else if (image.Picture.Name == strip)
            {
                image.Override = Strip;
                _dressed.Add(image);
            }
            else if (_list.Dress.GetValueOrDefault(image.Picture.Name) is { } dress)
            {
                image.Override = World.Art[dress];
                _dressed.Add(image);
            }
        }

        _dark.ForEach(static lights => lights.Enabled = false);
    }
}
