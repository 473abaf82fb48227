using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// What lies behind a machine: sky, far and near. Its parts move by what they are called and where they stand. Fire, mills and clouds never
/// rest; all else takes its turn, and answers what happens on the reels.
/// </summary>
public sealed class Scenery : Component
{
    private const float WindSpeed = 900;
    private const float Edge = 1280;

    /// <summary>How fast a landing is felt from the reels outward, in pixels a second.</summary>
    private const float ShockSpeed = 4000;

    private const float Darkness = .5f;
    private const float SecondsToDarken = .4f;
    private const float SecondsToBrighten = .2f;

    private static readonly Clip Glint = new(
        "glint",
        1.03f,
        false,
        new Track("first", Moves.Scale, (0, 0), (.33f, 1), (.75f, 0)),
        new Track("first", Moves.Angle, (0, -20), (.75f, 40)),
        new Track("second", Moves.Scale, (.28f, 0), (.61f, 1), (1.03f, 0)),
        new Track("second", Moves.Angle, (.28f, 30), (1.03f, -20)));

    private readonly SceneryPart[] _far;
    private readonly SceneryPart[] _nearby;
    private readonly SceneryPart[] _parts;
    private readonly SceneryPart[] _neverStill;
    private readonly SceneryPart[] _glinting;
    private readonly PassingThings? _passing;
    private readonly WindowLights? _lights;
    private readonly Node _near;
    private readonly Node _dusk;
    private readonly Node? _clouds;
    private readonly Picture _ownSky;
    private readonly OneShot _glint;

    /// <summary>The boxes of what stands round the reels in one form of the screen, and may hide a window.</summary>
    private readonly List<Rect> _covers = [];
    private bool? _areCoversUpright;
    private float _time;
    private float _wind = float.PositiveInfinity;
    private float _landed = float.PositiveInfinity;
    private int _windFrom = 1;
    private int _glints;
    private bool _isMoving;

    internal Scenery(Node group, SlotTheme theme, Image sky, Node dusk, PassingThings? passing)
        : base(group)
    {
        (Sky, _dusk, _passing) = (sky, dusk, passing);
        var far = group.Child("far")!;
        _near = group.Child("near")!;
        _ownSky = sky.Picture;
        _clouds = far.Child("clouds");
        _far = PartsOf(far, theme.Own("far"));
        _nearby = PartsOf(_near, theme.Own("near"));
        _parts = [.. _far.Concat(_nearby).Where(static part => !part.IsStill)];
        _neverStill = [.. _parts.Where(static part => part.IsNeverStill)];
        _glinting = [.. _parts.Where(static part => part.Glints)];
        if (World.Art.Facts(theme.Game).Windows is { Count: > 0 } windows)
        {
            _lights = new WindowLights(far, windows);
        }

        var glint = _near.Box("glint", 0, 0, 0, 0);
        Sparkle(glint, "first", 0, 0, 62);
        Sparkle(glint, "second", 27, 16, 40);
        _glint = new OneShot(glint, Glint);
    }

    public Image Sky { get; }

    /// <summary>A reel is held in suspense: all but what is near goes dark.</summary>
    public bool HoldsBreath { get; set; }

    /// <summary>A win is being paid.</summary>
    public bool IsPaying
    {
        set => _lights?.Flickers = value;
    }

    /// <summary>The land takes its form for less width, or the one that it was drawn in.</summary>
    internal void Stand(LandForm? far, LandForm? near)
    {
        Put(Node.Child("far")!, far, _far);
        Put(_near, near, _nearby);
        _lights?.Stand(far);
        _areCoversUpright = null;

        static void Put(Node picture, LandForm? land, SceneryPart[] parts)
        {
            picture.Put(land is null ? new Place(0, 0, 1280, 720) : new Place(land.Left, land.Top, 1280, 720, land.Scale));
            Array.ForEach(parts, part => part.Stand(land));
        }
    }

