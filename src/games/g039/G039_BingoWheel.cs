/*
 * Runs the middle cell of the bingo card, a wheel with four looks: at rest, shining, turning fast
 * and showing a prize. The calls that change the look go through Show, which resets the animator,
 * plays the clip, lights the beams for the fast look alone and can add a flash. The constructor
 * leaves the words empty and picks no look; Init does both, and so also takes an earlier prize off
 * the wheel.
 */
namespace Kavora.Games.G039;

/// <summary>The middle of the card, which always counts as marked. It names its prize once it has been turned.</summary>
public sealed class G039_BingoWheel : CardCell
{
    private const float Size = 94;
    /// <summary>
    /// The path starts at the node that the constructor names "wheel" and goes on inside the
    /// figure, so a new name on either side would cut the tracks off from the rim.
    /// </summary>
    private const string Rim = "wheel/bingo-wheel/wheel";

    /// <summary>
    /// The looping clips end as they begin, a full turn counting as none, so they repeat without a
    /// jump. The rim takes 3 seconds a turn in "shine" and .6 in the active look.
    /// </summary>
    private static readonly ClipSet Motions = new(
        "bingo-wheel",
        new Clip("Slot_Symbols3_none", .1f, false, new Track("wheel", Moves.Scale, (0, 1))),
        new Clip(
            "shine",
            3,
            true,
            new Track(Rim, Moves.Angle, (0, 0), (3, -360, Ease.Linear)),
            new Track("wheel", Moves.Scale, (0, 1), (.4f, 1.12f), (.8f, 1), (1.5f, 1), (1.9f, 1.12f), (2.3f, 1), (3, 1))),
        new Clip(
            "Slot_Symbols3_active",
            .6f,
            true,
            new Track(Rim, Moves.Angle, (0, 0), (.6f, -360, Ease.Linear)),
            new Track("wheel", Moves.Scale, (0, 1.2f), (.3f, 1.32f), (.6f, 1.2f))),
        new Clip("Slot_Symbols3_result", 1.2f, true, new Track("wheel", Moves.Scale, (0, 1.15f), (.15f, 1.4f), (.4f, 1.15f), (1.2f, 1.15f)), new Track("wheel", Moves.Angle, (0, 0), (.1f, 8), (.3f, -8), (.5f, 0))));

    private readonly Image[] _parts;
    private readonly Label _text;
    private readonly Animator _animator;
    private readonly Node _objActiveFx;
    private readonly OneShot _bingoFlash;

    internal G039_BingoWheel(Node node, Image ground, SlotTheme theme) : base(node, ground)
    {
        _objActiveFx = new Node(node, "active-light");
        EffectKit.WinBeams(_objActiveFx, 0, 0, 340);
        EffectKit.Sparks(new Node(_objActiveFx, "sparks"), 24, new(14, 36), new(90, 240));
        var wheel = new Node(node, "wheel");
        wheel.Figure(theme.Own("bingo-wheel"), -Size / 2, -Size / 2, Size, isBare: true);
        _text = wheel.Text("", 0, 0, new TextLook(25, Edge: 6), fit: 80);
        // The array is filled once, so this must follow Figure. The beams lie outside the wheel's
        // node and are not tinted with it.
        _parts = [.. wheel.FindAll<Image>()];
        _animator = new Animator(node, Motions);
        _bingoFlash = OneShotKit.Flash(node, 0, 0, 300);
    }

    public override void Init()
    {
        base.Init();
        _text.Text = Wording.Of("g039_wheel");
        ShowIdle();
    }

    public override void ShowIdle() => Show("Slot_Symbols3_none");

    public override void ShowLoop() => Show("shine");

    public override void ShowBingo() => Show("shine", flashes: true);

    /// <summary>The wheel is about to be turned.</summary>
    public void ShowActive() => Show("Slot_Symbols3_active", flashes: true);

    /// <summary>Names the wheel's prize: a jackpot, or coins.</summary>
    public void SetResult(string prize) => _text.Text = prize;

    public void SetResultAndShow(string prize)
    {
        SetResult(prize);
        Show("Slot_Symbols3_result", flashes: true);
    }

    protected override void Tint(Color colour)
    {
        base.Tint(colour);
        _text.Color = colour;
        Array.ForEach(_parts, part => part.Color = colour);
    }

    private void Show(string look, bool flashes = false)
    {
        // The clips do not move the same things: the result tilts the wheel by up to 8 degrees,
        // while the resting look sets only its scale, so a tilt cut short has to be undone here.
        _animator.ToRest();
        _animator.Play(look, 0);
        _objActiveFx.Active = look == "Slot_Symbols3_active";
        if (flashes)
        {
            _bingoFlash.Play();
        }
    }
}
