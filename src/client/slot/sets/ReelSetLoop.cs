namespace Kavora.Client;

/// <summary>Free games on several sets of reels: one request turns them all, and their wins are counted together.</summary>
public abstract class ReelSetLoop : SpinCycle
{
    private const float BeforeTotal = 1;

    protected ReelSetLoop(Node node, ReelSets sets)
        : base(node) => Sets = sets;

    public bool bGameFinish => IsFinished;

    /// <summary>What the last spin has won on all sets.</summary>
    public decimal decWin => Data.decWinNum + (Children?.List.Sum(child => ServerNumber.Decimal(child.CurrentWin)) ?? 0);

    protected ReelSets Sets { get; }

    protected Gs.CommonFreeGameInfo Rounds => Hub.Rounds;

    /// <summary>The sets after the first, as the last reply told them.</summary>
    protected abstract Gs.CommonScreenChildList? Children { get; }

    protected override decimal SpinWin => decWin;

    protected override IStopTiming MakeLanding()
    {
        Sets.HasResult = HasResult;
        Sets.CanStop = Bar.OfferStop;
        return Sets;
    }

    protected override void SpinBegins()
    {
        Sets.HideWins();
        Bar.SetFreeGameTimes(Rounds.CurrRound + 1, Rounds.MaxRound);
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        Sets.ShowWins();
        yield break;
    }

    protected override IEnumerator<Wait> PayOut()
    {
        yield return BeforeTotal;
    }

    /// <summary>The bar counts the games.</summary>
    protected void OpenCounter() => Bar.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, Hub.RoundBet);
}
