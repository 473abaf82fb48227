using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>Start and end of a free game whose spins run through the main game's states.</summary>
public abstract class FreeStatesGame(Node node) : Component(node)
{
    [Scene] public EasingTimer etWait = null!;

    protected abstract FreeHub Hub { get; }

    protected abstract FreeMainGame Game { get; }

    protected Gs.CommonFreeGameInfo Rounds => Hub.Rounds;

    /// <summary>Puts the look of the free game up at once.</summary>
    public abstract void FreeRecoverUiSet();

    public void FreeRecover()
    {
        Game.slotStateBase.m_slotState = SlotGameState.WaitFreeStart;
        Hub.barBottomGame.SetBtnState(SpinBtnState.OnlySpin);
        FreeRecoverUiSet();
    }

    public void FreeCollectRecover()
    {
        ShowTotal();
        Game.slotStateBase.m_slotState = SlotGameState.WaitFreeCollectClicked;
        Hub.barBottomGame.SetBtnState(SpinBtnState.Disable);
        FreeRecoverUiSet();
    }

    /// <summary>Offers the total for collecting.</summary>
    protected abstract void ShowTotal();

    protected Wait Seconds(float seconds) => etWait.WaitFor(seconds);

    protected override void OnFirstFrame() => Enabled = false;
}
