using System.Numerics;

namespace Kavora.Client;

/// <summary>The two leaves of a gate in a doorway, and how they open: each kind in its own way.</summary>
internal sealed class GateLeaves
{
    private const string Disc = "kit/disc";

    private readonly bool _rises;
    private readonly List<Node> _leaves = [];

    /// <summary>What cuts the leaves of a round doorway.</summary>
    private readonly List<Image> _shapes = [];

    /// <summary>A frame that comes and goes with the leaves where their doorway has none.</summary>
    private readonly Node? _frame;

    private float _height;

    public GateLeaves(Node on, House house, GateDress dress)
    {
        (Node, HasMeshes) = (new Node(on, "leaves").Fill(), house.List.Gate == "bars");
        _rises = house.List.Gate is "shutter" or "bars";
        AddLeaf("left", 0);
        AddLeaf("right", 1);
        if (house.IsFrameOfGate)
        {
            house.AddFrame(_frame = new Node(Node, "own-frame").Fill());
        }

        void AddLeaf(string name, int side)
        {
            var leaf = new Node(Node, name + "-leaf");
            leaf.OnForm(isUpright => _height = leaf.Put(new Place(house.Doorway(isUpright))).SizeDelta.Y);
            _leaves.Add(leaf);
            if (house.IsRound)
            {
                _ = new ShapeMask(leaf);
                _shapes.Add(new Image(leaf, on.World.Art[Disc]) { Fill = .5f, FillFrom = side == 0 ? FillKind.FromLeft : FillKind.FromRight });
            }

            var half = new Node(leaf, "half") { AnchorMin = new Vector2(side / 2f, 0), AnchorMax = new Vector2((side + 1) / 2f, 1) };
            if (_rises)
            {
                _ = new RectMask(half);
            }

            _ = new Image(new Node(half, name + "-ground").Fill(), on.World.Art.White) { Color = dress.Dark };
            var flood = new Node(half, name + "-flood").Fill();
            _ = HasMeshes ? new GateGlow(flood, dress, side) : (Image)new GateFlood(flood, dress, side);

            // It swings about its outer edge, or is drawn there.
            AddCover(house.List.Gate, new Node(half, name + "-cover") { Pivot = new Vector2(side, .5f) }.Fill(), dress, side);
            _ = new Image(new Node(half, name + "-dusk").Fill(), on.World.Art.White) { Color = dress.Dark };
        }
    }

    public Node Node { get; }

    /// <summary>What lies behind the leaves is seen while they are shut.</summary>
    public bool HasMeshes { get; }

    /// <summary>Puts the leaves before these reels or, without any, into their doorway.</summary>
    public void StandBefore(Node? reels)
    {
        Cut(Node.World.Art[Disc], hasFrame: true);
        foreach (var leaf in _leaves)
        {
            leaf.Components.OfType<FormSwitch>().ToList().ForEach(static form => form.Again());
            if (reels is not null)
            {
                var (box, room) = (reels.Box, Node.Box);
                var from = Node.ToLocal(reels.ToWorld(new Vector2(box.X, box.Top)));
                var to = Node.ToLocal(reels.ToWorld(new Vector2(box.Right, box.Y)));
                leaf.Put(new Place(from.X - room.X, room.Top - from.Y, to.X - from.X, from.Y - to.Y));
                _height = from.Y - to.Y;
            }
        }
    }

    /// <summary>Puts the leaves before the reels of the base game, which have their own frame.</summary>
    /// <param name="reels">From the screen's top left.</param>
    public void StandBefore(Rect reels)
    {
        Cut(Node.World.Art.White, hasFrame: false);
        _leaves.ForEach(leaf => leaf.Put(new Place(reels)));
        _height = reels.H;
    }

    /// <param name="points">How far they are shut, from 0 to 1.</param>
    public IEnumerable<Track> Shut(params KeyPoint[] points) =>
        _rises ? Both("cover", Moves.Y, [.. points.Select(point => point with { Value = (1 - point.Value) * _height })]) : Both("cover", Moves.ScaleX, points);

    /// <summary>Fades the frame round the leaves, where the house has nothing of its own there.</summary>
    public IEnumerable<Track> Frame(params KeyPoint[] points) => _frame is not null ? [new("own-frame", Moves.Alpha, points)] : [];

    /// <summary>Fades the dark behind the leaves, which hides what is there.</summary>
    public static IEnumerable<Track> Ground(params KeyPoint[] points) => Both("ground", Moves.Alpha, points);

    /// <summary>Fades the light behind the leaves.</summary>
    public static IEnumerable<Track> Flood(params KeyPoint[] points) => Both("flood", Moves.Alpha, points);

    /// <summary>Fades the dark before the leaves.</summary>
    public static IEnumerable<Track> Dusk(params KeyPoint[] points) => Both("dusk", Moves.Alpha, points);

    private void Cut(Picture shape, bool hasFrame)
    {
        _shapes.ForEach(leaf => leaf.Picture = shape);
        _frame?.Visible = hasFrame;
    }

    private static Track[] Both(string name, Moves moves, KeyPoint[] points) => [new("left-" + name, moves, points), new("right-" + name, moves, points)];

    private static Component AddCover(string? kind, Node cover, GateDress dress, int side) => kind switch
    {
        "curtain" => new Curtain(cover, dress),
        "shutter" => new Shutter(cover, dress, side),
        "bars" => new Portcullis(cover, dress),
        _ => new Door(cover, dress, side),
    };
}
