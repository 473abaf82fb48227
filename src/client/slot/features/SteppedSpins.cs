using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>A feature that spins a row of reels between a start and an end that are tasks of its own.</summary>
public abstract class SteppedSpins : SpinCycle, IStopTiming
{
    private readonly SlotMainGame _game;
    private ReelStopTiming? _timing;
    private bool _isFinished;

    protected SteppedSpins(Node node, SlotMainGame game) : base(node)
    {
        _game = game;
        etWait = new EasingTimer(node);
        Steps = new FeatureSteps(this, game, Start, Play, End);
    }

    public FeatureSteps Steps { get; }

    bool IStopTiming.IsOver => _timing!.IsOver;

    /// <summary>May be another row each time that the feature takes its reels.</summary>
    protected abstract IReelRow Reels { get; }

    public override void BtnCB_SpinStop()
    {
        Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
        base.BtnCB_SpinStop();
    }

    void IStopTiming.Spin() => _timing!.Spin();

    void IStopTiming.Step() => _timing!.Step();

    void IStopTiming.StopNow() => _timing!.StopNow();

    /// <summary>Leads to the first spin; on the way it calls <see cref="TakeReels"/>.</summary>
    protected abstract IEnumerator<Wait> Start();

    /// <summary>Leads from the last spin to what follows.</summary>
    protected abstract IEnumerator<Wait> End();

    /// <summary>Spins as long as the server says so.</summary>
    protected virtual IEnumerator<Wait> Play()
    {
        _isFinished = false;
        Now = Data.nextGameType == Kind ? Step.WaitStart : Step.WaitFinish;
        yield return Wait.Until(() => _isFinished);
    }

    /// <summary>Reels and bar belong to the feature, and the reels run on the next tapes.</summary>
    protected void TakeReels()
    {
        _timing = new ReelStopTiming(Reels)
        {
            HasResult = () => Hub.gameNetworkBase.bReceiveSpinResponse,
            CanStop = OfferStop,
            IsHeld = HoldsReels,
        };
        Reels.SetTapes(Data.nextReelTapeTable);
        for (int reel = 0; reel < Reels.Count; reel++)
        {
            Reels.At(reel).m_iReelNum = reel;
            Reels.At(reel).m_actWaitStopOver = ReelWaitStopCB;
        }

        SetBottomBarBtnCB();
    }

    /// <summary>Asked with every step once the reply is here; no reel lands by itself as long as it holds.</summary>
    protected virtual bool HoldsReels() => false;

    protected virtual void ReelWaitStopCB(int reel) => Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_ReelStop);

    protected override IStopTiming MakeLanding() => this;

    protected override void Finish() => _isFinished = true;

    protected override void SpinBegins()
    {
        Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
        Hub.winSymbolSystemBase.WinSymbolInit();
    }

    protected void ShowWinSymbols()
    {
        if (Data.decWinNum > 0 && Data.vecWinFacePos.Count > 0)
        {
            Hub.winSymbolSystemBase.ShowWinSymbol();
        }
    }

    protected override IEnumerator<Wait> ShowWin()
    {
        if (Data.bigWinType != Gs.EnumBigWinType.BigwinNone)
        {
            yield return Seconds(1);
        }

        if (Data.decWinNum > 0)
        {
            _game.ShowWin(Data.decWinNum, true);
        }
    }
}
