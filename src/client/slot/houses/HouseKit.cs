using System.Numerics;

namespace Kavora.Client;

/// <summary>Puts the layers of a feature's house on a node, in both forms, and moves them.</summary>
public static class HouseKit
{
    private const float Slow = 4;
    private const float Sway = 1.6f;

    /// <summary>How far the ends of what sways move at most, however wide it is.</summary>
    private const float EndsMove = 6;

    /// <summary>The pieces of some orders, in the order of their list.</summary>
    /// <param name="moves">Off for a still picture of the house.</param>
    /// <param name="cheers">Tells when the figure has something to cheer at.</param>
    /// <param name="stand">Puts a piece where it stands for now, if that is not where its layer says.</param>
    public static IReadOnlyList<(HouseLayer Layer, Node Node)> Build(
        Node on, IEnumerable<HouseLayer> layers, bool moves, Func<bool>? cheers = null, Action<Node, HouseLayer, bool>? stand = null)
    {
        var built = layers.Select((layer, place) => (Layer: layer, Node: Add(on, layer, moves ? place : -1, cheers))).ToList();

        // Stands on the parent: what is switched off hears of no turn.
        on.OnForm(upright => built.ForEach(one => (stand ?? Stand)(one.Node, one.Layer, upright)));
        return built;
    }

    /// <summary>Puts a piece where its layer has it in a form of the screen.</summary>
    public static void Stand(Node piece, HouseLayer layer, bool upright) => Stand(piece, layer, layer, 0, upright);

    /// <summary>Puts a piece a part of the way to another place. One that stands in only one of the two fades there.</summary>
    public static void Stand(Node piece, HouseLayer layer, HouseLayer other, float part, bool upright)
    {
        float moreSky = 2 * piece.World.Screen.Beyond.Y;
        var (from, to) = (layer.In(upright, moreSky), other.In(upright, moreSky));
        float seen = (from, to) switch
        {
            (null, null) => 0,
            (null, _) => part,
            (_, null) => 1 - part,
            _ => 1,
        };
        bool isTall = moreSky > 0;
        piece.Active = seen > 0 && (layer.IsForTall ?? isTall) == isTall;
        if (piece.Active)
        {
            piece.Alpha = seen;
            var box = Between((from ?? to)!.Value, (to ?? from)!.Value, part);
            var art = piece.World.Art[layer.Picture];
            piece.Put(IsFigure(layer, art) ? new Place(box.X, box.Y, art.Width, art.Height, box.W / art.Width) : new Place(box.X, box.Y, box.W, box.H));
        }
    }

    private static Rect Between(Rect one, Rect other, float part) => new(
        float.Lerp(one.X, other.X, part),
        float.Lerp(one.Y, other.Y, part),
        float.Lerp(one.W, other.W, part),
        float.Lerp(one.H, other.H, part));

    private static Node Add(Node on, HouseLayer layer, int place, Func<bool>? cheers)
    {
        var art = on.World.Art[layer.Picture];
        var node = new Node(on, art.Name[(art.Name.LastIndexOf('/') + 1)..]) { Window = layer.Window };
        if (!IsFigure(layer, art))
        {
            var still = new Image(new Node(node, "still").Fill(), art);
            still.Painter = new FormPainter(on.World, Beyond(still.Node, layer, upright: false), Beyond(still.Node, layer, upright: true));

            if (place >= 0 && MotionOf(layer, place) is { } motion)
            {
                still.Node.Pivot = new Vector2(.5f, layer.Does == "sways" ? 1 : .5f);
                _ = new Animator(still.Node, new ClipSet("piece", motion), motion.Name);
            }

            return node;
        }

        var figure = node.Figure(art.Name, 0, 0, art.Width).TurnAbout(art.Width / 2, art.Height);
        if (place >= 0)
        {
            _ = new Mascot(figure, art, cheers);
        }

        return node;
    }

    /// <summary>What a piece does in a window that shows more than this form.</summary>
    private static IPainter? Beyond(Node still, HouseLayer layer, bool upright) => layer switch
    {
        { Order: "backdrop", Stays: null } when layer.IsAcross(upright) => new HighPicture(still, keepsWidth: false),
        { IsHigh: true } => new HighPicture(still, keepsWidth: true),
        _ when layer.IsAcross(upright) =>
            new Onward(still.World, below: layer.ReachesFoot(upright), beside: !layer.IsOfLand, rows: layer.Rows, turned: true),
        _ => null,
    };

    private static bool IsFigure(HouseLayer layer, Picture art) => layer.Does == "lives" || art.Parts.Count > 0;

    /// <summary>How a piece moves. No two keep the same time, so that one moves after the other.</summary>
    private static Clip? MotionOf(HouseLayer layer, int place)
    {
        string? does = layer.Does;
        float time = Slow + .7f * (place % 5);
        float width = Math.Max(layer.Wide?.W ?? 0, layer.Upright?.W ?? 0);
        float sway = Math.Min(Sway, float.RadiansToDegrees(2 * EndsMove / width));
        return does switch
        {
            "drifts" => new Clip(does, 2 * time, true,
                new Track("", Moves.Y, (0, 0), (.5f * time, 9), (1.5f * time, -9), (2 * time, 0)),
                new Track("", Moves.X, (0, 0), (time, 12), (2 * time, 0))),
            "sways" => new Clip(does, time, true, new Track("", Moves.Angle, (0, 0), (.25f * time, sway), (.75f * time, -sway), (time, 0))),
            "rides" => new Clip(does, 1.1f, true, new Track("", Moves.Y, (0, 0), (.08f, 3, Ease.Out), (.2f, 0, Ease.In))),
            "blinks" => new Clip(does, time / 2, true, new Track("", Moves.Alpha, (0, 1), (.25f * time, .35f), (.5f * time, 1))),
            "passes" => new Clip(does, 4 * time, true, new Track("", Moves.X, (0, 0), (2 * time, -40), (4 * time, 0))),
            _ => null,
        };
    }
}
