using System.Numerics;

namespace Kavora.Client;

/// <summary>A part of the scenery. What it is called and where it stands tell how it moves.</summary>
internal sealed class SceneryPart
{
    /// <summary>Wind and landings have come to an end after so many seconds.</summary>
    public const float SecondsOfWind = 4;
    public const float SecondsOfFlare = 1.1f;

    /// <summary>Name of the part that lets the wide screen's reels stand out. The upright ones have a floor of their own.</summary>
    private const string Shade = "shade";

    /// <summary>How the name of a part ends that the wide screen has no room for.</summary>
    private const string Upright = "-upright";

    /// <summary>How the name of a part ends that figure, chest or sign stand on.</summary>
    private const string Base = "-stand";

    /// <summary>How the name of such a part ends that only longer windows show: there the ground that carries them at 16:9 has moved outward.</summary>
    private const string Long = "-long";

    private const float Right = 1279;
    private const float Widest = 640;

    /// <summary>What begins below this line stands on the ground.</summary>
    private const float Ground = 480;

    /// <summary>A lamp that begins below this line does not hang.</summary>
    private const float Ceiling = 150;

    private static readonly string[] Yielding =
        ["tree", "palm", "weed", "coral", "flower", "tulip", "rose", "reeds", "wheat", "fern", "lolly", "cane", "cactus", "flag"];

    private readonly Node _node;
    private readonly Rect _box;
    private readonly bool _isOnlyWide;
    private readonly bool _isOnlyUpright;
    private readonly bool _isOnlyLong;
    private readonly bool _hangs;
    private readonly bool _bears;
    private readonly Kind _kind;

    /// <summary>The side on which an edge of the screen cuts the part, so that it may only move out there: -1 to the left, 1 to the right.</summary>
    private readonly int _outward;

    /// <summary>How wide the part is drawn: a little wider than it is where both edges of the screen cut it.</summary>
    private readonly float _width = 1;

    /// <summary>Shifts the part's motion, so that neighbours do not move in step.</summary>
    private readonly float _phase;

    public SceneryPart(Node node, in PicturePart part)
    {
        _node = node;
        var box = _box = new Rect(part.OffsetX, part.OffsetY, part.Picture.Width, part.Picture.Height);
        _kind = KindOf(part.Name, box);
        _isOnlyWide = IsShade(part.Name);
        _isOnlyUpright = part.Name.EndsWith(Upright, StringComparison.Ordinal);
        _isOnlyLong = part.Name.EndsWith(Long, StringComparison.Ordinal);
        _bears = Bears(part.Name);
        _hangs = _kind is Kind.Hangs or Kind.Spans && box.Y < Ceiling && box.Y + box.H < Ground;
        _phase = box.CenterX * .013f;
        (bool isCutLeft, bool isCutRight) = (box.X <= 0, box.Right >= Right);
        _outward = isCutLeft == isCutRight ? 0 : isCutLeft ? -1 : 1;
        Middle = box.CenterX;
        if (_kind == Kind.Clouds || isCutLeft && isCutRight && !IsStill)
        {
            _width = _kind == Kind.Clouds ? 1.06f : 1.02f;
        }

        if (_kind is not (Kind.Sails or Kind.Clouds or Kind.Drifts or Kind.Spans))
        {
            node.TurnAbout(box.W / 2, _kind == Kind.Hangs ? 0 : box.H);
        }

        node.Stretch = new Vector2(_width, 1);
    }

    private enum Kind
    {
        Still,
        Burns,
        Sails,
        Clouds,
        Drifts,
        Hangs,
        Leans,

        /// <summary>Hangs from side to side, such as bunting, or down one side.</summary>
        Spans,
        Stands,

        /// <summary>A lamp on its post, which is of iron.</summary>
        Posts,
    }

    /// <summary>The middle of the part, from the picture's left edge.</summary>
    public float Middle { get; }

    /// <summary>Where the part glints, if it does: from the land's top left.</summary>
    public Vector2 Shine { get; private set; }

    public bool Glints => _kind is Kind.Stands or Kind.Posts;

    public bool IsSeen => _node.Visible;

    public bool MovesInWind => _kind is Kind.Hangs or Kind.Leans or Kind.Spans;

    public bool IsNeverStill => _kind is Kind.Burns or Kind.Sails or Kind.Clouds or Kind.Drifts;

    public bool IsStill => _kind == Kind.Still;

