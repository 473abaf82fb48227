/*
 * Runs the respin from its intro, or from a restored break, to the last round. PutUp prepares the
 * stage for both; then each turn counts the sign down, new coins are locked on their cells as the
 * reels stop, and ShowResult either takes the rounds left from the reply or goes over to the
 * payout. A locked coin has an active goCoin and the face of its reel is hidden; both stop
 * callbacks tell old coins from new ones by goCoin.
 */
using Music = Kavora.Games.G011.G011_SoundSystem.Music;
using Sound = Kavora.Games.G011.G011_SoundSystem.Sound;

namespace Kavora.Games.G011;

/// <summary>The respin: coins stay on their cells, all other cells turn again.</summary>
public sealed partial class G011_Voltaris : SpinCycle
{
    private const int FirstRounds = 3;

    public G011_GameManager g011gm;
    public NumberAnimation_UGUI naniVoltarisWin;
    public Node goWinGroup;
    public Node goGrandEft;
    /// <summary>
    /// The number on the sign: lowered as the reels turn, then replaced by the reply's while the
    /// respin goes on.
    /// </summary>
    public int iCurrentRemainingTimes;

    protected override G011_GameManager Hub => g011gm;

    public override bool IsAtAverage => Info.IsRerivevFromHouse;

    protected override Gs.EnumGameType GameType => Gs.EnumGameType.GameVoltaris;

    protected override G011_SlotMainGame Game => (G011_SlotMainGame)base.Game;

    private Gs.G011ExtraInfo Info => Hub.gameData.extraInfo;

    /// <summary>A house opens an empty board, whatever screen its reply carries.</summary>
    private Gs.ReelScreenTable? Board => Data.currentGameType == Gs.EnumGameType.GameWheel ? null : Data.currentScreenTable;

    private G011_VoltarisCoinGroup Coins => Hub.voltarisCoinGroup;

    private CellColumns Cells => Hub.Columns;

    private G011_SoundSystem Sounds => Hub.soundSystem;

    public void SetResponseResult(Gs.APISpinResponse result)
    {
        // This is only logged; the screen is landed all the same.
        if (CellColumns.All.Any(cell => CellColumns.SymbolOf(result.CurrReelScreenTable, cell).Id == G011_SlotMainGame.Scatter))
        {
            World.Log.Error("收到的Voltaris封包內有ID 為 0，導致金幣收集後顯示Scatter", this);
        }

        Cells.Land(result.CurrReelScreenTable);
    }

    public void ReelStopOverCB(int iReelNum)
    {
        // Coins locked in earlier rounds are left alone; a new one is covered here and comes
        // alive.
        if (!Coins.listCoinAni[iReelNum].goCoin.Active)
        {
            Lock(iReelNum, false);
        }
    }

