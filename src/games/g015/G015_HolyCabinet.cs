using System.Numerics;

namespace Kavora.Games.G015;

/// <summary>The cabinet that the scarabs fly into, and the two statues that guard it.</summary>
public sealed class G015_HolyCabinet : Hoard
{
    private const int Lamps = 4;
    private const float StatueWidth = 146;
    private const float StatueHeight = 219;
    private const float DoorTime = 1.2f;

    private static readonly Color DarkLamp = new(.25f, .25f, .4f);

    private static readonly ClipSet Motions = new(
        "statue",
        new Clip("rest", 3, true, new Track("figure", Moves.ScaleY, (0, 1), (1.5f, 1.015f), (3, 1))),
        new Clip("nod", 1.8f, false, new Track("", Moves.Angle, (0, 0), (.4f, -5), (.9f, 2), (1.3f, -2), (1.8f, 0))),
        new Clip("win", 3.2f, false,
            new Track("", Moves.Y, (0, 0), (.3f, 30), (.6f, 0), (.9f, 30), (1.2f, 0), (1.5f, 30), (1.8f, 0), (2.1f, 30), (2.4f, 0), (3.2f, 0)),
            new Track("", Moves.Scale, (0, 1), (.3f, 1.08f), (2.4f, 1.08f), (3.2f, 1))));

    private readonly Animator[] _statues;

    public G015_HolyCabinet(Node screen, SlotTheme theme, MatchCues cues)
        : base(screen.Box("cabinet", 0, 0, 168, 168).Stands(new Place(6, 184, 168, 168), new Place(240, 274, 168, 168, 1.43f)), theme.Own("cabinet"), Lamps, cues)
    {
        _statues = [AddStatue(screen, theme, new(16, 372), new(96, 294), 1), AddStatue(screen, theme, new(1118, 348), new(478, 294), -1)];
    }

    public void Cheer() => Array.ForEach(_statues, statue => statue.Play("win", 0));

    public override void Overflow()
    {
        base.Overflow();
        Cheer();
        SwingDoors(.15f, DoorTime);
    }

    public override void Empty()
    {
        base.Empty();
        SwingDoors(1, 0);
    }

    protected override void Show(int level)
    {
        foreach (var (at, lamp) in Parts("lamp").Index())
        {
            lamp.Get<Image>()!.Color = at < level ? Color.White : DarkLamp;
        }
    }

    protected override void Take()
    {
        base.Take();
        foreach (var statue in _statues.Where(statue => statue.IsState("rest")))
        {
            statue.Play("nod", 0);
        }
    }

    private static Animator AddStatue(Node screen, SlotTheme theme, Vector2 wide, Vector2 upright, float facing)
    {
        var place = new Node(screen, "statue").Stands(new Place(wide.X, wide.Y, StatueWidth, StatueHeight), new Place(upright.X, upright.Y, StatueWidth, StatueHeight));
        var mirror = new Node(place, "mirror").Fill();
        mirror.Scale = new Vector2(facing, 1);
        var figure = mirror.Figure(theme.Own("jackal-statue"), 0, 0, StatueWidth).TurnAbout(StatueWidth / 2, StatueHeight);
        var motion = new Animator(figure, Motions, "rest");
        motion.Ended += _ => motion.Play("rest", 0);
        return motion;
    }

    private void SwingDoors(float width, float seconds)
    {
        foreach (var door in Parts("door"))
        {
            World.Tweens.Stretch(door, new Vector2(width, 1), seconds);
        }
    }
}
