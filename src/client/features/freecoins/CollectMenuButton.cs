/*
 * Fetches the timed bonus through the shared CollectMenuInfo and counts down to its next time.
 * ShowRemainingTime either starts the countdown or, when the bonus is due, goes straight to
 * TimeIsUp, where the countdown also ends. Ask sends the request, and TakeResult runs once
 * CollectMenuInfo has stored the reply.
 */
namespace Kavora.Client;

/// <summary>The timed bonus. Pressed too early it shows all free coins.</summary>
public sealed class CollectMenuButton : TimedCoinButton
{
    private const uint ClassFreeCoins = 10;
    private const uint TimedBonus = 1;
    private const UIControl FreeCoinPopupUIType = UIControl.FREE_COIN_COLLECTION;

    public UICountDown m_UICountDown;

    /// <summary>
    /// The countdown starts switched off, as it has no end time until ShowRemainingTime sets one.
    /// </summary>
    public CollectMenuButton(Node on, int place)
        : base(on, place, "kit/gift") =>
        m_UICountDown = new UICountDown(m_TimeMove.Node) { vText = m_TimeMove.Node.Get<Label>(), OnTimesUp = TimeIsUp, Enabled = false };

    protected override Ts.EnumFreeCoinID FreeCoin => Info.FreeCoinID;

    private static CollectMenuInfo Info => CollectMenuInfo.Instance;

    private static UIControlSystem? _uiSystem => UIControlSystem.Current;

    protected override void OnFirstFrame()
    {
        // CollectMenuInfo outlives this button, so OnDestroyed has to remove the same listener, or
        // a destroyed button would still be called.
        Info.AddListenerSendCollectRequest(TakeResult);
        base.OnFirstFrame();
        _uiSystem?.PreloadUI(FreeCoinPopupUIType);
    }

    protected override void OnDestroyed()
    {
        Info.RemoveListenerSendCollectRequest(TakeResult);
        base.OnDestroyed();
    }

    protected override void ShowRemainingTime()
    {
        if (Info.IsOver())
        {
            TimeIsUp();
            return;
        }

        SetMarquee();
        m_UICountDown.SetEndTime(_gameData.GetFreeCoinAvailable(FreeCoin));
        m_UICountDown.Enabled = true;
    }

    protected override void Ask()
    {
        Info.SendCollectRequest(this);
        ActionRecordCenter.SendRecord(ClassFreeCoins, TimedBonus, "1");
    }

    protected override void PressTooEarly()
    {
        // A second press while the panel is already called does nothing.
        if (_uiSystem is { } screens && !screens.IsCallUI(FreeCoinPopupUIType))
        {
            screens.CallUI(FreeCoinPopupUIType);
        }
    }

    private void TimeIsUp()
    {
        m_UICountDown.Enabled = false;
        OnCountDownCompleted();
    }
}
