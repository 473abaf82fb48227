using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// The way into a feature's place: its halves close over the screen, a gate over the reels. Both stay shut for a beat; then the gate opens on
/// the feature. From there the same leads home.
/// </summary>
public sealed class HousePassage : SceneCover
{
    private const string In = "in";
    private const string Out = "out";
    private const float Shut = .5f;

    /// <summary>The new tune begins with the change, on the last note of the passage.</summary>
    private const float Changes = 1.3f;

    private const float Opens = 1.4f;
    private const float Clear = 2.1f;

    /// <summary>It lies on the seam, half on each leaf.</summary>
    private const float Emblem = 260;

    /// <summary>Half of the wide form and more.</summary>
    private const float Away = 700;

    private readonly House _house;
    private readonly OneShot _doors;
    private readonly string _sound;

    private HousePassage(House house, OneShot doors, string sound)
        : base(doors, null, Changes) => (_house, _doors, _sound) = (house, doors, sound);

    /// <param name="sound">The file of its sound.</param>
    public static HousePassage Of(House house, Node passages, ReelsView reels, string sound)
    {
        var doors = new Node(passages, house.Group).Fill();
        AddHalf(doors, house, "left-half", 0);
        AddHalf(doors, house, "right-half", .5f);
        AddGate(doors, house, reels);
        return new HousePassage(house, new OneShot(doors, WayIn(), WayOut()), sound);
    }

    /// <summary>Nothing moves before the pictures are there.</summary>
    public override Wait Show() => Wait.For(Close());

    private static void AddHalf(Node doors, House house, string name, float from)
    {
        var half = new Node(doors, name) { AnchorMin = new Vector2(from, 0), AnchorMax = new Vector2(from + .5f, 1) };
        _ = new RectMask(half);
        var whole = new Node(half, "whole") { AnchorMin = new Vector2(-2 * from, 0), AnchorMax = new Vector2(2 - 2 * from, 1) };

        // A sign would be empty here.
        HouseKit.Build(whole, house.List.Layers.Where(layer => !layer.IsSign).OrderBy(layer => layer.Order is not ("place" or "back")), moves: false);
    }

    private static void AddGate(Node doors, House house, ReelsView reels)
    {
        var (wide, upright) = (house.List.Gate("wide") ?? reels.Wide.Frame, house.List.Gate("upright") ?? reels.Upright.Frame);
        AddLeaf("left-leaf", 0);
        AddLeaf("right-leaf", 1);

        // A leaf swings about its outer edge.
        void AddLeaf(string name, int side)
        {
            var leaf = new Node(doors, name) { Pivot = new Vector2(side, .5f) }.Stands(HalfOf(wide, side), HalfOf(upright, side));
            _ = new RectMask(leaf);
            _ = new Image(new Node(leaf, "ground").Fill(), house.Strip);
            var seam = new Vector2(1 - side, .5f);
            var light = new Image(new Node(leaf, "light") { AnchorMin = seam, AnchorMax = seam, SizeDelta = new Vector2(2 * Emblem) }, house.World.Art["kit/rays"]);
            (light.Blend, light.Color) = (Blend.Add, house.List.Colour("light", Color.White).Fade(.5f));
            _ = new Image(new Node(leaf, "rim").Fill(), house.Frame);
            _ = new FittedImage(new Node(leaf, "emblem") { AnchorMin = seam, AnchorMax = seam, SizeDelta = new Vector2(Emblem) }, house.Emblem);
        }
    }

    private static Place HalfOf(Place gate, int side) => gate with { X = gate.X + side * gate.Width / 2, Width = gate.Width / 2 };

    private static Clip WayIn() => new(
        In,
        Clear,
        false,
        [
            .. Slide((0, Away), (Shut, 0, Ease.In), (Shut + .06f, 12, Ease.Out), (Shut + .14f, 0, Ease.In)),
            .. Swing((Opens, 1), (Opens + .45f, 0, Ease.In)),
            .. Show((Opens, 1), (Opens + .15f, 0)),
        ]);

    private static Clip WayOut() => new(
        Out,
        Clear,
        false,
        [
            .. Swing((0, 0), (Shut, 1, Ease.In)),
            .. Show((Shut - .15f, 0), (Shut, 1)),
            .. Slide((Opens, 0), (Clear - .05f, Away, Ease.In)),
        ]);

    private static IEnumerable<Track> Slide(params KeyPoint[] points)
    {
        KeyPoint[] left = [.. points.Select(point => point with { Value = -point.Value })];
        return [new("left-half", Moves.X, left), new("left-leaf", Moves.X, left), new("right-half", Moves.X, points), new("right-leaf", Moves.X, points)];
    }

    private static IEnumerable<Track> Swing(params KeyPoint[] points) => [new("left-leaf", Moves.ScaleX, points), new("right-leaf", Moves.ScaleX, points)];

    private static IEnumerable<Track> Show(params KeyPoint[] points) => [new("left-half", Moves.Alpha, points), new("right-half", Moves.Alpha, points)];

    private IEnumerator<Wait> Close()
    {
        bool isHome = !_house.Stands;
        _house.Call();
        yield return Wait.Until(() => _house.IsReady);
        FeatureHub.Of<FeatureHub>(_doors.Node).Sounds.PlayPassage(_sound, isHome);
        _doors.Play(_house.Dismiss, isHome ? In : Out);
        yield return Covered();
    }
}
