/*
 * Runs the respin as a spin cycle on a board of its own. Intro fetches the first reply, puts the
 * board up and collects the coins that won the respin; Restore puts it up at once, as it stood.
 * ShowResult collects what a spin has landed, EndSpin gives the emptied cells new prizes, and
 * Collect shows the total and leads back to the base game. CollectFeature does the counting: it
 * moves _won and _rounds on coin by coin, until they have caught up with the reply.
 */
using Music = Kavora.Games.G032.G032_SoundSystem.Music;
using Sound = Kavora.Games.G032.G032_SoundSystem.Sound;

namespace Kavora.Games.G032;

/// <summary>The respin: every coin that lands collects the prize of its cell, and a chest adds a round besides.</summary>
public sealed class G032_SlotCoinsRespinGame(Node node, G032_GameManager hub, RespinBoxes boxes, Flights flights) : SpinCycle(node)
{
    private const float PushAfter = 3;
    private const float CollectTime = .5f;
    private const float FlightTime = .8f;
    private const float UPDATE_DELAY = .4f;

    /// <summary>Jackpots that were paid, 0 the smallest.</summary>
    private readonly HashSet<int> _jackpots = [];

    // As they are shown; the reply is ahead of them while its coins are collected.
    private decimal _won;
    private uint _round;
    private uint _rounds;

    /// <summary>
    /// Empty outside the respin. The invariant culture keeps the decimal point the same on every
    /// system.
    /// </summary>
    internal string Progress => hub.bInCoinsRespinGame ? FormattableString.Invariant($", respin {_round} of {_rounds}, won {_won}") : "";

    protected override Gs.EnumGameType GameType => Gs.EnumGameType.GameTitanex;

    private Gs.G032Titanex Titanex => hub.gameData.extraInfo.Titanex;

    /// <summary>What the respin has won so far. A server that has not told it names it in the end as what is collected.</summary>
    private decimal Total => ServerNumber.DecimalIn(Titanex.TotalWinCoins) ?? Data.decCollectGameWin;

    private G032_SoundSystem Sounds => hub.soundSystem;

    private G032_PanelManager Panels => hub.panelManager;

    private G032_WinSymbolSystemCR Board => hub.winSymbolSystemCR;

    /// <summary>The rounds as the last reply found them, and what it has added; none where the server does not tell them apart.</summary>
    private Gs.GlobalHitList? Hits => Data.lastHitGameRec?.GetValueOrDefault((int)GameType);

    private G032_ZuveVeVudazCtrl Cat => hub.zuveVeVudazCtrl;

    /// <summary>
    /// The respin spins the board's reels, not the main ones, so stops are timed by those.
    /// </summary>
    protected override IStopTiming MakeStopTiming() => Loop.StopTimingOf(Board.reelMgrCR);

    /// <summary>
    /// Send comes first because the round count, the tapes and the coins are all read from its
    /// reply. PutUp runs behind the transition, and collecting waits until ShowWinCoins has put a
    /// prize on the cells. EndSpin closes the intro as it does a spin, so the collected cells have
    /// new prizes before the next one.
    /// </summary>
    protected override IEnumerator<Wait> Intro()
    {
        // The first reply tells the board and its rounds.
        yield return Send();
        Sounds.Stop(Music.G032_BGM_Main);
        yield return Wait.For(Panels.animCoinsRespinGameStart.Ask(Titanex.MaxRound));
        yield return Cat.SetZuveVeVudazAnim_RunOut(bFreeGame: false);
        yield return hub.gameTransition.Show();
        PutUp(0, bImmediately: false);
        yield return Wait.For(hub.gameTransition.Clears());
        Sounds.Play(Sound.G032_G029_SE_ReelStop);
        boxes.DropBox(bImmediately: false);
        // Not waited for: the push comes 3 seconds later, while the steps below go on.
        Delay(PushAfter, Board.ShowReelUpReel);
        yield return Cat.SetZuveVeVudazAnim_Up();
        Cat.SetCoinZuveVeVudazAnim_RunInCoin();
        Sounds.KeepPlaying(Music.G032_BGM_CoinRespinGames);
        TellRounds();
        yield return Wait.For(Board.ShowWinCoins());
        yield return Wait.For(CollectFeature());
        yield return Wait.For(EndSpin());
    }

    protected override void Restore()
    {
        PutUp(Total, bImmediately: true);
        Cat.SetCoinZuveVeVudazAnim_WaitCoin();

        // A total below them does not hold the coins yet.
        decimal total = Data.decTotalWinNum;
        // A total of 3 with 5 won shows 8; a total of 12 with 5 won is taken to hold them and
        // shows 12.
        Bar.SetWinImmediately(total < _won ? total + _won : total);
    }

    protected override void SpinOffered() => Sounds.KeepPlaying(Music.G032_BGM_CoinRespinGames);

    protected override void SpinBegins()
    {
        Board.WinSymbolInit();
        // NowRound counts the rounds behind the player, so the one that begins is one more. The
        // larger count wins, so rounds that chests have added on the sign are not taken back by a
        // lower MaxRound.
        boxes.ShowRound(_round = Titanex.NowRound + 1, _rounds = Math.Max(_rounds, Titanex.MaxRound));
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        yield return 1;
        yield return Wait.For(CollectFeature());
    }

