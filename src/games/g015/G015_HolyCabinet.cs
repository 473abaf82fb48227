using System.Numerics;

namespace Kavora.Games.G015;

/// <summary>The cabinet that the scarabs fly into, and the two statues that guard it; in free games those of the gate do.</summary>
public sealed class G015_HolyCabinet : CollectPot
{
    private const int Lamps = 4;
    private const float ScarabRests = .3f;
    private const float ScarabFlies = .7f;
    private const float StatueWidth = 146;
    private const float StatueHeight = 219;
    private const float LevelTime = 1.567f;
    private const string Nod = "nod";
    private const string Win = "win";

    private static readonly Place Wide = new(6, 184, 168, 168);
    private static readonly Place Upright = new(240, 274, 168, 168, 1.43f);
    private static readonly Place InGate = new(6, 492, 168, 168, .75f);
    private static readonly Color DarkLamp = new(.25f, .25f, .4f);

    /// <summary>What the cabinet does at each level, and how fast it climbs the rest of them from there.</summary>
    private static readonly (string Clip, float Speed, float Seconds)[] Levels = [("01", 2.35f, .67f), ("02", 1.36f, 1), ("03", 1, LevelTime), ("04", 1, 0)];

    private static readonly ClipSet Cabinet = new(
        "cabinet",
        new Clip("01", .4f, false, new Track("", Moves.Angle, (0, 0), (.1f, 2), (.25f, -2), (.4f, 0))),
        new Clip("02", LevelTime, false,
            [new Track("", Moves.Angle, (0, 0), (.2f, 4), (.5f, -4), (.8f, 3), (1.2f, 0)), .. Doors((0, 1), (.3f, .85f), (.5f, 1), (.7f, .85f), (.9f, 1))]),
        new Clip("03", LevelTime, false,
            [new Track("", Moves.Y, (.1f, 0), (.45f, 16, Ease.Out), (.8f, 0, Ease.In)), .. Doors((.1f, 1), (.45f, .6f), (.8f, 1), (1, .85f), (1.2f, 1))]),
        new Clip("04", LevelTime, false,
        [
            new Track("", Moves.Y, (0, 0), (.3f, 16, Ease.Out), (.6f, 0, Ease.In), (.95f, 26, Ease.Out), (1.3f, 0, Ease.In)),
            new Track("", Moves.Angle, (0, 0), (.3f, 7), (.6f, 0), (.95f, -8), (1.3f, 0)),
            .. Doors((0, 1), (.3f, .55f), (.6f, 1), (.95f, .35f), (1.3f, 1)),
        ]),
        new Clip("end", 1.2f, false, Doors((0, 1), (.2f, .8f), (.35f, 1), (1.2f, .12f, Ease.Out))));

    private static readonly ClipSet Motions = new(
        "statue",
        new Clip("rest", 3, true, new Track("figure", Moves.ScaleY, (0, 1), (1.5f, 1.015f), (3, 1))),
        new Clip(Nod, 1.8f, false, new Track("", Moves.Angle, (0, 0), (.4f, -5), (.9f, 2), (1.3f, -2), (1.8f, 0))),
        new Clip(Win, 3.2f, false,
            new Track("", Moves.Y, (0, 0), (.3f, 30), (.6f, 0), (.9f, 30), (1.2f, 0), (1.5f, 30), (1.8f, 0), (2.1f, 30), (2.4f, 0), (3.2f, 0)),
            new Track("", Moves.Scale, (0, 1), (.3f, 1.08f), (2.4f, 1.08f), (3.2f, 1))));

    /// <summary>How the gate's statues move. They carry the lintel: they bend no more than their heads, and lift it when there is reason to cheer.</summary>
    private static readonly Clip[] InGateMotions =
    [
        new(Nod, 1.8f, false, [.. from part in (string[])["head", "eye"] select new Track(part, Moves.Y, (0, 0), (.4f, -9), (.9f, 3), (1.3f, -4), (1.8f, 0))]),
        new(Win, 3.2f, false, new Track("", Moves.Y, (0, 0), (.3f, 14), (2.4f, 14), (2.7f, 0, Ease.In))),
    ];

    private readonly SlotStage _stage;
    private readonly AudioSourceCtrl _flyIn;
    private readonly Animator[] _statues;
    private readonly Animator _motion;

    /// <summary>The cabinet on the still pictures of the gates.</summary>
    private readonly List<Node> _ofGates = [];

    private bool _isInGate;