    /// <summary>Puts the part into a narrow land, or into the one that was drawn.</summary>
    public void Stand(LandForm? land)
    {
        // What hangs from the jackpots stays with them in squarer windows, too.
        bool isLong = land is { IsLong: true };
        float grown = _bears && (isLong || _kind == Kind.Hangs) ? land?.Cover ?? 1 : 1;

        // Clouds keep their distance from the upper bar, too, which would cut them in a long window.
        bool hangs = _hangs || _kind == Kind.Clouds && land is { IsUpright: false };
        var moved = grown > 1 ? Holds(land!) : land?.Moves(_box, hangs) ?? Vector2.Zero;
        _node.Scale = new Vector2(1 / grown);
        _node.Visible = (land is { IsUpright: true } ? !_isOnlyWide : !_isOnlyUpright) && (isLong || !_isOnlyLong);
        _node.At(_box.X + moved.X, _box.Y + moved.Y, _box.W, _box.H);
        _node.Find<Image>()!.Painter = _kind == Kind.Clouds ? null : land?.Painter(_box);
        Shine = new Vector2(_box.X + Math.Min(.3f * _box.W, 50), _box.Y + Math.Min(.24f * _box.H, 40)) + moved;
    }

    /// <summary>Puts the part where it is at a moment.</summary>
    /// <param name="time">Of the whole scenery.</param>
    /// <param name="wind">Since the wind has reached it.</param>
    /// <param name="from">-1 for wind from the left, 1 from the right.</param>
    /// <param name="landed">Since it has felt something land.</param>
    public void Move(float time, float wind, int from, float landed)
    {
        switch (_kind)
        {
            case Kind.Burns:
                float flare = Fading(landed, SecondsOfFlare);
                _node.Stretch = new Vector2(_width + .16f * flare, 1 + .05f * Wave(time, .8f) + .36f * flare);
                break;
            case Kind.Sails:
                _node.Tilt = -time * 360 / 40 % 360;
                break;
            case Kind.Clouds:
                _node.Shift = new Vector2(22 * Wave(time, 60), 0);
                break;
            case Kind.Drifts:
                _node.Shift = new Vector2(_outward == 0 ? 7 * Wave(time, 10) : _outward * 3.5f * (1 + Wave(time, 10)), 0);
                break;
            case Kind.Hangs:
                _node.Tilt = -7.5f * from * Swing(wind, 1.9f) + 6 * Swing(landed, .55f, SecondsOfFlare);
                break;
            case Kind.Leans:
                float lean = 3.4f * from * Swing(wind, 2.6f);
                _node.Tilt = _outward == 0 ? lean : -_outward * Math.Abs(lean);
                Squash(landed);
                break;
            case Kind.Spans:
                float aside = -5 * from * Swing(wind, 2.6f);
                _node.Shift = new Vector2(_outward == 0 ? aside : _outward * Math.Abs(aside), 0);
                break;
            case Kind.Stands:
                Squash(landed);
                break;
        }
    }

    /// <summary>How far the part is moved to stay with what stands on it.</summary>
    private Vector2 Holds(LandForm land)
    {
        var about = new Vector2(_box.X + _node.Pivot.X * _box.W, _box.Y + (1 - _node.Pivot.Y) * _box.H);
        return land.Holds(about) - about;
    }

    private static bool Bears(string name) => name.EndsWith(Base, StringComparison.Ordinal) || name.EndsWith(Long, StringComparison.Ordinal);

    private static bool IsShade(string name) => name.Split('-')[0] == Shade;

    private static Kind KindOf(string name, in Rect box) => name.Split('-')[0] switch
    {
        "still" or Shade => Kind.Still,
        "flame" or "fire" => Kind.Burns,
        "sails" => Kind.Sails,
        "clouds" => Kind.Clouds,
        "cloud" or "mist" or "light" => Kind.Drifts,
        "lamp" => box.Y < Ceiling && box.Y + box.H < Ground ? Kind.Hangs : Kind.Posts,
        "curtain" => Kind.Spans,
        _ when Bears(name) => Kind.Still,
        _ when box.W > Widest => box.Y < Ground ? Kind.Spans : Kind.Stands,
        var first when Yielding.Contains(first) => Kind.Leans,
        _ => Kind.Stands,
    };

    /// <summary>How far something swings that comes to rest after so many seconds.</summary>
    private static float Swing(float time, float seconds, float until = SecondsOfWind) =>
        time <= 0 || time >= until ? 0 : MathF.Sin(MathF.Tau * time / seconds) * Fading(time, until);

    private static float Fading(float time, float until) => time < 0 || time >= until ? 0 : (1 - time / until) * (1 - time / until);

    private float Wave(float time, float seconds) => MathF.Sin(MathF.Tau * time / seconds + _phase);

    /// <summary>Lets the part give way to something heavy that has landed.</summary>
    private void Squash(float landed)
    {
        const float Seconds = .3f;
        float part = landed is > 0 and < Seconds ? MathF.Sin(MathF.PI * landed / Seconds) : 0;
        _node.Stretch = new Vector2(_width + (_width > 1 ? 0 : .05f * part), 1 - .1f * part);
    }
}
