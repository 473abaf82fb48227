using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// The way into a house. It closes over the reels from both sides, and the machine's symbol is stamped on its gate as a seal. Light comes up
/// behind that; it turns, cracks and flies apart, and the gate opens on the feature.
/// </summary>
internal sealed class WayIn
{
    /// <summary>Seconds until the scene changes, as the times below have it. A longer way takes its time before the seal cracks.</summary>
    public const float Usual = 1.3f;

    /// <summary>Seconds that the shortest way with a seal takes until the scene changes.</summary>
    public const float Shortest = Usual - (Cracks - Glows);

    private const float Sealed = .48f;
    private const float Glows = .62f;
    private const float Cracks = 1.08f;
    private const float Bursts = 1.36f;
    private const float Opens = 1.4f;
    private const float Ends = 2.1f;

    /// <summary>A wheel comes into its place after the change.</summary>
    private const float WheelStands = 1.62f;

    /// <summary>How wide the seal is, as a part of the doorway's width.</summary>
    private const float SealPart = .38f;

    private const float SmallestSeal = 200;
    private const float LargestSeal = 270;

    /// <summary>How far the seal's halves fly, as a part of the way to the sides.</summary>
    private const float Flight = .62f;

    private readonly House _house;
    private readonly GateLeaves _leaves;
    private readonly Particles _stars;
    private float _change = Usual;

    public WayIn(Node doors, House house, GateDress dress, GateLeaves leaves)
    {
        (_house, _leaves) = (house, leaves);
        var picture = new Node(doors, "house") { SiblingIndex = 0 }.Fill();
        Half = ScreenHalves.Add(picture, "half", isUpright => house.Doorway(isUpright).CenterX, house.BuildStill);

        var light = new Node(doors, "light");
        AddLight("beams", 1.5f, 1, beams: 14);
        AddLight("glow", .3f, 1.3f);

        var seal = new Node(doors, "seal");
        doors.OnForm(isUpright =>
        {
            var doorway = house.Doorway(isUpright);
            light.Put(new Place(doorway));
            seal.Put(SealIn(doorway));
        });
        var ring = new Node(seal, "ring");
        _ = new SealHalf(new Node(seal, "left-seal").Fill(), dress, ring, 0);
        _ = new SealHalf(new Node(seal, "right-seal").Fill(), dress, ring, 1);
        _stars = new Particles(new Node(seal, "stars"), new ParticleLook
        {
            Picture = "kit/sparkle",
            Burst = 22,
            PerSecond = 0,
            Seconds = 0,
            Life = .7f,
            Size = new Vector2(16, 46),
            Speed = new Vector2(120, 560),
            Area = new Vector2(180),
        }, playsAtOnce: false);

        // As large as these parts of the doorway.
        void AddLight(string name, float width, float height, int beams = 0)
        {
            var (middle, half) = (new Vector2(.5f), new Vector2(width, height) / 2);
            _ = new GateLight(new Node(light, name) { AnchorMin = middle - half, AnchorMax = middle + half }, dress) { Beams = beams };
        }
    }

    /// <summary>The right one of the halves that close over the screen.</summary>
    public Node Half { get; }

    /// <summary>How gate, seal and screen move, made for the window as it is now.</summary>
    /// <param name="change">Seconds until the scene changes.</param>
    public Clip Motion(float change)
    {
        _change = change;
        var screen = _house.World.Screen;
        var doorway = _house.Doorway(screen.Upright);
        var clip = MakeClip(
            _leaves,
            ScreenHalves.Away(screen, doorway.CenterX),
            Flight * doorway.W / 2,
            _house.WheelDress is null ? Opens : WheelStands);
        return clip with
        {
            Seconds = At(clip.Seconds),
            Tracks = [.. clip.Tracks.Select(track => track with { Points = [.. track.Points.Select(point => point with { At = At(point.At) })] })],
        };
    }

