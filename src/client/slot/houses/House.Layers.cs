using System.Numerics;

namespace Kavora.Client;

/// <summary>The pieces of a feature's house, and where they stand in every form and window.</summary>
public sealed partial class House
{
    /// <summary>Upper edge of the lower bar, upright.</summary>
    private const float BarTop = 972;

    private readonly List<(HouseLayer Layer, Node Node)> _pieces = [];
    private readonly List<LandingLight> _lights = [];

    /// <summary>Where the pieces stand with the count of sets that they make room for.</summary>
    private readonly Dictionary<HouseLayer, HouseLayer> _fitted = [];

    private int _sets;
    private float _part;

    /// <summary>
    /// Upper edge of the floor under the upright reels. Reels that can grow leave room above them, and some houses have none of it before the
    /// lower bar.
    /// </summary>
    private float FloorTop => _list.OwnFloor ?? Math.Min(BarTop, Math.Max(_stage.View.Upright.Top, _list.Ground ?? 0));

    public Node? Piece(string name) => _before.Children.Concat(_behind.Children).FirstOrDefault(piece => piece.Name == name);

    /// <summary>All pieces that have been painted with one of these pictures, as a form of the screen shows them.</summary>
    public IEnumerable<Node> Pieces(bool upright, params string[] names) =>
        from piece in _pieces
        where piece.Layer.IsSeen(upright) && names.Contains(piece.Node.Name)
        select piece.Node;

    /// <summary>The painted plate of the <see cref="SpinsLeftSign"/> goes when nothing is written on it.</summary>
    public void ShowSign(bool isSeen) => _pieces.FindAll(static piece => piece.Node.Name is "sign" or "sign-up" or "prop-sign").ForEach(piece => piece.Node.Visible = isSeen);

    /// <summary>Lets the pieces make room for so many sets of reels, and dresses new ones.</summary>
    public void Fit(int sets)
    {
        if (Stands)
        {
            Dress();
        }

        _sets = sets;
        foreach (var layer in _list.Layers)
        {
            _fitted[layer] = _list.With(sets, layer);
        }

        FitBy(1);
    }

    /// <summary>Moves the pieces a part of the way from their own places to those that <see cref="Fit"/> gave them; 1 is all of it.</summary>
    public void FitBy(float part)
    {
        _part = part;
        bool isUpright = World.Screen.Upright;
        foreach (var (layer, node) in _pieces)
        {
            Stand(node, layer, isUpright);
        }
    }

    /// <summary>Lets the house's lamps flare up, since something has landed on the reels.</summary>
    public void Answer() => _lights.ForEach(static light => light.Flare());

    /// <summary>Lets the land grow with the reels. In a house that covers the bars each layer knows itself what it does in the window.</summary>
    private void HangOnReels(Node land, bool isUpright)
    {
        if (_list.HasBars)
        {
            SceneryKit.HangOnReels(land, FloorTop, isUpright);
        }
    }

    private void Stand(Node piece, HouseLayer layer, bool isUpright)
    {
        HouseKit.Stand(piece, layer, _fitted.GetValueOrDefault(layer, layer), _part, isUpright);
        if (layer is { Stays: { } with, Order: "backdrop" or "back" })
        {
            Hold(piece, with == "jackpots", isUpright);
        }
        else if (layer.Stays == "jackpots")
        {
            // What stands before the reels does not grow, and only upright the jackpots stand against the top bar.
            piece.Window = isUpright ? WindowFit.Top : layer.Window;
        }
    }

    /// <summary>The point about which the land behind the reels grows, from the top left corner of that.</summary>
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

    /// <summary>Adds the ground on which the upright reels stand, in their own colour.</summary>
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
            // No reels stand there, but a wheel before the whole house.
            floor.SiblingIndex = 0;
        }
    }
}
