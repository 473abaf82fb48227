namespace Kavora.Client;

/// <summary>The main game of a machine with a wheel besides its free games.</summary>
public abstract class WheelMainGame(Node node) : StagedMainGame(node)
{
    protected abstract SteppedFeature Wheel { get; }

    protected bool IsWheelNext => Data.nextGameType is Gs.EnumGameType.GameWheel or Gs.EnumGameType.GameSuper;

    /// <summary>The wheel has not turned yet, or what it has won waits to be collected.</summary>
    protected virtual bool IsAtWheel => IsWheelNext || Data.collectGameType != Gs.EnumCollectGameType.CollectNone;

    /// <summary>A win that counts up in large letters on the bar, without being a big one.</summary>
    protected bool IsLargeWin => Data.bigWinType == Gs.EnumBigWinType.BigwinNone && Data.decWinNum >= Hub.RoundBet * Hub.winEffectManager.m_dWinRate_Small;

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
            FreeGame.FreeRecoverUiSet();
        }

        Wheel.Begin(isResumed: true);
    }

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) => IsWheelNext ? LeaveForWheel() : base.Leave(feature);

    /// <summary>The music that is played now goes to a part of its own volume.</summary>
    protected void FadeMusicTo(float part) => Hub.Sounds.FadeTo(Music!, part);

    /// <summary>The music steps back while a large win counts up.</summary>
    protected override void CountsLargeWin(bool begins)
    {
        const float Behind = .3f;
        if (begins || !IsWheelNext && Rounds.ExtraRound == 0)
        {
            FadeMusicTo(begins ? Behind : 1);
        }
    }

    private IEnumerator<Wait> LeaveForWheel()
    {
        yield return Wait.For(ShowWheelTrigger());
        Music!.Stop();
        Wheel.Begin();
    }
}
