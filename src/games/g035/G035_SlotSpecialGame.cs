/*
 * Runs the respin as a spin cycle on its own board. Intro or Restore puts the board up, the rounds
 * turn the open cells, ShowResult prepares the last cell, PayOut shows the wheel and counts the
 * purses, and Collect tells the total and takes the board down. The flags carry knowledge from one
 * step to a later one: ShowResult arms the tease that the next SpinBegins starts, and the end of
 * the tease releases ShowResult. What has been played and granted is read from the hub's game
 * data.
 */
using Music = Kavora.Games.G035.G035_SoundSystem.Music;
using Sound = Kavora.Games.G035.G035_SoundSystem.Sound;

namespace Kavora.Games.G035;

/// <summary>The respin: purses stay on their cells while all others turn again, a full board turns the wheel, and every purse is paid.</summary>
public sealed class G035_SlotSpecialGame(Node node, G035_GameManager hub, PurseBoard board) : SpinCycle(node)
{
    /// <summary>
    /// Goes to PurseBoard.Of with the screens of the main reels; the respin's own screens are read
    /// without it.
    /// </summary>
    private const int HiddenRows = 2;

    /// <summary>Seconds for a player who has come back, before his purses are paid.</summary>
    private const float AfterBreak = 3;

    private const float BeforeTotal = 1;

    /// <summary>One cell is open, and the last round comes.</summary>
    private bool _isLastChance;

    /// <summary>What lands in the next round is teased.</summary>
    private bool _isArmed;

    /// <summary>
    /// True from the start of a teased round until WaitSpecialReelWaitStop has told the result;
    /// ShowResult waits on it.
    /// </summary>
    private bool _isTeasing;

    /// <summary>The player comes back to purses that are paid.</summary>
    private bool _isPaidUnseen;

    public PurseBoard Board => board;

    internal string Progress => board.Node.Active
        ? FormattableString.Invariant($", respin {Titanex?.NowRound}, {Data.currentGameType}, won {Payout.Won}")
        : "";

    protected override Gs.EnumGameType GameType => Gs.EnumGameType.GameTitanex;

    private Gs.G035Titanex Titanex => hub.gameData.extraInfo.Titanex;

    private G035_SoundSystem Sounds => hub.soundSystem;

    private G035_WinSymbolSystemSpecial Payout => hub.winSymbolSystemSpecial;

    private AudioSourceCtrl RespinMusic => Sounds.Entry(Music.G035_BGM_Titanex);

    /// <summary>
    /// The respin may be won in a free game or in the base game, and the two keep their last
    /// screens in different places.
    /// </summary>
    private CellSource PursesOnReels => PurseBoard.Of(hub.bInFreeGame ? hub.FreeCount.ReelScreenTable : Data.bgScreenTable, HiddenRows);

    /// <summary>A board that is over is known by the purses that it pays.</summary>
    private CellSource PursesSaved => !GoesOn && hub.gameData.PaidPurses is { } paid ? PurseBoard.Of(paid)
        : hub.gameData.RespinRounds.Played == 0 ? PursesOnReels
        : PurseBoard.Of(Data.currentScreenScoreTable);

    /// <summary>
    /// Looks ahead to the coming round: with 4 played of 5 granted it is true, provided that one
    /// cell is open. Cell 0 counts as a cell, hence the test for zero or more.
    /// </summary>
    private bool IsLastChance => board.LastCell >= 0 && hub.gameData.RespinRounds is var (played, granted) && played + 1 == granted;

    /// <summary>
    /// A recorded wheel rules this out, because its prize still has to be shown and may multiply
    /// the purses.
    /// </summary>
    private bool IsPaid => Data.collectGameType != Gs.EnumCollectGameType.CollectNone && hub.gameData.Wheel is null;

    protected override void OnCreated()
    {
        board.Node.Active = false;
        // The purses are counted anew at a landing, so the payout's figure keeps up with the
        // board.
        board.Landed = _ => Payout.CountPurses();
        board.Reached = symbol =>
        {
            if (hub.Purses.IsCoin(symbol))
            {
                hub.LandingSound.Special(Sounds.Entry(Sound.G035_SE_C2Stop));
            }
            else
            {
                hub.LandingSound.Plain();
            }
        };
    }

    protected override IStopTiming MakeStopTiming() => Loop.StopTimingOf(board.Manager);

    /// <summary>The first reply tells the rounds; the purses stand on the reels already.</summary>
    protected override IEnumerator<Wait> Intro()
    {
        // The reply has to be in before the board asks, since MaxRound comes from it.
        yield return Reply();
        yield return Wait.For(hub.panelManager.SpecialStart.Ask(Titanex.MaxRound));
        yield return Wait.For(hub.Stage.PassageTo(SlotStage.Respin).Play(() => PutUp(PursesOnReels)));
    }

    protected override void Restore()
    {
        PutUp(PursesSaved);
        _isPaidUnseen = IsPaid;
        if (IsPaid)
        {
            // A return at Phase.Collect passes PayOut by, so nothing would count the win up. The
            // bar is set to the earlier total plus the respin's win in one step.
            Bar.SetWinImmediately(Data.decTotalWinNum + Data.decCollectGameWin);
        }
    }

    protected override void SpinBegins()
    {
        hub.uiManager.SetSpecialGameRound(true);
        _isLastChance = IsLastChance;
        // Armed by the last ShowResult and cleared by PutUp, so the first round after the board is
        // put up runs without a tease, even if it is the last one.
        _isTeasing = board.IsSlow = _isArmed;
        // Without a tease the handler must be null, or the cell would wait for a strip again in a
        // later round.
        board.Tease = _isTeasing ? (cell, landed) => Run(WaitSpecialReelWaitStop(cell, landed)) : null;
    }

