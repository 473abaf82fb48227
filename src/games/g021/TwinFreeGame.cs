namespace Kavora.Games.G021;

/// <summary>Free games on two sets of reels at once. Pumpkins pay as they land, a large slipper wins further games.</summary>
public abstract class TwinFreeGame(Node node, G021_GameManager hub, G021_SlotMainGame game) : SeparateFreeGame(node)
{
    /// <summary>The last reel waits so many times as long as the one before, until the slow large reel has landed.</summary>
    private const int LastReelWaits = 4;

    private const float TuneAfter = 1.5f;

    protected override G021_GameManager Hub => hub;

    protected override G021_SlotMainGame Game => game;

    /// <summary>What is counted after a spin. Pumpkins are on the bar already; they alone can make a win great.</summary>
    protected override decimal SpinWin => Data.bigWinType == Gs.EnumBigWinType.BigwinNone ? base.SpinWin : Data.decBigWinTypeWin;

    /// <summary>While this does not hold, no reel lands and none can be stopped.</summary>
    protected virtual bool MayLand => true;

    protected override SlotWinSymbols OwnWins => Wins.Lower;

    protected G021_WinSymbolSystemFree Wins => hub.winSymbolAniSystemFree;

    /// <summary>The start board does not tell how many games there are.</summary>
    protected override IEnumerator<Wait> ShowFreeStart() => StartBoard.Ask();

    /// <summary>The reels stand as the last game has left them.</summary>
    public override void ReturnToStage()
    {
        base.ReturnToStage();
        Wins.Lower.SetFaces(FreeCount.ReelScreenTable);
        Wins.Upper.SetFaces(Data.screenChildList?.List[0].CurrReelScreenTable);
        if (!GoesOn)
        {
            Wins.Sets.ForEach(set => set.HideValues());
        }
    }

    protected override IStopTiming MakeStopTiming() => new JointStopTiming(StopTimingOf(Wins.Lower), StopTimingOf(Wins.Upper));

    protected override IEnumerator<Wait> ShowResult()
    {
        yield return Wait.For(Wins.PumpkinCollectEffectFly());
        Wins.Lower.ShowWinSymbol();
    }

    /// <summary>The tune of the free games begins on the way.</summary>
    protected override IEnumerator<Wait> Pass(bool isIn, Action change)
    {
        if (isIn)
        {
            Delay(TuneAfter, () => hub.Sounds.KeepPlaying(Music));
        }

        return base.Pass(isIn, change);
    }

    protected override void EnterStage()
    {
        base.EnterStage();
        hub.uiManager.SetGameUI(GameType);
        Wins.Sets.ForEach(set => set.Reels.Manager.SetTapes(Data.nextReelTapeTable));
        Wins.Sets.ForEach(set => set.SetFaces(null));
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        hub.uiManager.SetGameUI(Gs.EnumGameType.GameBase);
    }

    private ReelStopTiming StopTimingOf(FreeSet set)
    {
        var reels = set.Reels.Manager;
        return Loop.StopTimingOf(reels, moreWraps: reel => reel == reels.Count - 1 ? (LastReelWaits - 1) * reels.m_iRestStopTimes : 0, mayLand: () => MayLand);
    }
}
