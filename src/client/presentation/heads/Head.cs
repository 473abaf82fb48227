using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// Lets a still figure look about, nod and blink without new pictures. What lies near the middle of its face moves most, what is further
/// away less and less, and the edge not at all, so that the head seems to turn. Lengths are the picture's own units; heights grow upward.
/// </summary>
public sealed class Head : Component
{
    private const float SecondsToTurn = .2f;
    private const float SecondsToClose = .08f;
    private const float SecondsShut = .07f;
    private const float SecondsToOpen = .11f;
    private const float SecondsBetweenBlinks = .37f;

    /// <summary>The head rocks by so many radians, so many times a second, and comes to rest at the end.</summary>
    private const float Rocking = .2f;
    private const float RocksPerSecond = 1.7f;
    private const float SecondsToSettle = .3f;

    private const float SecondsToBreathe = 3.4f;

    private readonly float _reach;
    private Pose _from = Pose.Ahead;
    private Pose _to = Pose.Ahead;
    private (float Sin, float Cos) _turn = (0, 1);
    private float _turned = SecondsToTurn;
    private float _looks = float.PositiveInfinity;
    private float _rocks;
    private float _blink;
    private float _shut;
    private int _blinks;

    /// <param name="figure">Holds the picture, or its parts.</param>
    /// <param name="reach">So far from the middle of the face nothing moves any more.</param>
    public Head(Node figure, float reach = 92)
        : base(figure)
    {
        _reach = reach;
        var parts = figure.FindAll<Image>().Select(image => new HeadPart(this, image)).ToList();
        Middle = FindMiddle(parts);
    }

    /// <summary>The middle of the face, from the figure's top left corner down.</summary>
    public Vector2 Middle { get; set; }

    /// <summary>How far the head goes up and down all the time.</summary>
    public float Breath { get; set; }

    /// <summary>0 are open eyes, 1 closed ones.</summary>
    internal float Lids { get; private set; }

    internal bool IsBent { get; private set; }

    /// <summary>Another number whenever the head has moved.</summary>
    internal int Moved { get; private set; }

    private Pose Now { get; set; } = Pose.Ahead;

    /// <summary>Turns the head so far aside and up, and brings it closer or further away; after some seconds it looks ahead again.</summary>
    public void Look(float right, float up, float size = 1, float seconds = float.PositiveInfinity)
    {
        _from = Now with { Angle = 0 };
        _to = new Pose(new Vector2(right, -up), size, 0);
        _turned = 0;
        _looks = seconds;
    }

    public void LookAhead() => Look(0, 0);

    /// <summary>A figure without known eyes leaves its blinks out.</summary>
    /// <param name="after">Seconds until the first blink.</param>
    public void Blink(int times = 1, float after = 0) => Close(times, after, SecondsShut);

    /// <summary>Keeps the eyes closed for a while.</summary>
    public void Shut(float seconds) => Close(1, 0, seconds);

    public void Rock(float seconds = 1.1f) => _rocks = seconds;

    /// <summary>How far a point of the figure has moved; both count from its top left corner down.</summary>
    public Vector2 ShiftAt(Vector2 point)
    {
        var from = point - Middle;
        float far = from.LengthSquared() / (_reach * _reach);
        if (far >= 1)
        {
            return Vector2.Zero;
        }

        (float sin, float cos) = _turn;
        var turned = new Vector2(from.X * cos - from.Y * sin, from.X * sin + from.Y * cos) * Now.Size;
        return (turned - from + Now.Shift) * ((1 - far) * (1 - far));
    }

    /// <summary>Whether anything in a rectangle of the figure can move.</summary>
    internal bool Reaches(Vector2 corner, Vector2 size) =>
        Vector2.DistanceSquared(Vector2.Clamp(Middle, corner, corner + size), Middle) < _reach * _reach;

    protected override void OnFrame()
    {
        float delta = World.Delta;
        _looks -= delta;
        if (_looks <= 0)
        {
            LookAhead();
        }

        _turned = Math.Min(_turned + delta, SecondsToTurn);
        _rocks = Math.Max(0, _rocks - delta);
        float part = _turned / SecondsToTurn;
        float angle = Rocking * MathF.Sin(MathF.Tau * RocksPerSecond * _rocks) * Math.Min(1, _rocks / SecondsToSettle);
        var pose = Pose.Between(_from, _to, part * part * (3 - 2 * part));
        float breath = Breath == 0 ? 0 : Breath * MathF.Sin((float)(World.Time % SecondsToBreathe) * MathF.Tau / SecondsToBreathe);
        pose = pose with { Shift = pose.Shift + new Vector2(0, breath), Angle = angle };
        if (pose != Now)
        {
            Now = pose;
            _turn = MathF.SinCos(angle);
            IsBent = pose != Pose.Ahead;
            Moved++;
        }

        MoveLids(delta);
    }

    private static Vector2 FindMiddle(List<HeadPart> parts)
    {
        const float BelowEyes = 10;
        if (parts.Find(static part => part.Eyes.Count > 0) is { } face)
        {
            return face.Corner + new Vector2(face.Eyes.Average(static eye => eye.X), face.Eyes.Average(static eye => eye.Y) + BelowEyes);
        }

        var head = parts.Find(static part => part.Name == "head") ?? parts[0];
        return head.Corner + head.Size / 2;
    }

    private void Close(int times, float after, float shut)
    {
        _blinks = times;
        _blink = -after;
        _shut = shut;
    }

    private void MoveLids(float delta)
    {
        if (_blinks == 0)
        {
            return;
        }

        _blink += delta;
        float opens = SecondsToClose + _shut;
        Lids = _blink < opens ? Math.Clamp(_blink / SecondsToClose, 0, 1) : Math.Max(0, 1 - (_blink - opens) / SecondsToOpen);
        if (_blink >= Math.Max(SecondsBetweenBlinks, opens + SecondsToOpen))
        {
            _blink = 0;
            _blinks--;
        }
    }

    private readonly record struct Pose(Vector2 Shift, float Size, float Angle)
    {
        public static readonly Pose Ahead = new(Vector2.Zero, 1, 0);

        public static Pose Between(in Pose from, in Pose to, float part) =>
            new(Vector2.Lerp(from.Shift, to.Shift, part), from.Size + (to.Size - from.Size) * part, 0);
    }
}
