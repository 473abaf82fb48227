using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// Something small that passes a machine now and then, on both sides of the reels: birds, leaves, bubbles. Where each of them is follows from
/// the time that has gone by.
/// </summary>
public sealed class PassingThings : Visual
{
    private readonly Kind _kind;
    private readonly Picture _picture;
    private float _time = float.PositiveInfinity;
    private float _end;
    private int _round;

    /// <param name="place">Where they can be seen.</param>
    /// <param name="what">As the machine's theme calls them.</param>
    public PassingThings(Node place, string what, Color colour)
        : base(place)
    {
        _kind = Kind.Of(what);
        _picture = World.Art["scenery/" + _kind.Picture];
        Color = colour;
    }

    private enum Way
    {
        Shoots,
        Crosses,
        Rises,
        Falls,
        Wanders,
    }

    /// <summary>They are seen behind the scenery's first picture or its second one, or before both.</summary>
    public static int LayerOf(string what) => Kind.Of(what).Way switch
    {
        Way.Shoots => 0,
        Way.Crosses => 1,
        _ => 2,
    };

    public void Pass()
    {
        _round++;
        _time = 0;
        var box = Node.Box;
        _end = (_kind.Count - 1) * _kind.Apart + _kind.Way switch
        {
            Way.Shoots => .95f,
            Way.Wanders => 5,
            Way.Crosses => (IsUpright ? box.W + 2 * _kind.Size : Band + _kind.Size) / _kind.Speed,
            _ => box.H / _kind.Speed,
        };
    }

    public override void Draw(Pen pen)
    {
        for (int i = 0; i < _kind.Count && _time < _end; i++)
        {
            float time = _time - i * _kind.Apart;
            if (time > 0)
            {
                Draw(pen, i, time);
            }
        }
    }

    protected override void OnAnimate() => _time += World.Delta;

    /// <summary>Beside the reels.</summary>
    private float Band => IsUpright ? 210 : 176;

    private bool IsUpright => World.Screen.Upright;

    /// <summary>Left and right take turns.</summary>
    private bool IsOnRight(int number) => (number + _round) % 2 == 1;

    private void Draw(Pen pen, int i, float time)
    {
        var box = Node.Box;
        float wave = MathF.Sin(time * 1.9f + i);
        float size = _kind.Size * (1 - .12f * (i % 3));
        float x = Band * ((.3f + (i + 3 * _round) * .618f) % 1);
        x = IsOnRight(i) ? box.W - x : x;
        switch (_kind.Way)
        {
            case Way.Shoots:
                // Over the map button, or over the chest.
                const float Down = .36f;
                var (from, height) = (IsOnRight(0), IsUpright) switch
                {
                    (true, false) => (box.W - 190, 170),
                    (true, true) => (380, 24),
                    (false, false) => (-80, 24),
                    _ => (-40, 24),
                };
                var way = new Vector2(MathF.Cos(Down), MathF.Sin(Down)) * (time * _kind.Speed);
                Put(pen, new Vector2(from, height) + way, new Vector2(1), -Down, MathF.Sin(MathF.PI * Math.Min(1, time / .95f)) * 2);
                break;
            case Way.Crosses:
                bool flies = IsOnRight(0);
                float far = time * _kind.Speed - size;
                float high = box.H * (IsUpright ? .14f : .2f) + 17 * ((i * 2 + 1) % 3) + 7 * wave;
                Put(pen, new Vector2(flies ? box.W - far : far, high), new Vector2(flies ? -1 : 1, .55f + .45f * MathF.Cos(MathF.Tau * 4 * time + i)), 0, 1);
                break;
            case Way.Rises:
                Put(pen, new Vector2(x + 9 * wave, box.H - time * _kind.Speed), new Vector2(size / _kind.Size), 0, AtEnds(time, box.H / _kind.Speed));
                break;
            case Way.Falls:
                float turn = time * (i % 2 == 0 ? 1.5f : -1.3f) + i;
                Put(pen, new Vector2(x + 20 * wave, time * _kind.Speed), new Vector2(size / _kind.Size), turn, AtEnds(time, box.H / _kind.Speed));
                break;
            default:
                var at = new Vector2(x + 44 * wave, box.H * (.45f + .4f * (i * .382f % 1)) + 28 * MathF.Sin(time * 1.3f + 2 * i));
                Put(pen, at, new Vector2(size / _kind.Size), 0, AtEnds(time, 5) * (.55f + .45f * MathF.Sin(time * 5 + i * 1.7f)));
                break;
        }
    }

    private static float AtEnds(float time, float seconds) => Math.Min(time, seconds - time) * 3;

    private void Put(Pen pen, Vector2 at, Vector2 scale, float angle, float alpha)
    {
        if (alpha <= 0)
        {
            return;
        }

        var box = Node.Box;
        (float sin, float cos) = MathF.SinCos(angle);
        var half = new Vector2(_kind.Size, _kind.Size * _picture.Height / _picture.Width) * scale / 2;
        var across = new Vector2(cos, sin) * half.X;
        var up = new Vector2(-sin, cos) * half.Y;
        var middle = new Vector2(box.X + at.X, box.Top - at.Y);
        uint tint = pen.Tint(Color.Fade(Math.Min(1, alpha)));
        pen.Shape(
            _picture.Page.Texture,
            Corner(middle - across + up, _picture.U0, _picture.V0),
            Corner(middle + across + up, _picture.U1, _picture.V0),
            Corner(middle + across - up, _picture.U1, _picture.V1),
            Corner(middle - across - up, _picture.U0, _picture.V1));

        Vertex Corner(Vector2 place, float u, float v) => new(place.X, place.Y, u, v, tint);
    }

    /// <param name="Size">The width of the largest.</param>
    /// <param name="Apart">Seconds between two of them.</param>
    private sealed record Kind(string Picture, Way Way, int Count, float Size, float Speed, float Apart = .35f)
    {
        public static Kind Of(string what) => what switch
        {
            "star" => new("star", Way.Shoots, 1, 90, 284),
            "birds" => new("bird", Way.Crosses, 3, 34, 105, .22f),
            "bubbles" => new("bubble", Way.Rises, 7, 32, 100),
            "sparks" => new("light", Way.Rises, 7, 26, 100),
            "leaves" => new("leaf", Way.Falls, 7, 27, 75),
            "snow" => new("flake", Way.Falls, 7, 25, 75),
            _ => new("light", Way.Wanders, 7, 36, 0),
        };
    }
}
