/*
 * Bears, moves and draws short-lived pictures around a node, as a ParticleLook describes. Play
 * starts the births, OnAnimate ages the living particles and then bears new ones, and Draw turns
 * each into a textured rectangle. The living ones fill the first _count places of a fixed array,
 * which all these steps share. Play, Stop and Pause are handed on to the particle systems of child
 * nodes.
 */
using System.Numerics;

namespace Kavora.Host;

/// <summary>How particles are born and move. Lengths are units of the object's own space.</summary>
public sealed record ParticleLook
{
    public required string Picture { get; init; }

    /// <summary>Pictures shown in turn where a particle turns like a coin; they take the place of the one picture.</summary>
    public IReadOnlyList<string> Frames { get; init; } = [];

    /// <summary>Frames a second of the particle that turns fastest; each has a pace of its own.</summary>
    public float Pace { get; init; } = 14;

    public float PerSecond { get; init; } = 20;

    /// <summary>How many particles are born at once when the shower starts.</summary>
    public int Burst { get; init; }

    /// <summary>
    /// How long births go on where the shower does not loop; particles born by then still live out
    /// their time.
    /// </summary>
    public float Seconds { get; init; } = 1;

    public bool Loops { get; init; }

    /// <summary>
    /// The longest life in seconds; a particle is born with 70 to 100 percent of it.
    /// </summary>
    public float Life { get; init; } = 1;

    /// <summary>The last part of a particle's life, in which it fades.</summary>
    public float Fades { get; init; } = 1 / 3f;

    /// <summary>
    /// The lowest and highest width; the height follows from the picture's proportions.
    /// </summary>
    public Vector2 Size { get; init; } = new(16, 32);

    /// <summary>
    /// The lowest and highest speed at birth, in units a second.
    /// </summary>
    public Vector2 Speed { get; init; } = new(100, 200);

    /// <summary>Degrees: the middle of the cone and its width.</summary>
    public float Direction { get; init; } = 90;

    public float Spread { get; init; } = 360;

    public Vector2 Gravity { get; init; }

    /// <summary>
    /// The fastest turn in radians a second, either way round. At 0 the particles are also born
    /// upright instead of at a random angle.
    /// </summary>
    public float Spin { get; init; }

    /// <summary>The size of the rectangle in which particles are born.</summary>
    public Vector2 Area { get; init; }

    public Blend Blend { get; init; }

    public Color Color { get; init; } = Color.White;

    /// <summary>
    /// The length of the particle array; births beyond it are dropped.
    /// </summary>
    public int Most { get; init; } = 128;
}

/// <summary>A small shower of pictures.</summary>
public sealed class Particles : Visual
{
    /// <summary>
    /// Places from _count on hold leftovers that must not be read. The order is not kept, as a dead
    /// particle is replaced by the last living one.
    /// </summary>
    private readonly Particle[] _particles;
    private readonly Picture[] _frames;
    private int _count;
    private float _time;
    /// <summary>
    /// The part of a birth carried over between frames. At 20 a second and 0.016 seconds a frame,
    /// 0.32 is owed each time, so the fourth frame bears one and keeps 0.28.
    /// </summary>
    private float _owed;

    public Particles(Node node, ParticleLook look, bool playsAtOnce = true)
        : base(node)
    {
        Look = look;
        Loops = look.Loops;
        PlaysAtOnce = playsAtOnce;
        Blend = look.Blend;
        Color = look.Color;
        _frames = look.Frames.Count == 0 ? [World.Art[look.Picture]] : [.. look.Frames.Select(name => World.Art[name])];
        _particles = new Particle[look.Most];
    }

    public ParticleLook Look { get; }

    public bool Loops { get; set; }

    public bool PlaysAtOnce { get; set; }

    public bool IsEmitting { get; private set; }

    public bool IsPaused { get; private set; }

    public float SpeedScale { get; set; } = 1;

    /// <summary>Still bears particles or has some left, those below included.</summary>
    public bool IsAlive =>
        IsEmitting || _count > 0 || Node.Children.Any(child => child.FindAll<Particles>().Exists(below => below.IsEmitting || below._count > 0));

    /// <summary>
    /// On a paused system this only lifts the pause, with no new burst and no reset of the clock.
    /// Otherwise it starts the emission over, and particles still living stay.
    /// </summary>
    public void Play()
    {
        if (IsPaused)
        {
            IsPaused = false;
        }
        else
        {
            IsEmitting = true;
            World.Stir(Loops ? null : Node);
            _time = _owed = 0;
            for (int i = 0; i < Look.Burst; i++)
            {
                Bear();
            }
        }

        EachBelow(static below => below.Play());
    }

    /// <summary>Bears no more particles; those that live run out.</summary>
    public void Stop(bool clear = false)
    {
        IsEmitting = false;
        // A paused system does not age its particles, so without this the remaining ones would
        // never run out.
        IsPaused = false;
        if (clear)
        {
            _count = 0;
        }

        EachBelow(below => below.Stop(clear));
    }

    public void Pause()
    {
        IsPaused = true;
        EachBelow(static below => below.Pause());
    }

