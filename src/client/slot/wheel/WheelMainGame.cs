namespace Kavora.Client;

/// <summary>The main game of a machine with a wheel besides its free games.</summary>
public abstract class WheelMainGame(Node node) : StagedMainGame(node)
{
    protected abstract SlotFeature Wheel { get; }

    protected bool IsWheelNext => Data.nextGameType is Gs.EnumGameType.GameWheel or Gs.EnumGameType.GameSuper;

    /// <summary>The wheel has not turned yet, or what it has won waits to be collected.</summary>
    protected virtual bool IsAtWheel => IsWheelNext || Data.collectGameType != Gs.EnumCollectGameType.CollectNone;

    /// <summary>Shows what has won the wheel.</summary>
    protected abstract IEnumerator<Wait> ShowWheelTrigger();

    protected override void Open()
    {
        if (!IsAtWheel)
        {
            base.Open();
            return;
        }

        Reels.SetFaces(Rounds.CurrRound > 0 ? Rounds.ReelScreenTable : Data.bgScreenTable);
        Recover();
        if (Rounds.CurrRound > 0)
        {
            Free!.FreeRecoverUiSet();
        }

        Wheel.Begin(Phase.Play);
    }

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) => IsWheelNext ? LeaveForWheel() : base.Leave(feature);

    private IEnumerator<Wait> LeaveForWheel()
    {
        yield return Wait.For(ShowWheelTrigger());
        Music!.Stop();
        Wheel.Begin();
    }
}
