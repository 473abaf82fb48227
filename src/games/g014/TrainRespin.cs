/*
 * Runs the respin through the steps it overrides from SpinCycle. Intro requests a new board,
 * Restore rebuilds one from the data at hand, and both use PutUp. ShowResult pays the coins that
 * were there before the spin, then turns the new trains into coins and asks for the spins back.
 * Data and Info are read again after each Send, because the reply brings the next values. Derived
 * classes supply the boards, the game type and what is shown afterwards.
 */
using Music = Kavora.Games.G014.G014_SoundSystem.Music;
using Sound = Kavora.Games.G014.G014_SoundSystem.Sound;

namespace Kavora.Games.G014;

/// <summary>Trains stay on the board and show their prizes. Whenever new ones arrive, all prizes are paid again and the spins come back.</summary>
public abstract class TrainRespin(Node node, G014_GameManager hub, G014_SlotMainGame game) : SpinCycle(node)
{
    /// <summary>
    /// Shown by Intro and counted down from there; later counts come from Info.VoltarisRemainRound.
    /// </summary>
    private const int FirstRounds = 3;

    /// <summary>
    /// Jackpots paid since PutUp, each held once however often it is paid; Collect passes them to
    /// RestartJackpots.
    /// </summary>
    private readonly HashSet<int> _jackpotsWon = [];

    /// <summary>The player has come back to a respin that goes on.</summary>
    private bool _isBack;

    /// <summary>The player was cut off between a pay-out and the request that brings the spins back.</summary>
    private bool _owesRequest;

    protected override G014_GameManager Hub => hub;

    protected override G014_SlotMainGame Game => game;

    protected Gs.G014ExtraInfo Info => hub.gameData.extraInfo;

    protected abstract AskingBoard CollectBoard { get; }

    protected virtual SceneCover Passage => hub.bullionexTransition;

    /// <summary>How often each prize is paid at a time.</summary>
    protected virtual int Odds => 1;

    /// <summary>
    /// Falls back to the collected win when the text in Info yields no number.
    /// </summary>
    private decimal Won => ServerNumber.DecimalIn(Info.RerivevCollectCoins) ?? Data.decCollectGameWin;

    private G014_SoundSystem Sounds => hub.soundSystem;

    private G014_VoltarisUI Board => hub.voltarisUI;

    private G014_VoltarisWinSymbolGroup Grid => hub.voltarisWinSymbolGroup;

    /// <summary>Ends with the press at the start board: the passage closes over the board that goes.</summary>
    protected abstract IEnumerator<Wait> Announce();

    /// <summary>The board has gone: shows what was there before.</summary>
    protected abstract void PutAway();

