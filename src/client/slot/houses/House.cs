namespace Kavora.Client;

/// <summary>
/// The house that a feature goes to, as its list tells it. While it stands, what belongs to the base game is gone, and all strips and
/// frames on the screen wear the feature's colours.
/// </summary>
public sealed partial class House : Component
{
    /// <summary>How far the frame of a house stands over that of the machine.</summary>
    private const float Overhang = 8;

    /// <summary>Name of the sign that tells what starts the respin, which is true of the base game alone.</summary>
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

    /// <summary>How many show the house's pictures: the house itself, and a passage.</summary>
    private int _callers;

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

        Build(_behind, "backdrop", "back");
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

    /// <summary>The group of the house's pictures: what their names have before the slash.</summary>
    public string Group => _group;

    public HouseList List => _list;

    public SlotStage Stage => _stage;

    public Picture Frame => Own("frame", "slot-kit/reel-frame");

    public Picture Strip => Own("reel-strip", "slot-kit/reel-strip");

    public bool Stands => _behind.Active;

    public WheelDress? WheelDress { get; }

    /// <summary>The dress of a small wheel beside the reels of the base game.</summary>
    public WheelDress SmallWheel => new(_list, "beside");

    /// <summary>The figures that live in the house, in both forms of the screen.</summary>
    public IEnumerable<Mascot> Hosts => _pieces.Where(piece => piece.Layer.Does == "lives").Select(piece => piece.Node.Find<Mascot>()!);

    /// <summary>A layer before the scenery, behind the figures that sit round it.</summary>
    public Node Middle { get; }

    /// <summary>Where the house's wheel turns; null in a house without one.</summary>
    public Node? WheelStand { get; }

    /// <summary>A layer before the whole house, for what the feature itself puts there.</summary>
    public Node Before => _before;

    /// <summary>The house's pictures can be seen.</summary>
    public bool IsReady => World.Art.IsReady(_group);

    /// <summary>The house that a feature goes to; null where nobody has drawn one.</summary>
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

    /// <summary>Brings the house's pictures into memory.</summary>
    public void Wake()
    {
        _callers++;
        CallPages();
    }

    /// <summary>The house's pictures may leave the memory, once for each time that they were woken.</summary>
    public void Rest()
    {
        if (--_callers == 0)
        {
            World.Art.Rest(_group);
        }
    }

    public void PutUp()
    {
        Wake();
        _behind.Active = _before.Active = true;
        ShowSign(true);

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
        Rest();
    }

    /// <summary>The house has hidden an object of the base game, which only rests meanwhile. A map may have come to light again.</summary>
    public bool IsAtRest(Node node) => _hidden.Exists(hidden => !hidden.Visible && node.IsBelow(hidden));

    private void CallPages()
    {
        if (_callers > 0)
        {
            World.Art.Wake(_group, World.Screen.Upright);
        }
    }

    private bool HasOwnFrame => World.Art.Has($"{_group}/frame");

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

    /// <summary>Puts what the feature takes along where it stands at home, and then into the house if that stands.</summary>
    private void PlaceTaken() => _taken.SelectMany(thing => thing.Components.OfType<FormSwitch>()).ToList().ForEach(form => form.Again());

    /// <summary>A picture of the house, or the machine's piece where the house has none.</summary>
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
