namespace Kavora.Client;

/// <summary>What stop timing and games need of a manager of reels that stand side by side.</summary>
public interface IReelRow
{
    int Count { get; }

    /// <summary>What the row's reels share. A reel that the client makes by itself has settings of its own.</summary>
    ReelData Settings { get; set; }

    int m_iCanShowStopTimes { get; }

    int m_iFirstStopTimes { get; }

    int m_iRestStopTimes { get; }

    int m_iFocusStopTimes { get; }

    int m_iNextChangeSymbolCount { get; set; }

    int m_iReelStopCount { get; set; }

    int m_iFocusReel { get; set; }

    bool m_bWaitShowFocusReel { get; set; }

    int iStopFinishReel { get; set; }

    ReelBase At(int iReel);

    void ReelUpdate();

    void ReelDistanceInit();

    void SpinReel();

    void StopReelImmediately();

    void SetReelResultAndStop(int iReel);
}
