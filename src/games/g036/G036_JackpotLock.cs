/*
 * Shows the state of one jackpot bar through its colour, a padlock and a sweep of light. ShowLock
 * and ShowUnLock change the state only when it differs and report whether it did, which
 * G036_JackpotLockManager uses to decide on a sound. Both set the two flags before they call
 * Change, which reads them.
 */
namespace Kavora.Games.G036;

/// <summary>One jackpot bar: locked, open, or about to be won.</summary>
public sealed class G036_JackpotLock
{
    private const string PARAM_LOCK = "lock";
    private const string PARAM_UNLOCK = "unlock";

    private static readonly Color Locked = Color.Hex(0xC9C5D6);

    private static readonly ClipSet Motions = new(
        "jackpot-lock",
        new Clip(PARAM_LOCK, .4f, false, new Track("", Moves.Scale, (0, 2), (.4f, 1, Ease.OutBounce)), new Track("", Moves.Alpha, (0, 0), (.15f, 1))),
        new Clip(PARAM_UNLOCK, .5f, false,
            new Track("", Moves.Scale, (0, 1), (.5f, 1.8f)),
            new Track("", Moves.Angle, (0, 0), (.5f, 30)),
            new Track("", Moves.Alpha, (0, 1), (.5f, 0))));

    private readonly Node _bar;
    private readonly Visual[] _parts;
    private readonly Animator _lockAnimatorCtrl;
    private readonly OneShot _unLockEffect;

    internal G036_JackpotLock(Node bar)
    {
        _bar = bar;
        // Collected before the padlock is made, so that Change tints the bar and not the padlock.
        _parts = [.. bar.FindAll<Visual>()];
        _lockAnimatorCtrl = new Animator(JackpotKit.Padlock(bar), Motions);
        _lockAnimatorCtrl.Node.Active = false;
        _unLockEffect = OneShotKit.Sweep(bar, 10, 27, 230);
    }

    /// <summary>
    /// This flag and the next both start false, so the first call counts as a change whichever way
    /// it goes.
    /// </summary>
    public bool bShowLockHint { get; private set; }

    public bool bShowUnlockHint { get; private set; }

    /// <summary>Locks the bar; tells whether it was not locked before.</summary>
    public bool ShowLock()
    {
        if (bShowLockHint)
        {
            return false;
        }

        (bShowLockHint, bShowUnlockHint) = (true, false);
        _unLockEffect.Stop();
        Change(PARAM_LOCK, Locked);
        return true;
    }

    /// <summary>Opens the bar; tells whether it was not open before.</summary>
    public bool ShowUnLock()
    {
        if (bShowUnlockHint)
        {
            return false;
        }

        (bShowLockHint, bShowUnlockHint) = (false, true);
        _unLockEffect.Play();
        Change(PARAM_UNLOCK, Color.White);
        return true;
    }

    public void Award() => _bar.Pulse(1.1f, .5f);

    public void Standby() => _bar.Calm();

    private void Change(string motion, Color color)
    {
        Array.ForEach(_parts, part => part.Color = color);
        // The padlock appears with the first lock and then stays active, so that the unlock motion
        // can play and fade it out. A bar that is opened first never shows one.
        _lockAnimatorCtrl.Node.Active = _lockAnimatorCtrl.Node.Active || bShowLockHint;
        _lockAnimatorCtrl.Play(motion, 0);
        _bar.Bump(1.15f);
    }
}
