/*
 * Drives the spins on the main reels and decides where the game goes after them. A reply passes
 * through ReplyCame, the callbacks of the reels mark and sound their stops, and GoOn and LeadTo
 * open the way into free games or the respin, which then run as cycles of their own. After a
 * break, WaysBack tells which feature is taken up again and at which phase. The shared state lies
 * on the hub: the parts, the round's data and the count of free games.
 */
using static Kavora.Games.G035.G035_GameManager;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G035.G035_SoundSystem.Sound;

namespace Kavora.Games.G035;

/// <summary>The spins of base game and free games, the ways into the features, and the way back in.</summary>
public sealed partial class G035_SlotMainGame : FeatureMainGame
{
    private const int Rows = 3;
    private const float PARAM_SHOW_WHOLE_SYMBOL = 3.5f;

    protected override G035_GameManager Hub { get; }

    protected override FreeGame FreeGames => Hub.slotFreeGame;

    protected override float RecordedAfter => 2;

    /// <summary>
    /// The first row is a narrower case of the second, so it stays ahead of it: a respin already
    /// under way goes on in Phase.Play, while one that was won but not yet asked for goes through
    /// AskForRespin. A respin that ended on the wheel also returns to Phase.Play, since its payout
    /// must still be shown. The row with a condition goes straight to the free games' total when no
    /// round is left, for example at round 15 of 10 plus 5 extra.
    /// </summary>
    protected override WayBack[] WaysBack =>
    [
        new(GameTitanex, null, GameTitanex, WithinFree(() => Respin.Begin(Phase.Play))),
        new(GameTitanex, null, null, WithinFree(() => Run(AskForRespin()))),
        new(GameWheel, null, null, WithinFree(() => Respin.Begin(Phase.Play))),
        new(null, CollectG035Titanex, GameTitanex, WithinFree(() => Respin.Begin(Phase.Collect))),
        new(null, CollectG035Titanex, GameWheel, WithinFree(() => Respin.Begin(Phase.Play))),
        new(GameFree, null, GameTitanex, () => FreeGames.Begin(Phase.Collect), () => FreeCount.CurrRound >= FreeCount.MaxRound + FreeCount.ExtraRound),
        FreeGamesUnderWay,
        FreeTotalAfterFeature,
    ];

    private G035_SoundSystem Sounds => Hub.soundSystem;

    private G035_WinSymbolSystem Wins => Hub.winSymbolSystem;

    private G035_SlotSpecialGame Respin => Hub.slotSpecialGame;

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) => Hub.Purses.Write(face, symbol);

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game is GameBase or GameFree;

    protected override void FollowBet()
    {
        base.FollowBet();
        ShowFeatureBet();
    }

    protected override void ShowSavedRound()
    {
        base.ShowSavedRound();
        ShowFeatureBet();
    }

    /// <summary>The respin's jackpots stand on what its last reply pays. In the base game a forecast takes the place of the suspense.</summary>
    protected override void ReplyCame(Gs.APISpinResponse reply)
    {
        base.ReplyCame(reply);
        if (reply.CurrGame == GameTitanex)
        {
            Hub.jackpotLockManager.PauseJpUpdate(Hub.gameData);
        }

        // Either reason is enough: a reply that leads to a respin counts as great even when its
        // own win is small, and so does a win above BigwinBig that leads nowhere.
        bool isGreat = Data.nextGameType != GameBase || reply.BigWinType > Gs.EnumBigWinType.BigwinBig;
        if (reply.CurrGame == GameBase && isGreat && World.Random.Range(0, 100) <= G035_GameManager.BIG_WIN_FORECAST)
        {
            // Minus one names no reel, so the reels do not add their suspense to the forecast. It
            // is set after the base has handled the reply, so that the base cannot overwrite it.
            Reels.m_iFocusReel = -1;
            ShowForecast();
        }
    }

    protected override int FocusBegins(int reel)
    {
        Wins.ShowOrHideFocusFrame(reel, true);
        return reel + 1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        Wins.ShowOrHideFocusFrame(reel, false);
        // The range begins and ends at the same reel, so just the reel that stopped is looked at.
        // The scatter is tested first and wins over a purse on the same reel.
        if (Wins.Shows((reel, reel), FEATURE_C1_ID))
        {
            Hub.LandingSound.Special(Sounds.Entry(Sound.G035_014_SE_ScatterStop), 2);
        }
        else if (Wins.Shows((reel, reel), PurseIds))
        {
            Hub.LandingSound.Special(Sounds.Entry(Sound.G035_SE_C2Stop));
        }
        else
        {
            Hub.LandingSound.Plain();
        }
    }

    protected override void ReelStopOverCB(int reel) => Wins.ShowStopSymbol(reel);

    /// <summary>The way into free games, and back into them after a respin, begins with a second of rest.</summary>
    protected override IEnumerator<Wait> GoOn()
    {
        // From one free game to the next the current type is GameFree already, so the rest is
        // skipped there and the spins keep their pace.
        if (IsFreeNext && Data.currentGameType != GameFree)
        {
            SetButton(SpinBtnState.Disable);
            yield return 1;
        }

        yield return Wait.For(base.GoOn());
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature == GameTitanex ? CheckStateSpecialGame() : base.LeadTo(feature);

    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        yield return Wait.For(PauseAndClearWins());
        yield return MusicFades();
        SoundAlarm();
        Wins.ShowFreeGameWholeSymbol(TriggerCells(GameFree));
        yield return PARAM_SHOW_WHOLE_SYMBOL;
    }

    private IEnumerator<Wait> CheckStateSpecialGame()
    {
        yield return Wait.For(PauseAndClearWins());
        yield return MusicFades();
        Music!.Stop();
        Sounds.Play(Sound.G035_SE_TitanexTrigger);
        Wins.ShowSpecialGameWholeSymbol(TriggerCells(GameTitanex));
        // Sent before the trigger cells are shown, so the reply can travel during those 3.5
        // seconds. The respin's Intro then waits for it; a step sent later would lengthen the
        // pause before the start board.
        Link.SendStep();
        yield return PARAM_SHOW_WHOLE_SYMBOL;
        Respin.Begin();
    }

    /// <summary>The cells that have won a feature. They are known by the games in which it was won, also when a respin has come between.</summary>
    private Gs.WinScreenTable? TriggerCells(Gs.EnumGameType feature) => Hub.Data.LastHitCellsOf(Hub.bInFreeGame ? GameFree : GameBase, feature);

    private void ShowFeatureBet() => Hub.featureBetNoticBoard.SetCurrectFeatureBet(Bar.IndexOfBet(Hub.RoundBet), Bar.m_vecBetRange.Count);

    /// <summary>Something great is about to land.</summary>
    private void ShowForecast()
    {
        // The music drops to a fifth at once to make room for the effect, and comes back to full
        // in the callback of LandAfter, when BigWinTime is over.
        Hub.transitionSpineCtrl.ShowSpine_BigWin();
        Sounds.Play(Sound.G035_LSE_FGTrigger);
        FadeMusicTo(.2f, 0);
        LandAfter(G035_TransitionSpineCtrl.BigWinTime, () => FadeMusicTo(1, 0));
    }

    /// <summary>
    /// Serves a player who comes back before the respin's first reply. It sends the step itself and
    /// enters at Phase.Play, so neither the trigger nor the start board is shown.
    /// </summary>
    private IEnumerator<Wait> AskForRespin()
    {
        Link.SendStep();
        yield return Link.Reply();
        Respin.Begin(Phase.Play);
    }
}