    /// <summary>Colours the living particles; later ones are born in the system's colour.</summary>
    public void Tint(Color color)
    {
        for (int i = 0; i < _count; i++)
        {
            _particles[i].Color = color;
        }
    }

    public override void Draw(Pen pen)
    {
        for (int i = 0; i < _count; i++)
        {
            ref var p = ref _particles[i];
            float left = p.Left / Look.Life;
            // The frame comes from the age times the particle's own pace, going round. With Life
            // 1, Left 0.75 and a pace of 10 that is 2.5, so frame 2.
            var picture = _frames.Length == 1 ? _frames[0] : _frames[(int)((Look.Life - p.Left) * p.Pace) % _frames.Length];
            // Opaque until the share of life left falls below Fades; with Fades at a third, a
            // sixth left gives half strength.
            uint tint = pen.Tint(p.Color.Fade(Math.Min(1, left / Look.Fades)));
            (float sin, float cos) = MathF.SinCos(p.Angle);
            // Half the width. A particle grows from 0.3 of its size to all of it while the first
            // 0.0875 of Life passes.
            float size = p.Size * Math.Min(1, (1 - left) * 8 + .3f) / 2;
            // The half axes of the turned rectangle: a runs along its width, b along its height.
            // The corners are sums and differences of the two.
            var a = new Vector2(cos, sin) * size;
            var b = new Vector2(-sin, cos) * size * picture.Height / picture.Width;
            pen.Shape(
                picture.Page.Texture,
                Corner(p.At - a + b, picture.U0, picture.V0, tint),
                Corner(p.At + a + b, picture.U1, picture.V0, tint),
                Corner(p.At + a - b, picture.U1, picture.V1, tint),
                Corner(p.At - a - b, picture.U0, picture.V1, tint));
        }
    }

    protected internal override void OnEnabled()
    {
        if (PlaysAtOnce)
        {
            Play();
        }
    }

    protected internal override void OnDisabled() => _count = 0;

    protected internal override void OnAnimate()
    {
        if (IsPaused)
        {
            return;
        }

        float dt = World.Delta * SpeedScale;
        // Runs backwards because a dead particle's place is filled with the last living one, which
        // has then already been moved this frame. Running forwards would skip it.
        for (int i = _count - 1; i >= 0; i--)
        {
            ref var p = ref _particles[i];
            p.Left -= dt;
            if (p.Left <= 0)
            {
                p = _particles[--_count];
                continue;
            }

            p.Speed += Look.Gravity * dt;
            p.At += p.Speed * dt;
            p.Angle += p.Spin * dt;
        }

        // Checked after the movement, so that particles still run out once the births have ended.
        if (!IsEmitting)
        {
            return;
        }

        _time += dt;
        _owed += Look.PerSecond * dt;
        // Each whole birth owed is paid off even when the array is full, so no backlog bursts out
        // later.
        for (; _owed >= 1; _owed--)
        {
            Bear();
        }

        if (!Loops && _time >= Look.Seconds)
        {
            IsEmitting = false;
        }
    }

    private static Vertex Corner(Vector2 at, float u, float v, uint tint) => new(at.X, at.Y, u, v, tint);

    /// <summary>
    /// Adds one particle at the end of the living ones, or does nothing when the array is full.
    /// </summary>
    private void Bear()
    {
        if (_count == _particles.Length)
        {
            return;
        }

        var random = World.Random;
        // Spread lies evenly around Direction: 90 with a spread of 360 gives -90 to 270 degrees,
        // turned here into radians.
        float angle = (Look.Direction + random.Range(-Look.Spread / 2, Look.Spread / 2)) * (MathF.PI / 180);
        (float sin, float cos) = MathF.SinCos(angle);
        _particles[_count++] = new Particle
        {
            At = new Vector2(random.Range(-.5f, .5f), random.Range(-.5f, .5f)) * Look.Area,
            Speed = new Vector2(cos, sin) * random.Range(Look.Speed.X, Look.Speed.Y),
            Size = random.Range(Look.Size.X, Look.Size.Y),
            Left = Look.Life * random.Range(.7f, 1f),
            Angle = Look.Spin == 0 ? 0 : random.Range(0, MathF.Tau),
            Spin = Look.Spin * random.Range(-1f, 1f),
            Pace = _frames.Length == 1 ? 0 : Look.Pace * random.Range(.5f, 1f),
            Color = Color,
        };
    }

    /// <summary>
    /// Looks at direct children only. Deeper systems are reached because each child's own call
    /// passes the action on, so a child without particles ends the chain.
    /// </summary>
    private void EachBelow(Action<Particles> action)
    {
        foreach (var child in Node.ChildList)
        {
            if (child.Get<Particles>() is { } below)
            {
                action(below);
            }
        }
    }

    /// <summary>
    /// A mutable struct, changed in place through ref locals; changes to a plain copy would be
    /// lost.
    /// </summary>
    private struct Particle
    {
        public Vector2 At;
        public Vector2 Speed;
        public float Size;
        /// <summary>
        /// Seconds left to live; at zero or below the particle is removed.
        /// </summary>
        public float Left;
        public float Angle;
        public float Spin;
        public float Pace;
        public Color Color;
    }
}
