using Kavora.Host;

namespace Kavora.Client;

/// <summary>A feature that has the machine's special states to itself and spins in them.</summary>
public abstract class SpinLoop(Node node) : SpinCycle(node), ISpecialGameInterface
{
    protected abstract FeatureMainGame Game { get; }

    /// <summary>The machine's special states belong to the feature.</summary>
    public void SetSpecialCB() => Game.slotStateBase.SetSpecialCB(this);

    public virtual bool PassWaitShowSpecialStartCB() => true;

    public abstract void WaitShowSpecialStartCB();

    public abstract bool PassWaitSpecialStartCB();

    public abstract void WaitSpecialStartCB();

    public abstract bool PassWaitSpecialPlayingCB();

    public virtual void WaitSpecialPlayingCB()
    {
    }

    public virtual bool PassWaitSpecialFinishCB() => true;

    public abstract void WaitSpecialFinishCB();

    public abstract bool PassWaitSpecialCollectClickedCB();

    public abstract void WaitSpecialCollectClickedCB();
}
