/*
 * Fetches the three-hour bonus and counts down to its next time. ShowRemainingTime either runs the
 * timer or, with no time left, hides it and reports completion. Ask sends the request through
 * FreeCoinRequest; the reply comes back through the listener that is held from the first frame
 * until the button is destroyed.
 */
namespace Kavora.Client;

/// <summary>The bonus of three hours.</summary>
public sealed class RichButton : TimedCoinButton
{
    private const uint ClassFreeCoins = 10;
    private const uint ThreeHours = 3;

    public UICountDownController countDownCtrl;

    public RichButton(Node on, int place)
        : base(on, place, "kit/chest")
    {
        var time = m_TimeMove.Node;
        countDownCtrl = new UICountDownController(time) { timer = new Timer(time), text = time.Get<Label>()! };
    }

    protected override Ts.EnumFreeCoinID FreeCoin => Ts.EnumFreeCoinID.FreeCoin3Hour;

    protected override void OnFirstFrame()
    {
        FreeCoinRequest.Listen(OnReceiveCollectResult);
        base.OnFirstFrame();
    }

    protected override void OnDestroyed()
    {
        FreeCoinRequest.Forget(OnReceiveCollectResult);
        base.OnDestroyed();
    }

    protected override void ShowRemainingTime()
    {
        // Whole seconds until the bonus is due: available at 1000 and now 940 gives 60, while 0 or
        // less means it can be fetched.
        int left = (int)(_gameData.GetFreeCoinAvailable(FreeCoin) - ServerClock.Now);
        if (left <= 0)
        {
            countDownCtrl.TimerPause();
            countDownCtrl.ShowTimer(false);
            OnCountDownCompleted();
            return;
        }

        SetMarquee();
        countDownCtrl.StartCountDown(UICountDownController.TYPE.TIMER, left, CheckRemainingTime);
        // Written at once, so that the label shows the new time before the timer is made visible.
        countDownCtrl.text.Text = UICountDownController.GetTimerString(left);
        countDownCtrl.ShowTimer(true);
    }

    protected override void Ask()
    {
        countDownCtrl.TimerPause();
        // Send drops the request while an earlier one for this bonus is unanswered.
        FreeCoinRequest.Send(FreeCoin, this);
        ActionRecordCenter.SendRecord(ClassFreeCoins, ThreeHours, "1");
    }

    protected override void EndShow() => CheckLobbyIcon();

    private static void CheckLobbyIcon()
    {
        if (LobbyEventManager.Instance is { } lobby)
        {
            lobby.CheckFreeCoinCD();
        }
    }

    private void OnReceiveCollectResult(RequestResultInfo reply) => ReplyGuard.Take(ClientErrorModuleEnum.RichButtonError, "", () =>
    {
        var result = reply.Read(Ts.GetFreeCoinResult.Parser);
        // Results of all bonuses arrive under the same command, so those with another ID are
        // passed over.
        if (result.ID != (uint)FreeCoin)
        {
            return;
        }

        // Stored before the rest, so that the lobby check and TakeResult find the new waiting time
        // in GameData.
        FreeCoinRequest.Store(result);
        CheckLobbyIcon();
        TakeResult();
        ActionRecordCenter.SendRecord(ClassFreeCoins, ThreeHours, "2");
    });
}
