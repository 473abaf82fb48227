using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// A figure that breathes at rest, jumps while there is something to cheer at, and plays named moves in between. It moves its tail and its
/// head: the parts that are called so, or else the first and the last of its picture. A bust grows where others leap, and its lower edge stays.
/// </summary>
public sealed class Mascot : Component
{
    /// <summary>The figure leans towards the reels and trembles: something is coming.</summary>
    public const string Hint = "hint";

    /// <summary>The figure jumps again and again while there is something to cheer at.</summary>
    public const string Cheer = "cheer";

    /// <summary>The figure winds up and hurls something at the reels.</summary>
    public const string Throw = "throw";

    /// <summary>The figure crouches, rises and hovers for a moment.</summary>
    public const string Conjure = "conjure";

    /// <summary>The figure starts at a bang.</summary>
    public const string Startle = "startle";

    /// <summary>The figure bows at the end of a show.</summary>
    public const string Bow = "bow";

    /// <summary>The figure leaps high with a turn.</summary>
    public const string Triumph = "triumph";

    /// <summary>
    /// How far the figure may rise upright, in pixels of the screen. The jackpots hang over its head: a hat may go behind them for a moment,
    /// a face not.
    /// </summary>
    private const float HighestUpright = 20;

    /// <summary>How much a bust grows at most.</summary>
    private const float TallestBust = 1.12f;

    private const float Leaves = .15f;
    private const float Returns = .25f;
    private const string Missing = "no part";
    private const string Idle = "idle";

    private readonly Animator _animator;
    private readonly Func<bool>? _cheers;
    private readonly bool _isBust;
    private bool _isMoving;

    /// <summary>The figure has left its seat.</summary>
    private bool _isAway;

    public Mascot(Node node, Picture picture, Func<bool>? cheers)
        : base(node)
    {
        (_cheers, _isBust) = (cheers, picture.IsBust);
        string[] parts = [.. picture.Parts.Select(part => part.Name)];
        bool hasHead = parts.Contains("head");
        string tail = parts.Contains("tail") ? "tail" : hasHead || parts.Length < 2 ? Missing : parts[0];
        string head = hasHead ? "head" : parts.Length < 2 ? "" : parts[^1];
        var clips = Usual(tail, head).Select(clip => clip with { Tracks = Array.FindAll(clip.Tracks, track => track.Child != Missing) });
        _animator = new Animator(node, new ClipSet("mascot", [.. clips]), Idle);
        _animator.Ended += _ => _isMoving = false;
        if (_isBust)
        {
            Teach(Swell(head));
        }
    }

    /// <summary>The object on which the figure stands; a machine moves or hides this one.</summary>
    public Node Place => Node.Parent!;

    /// <summary>The figure does nothing but breathe.</summary>
    public bool IsCalm => !_isMoving && _animator.IsState(Idle);

    /// <summary>Lets all figures leave their seats while a board is open, since one stands there.</summary>
    public static void MakeRoom(Node screen, bool isBoardOpen) => screen.FindAll<Mascot>().ForEach(figure => figure._isAway = isBoardOpen);

    /// <summary>Plays a move once; then it breathes or cheers again.</summary>
    public void Play(string move)
    {
        _isMoving = Node.IsShown;
        _animator.Play(_isMoving ? move : Idle, 0);
    }

    /// <summary>Gives the figure moves of the machine's own, beside the usual ones or in their place.</summary>
    public void Teach(params Clip[] moves) =>
        _animator.Clips = new ClipSet(_animator.Clips.Name, [.. moves.Concat(_animator.Clips.Clips).DistinctBy(clip => clip.Name)]);

    protected override void OnDisabled() => _isMoving = false;

    protected override void OnFrame()
    {
        string mood = _cheers is not null && _cheers() ? Cheer : Idle;
        if (!_isMoving && !_animator.IsState(mood))
        {
            _animator.Play(mood, 0);
        }

        if (Node.Alpha != (_isAway ? 0 : 1))
        {
            Node.Alpha = Math.Clamp(Node.Alpha + (_isAway ? -World.Delta / Leaves : World.Delta / Returns), 0, 1);
        }
    }

    protected override void OnLate()
    {
        if (_isBust)
        {
            (Node.Shift, Node.Tilt) = (Node.Shift with { Y = 0 }, 0);
            Node.Stretch = new Vector2(1, Math.Min(Node.Stretch.Y, TallestBust));
        }

        if (World.Screen.Upright)
        {
            StayBelowJackpots();
        }
    }

    private void StayBelowJackpots()
    {
        float room = HighestUpright / Place.Scale.Y;
        Node.Stretch = Node.Stretch with { Y = Math.Min(Node.Stretch.Y, 1 + room / Node.Size.Y) };
        float grown = Math.Max(0, (Node.Stretch.Y - 1) * Node.Size.Y);
        Node.Shift = Node.Shift with { Y = Math.Min(Node.Shift.Y, room - grown) };
    }

