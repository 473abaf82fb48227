using System.Numerics;

namespace Kavora.Client;

/// <summary>A part of the scenery. What it is called and where it stands tell how it moves.</summary>
internal sealed class SceneryPart
{
    /// <summary>Wind and landings have come to an end after so many seconds.</summary>
    public const float SecondsOfWind = 4;
    public const float SecondsOfFlare = 1.1f;

    private const float Right = 1279;
    private const float Widest = 640;

    /// <summary>What begins below this line stands on the ground.</summary>
    private const float Ground = 480;

    /// <summary>A lamp that begins below this line does not hang.</summary>
    private const float Ceiling = 150;

    private static readonly string[] Plants =
        ["tree", "palm", "weed", "coral", "flower", "tulip", "rose", "reeds", "wheat", "fern", "lolly", "cane", "cactus"];

    private readonly Node _node;
    private readonly Kind _kind;

    /// <summary>An edge of the screen cuts the part, so it may only move out there: -1 to the left, 1 to the right.</summary>
    private readonly int _outward;

    /// <summary>Both edges cut it, so it is drawn a little wider than it is.</summary>
    private readonly float _width = 1;

    /// <summary>Neighbours do not move in step.</summary>
    private readonly float _phase;

    public SceneryPart(Node node, in PicturePart part)
    {
        _node = node;
        var box = new Rect(part.OffsetX, part.OffsetY, part.Picture.Width, part.Picture.Height);
        _kind = KindOf(part.Name, box);
        _phase = box.CenterX * .013f;
        (bool isCutLeft, bool isCutRight) = (box.X <= 0, box.Right >= Right);
        _outward = isCutLeft == isCutRight ? 0 : isCutLeft ? -1 : 1;
        Middle = box.CenterX;
        Shine = new Vector2(box.X + Math.Min(.3f * box.W, 50), box.Y + Math.Min(.24f * box.H, 40));
        if (_kind == Kind.Clouds || isCutLeft && isCutRight)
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

        /// <summary>From side to side, such as bunting.</summary>
        Spans,
        Stands,

        /// <summary>A lamp on its post, which is of iron.</summary>
        Posts,
    }

    /// <summary>From the picture's left edge.</summary>
    public float Middle { get; }

    /// <summary>Where it glints, if it does: from the picture's top left.</summary>
    public Vector2 Shine { get; }

    public bool Glints => _kind is Kind.Stands or Kind.Posts;

    public bool MovesInWind => _kind is Kind.Hangs or Kind.Leans or Kind.Spans;

    public bool IsNeverStill => _kind is Kind.Burns or Kind.Sails or Kind.Clouds or Kind.Drifts;

    public bool IsStill => _kind == Kind.Still;

    /// <summary>Puts it where it is at a moment.</summary>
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
                _node.Shift = new Vector2(-5 * from * Swing(wind, 2.6f), 0);
                break;
            case Kind.Stands:
                Squash(landed);
                break;
        }
    }

    private static Kind KindOf(string name, in Rect box) => name.Split('-')[0] switch
    {
        "still" => Kind.Still,
        "flame" or "fire" => Kind.Burns,
        "sails" => Kind.Sails,
        "clouds" => Kind.Clouds,
        "cloud" or "mist" or "light" => Kind.Drifts,
        "lamp" => box.Y < Ceiling && box.Y + box.H < Ground ? Kind.Hangs : Kind.Posts,
        _ when box.W > Widest => box.Y < Ground ? Kind.Spans : Kind.Stands,
        var plant when Plants.Contains(plant) => Kind.Leans,
        _ => Kind.Stands,
    };

    /// <summary>Swings that die away.</summary>
    private static float Swing(float time, float seconds, float until = SecondsOfWind) =>
        time <= 0 || time >= until ? 0 : MathF.Sin(MathF.Tau * time / seconds) * Fading(time, until);

    private static float Fading(float time, float until) => time < 0 || time >= until ? 0 : (1 - time / until) * (1 - time / until);

    private float Wave(float time, float seconds) => MathF.Sin(MathF.Tau * time / seconds + _phase);

    /// <summary>Gives way to something heavy.</summary>
    private void Squash(float landed)
    {
        const float Seconds = .3f;
        float part = landed is > 0 and < Seconds ? MathF.Sin(MathF.PI * landed / Seconds) : 0;
        _node.Stretch = new Vector2(_width + (_width > 1 ? 0 : .05f * part), 1 - .1f * part);
    }
}
