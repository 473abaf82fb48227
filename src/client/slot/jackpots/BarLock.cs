namespace Kavora.Client;

/// <summary>The lock of one of the common jackpot bars: a shade, a padlock, and a word over its amount when it closes or opens.</summary>
public class BarLock : JackpotLockBase
{
    private readonly Node _padlock;

    public BarLock(NumberAnimation_GameJp_UGUI amount, Action press)
        : base(amount.Node.Parent!)
    {
        naGameJp = amount;
        AddShade();
        _padlock = JackpotKit.Padlock(Node);
        AddHints();
        new Button(Node).AddClick(press);
    }

    public override void Show(bool isLocked, bool withHint, bool isAtOnce, Action changed)
    {
        if (isLocked)
        {
            ShowLockHint(withHint, isAtOnce ? 0 : ScalingTime, HintTime, changed);
        }
        else
        {
            ShowUnlockHint(withHint, isAtOnce ? 0 : ScalingTime, HintTime, changed);
        }

        World.Tweens.Kill(_padlock);
        World.Tweens.Scale(_padlock, isLocked ? 1 : 0, isAtOnce ? 0 : 2 * ScalingTime).Eased(isLocked ? Ease.OutBack : Ease.InBack);
    }

    protected override void OnCreated() => Init();
}
