/*
 * Runs a spin from the server's reply to the next spin, on top of the shared flow of
 * FeatureMainGame. A reply lets the bingo manager show its random additions, and the reels may not
 * land until it reports that they are done. WaitShowResult then collects the gold, shows the ready
 * frames and the bingo, and leaves the rest to the base class. CheckState holds until the card is
 * reset, and GoOn prepares the step into free games. WaysBack lists how an interrupted round is
 * taken up again.
 */
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G039.G039_SoundSystem.Sound;

namespace Kavora.Games.G039;

/// <summary>A spin: the cells land, their coins mark the card, a bingo is paid, then the lines.</summary>
public sealed partial class G039_SlotMainGame : FeatureMainGame
{
    private const float PARAM_SHOW_WHOLE_SYMBOL = 3.5f;

    /// <summary>Seconds before each free game, except between two plain ones.</summary>
    private const float BeforeFree = .1f;

    protected override G039_GameManager Hub { get; }

    protected override bool MayLand => base.MayLand && Bingo.bShowRandAddFinish;

    /// <summary>
    /// Adds only GameMega to the base class's own test; GameSuperfree is left to base.IsFree.
    /// </summary>
    protected override bool IsFree(Gs.EnumGameType game) => game == GameMega || base.IsFree(game);

    protected override WayBack[] WaysBack =>
    [
        new(null, CollectG039WheelGame, GameWheel, WithinFree(() => Run(RecoverBingo(bHaveCollectGame: true)))),
        new(GameWheel, null, null, WithinFree(() => Run(RecoverBingo(bHaveCollectGame: false)))),
        new(GameFree, null, GameWheel, () => FreeGames!.Begin(Phase.Collect), () => FreeCount.CurrRound > 0 && FreeCount.CurrRound == FreeCount.MaxRound + FreeCount.ExtraRound),
        FreeGamesUnderWay,
        FreeTotalAfterFeature,
    ];

    private G039_SoundSystem Sounds => Hub.soundSystem;

    private G039_BingoManager Bingo => Hub.bingoManager;

    private G039_WinSymbolSystem Wins => Hub.winSymbolSystem;

    /// <summary>The tapes belong to groups of cells, not to reels.</summary>
    protected override bool RunsOnMainReels(Gs.EnumGameType game) => false;

    protected override void TakeNextTapes() => Hub.cells.SetReelTape(Data.nextReelTapeTable);

    protected override void ShowSavedRound()
    {
        TakeNextTapes();
        Bingo.UpdateBingoState(Hub.CardOfBet);
        Hub.cells.SetReelFace(HasSpunFree ? FreeCount.ReelScreenTable : Data.bgScreenTable);
    }

    protected override void ReplyCame(Gs.APISpinResponse reply)
    {
        base.ReplyCame(reply);
        // A wheel reply, or one whose screen table is missing or empty, brings no additions.
        if (reply is { CurrGame: not GameWheel, CurrReelScreenTable.Screens.Count: > 0 })
        {
            Bingo.ShowRandAddReelFace();
        }
    }

    protected override void ReelWaitStopCB(int reel)
    {
        switch (Wins.ShowStopSymbol(reel))
        {
            case G039_GameManager.SYMBOL_ID_C1:
                Hub.LandingSound.Special(Sounds.Entry(Sound.G039_SE_ScatterStop), 2);
                break;
            case G039_GameManager.SYMBOL_ID_C2:
                Hub.LandingSound.Special(Sounds.Entry(Sound.G039_001_SE_C2Stop));
                break;
            default:
                Hub.LandingSound.Plain();
                break;
        }
    }

    protected override IEnumerator<Wait> WaitShowResult()
    {
        yield return Wait.For(Hub.goldManager.ShowCollectGold());
        yield return Wait.For(Bingo.ShowReadyAndFocusFrame());
        yield return Wait.For(Bingo.ShowBingo());
        yield return Wait.For(base.WaitShowResult());
    }

    protected override IEnumerator<Wait> CheckState()
    {
        yield return Wait.Until(() => Bingo.bResetBingoFinish);
        yield return Wait.For(base.CheckState());
    }

    protected override IEnumerator<Wait> GoOn()
    {
        if (IsFreeNext && Data.currentGameType != GameFree)
        {
            SetButton(SpinBtnState.Disable);
            // Mega to mega passes through here and free to free does not; base.GoOn follows either
            // way.
            TakeNextTapes();
            yield return BeforeFree;
        }

        yield return Wait.For(base.GoOn());
    }

    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        var games = Data.nextGameType;
        yield return Wait.For(PauseAndClearWins());
        yield return MusicFades();
        SoundAlarm();
        if (!isMore)
        {
            // More games won during a feature leave the map where it is, and the music is faded
            // but not stopped.
            Music!.Stop();
            Hub.mapManager.AdvanceMapState();
        }

        // Hits are filed under the game they were won in: the running games for more, GameBase for
        // a first win. Mega games won in the base game are thus sought under GameBase, as a hit of
        // type GameMega.
        var hits = Data.lastHitGameRec?.GetValueOrDefault((int)(isMore ? games : GameBase))?.ScreenHit.List ?? [];
        Wins.ShowFreeGameWholeSymbol(hits.FirstOrDefault(hit => hit.HitSlot?.Base.GameType == games)?.HitSlot.WinTable);
        yield return PARAM_SHOW_WHOLE_SYMBOL;
    }

    /// <summary>Card and lock are those of the bet; an interrupted round has its own.</summary>
    protected override void FollowBet()
    {
        Bingo.UpdateBingoState(Hub.CardOfBet);
        base.FollowBet();
    }

    private IEnumerator<Wait> RecoverBingo(bool bHaveCollectGame)
    {
        yield return Wait.For(Bingo.RecoverBingoWithWheel(bHaveCollectGame));
        TakeBack(Exit.ShowTotal);
    }
}
