/*
 * Moves the emblem that throws wilds. A subclass or its user calls ShowIn first, then ShowHit once
 * for each cell, one after the other, and Hide at the end. Tweens move and fade rect_hit while the
 * clips turn and scale Body inside it, so the two kinds of motion do not overwrite each other.
 * Splashes of light come from a pool and can outlast the strike that caused them.
 */
using System.Numerics;

namespace Kavora.Games.G041;

/// <summary>The emblem of a colour. It comes up in the middle, strikes one cell after another and returns each time.</summary>
public abstract class G041_WildHitBase : Component
{
    private const string PARAM_IN = "In";
    private const string PARAM_HIT = "Hit";
    private const string PARAM_BACK = "Back";
    private const float Size = 190;
    private const float WispSize = 104;
    private const float InTime = .3f;
    private const float HitTime = .2f;
    private const float HideTime = .8f;

    /// <summary>
    /// The clips join without a jump: In ends at scale 1, where Hit begins, and Hit ends at .75,
    /// where Back begins.
    /// </summary>
    private static readonly ClipSet Motions = new(
        "emblem",
        new Clip(PARAM_IN, .5f, false, new Track("", Moves.Scale, (0, 0), (InTime, 1.2f, Ease.Out), (.5f, 1))),
        new Clip(PARAM_HIT, HitTime, false,
            new Track("", Moves.Angle, (0, 0), (HitTime, -360, Ease.Linear)),
            new Track("", Moves.Scale, (0, 1), (.08f, 1.25f), (HitTime, .75f, Ease.In))),
        new Clip(PARAM_BACK, .7f, false, new Track("", Moves.Scale, (0, .75f), (.12f, 1.2f, Ease.Out), (.3f, .7f), (.7f, 1, Ease.OutBack))));

    private readonly G041_GameManager _hub;
    private readonly int _colour;
    private readonly Animator _sgcHit;
    private readonly OneShot _leavingFlash;
    private readonly List<G041_WildHitEffect> _listWildHitEffectPool = [];

    /// <param name="home">The middle of the place where it waits.</param>
    protected G041_WildHitBase(Node home, G041_GameManager hub, int colour)
        : base(home)
    {
        (_hub, _colour) = (hub, colour);
        // Hidden until ShowIn; its position zero is the middle of home, to which it returns after
        // each strike.
        rect_hit = new Node(home, "emblem") { Active = false };
        Body = new Node(rect_hit, "body");
        Body.Picture(hub.PictureOf("panel", colour), -Size / 2, -Size / 2, Size);
        Wisp = Body.Box("wisp", -WispSize / 2, -WispSize / 2, WispSize, WispSize);
        _ = new FittedImage(Wisp, World.Art[hub.Stage.Theme.Own(G041_ReelFaceBase.Wisps[colour - 1])]);
        _sgcHit = new Animator(Body, Motions);
        _leavingFlash = OneShotKit.Flash(home, 0, 0, 2 * Size, HideTime);
    }

    protected Node Body { get; }

    /// <summary>The wisp that turns into the wilds which the emblem throws.</summary>
    protected Node Wisp { get; }

    protected Node rect_hit { get; }

    public void Init()
    {
        // A tween still running would go on moving or fading the emblem after the reset, so it is
        // ended first.
        World.Tweens.Kill(rect_hit);
        (rect_hit.Active, rect_hit.Position) = (false, Vector2.Zero);
    }

    public virtual void ShowIn()
    {
        // Also lets ShowIn be called again while an earlier entrance or exit is under way.
        Init();
        (rect_hit.Active, rect_hit.Alpha) = (true, .5f);
        World.Tweens.Fade(rect_hit, 1, InTime).Eased(Ease.Linear);
        _sgcHit.Play(PARAM_IN, 0);
    }

    /// <summary>The emblem strikes a cell; ends when it is back.</summary>
    /// <param name="struck">Runs as it strikes.</param>
    public IEnumerator<Wait> ShowHit(Vector2 end, Action struck)
    {
        // The strike takes .2 seconds, the stay .2, the way home .3 and the last rest .2. The
        // three after the strike make .7, the length of the Back clip, so the next Hit does not
        // cut it off.
        const float Stands = .2f;
        const float ReturnTime = .3f;
        _sgcHit.Play(PARAM_HIT, 0);
        // The target is a point of the world, whereas the way back below uses the local zero of
        // home.
        World.Tweens.MoveWorld(rect_hit, end, HitTime).Eased(Ease.Linear);
        yield return HitTime;
        EffectAtRest().Show(end);
        _sgcHit.Play(PARAM_BACK, 0);
        // Runs at the moment of contact, together with the splash, so the cell changes under its
        // light.
        struck();
        yield return Stands;
        World.Tweens.Move(rect_hit, Vector2.Zero, ReturnTime).Eased(Ease.Linear);
        yield return ReturnTime + Stands;
    }

    public IEnumerator<Wait> Hide()
    {
        _leavingFlash.Play();
        rect_hit.Alpha = .5f;
        World.Tweens.Fade(rect_hit, 0, HideTime).Eased(Ease.Linear);
        yield return HideTime;
        // Switches the emblem off after the fade and puts it back in the middle for the next
        // ShowIn.
        Init();
    }

    /// <summary>A free splash of light; another one is made only when all are seen.</summary>
    private G041_WildHitEffect EffectAtRest()
    {
        if (_listWildHitEffectPool.Find(effect => effect.isShowFinish) is { } idle)
        {
            return idle;
        }

        // Hangs beside home and not within it, so home must have a parent when the first cell is
        // struck.
        var made = new G041_WildHitEffect(Node.Parent!, _hub, _colour);
        _listWildHitEffectPool.Add(made);
        return made;
    }
}
