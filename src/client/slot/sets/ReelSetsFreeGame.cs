namespace Kavora.Client;

/// <summary>Free games on several sets of reels: one request turns them all, and their wins are counted together.</summary>
public abstract class ReelSetsFreeGame(Node node, ReelSets sets) : SeparateFreeGame(node)
{
    /// <summary>What the last spin has won on all sets.</summary>
    public decimal decWin => Data.decWinNum + (Children?.List.Sum(child => ServerNumber.Decimal(child.CurrentWin)) ?? 0);

    protected ReelSets Sets => sets;

    /// <summary>The sets after the first, as the last reply told them.</summary>
    protected abstract Gs.CommonScreenChildList? Children { get; }

    protected override decimal SpinWin => decWin;

    protected override IStopTiming MakeStopTiming()
    {
        Sets.MayLand = () => Link.bReceiveSpinResponse;
        Sets.CanStop = Bar.OfferStop;
        return Sets;
    }

    protected override void SpinBegins()
    {
        Sets.HideWins();
        CountNext();
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        Sets.LightWins();
        yield break;
    }
}
