using Google.Protobuf.Collections;

namespace Kavora.Client;

/// <summary>The manager of reels that stand side by side. It moves them when the game asks it to, once a fixed step.</summary>
public abstract class ReelRow<TReel>(Node node) : Component(node), IReelRow
    where TReel : ReelBase
{
    public List<TReel> m_vecReel = [];

    /// <summary>Wraps of the first reel after which the player may press stop.</summary>
    public int m_iCanShowStopTimes { get; set; }

    /// <summary>Wraps after which the first reel lands.</summary>
    public int m_iFirstStopTimes { get; set; }

    /// <summary>Wraps of each further reel before it lands.</summary>
    public int m_iRestStopTimes { get; set; }

    /// <summary>Wraps of a reel that is held in suspense before it lands.</summary>
    public int m_iFocusStopTimes { get; set; }

    public int m_iNextChangeSymbolCount { get; set; }

    /// <summary>Reels that were already ordered to land.</summary>
    public int m_iReelStopCount { get; set; }

    /// <summary>The reel that is held in suspense, or -1.</summary>
    public int m_iFocusReel { get; set; } = -1;

    public bool m_bWaitShowFocusReel { get; set; }

    /// <summary>The first reel that the player's stop caught.</summary>
    public int iStopFinishReel { get; set; } = -1;

    public int Count => m_vecReel.Count;

    public ReelData Settings { get => m_vecReel[0].Data; set => m_vecReel.FindAll(reel => !reel.IsClientsOwn).ForEach(reel => reel.Data = value); }

    public ReelBase At(int iReel) => m_vecReel[iReel];

    public virtual void ReelUpdate()
    {
        foreach (var reel in m_vecReel)
        {
            reel.ReelUpdate();
        }
    }

    public void ReelDistanceInit()
    {
        foreach (var reel in m_vecReel)
        {
            reel.m_fLoopDistanceNow = reel.Data.m_fLoopDistanceNormal;
        }
    }

    public void SpinReel()
    {
        m_vecReel.ForEach(static reel => reel.Spin());

        m_vecReel[0].m_bCanCountChangeSymbol = true;
    }

    public bool CheckReelStop(int iReel) => m_vecReel[iReel].m_bReelStop;

    public void StopReelImmediately()
    {
        foreach (var reel in m_vecReel)
        {
            reel.StopReelImmediately();
        }
    }

    public void SetReelResultSymbol(int iReel, RepeatedField<Gs.ReelSymbol> reelSymbol) =>
        m_vecReel[iReel].m_vecReelResultSymbol = reelSymbol;

    public void SetReelResultAndStop(int iReel) => m_vecReel[iReel].SetReelStep(ReelData.ReelStep.SetResult);

    protected override void OnFirstFrame() => Enabled = false;
}
