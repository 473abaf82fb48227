namespace Kavora.Client;

/// <summary>Lands the columns of a grid of cell reels one after another. Runs on the fixed step.</summary>
public sealed class GridStopTiming(IReelGrid cells) : IStopTiming
{
    private bool _stopped;

    /// <summary>Whether the reply is here; nothing lands before.</summary>
    public required Func<bool> HasResult { get; init; }

    /// <summary>The cells ran long enough for the player to stop them. Called with every step until all are landing.</summary>
    public Action? CanStop { get; init; }

    public bool IsOver => cells.CheckFinalReelStop();

    public void Spin()
    {
        _stopped = false;
        cells.iReelGroupStopCount = 0;
        cells.iStopFinishReelGroup = cells.Count;
        cells.iNextChangeSymbolCount = cells.iFirstStopTimes;
        cells.ReelDistanceInit();
        cells.SpinReel();
    }

    public void Step()
    {
        cells.ReelUpdate();
        int next = cells.iReelGroupStopCount;
        if (_stopped || next == cells.Count || !HasResult())
        {
            return;
        }

        if (cells.At(0, 0).m_iChangeSymbolCount >= cells.iCanShowStopTimes)
        {
            CanStop?.Invoke();
        }

        // The first cell of each column counts from the start; the second one from when its column is next.
        if (cells.At(next, next == 0 ? 0 : 1).m_iChangeSymbolCount < cells.iNextChangeSymbolCount)
        {
            return;
        }

        cells.SetReelResultAndStop(next);
        cells.iReelGroupStopCount = ++next;
        cells.iNextChangeSymbolCount = cells.iRestStopTimes;
        if (next < cells.Count)
        {
            cells.At(next, 1).m_bCanCountChangeSymbol = true;
        }
    }

    public void StopNow()
    {
        _stopped = true;
        cells.iStopFinishReelGroup = 0;
        while (cells.iStopFinishReelGroup < cells.Count && IsLanded(cells.iStopFinishReelGroup))
        {
            cells.iStopFinishReelGroup++;
        }

        cells.StopReelImmediately();
    }

    private bool IsLanded(int column) => cells.At(column, 0) is { m_bReelStop: true } or { reelStep: ReelData.ReelStep.Stop };
}
