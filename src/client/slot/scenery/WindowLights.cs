using System.Numerics;

namespace Kavora.Client;

/// <summary>Light in the windows behind a machine. Now and then it goes on in some of them, all flare when something lands, and all flicker for a win.</summary>
public sealed class WindowLights : Visual
{
    private const int LitAtOnce = 5;
    private const float Apart = .16f;
    private const float SecondsOn = .25f;
    private const float SecondsLit = 1.5f;
    private const float SecondsOff = .5f;
    private const float Size = 46;

    /// <summary>How large a light is where many windows have one: larger ones would run together.</summary>
    private const float SizeOfMany = 32;

    private readonly Picture _light;
    private readonly Vector2[] _drawn;
    private Vector2[] _windows;
    private readonly int[] _lit = new int[LitAtOnce];
    private float _time = float.PositiveInfinity;
    private float _felt = SceneryPart.SecondsOfFlare;
    private float _flicker;
    private int _next;

    /// <param name="land">The picture that has the windows.</param>
    public WindowLights(Node land, IReadOnlyList<Vector2> windows)
        : base(new Node(land, "lights").Fill())
    {
        _light = World.Art["scenery/light"];
        _drawn = [.. windows];
        _windows = _drawn;
    }

    public bool Flickers { get; set; }

    /// <summary>Puts the lights into the windows where the land's form has them.</summary>
    internal void Stand(LandForm? land)
    {
        _windows = land is null
            ? _drawn
            : [.. _drawn.Where(window => land.Across(window.X) is not null).Select(window => window with { X = land.Across(window.X)!.Value })];

        // Those that are lit may have gone.
        _time = float.PositiveInfinity;
    }

    /// <summary>Some of the windows light up, one after another; false if none of them can be seen.</summary>
    public bool LightUp(Func<Vector2, bool> isFree)
    {
        // Neighbours in the list are neighbours on the wall.
        const int Stride = 7;
        int found = 0;
        for (int tried = 0; tried < _windows.Length && found < LitAtOnce; tried++)
        {
            _next = (_next + Stride) % _windows.Length;
            if (isFree(_windows[_next]) && !_lit.AsSpan(0, found).Contains(_next))
            {
                _lit[found++] = _next;
            }
        }

        _lit.AsSpan(found).Fill(-1);
        _time = 0;
        return found > 0;
    }

    public void Flare() => _felt = 0;

    public override void Draw(Pen pen)
    {
        float flare = _felt < SceneryPart.SecondsOfFlare ? 1 - _felt / SceneryPart.SecondsOfFlare : 0;
        if (flare > 0 || _flicker > 0)
        {
            for (int i = 0; i < _windows.Length; i++)
            {
                Put(pen, i, SizeOfMany, Math.Max(flare, _flicker * MathF.Sin(_felt * 9 + i * 2.4f)));
            }
        }

        for (int i = 0; i < LitAtOnce && _time < LitAtOnce * Apart + SecondsOn + SecondsLit + SecondsOff; i++)
        {
            float time = _time - i * Apart;
            if (_lit[i] >= 0)
            {
                Put(pen, _lit[i], Size, Math.Min(time / SecondsOn, (SecondsOn + SecondsLit + SecondsOff - time) / SecondsOff));
            }
        }
    }

    protected override void OnAnimate()
    {
        _time += World.Delta;
        _felt += World.Delta;
        _flicker = Math.Clamp(_flicker + (Flickers ? World.Delta : -World.Delta) / SecondsOn, 0, 1);
    }

    private void Put(Pen pen, int window, float size, float light)
    {
        if (light <= 0)
        {
            return;
        }

        var box = Node.Box;
        size /= Node.Parent!.Scale.X;
        var at = _windows[window];
        pen.Quad(_light, new Rect(box.X + at.X - size / 2, box.Top - at.Y - size / 2, size, size), pen.Tint(Color.Fade(Math.Min(1, light))));
    }
}