    public void Begin(Component effect)
    {
        // A plain way has left them hidden.
        _leaves.Node.Visible = true;
        _leaves.StandBefore(null);
        effect.Delay(At(Bursts), _stars.Play);

        // With the change taller reels may have come, which the gate is to open on.
        effect.Delay(At(Opens), () => _leaves.StandBefore(_house.TallReels));
    }

    /// <summary>When something comes that has this time in a way of the usual length.</summary>
    private float At(float time) => time + (_change - Usual) * Math.Clamp((time - Glows) / (Cracks - Glows), 0, 1);

    private static Place SealIn(Rect doorway)
    {
        float size = Math.Clamp(SealPart * doorway.W, SmallestSeal, LargestSeal);
        return new Place(doorway.CenterX - size / 2, doorway.CenterY - size / 2, size, size);
    }

    private static Clip MakeClip(GateLeaves leaves, float away, float flight, float stands) => new(
        "in",
        Ends,
        false,
        [
            .. ScreenHalves.Part("half", (0, away), (HousePassage.Shut, 0, Ease.In)),
            .. ScreenHalves.Part("leaf", (0, away), (HousePassage.Shut, 0, Ease.In)),
            .. ScreenHalves.Part("cover", (HousePassage.Shut, 0), (HousePassage.Shut + .06f, 12, Ease.Out), (HousePassage.Shut + .14f, 0, Ease.In)),
            .. leaves.Shut((Opens, 1), (1.93f, 0, Ease.In)),
            .. leaves.Frame((HousePassage.Shut, 0), (HousePassage.Shut, 1), (1.7f, 1), (1.93f, 0)),
            .. GateLeaves.Flood((Glows, 0), (Cracks, .35f, Ease.In), (Opens, 1, Ease.In), (stands, 1), (stands + .32f, 0)),
            .. GateLeaves.Dusk((0, 0)),

            // In one frame, and only now: the very same picture stands behind.
            .. GateLeaves.Ground((stands, 1), (stands, 0)),
            new("house", Moves.Alpha, (stands, 1), (stands, 0)),
            new("plain", Moves.Alpha, (0, 0)),

            new("seal", Moves.Alpha, (0, 0), (Sealed, 0), (Sealed, 1)),
            new("seal", Moves.Scale, (Sealed, 1.7f), (Sealed + .12f, 1, Ease.In)),
            new("seal", Moves.X, Tremble(Cracks, Bursts, 2.5f)),
            new("seal/ring", Moves.Angle, (.72f, 0), (.8f, -22.5f), (.84f, -22.5f), (.92f, -45), (.96f, -45), (1.04f, -67.5f)),
            .. ScreenHalves.Part("seal", (Cracks, 0), (Bursts, 7, Ease.In), (1.85f, flight, Ease.Out)),
            new("left-seal", Moves.Angle, (Bursts, 0), (1.85f, 38, Ease.Linear)),
            new("right-seal", Moves.Angle, (Bursts, 0), (1.85f, -38, Ease.Linear)),
            new("left-seal", Moves.Scale, (Bursts, 1), (1.85f, 0, Ease.In)),
            new("right-seal", Moves.Scale, (Bursts, 1), (1.85f, 0, Ease.In)),

            new("light/beams", Moves.Alpha, (Glows, 0), (Cracks, .55f), (Opens, 1, Ease.In), (1.8f, 0)),
            new("light/beams", Moves.Scale, (Glows, .7f), (Opens, 1), (1.8f, 1.15f)),
            new("light/glow", Moves.Alpha, (Glows, 0), (Cracks, .5f, Ease.In), (Opens, 1, Ease.In), (1.75f, 0)),
            new("light/glow", Moves.ScaleX, (Glows, .3f), (Opens, 1), (1.75f, 1.8f)),
        ]);

    private static KeyPoint[] Tremble(float from, float to, float far)
    {
        const float Beat = .035f;
        int beats = (int)((to - from) / Beat);
        return [.. Enumerable.Range(0, beats + 1).Select(beat => new KeyPoint(from + beat * Beat, beat == 0 || beat == beats ? 0 : beat % 2 == 0 ? far : -far, Ease.Linear))];
    }
}