    /// <summary>Lets a wind cross the screen, each time from the other side; false if it has nothing to move.</summary>
    public bool Blow()
    {
        if (!Array.Exists(_parts, static part => part.MovesInWind))
        {
            return false;
        }

        (_wind, _windFrom) = (0, -_windFrom);
        return true;
    }

    public bool Pass()
    {
        _passing?.Pass();
        return _passing is not null;
    }

    public bool LightUp() => _lights?.LightUp(IsFree) == true;

    public bool Shine()
    {
        for (int tried = 0; tried < _glinting.Length; tried++)
        {
            var part = _glinting[_glints++ % _glinting.Length];
            var at = part.Shine;
            if (part.IsSeen && IsFree(at))
            {
                _glint.Node.At(at.X, at.Y, 0, 0).Scale = new Vector2(1 / _near.Scale.X);
                _glint.Play();
                return true;
            }
        }

        return false;
    }

    /// <summary>Lets the scenery answer something heavy that has landed on the reels.</summary>
    public void Feel()
    {
        _landed = 0;
        _lights?.Flare();
    }

    protected override void OnAnimate()
    {
        if (!Node.Visible)
        {
            return;
        }

        float delta = World.Delta;
        (_time, _wind, _landed) = (_time + delta, _wind + delta, _landed + delta);
        float fade = _dusk.Fade + (HoldsBreath ? delta / SecondsToDarken : -delta / SecondsToBrighten) * Darkness;
        _dusk.Fade = Math.Clamp(fade, 0, Darkness);
        _clouds?.Fade = ReferenceEquals(Sky.Override ?? Sky.Picture, _ownSky) ? 1 : 0;

        bool wasMoving = _isMoving;
        _isMoving = _wind < Edge / WindSpeed + SceneryPart.SecondsOfWind || _landed < Edge / 2 / ShockSpeed + SceneryPart.SecondsOfFlare;
        foreach (var part in _isMoving || wasMoving ? _parts : _neverStill)
        {
            float way = _windFrom < 0 ? part.Middle : Edge - part.Middle;
            part.Move(_time, _wind - way / WindSpeed, _windFrom, _landed - Math.Abs(part.Middle - Edge / 2) / ShockSpeed);
        }
    }

    private static SceneryPart[] PartsOf(Node land, string picture)
    {
        var drawn = land.World.Art[picture];
        IEnumerable<PicturePart> parts = drawn.Parts.Count > 0 ? drawn.Parts : [new PicturePart("still", drawn, 0, 0, 0, 0)];
        return [.. parts.Select(part => new SceneryPart(land.Child(part.Name)!, part))];
    }

    private static void Sparkle(Node on, string name, float x, float y, float size) =>
        on.Picture("kit/sparkle", x - size / 2, y - size / 2, size).Node.Name = name;

    private static bool IsSeen(Image image) => image.Enabled && image.Node.IsSeen && image.Color.A * image.Node.WorldAlpha > .5f;

    /// <summary>Whether a point of the scenery is on the screen, and nothing that stands round the reels covers it.</summary>
    private bool IsFree(Vector2 point)
    {
        var order = World.Order;
        if (_areCoversUpright != World.Screen.Upright)
        {
            _areCoversUpright = World.Screen.Upright;
            _covers.Clear();
            _covers.AddRange(Node.Parent!.FindAll<Image>(false).Where(image => !image.Node.IsBelow(Node) && IsSeen(image)).Select(image => order.OnScreen(image.Node)));
        }

        var box = _near.Box;
        var at = Vector2.Transform(new Vector2(box.X + point.X, box.Top - point.Y), _near.Matrix * order.View);
        var screen = World.Screen.Size;
        return new Rect(0, 0, screen.X, screen.Y).Contains(at.X, at.Y) && !_covers.Exists(cover => cover.Contains(at.X, at.Y));
    }
}
