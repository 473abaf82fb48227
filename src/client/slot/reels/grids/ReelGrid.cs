using Google.Protobuf.Collections;

namespace Kavora.Client;

/// <summary>
/// The manager of a grid whose cells are small reels of their own. It is landed like a row of reels: a column lands together, and its lowest
/// cell speaks for it.
/// </summary>
public abstract partial class ReelGrid<TReel>(Node node) : Component(node), IReelGrid
    where TReel : ReelBase
{
    /// <summary>The cells of one column, from the top.</summary>
    public class ReelGroup
    {
        public List<TReel> vecReel = [];
    }

    public List<ReelGroup> vecReelGroup = [];

    public int iCanShowStopTimes { get; set; }

    public int iFirstStopTimes { get; set; }

    public int iRestStopTimes { get; set; }

    public int iFocusStopTimes { get; set; }

    public int iNextChangeSymbolCount { get; set; }

    /// <summary>Columns that were already ordered to land.</summary>
    public int iReelGroupStopCount { get; set; }

    public int iFocusReel { get; set; } = -1;

    public bool bWaitShowFocusReel { get; set; }

    /// <summary>The first column that the player's stop caught.</summary>
    public int iStopFinishReelGroup { get; set; } = -1;

    public int Count => vecReelGroup.Count;

    public Range Fillers { get; set; }

    /// <summary>The settings that all cells share.</summary>
    public ReelData Settings { get => At(0, 0).Data; set => vecReelGroup.ForEach(group => group.vecReel.ForEach(reel => reel.Data = value)); }

    int IReelRow.m_iCanShowStopTimes => iCanShowStopTimes;

    int IReelRow.m_iFirstStopTimes => iFirstStopTimes;

    int IReelRow.m_iRestStopTimes => iRestStopTimes;

    int IReelRow.m_iFocusStopTimes => iFocusStopTimes;

    int IReelRow.m_iNextChangeSymbolCount { get => iNextChangeSymbolCount; set => iNextChangeSymbolCount = value; }

    int IReelRow.m_iReelStopCount { get => iReelGroupStopCount; set => iReelGroupStopCount = value; }

    int IReelRow.m_iFocusReel { get => iFocusReel; set => iFocusReel = value; }

    bool IReelRow.m_bWaitShowFocusReel { get => bWaitShowFocusReel; set => bWaitShowFocusReel = value; }

    int IReelRow.iStopFinishReel { get => iStopFinishReelGroup; set => iStopFinishReelGroup = value; }

    ReelBase IReelRow.At(int iReel) => vecReelGroup[iReel].vecReel[^1];

    public IReadOnlyList<ReelBase> Column(int column) => vecReelGroup[column].vecReel;

    public ReelBase At(int iGroup, int iReel) => vecReelGroup[iGroup].vecReel[iReel];

    public void ReelUpdate()
    {
        foreach (var group in vecReelGroup)
        {
            foreach (var reel in group.vecReel)
            {
                reel.ReelUpdate();
            }
        }
    }

    public void ReelDistanceInit()
    {
        foreach (var group in vecReelGroup)
        {
            foreach (var reel in group.vecReel)
            {
                reel.m_fLoopDistanceNow = reel.Data.m_fLoopDistanceNormal;
            }
        }
    }

    /// <summary>Starts all cells. The first one of every column counts from the start, and in the first column also the one that speaks for it.</summary>
    public void SpinReel()
    {
        foreach (var group in vecReelGroup)
        {
            foreach (var reel in group.vecReel)
            {
                reel.Spin();
            }

            group.vecReel[0].m_bCanCountChangeSymbol = true;
        }

        vecReelGroup[0].vecReel[^1].m_bCanCountChangeSymbol = true;
    }

    public void StopReelImmediately()
    {
        foreach (var group in vecReelGroup)
        {
            foreach (var reel in group.vecReel)
            {
                reel.StopReelImmediately();
            }
        }
    }

    public void SetReelResultSymbol(int iGroup, int iReel, RepeatedField<Gs.ReelSymbol> reelSymbol) =>
        vecReelGroup[iGroup].vecReel[iReel].m_vecReelResultSymbol = reelSymbol;

    public void SetReelResultAndStop(int iGroup)
    {
        foreach (var reel in vecReelGroup[iGroup].vecReel)
        {
            reel.SetReelStep(ReelData.ReelStep.SetResult);
        }
    }

    /// <summary>Hides the symbol of a landed cell and the one above it, while the game shows something of its own there.</summary>
    public void HideReelFace(int reelNo, int reelFaceNo)
    {
        var faces = At(reelNo, reelFaceNo).Faces;
        faces[0].Node.Active = faces[1].Node.Active = false;
    }

    protected override void OnFirstFrame() => Enabled = false;
}
