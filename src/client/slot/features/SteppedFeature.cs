using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>
/// A feature whose whole way is one task. It has the machine's special states meanwhile, and finds out from the last reply where a player
/// who comes back goes on.
/// </summary>
public abstract class SteppedFeature(Node node, FeatureMainGame game) : Component(node)
{
    protected FeatureMainGame Game => game;

    protected BarBottomGame Bar => game.slotGameManager.barBottomGame;

    protected SlotGameNetworkBase Link => game.slotGameManager.gameNetworkBase;

    /// <summary>The round's total is shown at the end; otherwise the main game goes straight on with what the last reply leads to.</summary>
    protected virtual bool EndsWithTotal => true;

    /// <param name="isResumed">The player was cut off in it, so nothing leads in.</param>
    public void Begin(bool isResumed = false)
    {
        game.bPassCheckState = false;
        game.slotStateBase.SetSpecialCB(new SpecialSteps(this) { Opening = () => Play(isResumed), Leaving = HandBack });
        game.slotStateBase.m_slotState = SlotGameState.WaitShowSpecialStart;
    }

    protected static Wait Seconds(float seconds) => GameWait.Seconds(seconds);

    protected abstract IEnumerator<Wait> Play(bool isResumed);

    protected void SendSpin() => Link.SendSpinRequest(Bar.m_iBetRangeUse);

    protected Wait SpinReply() => Wait.Until(() => Link.bReceiveSpinResponse);

    private IEnumerator<Wait> HandBack()
    {
        if (EndsWithTotal)
        {
            game.ShowTotalWin();
            yield break;
        }

        game.slotStateBase.m_slotState = SlotGameState.CheckState;
        game.bPassCheckState = true;
    }
}
