/*
 * Remembers the amount of a reward while the popup counts it up or prints it, and on the collect
 * click hands it to the coin system, which reports back through OnCollected. StartRolling or
 * SetCoinNumber must run before BtnCollectClicked, because the click pays out the amount they
 * stored, zero until then.
 */
namespace Kavora.Client;

/// <summary>Shows a reward and lets its coins fly to the top bar.</summary>
public class PopupCoinRewardController(Node node) : Component(node)
{
    public Action? onCollectedEvent;
    public NumberAnimationUniversal? rewardCoinNumberAnimation;
    public UniversalText? universalText;

    /// <summary>Where the coins start.</summary>
    public Node btnCollectTransform = node;
    public float rollingTime = 5;
    public bool hasNumberAnimation;

    private decimal _goalCoinNumber;

    public void StartRolling(decimal goalCoinNumber)
    {
        _goalCoinNumber = goalCoinNumber;
        if (rewardCoinNumberAnimation.Exists())
        {
            rewardCoinNumberAnimation.SetNumber(0, goalCoinNumber, rollingTime, bEnabled: true, callback: null, loop: false);
        }
    }

    public void SetCoinNumber(string coinNumberString, decimal coinNumber)
    {
        _goalCoinNumber = coinNumber;
        if (universalText.Exists())
        {
            universalText.text = coinNumberString;
        }
    }

    public void BtnCollectClicked()
    {
        if (hasNumberAnimation && rewardCoinNumberAnimation.Exists())
        {
            rewardCoinNumberAnimation.SetNumberImmediately(_goalCoinNumber, false);
        }

        if (GameManager.Instance?.GetCoinCollectSystem() is { Destroyed: false } coins)
        {
            coins.ShowCoin(btnCollectTransform.WorldPosition, _goalCoinNumber, OnCollected);
        }
        else
        {
            // With no live coin system nobody would call back, so the listener is told at once
            // instead of waiting for ever.
            OnCollected();
        }
    }

    private void OnCollected()
    {
        // The call can come back after the popup was destroyed; its listener then hears nothing.
        if (this.Exists())
        {
            onCollectedEvent?.Invoke();
        }
    }
}