    protected override IEnumerator<Wait> EndSpin()
    {
        yield return 1;
        // Has to follow CollectFeature, as it puts new prizes on the very cells that were emptied
        // there.
        yield return Wait.For(Board.UpdateWinCoins());
    }

    protected override IEnumerator<Wait> PayOut()
    {
        yield return 1;
        Sounds.Stop(Music.G032_BGM_CoinRespinGames);
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(Panels.animCoinsRespinGameCollect.Collect(Total));
        yield return Cat.SetCoinZuveVeVudazAnim_RunOutCoinPre();
        yield return Cat.SetZuveVeVudazAnim_RunOutCoin();
        yield return hub.gameTransition.Show();
        Board.WinSymbolInit();
        boxes.Hide();
        hub.uiManager.SetGameUI(Gs.EnumGameType.GameBase);
        hub.bInCoinsRespinGame = false;
        Cat.StayOut();
        // PutUp has paused the jackpot bars; they start again here, told which jackpots this
        // respin has paid.
        hub.RestartJackpots(_jackpots);
        yield return Wait.For(hub.gameTransition.Clears());
        Cat.SetZuveVeVudazAnim_RunIn();
    }

    /// <summary>
    /// On the way in, won is 0, since CollectFeature will add the first coins one by one. On a
    /// return it is the whole total, because those coins count as collected and are not flown
    /// again.
    /// </summary>
    private void PutUp(decimal won, bool bImmediately)
    {
        _jackpots.Clear();
        hub.winSymbolSystem.WinSymbolInit();
        hub.uiManager.SetGameUI(GameType);
        hub.bInCoinsRespinGame = true;
        hub.jpBarManager.PauseJpUpdate(hub.gameData);
        Board.PutUp(bImmediately);
        boxes.Restore(_won = won, prizes: (int)Titanex.NowRound);
        _rounds = Math.Max(MostRounds(), Titanex.MaxRound);
        // Holds the round at the count the reply found, before its added rounds: NowRound 3 with a
        // MaxRound of 3 and 1 added gives round 3 of 4. SpinBegins then moves it to 4.
        _round = Math.Min(Titanex.NowRound + 1, Hits is { MaxRound: > 0 } hits ? hits.MaxRound : _rounds);
        if (bImmediately)
        {
            boxes.ShowRound(_round, _rounds);
            boxes.DropBox(bImmediately);
        }
        else
        {
            boxes.HideRound();
        }
    }

    /// <summary>No chest raises the count beyond this.</summary>
    private uint MostRounds() => Hits is { MaxRound: > 0 } hits
        ? hits.MaxRound + (uint)(hits.ScreenHit?.List.FirstOrDefault(hit => hit.HitSlot?.Base?.GameType == GameType)?.HitSlot.Base.AddRound ?? 0)
        : Titanex.MaxRound;

    /// <summary>The sign lights up, and a moment later the count stands on it.</summary>
    private void TellRounds()
    {
        boxes.LightRound();
        // The fields are read when the delay ends, not when it is set.
        Delay(UPDATE_DELAY, () => boxes.ShowRound(_round, _rounds));
    }

    /// <summary>
    /// Goes reel by reel and down each reel, one coin at a time. A coin takes 1.3 seconds, .5 to
    /// fire and .8 to fly, and a jackpot's board holds up those after it.
    /// </summary>
    private IEnumerator<Wait> CollectFeature()
    {
        foreach (var hit in Titanex.HitSymbol.OrderBy(hit => hit.Point.X).ThenBy(hit => hit.Point.Y))
        {
            var cell = Data.currentScreenScoreTable!.Screens[hit.Point.X].Symbols[hit.Point.Y];
            int jackpot = G032_GameManager.JackpotOf(cell);
            decimal prize = CoinLabels.WorthOf(cell.ExtraInfo);
            // Must come before TakeAway, which hides the face that the picture and the amount are
            // read from.
            var (picture, from, amount) = Board.Collect(hit);
            yield return CollectTime;
            Board.TakeAway(hit);
            Sounds.Play(Sound.G032_G021_SE_Statistic_Fly);
            flights.Send(picture, from, boxes.Target, FlightTime, value: amount);
            yield return FlightTime;
            Sounds.Play(Sound.G032_G021_SE_Statistic_Score);
            if (jackpot >= 0)
            {
                _jackpots.Add(jackpot);
                yield return Wait.For(Panels.ShowJackpotBoard(prize, jackpot));
            }

            ShowBottomBarAccumulatedWin(prize);
            // Each chest shows one round more until the limit is reached: from 3 rounds with 2
            // added, two chests lead to 4 and 5, and a third changes nothing.
            if (hit.ID == G032_GameManager.FEATURE_S1_ID && _rounds < MostRounds())
            {
                Sounds.Play(Sound.G032_G008_SE_RespinAddGames);
                _rounds++;
                TellRounds();
            }
        }
    }

    /// <summary>
    /// The boxes show the respin's own win, while the bar adds the prize to its own figure, which
    /// may hold more than the respin.
    /// </summary>
    private void ShowBottomBarAccumulatedWin(decimal prize)
    {
        boxes.AddWin(_won += prize);
        float seconds = Bar.CheckWinNumRollingTimes(prize, bBig: false);
        Bar.RollBotBarMoney(Bar.GetBotBarCurrentMoney(), Bar.m_decShowWinNum + prize, bBig: false, seconds, actFinishCb: null, bOpenRollImmediatelyBtn: true);
    }
}