    public G015_HolyCabinet(SlotStage stage, MatchCues cues)
        : base(stage.Screen.Box("cabinet", 0, 0, 168, 168), stage.Theme.Own("cabinet"), Lamps, cues)
    {
        (_stage, _flyIn) = (stage, cues.FlyIn);
        Node.OnForm(_ => Stand());
        _motion = new Animator(Figure, Cabinet);
        _statues = [AddStatue(stage, new(16, 372), new(96, 294), 1), AddStatue(stage, new(1118, 348), new(478, 294), -1)];
        foreach (var gate in new[] { stage.HouseOf(SlotStage.FreeGames), stage.HouseOf(SlotStage.SuperFreeGames) })
        {
            gate.Hosts.ToList().ForEach(static host => host.Teach(InGateMotions));
            gate.Furnish = AddToGate;
        }
    }

    /// <summary>Puts the cabinet in its place: in the gate of the free games it stands at a guard's feet.</summary>
    public void Stand(bool isInGate)
    {
        _isInGate = isInGate;
        Stand();
    }

    /// <summary>Scarabs fly in from these places. They count when they set out, not when they arrive.</summary>
    public void CollectScarabs(List<Vector2> places)
    {
        places.ForEach(_ => Count());
        Collect(places, ScarabRests, ScarabFlies);
    }

    public void Cheer()
    {
        if (_isInGate)
        {
            _stage.Hosts.ToList().ForEach(host => host.Play(Win));
        }
        else
        {
            Array.ForEach(_statues, statue => statue.Play(Win, 0));
        }
    }

    /// <summary>Plays the levels that the cabinet has not reached, the faster the more they are. Only scarabs light its lamps.</summary>
    public IEnumerator<Wait> Climb()
    {
        var (_, speed, seconds) = Levels[Math.Min(Level, Levels.Length - 1)];
        foreach (var (clip, _, _) in Levels.Skip(Level + 1))
        {
            Move(clip, speed);
            yield return seconds;
        }
    }

    /// <summary>The cabinet steps forward once all scarabs are there, so that they find it where it was.</summary>
    public IEnumerator<Wait> StepForwardAfterFlights()
    {
        yield return Wait.While(() => flights.IsFlying);
        StepForward();
    }

    public override void Overflow()
    {
        base.Overflow();
        Cheer();
        Move("end");
    }

    /// <summary>The scarabs stay counted, and the first lamp that they have lit burns on.</summary>
    public override void Empty()
    {
        int scarabs = iCoinCount;
        base.Empty();
        iCoinCount = scarabs;
        Show(scarabs < iCoinChangeCount ? 0 : 1);
        Move("01");
    }

    protected override void Show(int level)
    {
        foreach (var cabinet in _ofGates.Prepend(Figure))
        {
            foreach (var (at, lamp) in PartsOf(cabinet, "lamp").Index())
            {
                lamp.Get<Image>()!.Color = at < level ? Color.White : DarkLamp;
            }
        }
    }

    protected override void Take()
    {
        _flyIn.Play();
        if (_isInGate)
        {
            _stage.Hosts.Where(host => host.IsCalm).ToList().ForEach(host => host.Play(Nod));
        }
        else
        {
            Array.FindAll(_statues, statue => statue.IsState("rest")).ToList().ForEach(statue => statue.Play(Nod, 0));
        }
    }

    /// <summary>The cabinet stirs now and then; empty or full it stays calm.</summary>
    protected override void Stir()
    {
        if (Level > 0 && Level < Levels.Length)
        {
            Move(Levels[Level].Clip);
        }
    }

    private static Track[] Doors(params KeyPoint[] width) => [new("door-l", Moves.ScaleX, width), new("door-r", Moves.ScaleX, width)];

    private static Animator AddStatue(SlotStage stage, Vector2 wide, Vector2 upright, float facing)
    {
        var place = new Node(stage.Screen, "statue")
            .Stands(new Place(wide.X, wide.Y, StatueWidth, StatueHeight), new Place(upright.X, upright.Y, StatueWidth, StatueHeight));
        var mirror = new Node(place, "mirror").Fill();
        mirror.Scale = new Vector2(facing, 1);
        var figure = mirror.Figure(stage.Theme.Own("jackal-statue"), 0, 0, StatueWidth).TurnAbout(StatueWidth / 2, StatueHeight);
        var motion = new Animator(figure, Motions, "rest");
        motion.Ended += _ => motion.Play("rest", 0);
        return motion;
    }

    private void AddToGate(Node still)
    {
        _ofGates.Add(new Node(still, "cabinet").Stands(InGate, Upright).Figure(_stage.Theme.Own("cabinet"), 0, 0, Node.SizeDelta.X));
        Show(Level);
    }

    private void Stand() => Node.Put(World.Screen.Upright ? Upright : _isInGate ? InGate : Wide);

    private void Move(string clip, float speed = 1)
    {
        _motion.Speed = speed;
        _motion.Play(clip, 0);
    }
}
