namespace Kavora.Games.G021;

/// <summary>Free games on two sets of reels at once. Pumpkins pay as they land, a large slipper wins further games.</summary>
public abstract class TwinFreeGame(Node node, G021_GameManager hub, G021_SlotMainGame game) : OwnReelsFreeGame(node)
{
    /// <summary>The last reel waits so many times as long as the one before, until the slow large reel has landed.</summary>
    private const int LastReelWaits = 4;

    protected override G021_GameManager Hub => hub;

    protected override G021_SlotMainGame Game => game;

    protected G021_WinSymbolSystemFree Wins => hub.winSymbolAniSystemFree;

    protected override IStopTiming MakeLanding() => new JointLanding(LandingOf(Wins.Lower), LandingOf(Wins.Upper));

    protected override IEnumerator<Wait> ShowResult()
    {
        yield return Wait.For(Wins.PumpkinCollectEffectFly());
        Wins.ShowWinSymbol();
    }

    protected override IEnumerator<Wait> Cover(Action change) => hub.glassShoesTransition.Play(change);

    protected override void PutUp(bool hasSpun)
    {
        (hub.bInFreeGame, hub.bInSuperFreeGame) = (Kind == Gs.EnumGameType.GameFree, Kind == Gs.EnumGameType.GameSuperfree);
        hub.uiManager.SetGameUI(Kind);
        Wins.Sets.ForEach(set => set.Reels.Manager.SetTapes(Data.nextReelTapeTable));
        Wins.Lower.SetFaces(hasSpun ? Rounds.ReelScreenTable : null);
        Wins.Upper.SetFaces(hasSpun ? Data.screenChildList?.List[0].CurrReelScreenTable : null);
    }

    protected override void PutAway()
    {
        hub.bInFreeGame = hub.bInSuperFreeGame = false;
        hub.uiManager.SetGameUI(Gs.EnumGameType.GameBase);
    }

    protected override void ClearWins() => Wins.WinSymbolInit();

    protected override void CheerScatters() => Wins.ShowExtraFreeCoinAni();

    private ReelStopTiming LandingOf(FreeSet set)
    {
        var reels = set.Reels.Manager;
        return new ReelStopTiming(reels)
        {
            HasResult = HasResult,
            CanStop = Bar.OfferStop,
            MoreWraps = reel => reel == reels.Count - 1 ? (LastReelWaits - 1) * reels.m_iRestStopTimes : 0,
        };
    }
}
