namespace Kavora.Client;

/// <summary>A lock that moves, with effects for either state.</summary>
public class JackpotLock(Node node) : JackpotLockBase(node)
{
    private const float ScalingTime = .2f;
    private const float HintTime = 1;

    [Scene]
    public SkeletonGraphicCtrl sgcSpine = null!;

    public List<Node> objLockFxList = [];
    public List<Node> objUnlockFxList = [];

    public override void Init()
    {
        base.Init();
        sgcSpine.Reset();
        sgcSpine.Hide();
        Switch(objLockFxList, false);
        Switch(objUnlockFxList, false);
    }

    public void ShowLockHint(string strAnimName, bool bShowTextHint, bool bImmediately, Action? callback)
    {
        if (!bShowLockHint)
        {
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

    public void ShowLoopAnim(string strAnimName) => Play(strAnimName, true);

    private static void Switch(List<Node> effects, bool isOn) => effects.ForEach(effect => effect.Active = isOn);

    private void Play(string animation, bool loops)
    {
        sgcSpine.Reset();
        sgcSpine.Show();
        sgcSpine.Play(animation, loops);
    }
}