    /// <summary>Only coins are bright.</summary>
    public void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbolInfo, int iFaceNum)
    {
        Game.ReelFaceExtraInfoCheck(face, symbolInfo, iFaceNum);
        // Comes after the base game's check, which paints the symbol white.
        face.m_spSymbol.Color = Hub.IsCoin(symbolInfo.Id) ? Color.White : EmptyCells.Symbol;
    }

    protected override IStopTiming MakeStopTiming() => Loop.StopTimingOf(Hub.reelMgr);

    /// <summary>New coins that land together are heard as one.</summary>
    private void ReelWaitStopCB(int reel)
    {
        // This has to run before ReelStopOverCB locks the coin, or no coin would count as new.
        if (!Coins.listCoinAni[reel].goCoin.Active && Hub.IsCoin(Cells.FaceOf(reel).m_iReelFaceSymbol))
        {
            Hub.LandingSound.Special(Sounds.Entry(Sound.G011_SE_FeatureC2));
        }
    }

    protected override void ReelsTurn() => SetRemainingTimes(iCurrentRemainingTimes - 1);

    protected override IEnumerator<Wait> ShowResult()
    {
        // A board that is to be played again ends here, even if the next game is the respin once
        // more.
        bool goesOn = Data.nextGameType == GameType && !Info.IsRerivevAgain;
        if (goesOn)
        {
            SetRemainingTimes(Info.VoltarisRemainRound);
        }
        else
        {
            HideSign();
        }

        // ReelsTurn has lowered the number before, so a full 3 means that the reply refilled it,
        // for example from 2 back to 3.
        if (goesOn && iCurrentRemainingTimes == FirstRounds)
        {
            _refill.Play();
            Sounds.Play(Sound.G011_SE_RespinAddGames);
        }

        // Longer than the .3 s fade of HideSign, so that WaitShowWin brings the sign back only
        // after the fade has ended.
        yield return 1;
        if (!goesOn)
        {
            yield return Wait.For(WaitShowWin());
        }
    }

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(Hub.panelManager.ShowVoltarisStart(Board));
        yield return Wait.For(Hub.Stage.PassageTo(SlotStage.Respin).Play(() =>
        {
            Hub.winSymbolAniSystem.WinSymbolInit();
            PutUp(Board);
            SetRemainingTimes(FirstRounds);
            // SetRemainingTimes has just made the sign opaque, so it is made clear only now, ready
            // to fade in.
            _sign.Node.Alpha = 0;
            World.Tweens.Fade(_sign.Node, 1, .5f);
            if (Data.currentGameType == Gs.EnumGameType.GameWheel)
            {
                Bar.WinDisappear();
            }
        }));
        Sounds.KeepPlaying(Music.G011_BGM_Voltaris);
    }

    protected override void Restore()
    {
        // Paid means that the next game is no longer the respin; the counter is then shown instead
        // of the rounds.
        bool isPaid = Data.nextGameType != GameType;
        bool hasSpun = Data.currentGameType == GameType && !Info.IsRerivevAgain;
        // A board that is to be played again starts empty.
        PutUp(Info.IsRerivevAgain && !isPaid ? null : Board);
        Sounds.KeepPlaying(Music.G011_BGM_Voltaris);
        // With a total of 0 and 12 collected the bar shows 12; with nothing won it is left as it
        // is.
        if (Data.decTotalWinNum + Collected is > 0 and var won)
        {
            Bar.SetWinImmediately(won);
        }

        if (isPaid)
        {
            ShowCounter(Data.decCollectGameWin);
        }
        else
        {
            // A respin that has not turned yet, or is to be played again, has its full three
            // rounds; otherwise the reply's number counts.
            SetRemainingTimes(hasSpun ? Info.VoltarisRemainRound : FirstRounds);
        }
    }

    private void PutUp(Gs.ReelScreenTable? board)
    {
        // PlayAgain does not come through here, so jackpots won on a replayed respin's boards stay
        // together in the set.
        _jackpotsWon.Clear();
        Hub.FreezeJackpots();
        Hub.Stage.GoTo(SlotStage.Respin);
        Coins.DressCells(isRespin: true);
        Hub.reelData.m_vecSpecialSymbolAddOrder = Hub.listCoinAddOrder_VTX;
        Cells.TakeTapes(Data.nextReelTapeTable, 1);
        // Listeners go in before SetBoard shows the faces that they are to dress.
        Cells.Listen(ReelWaitStopCB, ReelStopOverCB, ReelFaceExtraInfoCheck);
        SetBoard(board);
        Bar.m_goBetPanel.Active = !IsAtAverage;
    }

    /// <summary>A respin that a house has opened, or that is played again, has no board to begin with.</summary>
    private void SetBoard(Gs.ReelScreenTable? board)
    {
        Cells.Show(board);
        foreach (int cell in CellColumns.All)
        {
            // Lock skips cells without a coin, so a coin left from before has to be hidden first.
            Coins.listCoinAni[cell].HideCoin();
            Lock(cell, true);
        }
    }

    private void Lock(int cell, bool liesStill)
    {
        var face = Cells.FaceOf(cell);
        if (!Hub.IsCoin(face.m_iReelFaceSymbol))
        {
            return;
        }

        // Cover reads extraInfo, so it has to be set first.
        Coins.listCoinAni[cell].extraInfo = face.sExtraInfo;
        Coins.listCoinAni[cell].Cover(face.m_iReelFaceSymbol, liesStill);
        Cells.ReelOf(cell).ShowFaces(false);
    }

    private void SetRemainingTimes(int left)
    {
        iCurrentRemainingTimes = left;
        if (left == 0)
        {
            HideSign();
            return;
        }

        // A fade of HideSign that is still running would pull the sign down again and hide its
        // plate at the end.
        World.Tweens.Kill(_sign.Node);
        (_sign.Node.Active, _sign.Node.Alpha) = (true, 1);
        _sign.Show(left);
    }

    private void HideSign() => World.Tweens.Fade(_sign.Node, 0, .3f).OnComplete(() => _sign.ShowPlate(false));
}
