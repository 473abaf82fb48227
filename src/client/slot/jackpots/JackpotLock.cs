/*
 * Lays a pressable shade, a padlock and two hints over a jackpot bar, and plays a motion when the
 * bar locks or opens. Show picks the state, the base flips the flags and fades shade and hint, and
 * then Play moves the padlock and Switch turns the effects. Init clears the flags and hides the
 * padlock until the next change.
 */
namespace Kavora.Client;

/// <summary>A lock that moves, with effects for either state.</summary>
public partial class JackpotLock : JackpotLockBase
{
    private const string Lock = "lock";
    private const string Unlock = "unlock";

    private static readonly ClipSet Motions = new(
        "jackpot-lock",
        new Clip(Lock, .4f, false, new Track("", Moves.Scale, (0, 2), (.4f, 1, Ease.OutBounce)), new Track("", Moves.Alpha, (0, 0), (.15f, 1))),
        new Clip(Unlock, .5f, false,
            new Track("", Moves.Scale, (0, 1), (.5f, 1.8f)),
            new Track("", Moves.Angle, (0, 0), (.5f, 30)),
            new Track("", Moves.Alpha, (0, 1), (.5f, 0))));

    [Scene] public SkeletonGraphicCtrl sgcSpine = null!;

    public List<Node> objLockFxList = [];
    public List<Node> objUnlockFxList = [];

    public JackpotLock(NumberAnimation_GameJp_UGUI amount, Action press)
        : base(amount.Node.Parent!)
    {
        naGameJp = amount;
        // The shade takes presses whether dark or clear, so the action also runs for an open bar.
        new Button(AddShade()).AddClick(press);
        var padlock = JackpotKit.Padlock(Node);
        sgcSpine = new SkeletonGraphicCtrl(padlock) { skeletonGraphic = new Figure(padlock, Motions) };
        AddHints();
    }

    public override void Init()
    {
        base.Init();
        sgcSpine.Reset();
        sgcSpine.Hide();
        Switch(objLockFxList, false);
        Switch(objUnlockFxList, false);
    }

    public override void Show(bool isLocked, bool withHint, bool isAtOnce, Action changed)
    {
        if (isLocked)
        {
            ShowLockHint(Lock, withHint, isAtOnce, changed);
        }
        else
        {
            ShowUnlockHint(Unlock, withHint, isAtOnce, changed);
        }
    }

    public void ShowLockHint(string strAnimName, bool bShowTextHint, bool bImmediately, Action? callback)
    {
        // The base tests the same flag, but it would not stop the motion from restarting on each
        // repeated call.
        if (!bShowLockHint)
        {
            // At once means a scaling time of 0 instead of .2; the hint still stays for HintTime,
            // and the padlock's motion keeps its full length.
            ShowLockHint(bShowTextHint, bImmediately ? 0 : ScalingTime, HintTime, callback);
            Play(strAnimName, false);
            Switch(objLockFxList, true);
            Switch(objUnlockFxList, false);
        }
    }

    public void ShowUnlockHint(string strAnimName, bool bShowTextHint, bool bImmediately, Action? callback)
    {
        if (!bShowUnlockHint)
        {
            ShowUnlockHint(bShowTextHint, bImmediately ? 0 : ScalingTime, HintTime, callback);
            Play(strAnimName, false);
            Switch(objLockFxList, false);
            Switch(objUnlockFxList, true);
        }
    }

    private static void Switch(List<Node> effects, bool isOn) => effects.ForEach(effect => effect.Active = isOn);

    private void Play(string animation, bool loops)
    {
        // Unlock ends at scale 1.8, angle 30 and alpha 0, and Lock has no angle track, so a motion
        // must not begin from what the last one left.
        sgcSpine.Reset();
        sgcSpine.Show();
        sgcSpine.Play(animation, loops);
    }
}
