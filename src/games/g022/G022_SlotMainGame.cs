/*
 * Fits the shared match game to this machine by overriding its steps. LeadTo starts the feature
 * that a finished round leads to, while WaysBack picks up one that was broken off, using the same
 * feature objects. During play, ReelStopOverCB feeds the hat reel by reel, and ShowLanded settles
 * the GRAND and the violet balls of free games. Many overrides choose by the hub's flags for free
 * and super free games, or by the current and next game type in Data.
 */
using static Kavora.Games.G022.G022_GameManager;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G022;

/// <summary>The base game: balls that fly to the meter, doves that fly into the hat, and the way into each feature.</summary>
public sealed partial class G022_SlotMainGame : MatchMainGame
{
    private const int BallsForSuspense = 3;

    public G022_GameManager g022gm;

    protected override G022_GameManager Hub => g022gm;

    /// <summary>
    /// The next type counts as well as the current one, so the super free games are already chosen
    /// while the round before them is still current.
    /// </summary>
    protected override G022_SlotFreeGame FreeGames =>
        Data.nextGameType == GameSuperfree || Data.currentGameType == GameSuperfree ? Hub.superfreeGame : Hub.freeGame;

    /// <summary>
    /// Inside free games the violet balls take the part that C1 has in the base game.
    /// </summary>
    protected override int ScatterId => Hub.bInFreeGame ? C2 : C1;

    protected override int WildId => ScatterId;

    /// <summary>The violet balls of free games come to the bar later, and the server may leave them out of its total until then.</summary>
    protected override decimal TotalOnBar => Hub.bInFreeGame ? Bar.GetBotBarCurrentMoney() + Data.decWinNum : Data.decTotalWinNum;

    protected override bool ShowsLastTotal => true;

    /// <summary>
    /// Collects still owed and games still open have their own entries, though both may resume the
    /// same feature. An owed map box enters at its collect phase, because its intro would send the
    /// step and walk the map again.
    /// </summary>
    protected override WayBack[] WaysBack =>
    [
        new(null, CollectG022FastJp, null, WithinFree(() => Run(ResumeGrand()))),
        new(null, CollectG022WheelGame, null, () => Hub.mapCoinCollect.Begin(Phase.Collect)),
        new(null, CollectG022TopupGame, null, () => Hub.brimlock.Begin(Phase.Play)),
        new(null, CollectG022MatchJp, null, ResumeMatch),
        new(GameMatch, null, null, ResumeMatch),
        new(GameTopup, null, null, () => Hub.brimlock.Begin(Phase.Play)),
        new(GameChoose, null, null, () => Hub.chooseGame.Begin(Phase.Play)),
        new(GameWheel, null, null, Hub.mapCoinCollect.Begin),
        NewFreeGames,
        FreeGamesUnderWay,
        FreeTotal with { Current = GameFree },
        FreeTotal with { Current = GameSuperfree },
    ];

    /// <summary>A press that the player's coins do not cover clicks, too.</summary>
    public override void BtnCB_Spin()
    {
        base.BtnCB_Spin();
        // Asked after the base call, which has by then taken the press or turned it down.
        if (!bSpinClicked)
        {
            Hub.soundSystemCommon_Slot.Play(SoundSystemCommon_Slot.SlotCommonAudioSource.SE_Slot_PressButton);
        }
    }

    public override void ShowWinCB()
    {
        // The total is graded before the base shows the win, and the flag drops only after that,
        // so the next win is not graded as a super free total.
        if (Hub.bInSuperFreeGameCollect)
        {
            CheckSFG_BIGWin();
        }

        base.ShowWinCB();
        Hub.bInSuperFreeGameCollect = false;
    }

    /// <summary>The music waits for what the round leads to.</summary>
    protected override void EndBigWin(Action bringMusicBack)
    {
        // Outside free games the base call is made only if the base game follows and neither super
        // free games nor the respin is current. A base spin that leads to GameChoose, for example,
        // leaves bringMusicBack uncalled here.
        if (Hub.bInFreeGame || Data is { nextGameType: GameBase, currentGameType: not (GameSuperfree or GameTopup) })
        {
            base.EndBigWin(bringMusicBack);
        }
    }

    /// <summary>
    /// Measures the whole total against the map's average bet, not the bet now set.
    /// </summary>
    public bool CheckSFG_BIGWin() => Grade(Data.decTotalWinNum, Hub.MapBet);

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature switch
    {
        GameChoose => Begin(Hub.chooseGame),
        GameTopup => Begin(Hub.brimlock),
        GameWheel => Begin(Hub.mapCoinCollect),
        _ => base.LeadTo(feature),
    };

    /// <summary>A ball without a worth of its own makes one up. Those of free games tell theirs when they are collected.</summary>
    protected override string? TextOn(Gs.ReelSymbol symbol) => symbol.Id switch
    {
        Wild => SymbolWords.Wild,
        C1 or C2 or C3 when !Hub.bInFreeGame =>
            GameTool.ShortCoins(SymbolInfo.Read(symbol.ExtraInfo).Text("TopUpCoins").Length > 0
                ? G022_GameData.WorthOf(symbol.ExtraInfo)
                : Hub.PlayedBet * World.Random.Pick(Hub.vecFakeCoinMulti)),
        _ => null,
    };

    /// <summary>
    /// Looks for three C1 balls on the new screen, in the base game only; otherwise the answer is
    /// -1, which is no reel.
    /// </summary>
    protected override int FirstFocus() => Data.currentGameType == GameBase ? Data.currentScreenTable!.FocusAfter(C1, BallsForSuspense, Rows) : -1;

    protected override int FocusBegins(int reel)
    {
        // The base runs for its effects alone: its answer is dropped, and reel 2, say, gives 3.
        base.FocusBegins(reel);
        return reel + 1;
    }

    protected override bool Rings(int symbol) => symbol == C2 || (symbol == C1 && !Hub.bInSuperFreeGame);

    protected override List<(int Reel, int Row)> Scatters() => wins.Find(symbol => symbol == C2);

    protected override void ReelStopOverCB(int reel)
    {
        base.ReelStopOverCB(reel);
        // Birds that land in super free games do not go to the hat.
        if (Hub.bInSuperFreeGame)
        {
            return;
        }

        Hub.hat_Control.Collect(wins.Find(symbol => symbol == Bird, reel).ConvertAll(wins.MiddleOf), .5f, .9f);
    }

    protected override IEnumerator<Wait> BeforeWins()
    {
        yield return Hub.bInSuperFreeGame ? .5f : .3f;
        yield return Wait.For(base.BeforeWins());
    }

    protected override IEnumerator<Wait> ShowLanded()
    {
        if (!Hub.bInFreeGame)
        {
            yield break;
        }

        // Only the first entry of the list is looked at, and a missing or empty list does not
        // match. The GRAND is awaited before the balls set off.
        if (Hub.gameData.extraInfo.FastGameList is { List: [{ FastGameJp.Jp: "GRAND" }, ..] })
        {
            yield return Wait.For(FreeGames.ShowGrandCollect());
        }

        // This call is not awaited itself; the flag on the hub is what holds the round until the
        // balls are in.
        Hub.winSymbolAniSystem.ShowCrystalBallCollectAni(FreeGames);
        yield return Wait.Until(() => Hub.IsFGBallcollected);
    }

    /// <summary>The spin's own win is on the bar already.</summary>
    private IEnumerator<Wait> ResumeGrand()
    {
        yield return Wait.For(FreeGames.ShowGrandCollect());
        TakeBack(Exit.CheckState);
    }
}
