using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// Something small that passes a machine now and then, on both sides of the reels: birds, leaves, bubbles. Where each of them is follows from
/// the time that has gone by.
/// </summary>
public sealed class PassingThings : Visual
{
    private const float SecondsToShoot = .95f;
    private const float SecondsToWander = 5;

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

    /// <summary>Behind which picture of the scenery such things pass: 0 for the first, 1 for the second, 2 for neither.</summary>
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
            Way.Shoots => SecondsToShoot,
            Way.Wanders => SecondsToWander,
            Way.Crosses => (IsUpright ? box.W + 2 * _kind.Size : Band + _kind.Size) / _kind.Speed,
            _ => box.H / _kind.Speed,
        };
    }

    public override void Draw(Pen pen)
    {
        for (int i = 0; i < _kind.Count && _time < _end; i++)
        {
            float time = _time - i * _kind.Apart;
            if (time > 0 && PoseOf(i, time) is { Alpha: > 0 } pose)
            {
                Draw(pen, pose);
            }
        }
    }

    protected override void OnAnimate() => _time += World.Delta;

    private bool IsUpright => World.Screen.Upright;

    /// <summary>How wide the room beside the reels is in which things pass.</summary>
    private float Band => IsUpright ? 210 : 176;

    /// <summary>The first thing begins on the right this time, and on the left the next.</summary>
    private bool BeginsOnRight => _round % 2 == 1;

    private static float Wave(float time, int number) => MathF.Sin(time * 1.9f + number);

    /// <summary>How clearly something is seen that comes to light and goes again.</summary>
    private static float AtEnds(float time, float seconds) => Math.Min(time, seconds - time) * 3;

    private Pose PoseOf(int number, float time) => _kind.Way switch
    {
        Way.Shoots => Shoot(time),
        Way.Crosses => Cross(number, time),
        Way.Wanders => Wander(number, time),
        _ => Travel(number, time),
    };

    /// <summary>Where a shooting star is: it goes down to the right, over the map button or over the chest.</summary>
    private Pose Shoot(float time)
    {
        const float Down = .36f;
        var from = (BeginsOnRight, IsUpright) switch
        {
            (true, false) => new Vector2(Node.Box.W - 190, 170),
            (true, true) => new Vector2(380, 24),
            (false, false) => new Vector2(-80, 24),
            _ => new Vector2(-40, 24),
        };
        var way = new Vector2(MathF.Cos(Down), MathF.Sin(Down)) * (time * _kind.Speed);
        return new Pose(from + way, Vector2.One, -Down, 2 * MathF.Sin(MathF.PI * time / SecondsToShoot));
    }

    /// <summary>Where a bird is: it comes inward from an edge, with four beats of the wings a second.</summary>
    private Pose Cross(int number, float time)
    {
        const float BeatsPerSecond = 4;
        var box = Node.Box;
        float far = time * _kind.Speed - _kind.Size;
        float down = box.H * .18f + 17 * ((2 * number + 1) % 3) + 7 * Wave(time, number);
        float wings = .55f + .45f * MathF.Cos(MathF.Tau * BeatsPerSecond * time + number);
        return new Pose(new Vector2(BeginsOnRight ? box.W - far : far, down), new Vector2(BeginsOnRight ? -1 : 1, wings), 0, 1);
    }

    private Pose Wander(int number, float time)
    {
        float down = Node.Box.H * (.45f + .4f * (number * .382f % 1)) + 28 * MathF.Sin(time * 1.3f + 2 * number);
        float light = .55f + .45f * MathF.Sin(time * 5 + number * 1.7f);
        return new Pose(new Vector2(Beside(number) + 44 * Wave(time, number), down), SizeOf(number), 0, AtEnds(time, SecondsToWander) * light);
    }

    /// <summary>Where something is that rises or falls; what falls turns.</summary>
    private Pose Travel(int number, float time)
    {
        float height = Node.Box.H;
        float far = time * _kind.Speed;
        float alpha = AtEnds(time, height / _kind.Speed);
        return _kind.Way == Way.Rises
            ? new Pose(new Vector2(Beside(number) + 9 * Wave(time, number), height - far), SizeOf(number), 0, alpha)
            : new Pose(new Vector2(Beside(number) + 20 * Wave(time, number), far), SizeOf(number), number + time * (number % 2 == 0 ? 1.5f : -1.3f), alpha);
    }

    /// <summary>Where a thing passes beside the reels; the next one does on their other side.</summary>
    private float Beside(int number)
    {
        float x = Band * ((.3f + (number + 3 * _round) * .618f) % 1);
        return (number + _round) % 2 == 1 ? Node.Box.W - x : x;
    }

    private static Vector2 SizeOf(int number) => new(1 - .12f * (number % 3));

    private void Draw(Pen pen, in Pose pose)
    {
        var box = Node.Box;
        (float sin, float cos) = MathF.SinCos(pose.Angle);
        var half = new Vector2(_kind.Size, _kind.Size * _picture.Height / _picture.Width) * pose.Scale / 2;
        var across = new Vector2(cos, sin) * half.X;
        var up = new Vector2(-sin, cos) * half.Y;
        var middle = new Vector2(box.X + pose.At.X, box.Top - pose.At.Y);
        uint tint = pen.Tint(Color.Fade(Math.Min(1, pose.Alpha)));
        pen.Shape(
            _picture.Page.Texture,
            Corner(middle - across + up, _picture.U0, _picture.V0),
            Corner(middle + across + up, _picture.U1, _picture.V0),
            Corner(middle + across - up, _picture.U1, _picture.V1),
            Corner(middle - across - up, _picture.U0, _picture.V1));

        Vertex Corner(Vector2 place, float u, float v) => new(place.X, place.Y, u, v, tint);
    }

    /// <param name="At">From the top left corner of where they can be seen.</param>
    private readonly record struct Pose(Vector2 At, Vector2 Scale, float Angle, float Alpha);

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
