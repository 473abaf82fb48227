/*
 * Pays out the respin and hands the screen back. ShowResult calls WaitShowWin after the last
 * round: the grand comes first, then each paying coin through Add, then PlayAgain if the reply
 * asks for it. The counter itself holds the running sum, and WinJackpot notes won jackpots in
 * _jackpotsWon. That set outlives a replayed board; Collect uses it to restart the jackpots, and
 * PutUp clears it for the next respin.
 */
using Music = Kavora.Games.G011.G011_SoundSystem.Music;
using Sound = Kavora.Games.G011.G011_SoundSystem.Sound;

namespace Kavora.Games.G011;

/// <summary>After the last round each coin adds its worth to the counter. A paw coin has the respin played again.</summary>
public sealed partial class G011_Voltaris
{
    /// <summary>
    /// Index of the grand jackpot, in the same numbering that JackpotOf gives for coins.
    /// </summary>
    private const int Grand = 3;

    private readonly HashSet<int> _jackpotsWon = [];

    /// <summary>What the boards have won that are played out.</summary>
    private decimal Collected => Info.RerivevCollectCoins is { Length: > 0 } coins ? ServerNumber.Decimal(coins) : 0;

    /// <summary>
    /// The running sum is read back from the counter, so ShowCounter has to reset it before the
    /// first coin.
    /// </summary>
    private decimal Counted => naniVoltarisWin.m_decEndNum;

    protected override IEnumerator<Wait> Collect()
    {
        Sounds.Stop(Music.G011_BGM_Voltaris);
        yield return Wait.For(Hub.panelManager.ShowVoltarisCollect());
        yield return Wait.For(Hub.Stage.PassageTo(SlotStage.Respin).Play(() =>
        {
            // During the passage this takes back what PutUp set for the respin: the frozen
            // jackpots, the dress of the cells, the add order and the listeners.
            Hub.RestartJackpots(_jackpotsWon);
            Coins.CoinAniInit();
            Coins.DressCells(isRespin: false);
            HideCounter();
            Game.ReleaseBar();
            Hub.Stage.GoHome();
            Hub.reelData.m_vecSpecialSymbolAddOrder = Hub.listCoinAddOrder_BG;
            Game.SetReelCB();
            Game.SetReelFace();
        }));
    }

    private IEnumerator<Wait> WaitShowWin()
    {
        (_sign.Node.Active, _sign.Node.Alpha) = (true, 1);
        _sign.ShowCompleted();
        Sounds.Play(Sound.G011_SE_EndGame);
        yield return 1.5f;
        if (Info.IsJpGrand)
        {
            goGrandEft.Active = true;
            Sounds.Play(Sound.G011_SE_Goal);
            yield return .5f;
        }

        // Null keeps the digits off until the grand or the first coin brings a number.
        ShowCounter(null);
        // Stays fixed while coins are added. With 50 on the bar and coins of 10 and 5, the counter
        // goes to 10 and 15 and the bar to 60 and 65; adding the sum to the bar's current number
        // would count the first coin twice.
        decimal before = Bar.m_decShowWinNum;
        if (Info.IsJpGrand)
        {
            decimal grand = WinJackpot(Grand);
            _winName.Text = "GRAND";
            naniVoltarisWin.m_txtNum.Enabled = true;
            naniVoltarisWin.SetNumber(0, grand, 3, bEnabled: true, callback: null, loop: false);
            // Coins add to the counter's number, so the count up has to be over first.
            yield return Wait.While(() => naniVoltarisWin.Enabled);
            yield return 1;
        }

        // The list is fixed before Add changes the coins. The paw coin is left out of the sum.
        var paying = CellColumns.All.Where(cell => Coins.listCoinAni[cell] is { goCoin.Active: true, iCoinId: not G011_GameManager.PawCoin }).ToList();
        foreach (int cell in paying)
        {
            yield return Wait.For(Add(cell, before));
        }

        if (Info.IsRerivevAgain)
        {
            yield return Wait.For(PlayAgain());
        }
    }

    /// <summary>A coin's worth flies to the counter, and the coin turns pale.</summary>
    private IEnumerator<Wait> Add(int cell, decimal before)
    {
        var coin = Coins.listCoinAni[cell];
        coin.EndCoinEft();
        // Lock hid this face under the coin; it comes back pale when the coin is counted.
        Cells.ReelOf(cell).ShowFaces(true);
        Cells.FaceOf(cell).m_spSymbol.Color = CellsView.Pale;
        Coins.collectEft.ShowCollectMoveEft(coin.Node.WorldPosition, naniVoltarisWin.Node.WorldPosition);
        Sounds.Play(Sound.G011_SE_StatisticA);
        // As long as the flight, so that the sum changes when the trail arrives.
        yield return Coins.collectEft.fMoveTime;

        int jackpot = Hub.Labels.JackpotOf(coin.iCoinId);
        decimal sum = Counted + (jackpot < 0 ? coin.decCoinNum : WinJackpot(jackpot));
        _winName.Text = jackpot < 0 ? Wording.Of("slot_you_win") : CoinLabels.Adds(jackpot);
        naniVoltarisWin.m_txtNum.Enabled = true;
        naniVoltarisWin.SetNumberImmediately(sum, false);
        Bar.SetWinImmediately(before + sum);
        Coins.goWinAddEffect.Play();
        Sounds.Play(Sound.G011_SE_StatisticB);
        yield return 1;
    }

    /// <summary>
    /// Two coins of the same jackpot are both paid, but the set holds it once.
    /// </summary>
    private decimal WinJackpot(int jackpot)
    {
        _jackpotsWon.Add(jackpot);
        return Hub.gameData.PrizeOf(jackpot);
    }

    private IEnumerator<Wait> PlayAgain()
    {
        var music = Sounds.Entry(Music.G011_BGM_Voltaris);
        Sounds.FadeOut(music);
        _pawTrail.Play();
        yield return 1;
        var board = Hub.panelManager.ShowVoltarisPlayAgain();
        yield return board.Answer();
        // The board is emptied between answer and close, while the panel is still up.
        EmptyBoard();
        HideCounter();
        SetRemainingTimes(FirstRounds);
        yield return board.Close();
        Sounds.FadeIn(music);
    }

    /// <summary>Where coins lay the cells are empty until they turn; the others keep their symbols.</summary>
    private void EmptyBoard()
    {
        Coins.CoinAniInit();
        foreach (int cell in CellColumns.All)
        {
            Cells.ReelOf(cell).ShowFaces(true);
            var face = Cells.FaceOf(cell);
            if (Hub.IsCoin(face.m_iReelFaceSymbol))
            {
                // The symbol stays on the face and only its colour hides it;
                // ReelFaceExtraInfoCheck sets the colour anew when the face is next dressed.
                face.m_spSymbol.Color = Color.Clear;
                face.m_txtShowString!.Enabled = false;
            }
        }
    }

    /// <summary>Shows what the coins win, in the place of the spins that were left.</summary>
    /// <param name="amount">None before the first coin has come.</param>
    private void ShowCounter(decimal? amount)
    {
        _sign.Node.Active = false;
        _winName.Text = Wording.Of("slot_you_win");
        (goWinGroup.Active, goWinGroup.Alpha) = (true, 0);
        naniVoltarisWin.SetNumberImmediately(amount ?? 0, false);
        naniVoltarisWin.m_txtNum.Enabled = amount is not null;
        World.Tweens.Fade(goWinGroup, 1, .5f);
    }

    private void HideCounter() => goWinGroup.Active = goGrandEft.Active = false;
}
