namespace Kavora.Client;

/// <summary>The main reels: their tapes, what holds them, and what hangs on those of a <see cref="TextReelHub"/>.</summary>
public abstract partial class FeatureMainGame
{
    private bool _isShowOn;

    protected override IReelRow Reels => Hub.MainReels;

    protected override bool MayLand => base.MayLand && !_isShowOn;

    private List<Text_Reel> TextReels => ((TextReelHub)Hub).reelMgr.m_vecReel;

    /// <summary>Writes on a face what its symbol carries.</summary>
    public virtual void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
    }

    /// <summary>Gives the main reels back to the base game, after a feature that spun them.</summary>
    public virtual void SetBaseReelCB()
    {
        TextReels.ForEach(reel => (reel.m_actWaitStopOver, reel.m_actStopOver) = (LandReel, ReelStopOverCB));
        foreach (var reel in TextReels.Where(static reel => !reel.IsClientsOwn))
        {
            reel.actExtra = ReelFaceExtraInfoCheck;
        }
    }

    /// <summary>A reel has come to rest, after its bounce.</summary>
    protected virtual void ReelStopOverCB(int reel)
    {
    }

    /// <summary>The run of reels that is heard when this one lands. Those that the player has stopped sound as one, with the last; until then the run is empty.</summary>
    protected (int First, int Last) HeardWith(int reel)
    {
        bool isStopped = bStopClicked && reel >= Reels.iStopFinishReel;
        bool isLast = reel == Reels.Count - 1;
        return (!isStopped ? reel : isLast ? Reels.iStopFinishReel : Reels.Count, reel);
    }

    /// <summary>Whether a reel is heard when it lands. One that the player has stopped leaves its sound to the last.</summary>
    protected bool IsHeard(int reel) => HeardWith(reel).First <= reel;

    /// <summary>Lets no reel land for so long, and none be stopped, whatever the server has answered.</summary>
    protected void LandAfter(float seconds, Action? then = null) => Run(DelayLanding(seconds, then));

    /// <summary>Lets no reel land, and none be stopped, before something has been shown.</summary>
    protected void LandAfter(IEnumerator<Wait> show) => Run(DelayLanding(Wait.For(show), null));

    /// <summary>Gives the reels other tapes, on which they run from now on.</summary>
    protected virtual void TakeNextTapes()
    {
        if (RunsOnMainReels(Data.nextGameType) && Data.nextReelTapeTable is { Tapes.Count: > 0 } tapes)
        {
            Reels.SetTapes(tapes);
        }
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Hub.Stage.CameHome += LeaveFeature;
        if (Hub is TextReelHub)
        {
            SetBaseReelCB();
        }
    }

    private IEnumerator<Wait> DelayLanding(Wait show, Action? then)
    {
        _isShowOn = true;
        yield return show;
        _isShowOn = false;
        then?.Invoke();
    }
}