    protected override void ReelsTurn()
    {
        Sounds.KeepPlaying(RespinMusic, _isLastChance ? 0 : .5f);
        if (_isLastChance)
        {
            Sounds.Play(Sound.G035_SE_TitanexReadyHand);
            Sounds.FadeTo(RespinMusic, .2f, 0);
        }
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        // The next steps move or hide the frame in which the strip runs, so they have to wait
        // until it has told its result.
        yield return Wait.While(() => _isTeasing);
        _isArmed = GoesOn && IsLastChance;
        // The frame appears as soon as one cell is left, also with several rounds to go; the tease
        // needs the last round as well.
        if (GoesOn && board.LastCell is >= 0 and var last)
        {
            hub.tantalizeReelManager.ShowFocusFrame(board.Coins[last]);
        }
        else
        {
            hub.tantalizeReelManager.HideFocusFrame();
        }

        if (!GoesOn)
        {
            Sounds.FadeTo(RespinMusic, 1, 0);
        }

        yield return GoesOn ? 1 : 0;
    }

    protected override IEnumerator<Wait> PayOut()
    {
        // A wheel on record was turned before the break and is shown again. Otherwise the rounds
        // are closed first, and EndRounds turns the wheel if one was won.
        if (hub.gameData.Wheel is { } turned)
        {
            yield return Wait.For(hub.wheelManager.RecoverWheelCollect(turned));
        }
        else
        {
            yield return Wait.For(EndRounds());
        }

        // Wheel is read afresh, because it can have been filled while EndRounds ran. The prize
        // stays null without a wheel.
        var prize = hub.gameData.Wheel?.SumPrize.FirstOrDefault();
        if (hub.gameData.Wheel is not null)
        {
            yield return Wait.For(hub.wheelManager.WaitShowWin(prize));
        }
        else if (hub.bIsRecover)
        {
            yield return AfterBreak;
        }

        // Just a multiplier prize has XOdds. The purses show their new values before they are
        // collected.
        if (prize?.XOdds is { } times)
        {
            Sounds.Play(Sound.G035_SE_C2Change);
            hub.uiManager.ShowWheelGameXOdds(times.XOdds);
            yield return G035_UiManager.BadgeTime;
            yield return Wait.For(Payout.ShowWholeChangeBetSymbol(times.XOdds));
            yield return 1;
        }

        // With a multiplier of 3 the purses are collected at 3; without a wheel, or with a prize
        // that has no odds, the factor is 1.
        yield return Wait.For(Payout.ShowWholeCollectSymbol(prize?.XOdds?.XOdds ?? 1));
        yield return WinIsShown();
        yield return BeforeTotal;
        RespinMusic.Stop();
    }

    protected override IEnumerator<Wait> Collect()
    {
        // Makes up for the pause before the total that PayOut would have given. The flag is
        // dropped at once so that the next respin does not wait twice.
        yield return _isPaidUnseen ? BeforeTotal : 0;
        _isPaidUnseen = false;
        yield return Wait.For(hub.panelManager.CollectRespin(Data.decTotalWinNum + Data.decCollectGameWin, hub.bInFreeGame));
        yield return Wait.For(hub.Stage.PassageTo(SlotStage.Respin).Play(TakeDown));
    }

    private void PutUp(CellSource purses)
    {
        _isArmed = false;
        hub.winSymbolSystem.WinSymbolInit();
        // The jackpots are held while the respin is up; RestartJackpots in TakeDown sets them
        // going again.
        hub.jackpotLockManager.PauseJpUpdate(hub.gameData);
        hub.uiManager.SetGameUI(GameType);
        hub.uiManager.SetSpecialGameRound(false);
        Bar.SetFreePanelClose();
        board.Node.Active = true;
        board.SetTape(Data.nextReelTapeTable);
        board.Show(purses);
        Payout.WinSymbolInit();
    }

    private void TakeDown()
    {
        board.Node.Active = false;
        hub.RestartJackpots(Payout.Jackpots);
        hub.uiManager.SetGameUI(Gs.EnumGameType.GameBase);
        // Comes after the switch to the base game's interface, so that the free games can set
        // their own stage over it.
        if (hub.bInFreeGame)
        {
            hub.slotFreeGame.ReturnToStage();
        }
    }

    /// <summary>Only the end of the tease tells what has landed.</summary>
    private IEnumerator<Wait> WaitSpecialReelWaitStop(int cell, Text_ReelFace landed)
    {
        yield return hub.tantalizeReelManager.ShowTantalizeReel(landed);
        // Tell comes before the flag falls; the other way round, ShowResult could go on before the
        // board knows the cell.
        board.Tell(cell);
        _isTeasing = false;
    }

    private IEnumerator<Wait> EndRounds()
    {
        yield return 1;
        Sounds.Play(Sound.G035_SE_TitanexEnd);
        Payout.ShowWholeActiveSymbol();
        yield return 1.5f;
        // The music is faded out and stopped before the wheel comes up. Without a wheel it plays
        // on until the end of PayOut.
        if (Data.nextGameType == Gs.EnumGameType.GameWheel)
        {
            Sounds.FadeOut(RespinMusic);
            yield return MachineSounds.FadeTime;
            RespinMusic.Stop();
            yield return Wait.For(hub.wheelManager.ShowWheel());
        }
    }
}
