namespace Kavora.Client;

/// <summary>The main game of a machine with a <see cref="RoadMap"/>: symbols fly to its meter, and a full one leads to a feature.</summary>
public abstract class RoadMainGame(Node node) : RoundMainGame(node)
{
    public override void SetReelFace(bool bFree) => Reels.SetFaces(bFree ? Rounds.ReelScreenTable : Data.bgScreenTable);

    /// <summary>Takes the feature up that was interrupted; bet, reels and win are in place.</summary>
    protected abstract void Recover();

    protected override void Open()
    {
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

    /// <summary>A feature of the map begins so many seconds after the meter is full.</summary>
    protected IEnumerator<Wait> LeaveForMap(Action begin, float seconds = 0)
    {
        ClearWins();
        yield return MusicFades();
        Music!.Stop();
        yield return GameWait.Seconds(seconds);
        begin();
    }
}