    /// <summary>The move in which a bust triumphs.</summary>
    private static Clip Swell(string head) => new(
        Triumph, 1.2f, false,
        new Track("", Moves.ScaleY, (0, 1), (.2f, .84f), (.42f, TallestBust, Ease.Out), (.85f, TallestBust), (1, .94f), (1.2f, 1)),
        new Track(head, Moves.Angle, (.2f, 0), (.36f, 9), (.54f, -9), (.72f, 9), (.9f, -6), (1.1f, 0)));

    private static Clip[] Usual(string tail, string head) =>
    [
        new(Idle, 3, true,
            new Track("", Moves.ScaleY, (0, 1), (1.5f, 1.02f), (3, 1)),
            new Track(head, Moves.Angle, (0, 0), (.8f, 2), (2.2f, -2), (3, 0)),
            new Track(tail, Moves.Angle, (0, 0), (.2f, 9), (.4f, -9), (.6f, 6), (.8f, 0))),
        new(Cheer, .8f, true,
            new Track("", Moves.Y, (0, 0), (.12f, 0), (.34f, 34, Ease.Out), (.58f, 0, Ease.In), (.8f, 0)),
            new Track("", Moves.ScaleY, (0, 1), (.12f, .9f), (.28f, 1.06f), (.58f, 1), (.66f, .92f), (.8f, 1)),
            new Track(head, Moves.Angle, (0, 0), (.3f, 8), (.6f, -4), (.8f, 0)),
            new Track(tail, Moves.Angle, (0, 0), (.2f, 20), (.4f, -20), (.6f, 20), (.8f, 0))),
        new(Hint, 1.6f, false,
            new Track(head, Moves.Angle, (0, 0), (.3f, -10), (1.3f, -12), (1.6f, 0)),
            new Track("", Moves.Angle, (0, 0), (.3f, -9), (1.3f, -11), (1.6f, 0)),
            new Track("", Moves.ScaleY, (0, 1), (.3f, 1.08f), (1.3f, 1.1f), (1.6f, 1)),
            new Track("", Moves.X, (.3f, 0), (.4f, 4), (.5f, -4), (.6f, 4), (.7f, -4), (.8f, 4), (.9f, -4), (1, 4), (1.1f, -4), (1.2f, 0))),
        new(Throw, .6f, false,
            new Track(tail, Moves.Angle, (0, 0), (.15f, -25), (.28f, 30), (.6f, 0)),
            new Track("", Moves.Angle, (0, 0), (.15f, 16), (.26f, -20, Ease.In), (.6f, 0, Ease.OutBack)),
            new Track("", Moves.X, (0, 0), (.15f, -10), (.26f, 20, Ease.In), (.6f, 0))),
        new(Conjure, 1.6f, false,
            new Track(tail, Moves.Angle, (.3f, 0), (.5f, 22), (.7f, -22), (.9f, 22), (1.1f, -22), (1.4f, 0)),
            new Track("", Moves.ScaleY, (0, 1), (.25f, .8f), (.5f, 1.14f), (1.2f, 1.1f), (1.42f, .9f), (1.6f, 1)),
            new Track("", Moves.Y, (.25f, 0), (.55f, 50, Ease.Out), (1.15f, 60), (1.4f, 0, Ease.In)),
            new Track("", Moves.Angle, (.4f, 0), (.6f, 7), (.8f, -7), (1, 7), (1.3f, 0))),
        new(Startle, .9f, false,
            new Track(head, Moves.Angle, (0, 0), (.1f, 16), (.5f, 10), (.6f, -8), (.7f, 8), (.9f, 0)),
            new Track("", Moves.Y, (0, 0), (.16f, 70, Ease.Out), (.42f, 0, Ease.In)),
            new Track("", Moves.ScaleY, (0, 1), (.1f, 1.22f), (.4f, 1), (.5f, .8f), (.9f, 1, Ease.OutBack))),
        new(Bow, 1, false,
            new Track(head, Moves.Angle, (0, 0), (.3f, -14), (.7f, -14), (1, 0)),
            new Track("", Moves.ScaleY, (0, 1), (.3f, .84f), (.7f, .84f), (1, 1, Ease.OutBack))),
        new(Triumph, 1.2f, false,
            new Track("", Moves.Y, (.2f, 0), (.55f, 90, Ease.Out), (.9f, 0, Ease.In)),
            new Track("", Moves.ScaleX, (.25f, 1), (.55f, -1), (.85f, 1)),
            new Track("", Moves.ScaleY, (0, 1), (.2f, .8f), (.36f, 1.12f), (.88f, 1), (1, .86f), (1.2f, 1))),
    ];
}
