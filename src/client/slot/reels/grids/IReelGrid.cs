namespace Kavora.Client;

/// <summary>What stop timing needs of a grid of cell reels.</summary>
public interface IReelGrid
{
    int Count { get; }

    int iCanShowStopTimes { get; }

    int iFirstStopTimes { get; }

    int iRestStopTimes { get; }

    int iNextChangeSymbolCount { get; set; }

    int iReelGroupStopCount { get; set; }

    int iStopFinishReelGroup { get; set; }

    ReelBase At(int iGroup, int iReel);

    void ReelUpdate();

    void ReelDistanceInit();

    void SpinReel();

    void StopReelImmediately();

    void SetReelResultAndStop(int iGroup);

    bool CheckFinalReelStop();
}
