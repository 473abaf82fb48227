namespace Kavora.Client;

/// <summary>A grid of cell reels as a row of columns, for a machine whose main reels are cells. The lowest cell speaks for its column.</summary>
public class GridColumns<TReel>(ReelGrid<TReel> grid) : IReelRow
    where TReel : ReelBase
{
    public int Count => grid.Count;

    public ReelData Settings { get => grid.Settings; set => grid.Settings = value; }

    public int m_iCanShowStopTimes => grid.iCanShowStopTimes;

    public int m_iFirstStopTimes => grid.iFirstStopTimes;

    public int m_iRestStopTimes => grid.iRestStopTimes;

    public int m_iFocusStopTimes => grid.iFocusStopTimes;

    public int m_iNextChangeSymbolCount { get; set; }

    public int m_iReelStopCount { get; set; }

    public int m_iFocusReel { get; set; } = -1;

    public bool m_bWaitShowFocusReel { get; set; }

    public int iStopFinishReel { get; set; } = -1;

    public ReelBase At(int iReel) => grid.vecReelGroup[iReel].vecReel[^1];

    public void ReelUpdate() => grid.ReelUpdate();

    public void ReelDistanceInit() => grid.ReelDistanceInit();

    public void SpinReel()
    {
        grid.SpinReel();
        At(0).m_bCanCountChangeSymbol = true;
    }

    public void StopReelImmediately() => grid.StopReelImmediately();

    public void SetReelResultAndStop(int iReel) => grid.SetReelResultAndStop(iReel);
}
