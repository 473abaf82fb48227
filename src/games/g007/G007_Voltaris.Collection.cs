/*
 * Pays out a finished respin and hands the stage back. PayOut shows the win bar, starts it with
 * the grand jackpot if there is one, and lets CountCoins run Count for the coins, each adding its
 * worth. Collect then asks the player to take the sum, clears the respin behind a passage, shows
 * the win in the main game and resets the flags. The running sum passes between them in iWin and
 * in the two number displays, which SetWin keeps equal.
 */
using System.Numerics;
using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>After the last round the coins fly into the win one by one, and the player collects it.</summary>
public sealed partial class G007_Voltaris
{
    private const float CoinFlies = 1.5f;
    private const float GrandRolls = 3;

    [Scene] public Node voltarisWinBar = null!;
    [Scene] public Label txtVoltarisWinBarNum = null!;
    [Scene] public NumberAnimation_UGUI naniVoltarisWinBarNum = null!;

    /// <summary>The display of what the coins have won so far.</summary>
    [Scene] public NumberAnimation_UGUI naniVoltarisCollectWinNum = null!;
    [Scene] public Node goVoltarisWinBarNumFX = null!;

    /// <summary>
    /// What PayOut has gathered, grand jackpot and coins; Collect puts it on the board, so PayOut
    /// must have run before.
    /// </summary>
    public decimal iWin;

    protected override IEnumerator<Wait> PayOut()
    {
        _sign.ShowCompleted();
        yield return 1;
        Hub.FreeSpinsRemaining.Active = false;
        // Clears the sum of an earlier respin before the bar is seen, because Count adds to what
        // is already there.
        SetWin(0);
        voltarisWinBar.Active = true;
        decimal grand = WinGrand(Data.extraInfo.IsJpGrand);
        if (grand > 0)
        {
            iWin = grand;
            naniVoltarisWinBarNum.SetNumber(0, grand, GrandRolls, bEnabled: true, null, loop: false);
            // The visible number takes three seconds to roll up, but the sum takes the grand at
            // once, so that coins are added to the full amount.
            naniVoltarisCollectWinNum.SetNumberImmediately(grand, false);
        }

        yield return Wait.For(CountCoins(Count));
        naniVoltarisCollectWinNum.SetNumberImmediately(Data.decWinNum, false);
        // A win of nothing is not shown in the bar.
        if (iWin > 0)
        {
            Bar.ShowWin(iWin, bBig: false, bAdd: true, -1, actFinishCb: null, bOpenRollImmediatelyBtn: true);
        }

        SetButton(SpinBtnState.Disable);
        yield return 2;
    }

    protected override IEnumerator<Wait> Collect()
    {
        Hub.soundSystem.Entry(BG.G007_BGM_Voltaris).FadeAway(MachineSounds.FadeTime);
        yield return .3f;
        yield return Wait.For(Hub.panelManager.VoltarisCollect.Collect(iWin, untilGone: false));
        // These changes are made in the callback of the passage, so that the change of stage
        // happens during it. Won in free games, the respin gives the stage back to them and the
        // sign stays; otherwise the sign is hidden.
        yield return Wait.For(Hub.Stage.PassageTo(SlotStage.Respin).Play(() =>
        {
            VoltarisWheelHide();
            RestartJackpots();
            Hub.voltarisCoinGroup.HideAll();
            voltarisWinBar.Active = false;
            if (Hub.bInFreeGame)
            {
                Game.FreeGamesOnStage!.ReturnToStage();
            }
            else
            {
                Hub.ShowSpinsLeft(false);
            }
        }));
        Game.ShowWin(Data.decWinNum, adds: true);
        yield return Hub.BigWinHasGone();
        yield return 1;

        // The round goes on from its result, and its total is counted once more, but for a great win, which has been shown.
        if (Data.bigWinType != Gs.EnumBigWinType.BigwinNone)
        {
            (Data.decWinNum, Data.bigWinType) = (0, Gs.EnumBigWinType.BigwinNone);
        }

        (Hub.bInVoltarisGame, Hub.bVoltarisCollectedCanShowWin) = (false, true);
    }

    private IEnumerator<Wait> Count(int cell)
    {
        // The sparks are switched off first so that switching them on when the coin arrives starts
        // them anew for each coin.
        goVoltarisWinBarNumFX.Active = false;
        var coin = Hub.winSymbolAniSystem.vecCoinCollectAni[cell];
        coin.SetTargetAndMode(new Vector3(naniVoltarisWinBarNum.Node.WorldPosition, 0), true);
        coin.Node.Active = true;
        ShowCounted(cell);
        yield return CoinFlies;
        goVoltarisWinBarNumFX.Active = true;
        // Adds to the end number of the collect display and not to the visible one, which may
        // still be rolling. With 12 counted and a coin of 5, both displays and iWin become 17.
        SetWin(naniVoltarisCollectWinNum.m_decEndNum + Win(Coins[cell]));
        txtVoltarisWinBarNum.Node.Bump(1.2f);
        yield return .5f;
    }

    private void SetWin(decimal win)
    {
        iWin = win;
        naniVoltarisWinBarNum.SetNumberImmediately(win, false);
        naniVoltarisCollectWinNum.SetNumberImmediately(win, false);
    }
}