    /// <summary>The first request only brings the board.</summary>
    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(Announce());
        Grid.SetTape(Data.nextReelTapeTable);
        yield return Passage.Show();
        hub.winSymbolAniSystem.WinSymbolInit();
        hub.uiManager.SetGameUI(GameType);
        // Without a table the grid shows fillers, which stand in until the reply has come.
        Grid.InitWinSymbol();
        Board.SetWinFrameWord(G014_VoltarisUI.TOTAL_WIN_STYLE, true);
        Board.ShowOdds(1);
        Board.ShowRemainingTimes(FirstRounds);
        Board.WinFrameSetMoney(0);
        yield return Send();
        // Only after the reply do the tables hold the respin's board, so this must follow Send.
        PutUp();
        Grid.Arrived.ForEach(train => train.ShowWinSymbol());
        yield return Wait.For(Passage.Clears());
        Grid.Arrived.ForEach(train => train.ShowWinSymbolToCoin(false));
        // A train needs 1.05 seconds to become a coin and the coin .4 to open, 1.45 in all, so the
        // first spin waits for both.
        yield return 1.5f;
    }

    /// <summary>The trains that have filled the board never turn into coins.</summary>
    protected override void Restore()
    {
        Grid.SetTape(Data.nextReelTapeTable);
        PutUp();
        // After a grand win the listed coins are taken instead of all trains, so the trains of the
        // last spin stay trains.
        var coins = Info.IsJpGrand ? (Info.VoltarisAllCoins?.Points ?? []).Select(CellAt) : Grid.Arrived;
        // An id of 0 means that no table has named a value, so there is no coin to show.
        foreach (var cell in coins.Where(cell => cell.g014_VoltarisCoin.iCoinID != 0))
        {
            cell.ShowWinSymbolToCoin(true);
        }

        Board.SetWinFrameWord(Info.IsJpGrand ? G014_VoltarisUI.GRAND_WIN_STYLE : G014_VoltarisUI.TOTAL_WIN_STYLE, true);
        Board.ShowRemainingTimes(Info.VoltarisRemainRound);
        Board.WinFrameSetMoney(Won);
        Bar.SetWinImmediately(Data.decTotalWinNum + Won);
        _isBack = GoesOn;
        // A hit list that begins with HitSlot marks the interrupted pay-out; Play then sends the
        // request that is still due.
        _owesRequest = GoesOn && Data.reConnectInfo?.ScreenHitList is { List: [{ HitType: Gs.EnumHitType.HitSlot }, ..] };
    }

    protected override IEnumerator<Wait> Play()
    {
        if (_owesRequest)
        {
            _owesRequest = false;
            yield return Send();
            Grid.SetCoinData(Data.currentScreenTable);
            // The trains change without steam or waiting, as the player is only being brought back
            // to where the game stood.
            Grid.Arrived.ForEach(train => train.ShowWinSymbolToCoin(true));
            Board.ShowRemainingTimes(Info.VoltarisRemainRound);
        }

        if (_isBack)
        {
            _isBack = false;
            yield return 1;
        }

        yield return Wait.For(base.Play());
    }

    protected override IStopTiming MakeStopTiming() => Loop.StopTimingOf(Grid.Manager);

    protected override void SpinOffered() => Sounds.KeepPlaying(Music.G014_BGM_Bullionex);

    /// <summary>Nothing waits for the bar: the last coin counts on below the board.</summary>
    protected override Wait BeforeNext() => Wait.Frame;

    protected override void ReelsTurn()
    {
        // Counts down before the result is known, for instance from 3 to 2; BringSpinsBack later
        // replaces the number if trains arrive.
        Board.ShowRemainingTimes(Board.iCurrentRemainingTimes - 1);
        Sounds.Play(Sound.G014_SE_BullionexSpin);
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        // This list is a snapshot. Arrived would no longer find these trains once they have turned
        // into coins.
        var trains = Grid.Arrived;
        trains.ForEach(train => train.ShowWinSymbol());
        if (Info.IsJpGrand)
        {
            yield return Wait.For(WinGrand());
        }
        else if (trains.Count > 0)
        {
            Sounds.Play(Sound.G014_SE_C2);
            yield return 1.7f;
        }

        Grid.SetCoinData(Data.currentScreenTable);
        // A symbol without a value changes nothing, so the tables complete each other; where both
        // name one, the later call decides. PutUp reads them in the opposite order.
        Grid.SetCoinData(Data.currentScreenScoreTable);
        if (Info is { VoltarisAddCoins.Points.Count: > 0, VoltarisAllCoins: { } all })
        {
            // Only coins already open are paid. The trains of this spin are still trains here and
            // have their first pay-out when others arrive.
            foreach (var point in all.Points.Where(point => CellAt(point).g014_VoltarisCoin is { IsShown: true, iCoinID: not 0 }))
            {
                yield return Wait.For(Pay(point));
            }
        }

        if (!Info.IsJpGrand && trains.Count > 0)
        {
            trains.ForEach(train => train.ShowWinSymbolToCoin(false));
            yield return 2.5f;
            yield return Wait.For(BringSpinsBack());
        }
    }

    protected override IEnumerator<Wait> Collect()
    {
        Sounds.Stop(Music.G014_BGM_Bullionex);
        // Set in both cases, so that the caption of a grand win does not remain for the next
        // respin.
        CollectBoard.Caption(Info.IsJpGrand ? "g014_grand_win" : CollectBoard.Style.Caption);
        yield return Wait.For(CollectBoard.Collect(Won));
        yield return Wait.For(Passage.Play(() =>
        {
            hub.bInBullionexGame = false;
            hub.RestartJackpots(_jackpotsWon);
            PutAway();
        }));
    }

    protected virtual void PutUp()
    {
        hub.bInBullionexGame = true;
        _jackpotsWon.Clear();
        hub.winSymbolAniSystem.WinSymbolInit();
        hub.uiManager.SetGameUI(GameType);
        hub.FreezeJackpots();
        // Must come before SetCoinData, because it resets each coin's id and amount to zero.
        Grid.InitWinSymbol(Data.currentScreenTable);
        Grid.SetCoinData(Data.currentScreenScoreTable);
        Grid.SetCoinData(Data.currentScreenTable);
        Board.SetWinFrameWord(G014_VoltarisUI.TOTAL_WIN_STYLE, true);
        Board.ShowOdds(Odds);
    }

    private G014_VoltarisWinSymbol CellAt(Gs.SymbolPoint point) => Grid.listSymbolAnim[G014_VoltarisWinSymbolGroup.PlaceOf(point)];

    private IEnumerator<Wait> WinGrand()
    {
        decimal grand = Data.PrizeOf(G014_VoltarisUI.Grand);
        _jackpotsWon.Add(G014_VoltarisUI.Grand);
        Sounds.Play(Sound.G014_LSE_GrandJackpot);
        Board.WinFrameGrandJPWin();
        // The frame and the bar roll the same amount over the same second.
        Board.WinFrameAddMoney(grand, 1);
        Board.SetWinFrameWord(G014_VoltarisUI.GRAND_WIN_STYLE, false);
        Hub.AddToBar(grand, 1);
        yield return Wait.For(Board.ShowGrandJpWonPanel(grand));
        Board.SetWinFrameWord(G014_VoltarisUI.TOTAL_WIN_STYLE, false);
        yield return 1;
    }

    private IEnumerator<Wait> Pay(Gs.SymbolPoint point)
    {
        var coin = CellAt(point).g014_VoltarisCoin;
        // An id without a prize is logged and skipped, and the remaining coins are still paid.
        if (!G014_GameManager.HasPrize(coin.iCoinID))
        {
            World.Log.Error($"Voltaris金幣出現錯誤ID： {coin.iCoinID}，請檢查");
            yield break;
        }

        // Each round is a full flight and payment: with Odds at 2, a coin worth 200 flies twice
        // and adds 400.
        for (int time = 0; time < Odds; time++)
        {
            yield return coin.CoinFly(Board.FlyEnd);
            Board.WinFrameAddMoneyByCoin(coin.iCoinID, coin.decCoinNum);
            hub.AddToBar(coin.decCoinNum, G014_VoltarisCoin.FlightTime);
            yield return Odds > 1 ? .2f : .1f;
        }

        if (G014_GameManager.JackpotOf(coin.iCoinID) is >= 0 and var jackpot)
        {
            _jackpotsWon.Add(jackpot);
        }
    }

    private IEnumerator<Wait> BringSpinsBack()
    {
        // The new count arrives with this reply, so VoltarisRemainRound may be read only
        // afterwards.
        yield return Send();
        Board.ShowRemainEffect();
        yield return .4f;
        Sounds.Play(Sound.G014_SE_RespinAddGames);
        Board.ShowRemainingTimes(Info.VoltarisRemainRound);
    }
}
