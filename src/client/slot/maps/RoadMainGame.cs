namespace Kavora.Client;

/// <summary>The main game of a machine with a <see cref="RoadMap"/>: symbols fly to its meter, and a full one leads to a feature.</summary>
public abstract class RoadMainGame(Node node) : RoundMainGame(node)
{
    private const float GatherTime = 1.2f;

    protected abstract AudioSourceCtrl FlightSound { get; }

    private RoadMeter Meter => (RoadMeter)Hub.Meter;

    public override void SetReelFace(bool bFree) => Reels.SetFaces(bFree ? Rounds.ReelScreenTable : Data.bgScreenTable);

    /// <summary>Takes the feature up that was interrupted; bet, reels and win are in place.</summary>
    protected abstract void Recover();

    /// <summary>Lets the symbols fly that count for the meter; false when none is seen.</summary>
    protected abstract bool SendToMeter();

    protected override void Open()
    {
        Meter.Init();
        ((RoadMap)Hub.Map).SetNowMapInfomation(false);
        if (Data.nextGameType == Gs.EnumGameType.GameBase && Data.collectGameType == Gs.EnumCollectGameType.CollectNone && Rounds.CurrRound == 0)
        {
            StartFresh();
            return;
        }

        SetRecover();
        SetReelFace(false);
        Bar.SetBtnState(SpinBtnState.Disable);
        Bar.SetWinImmediately(Data.decTotalWinNum + Data.decCollectGameWin);
        Recover();
    }

    protected override IEnumerator<Wait> WaitShowResult()
    {
        if (Meter.GetQueueCount() > 0 && SendToMeter())
        {
            FlightSound.Play();
            yield return Seconds(GatherTime);
        }
        else
        {
            Meter.Advance();
        }

        yield return Wait.For(base.WaitShowResult());
    }

    /// <summary>A feature of the map begins so many seconds after the meter is full.</summary>
    protected IEnumerator<Wait> LeaveForMap(Action begin, float seconds = 0)
    {
        ClearWins();
        yield return Wait.While(() => Meter.IsMoving);
        yield return MusicFades();
        Music!.Stop();
        yield return GameWait.Seconds(seconds);
        begin();
    }
}
