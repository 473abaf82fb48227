/*
 * Pays out the respin once its rounds are over. PayOut counts the grand jackpot first and then
 * coin after coin, and each step adds to the award sign, which itself holds the running sum.
 * Collect then shows the total on a board and takes the respin's scene down behind the passage,
 * and HandBack returns to the game in which the respin was won.
 */
using Sound = Kavora.Games.G008.G008_SoundSystem.Sound;

namespace Kavora.Games.G008;

/// <summary>After the last round each coin adds its worth to the award, and the player collects it.</summary>
public sealed partial class G008_Voltaris
{
    /// <summary>The large coin shines where the middle cell is.</summary>
    private const int MiddleCell = 7;

    protected override IEnumerator<Wait> PayOut()
    {
        Sounds.StopMusic();
        Sounds.Play(Sound.VTXComplete);
        vtxUICtrl.SetMsgState(init: false, complete: true, score: false);
        vtxUICtrl.ShowMsg(true);
        yield return Wait.While(() => Sounds.Entry(Sound.VTXComplete).Source.IsPlaying);
        // Add reads the sign as its running sum, so it has to start from 0: coins worth 5 and 3
        // make it show 5, then 8.
        vtxUICtrl.SetAward(0);
        vtxUICtrl.SetMsgState(init: false, complete: false, score: true);
        decimal grand = WinGrand(Data.extraInfo.IsJpGrand);
        if (grand > 0)
        {
            yield return Wait.For(AddGrand(grand));
        }

        // The grand comes before the coins because AddGrand sets the award instead of adding to
        // it; run later, it would wipe out the coins counted so far.
        yield return Wait.For(CountCoins(cell => IsLarge(cell) ? AddLarge() : AddOne(cell)));
        // The total of the result has the last word over the sum built up coin by coin.
        vtxUICtrl.SetAward(Data.decCollectGameWin);
        yield return WinIsShown();
        yield return Wait.EndOfFrame;
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(Screen.VTXResultBoard.Collect(Data.decCollectGameWin));
        Sounds.Stop(Sound.VTXResultBoard);
        if (Hub.bInFreeGame && Data.decTotalWinNum > 0)
        {
            Game.ShowWin(Data.decTotalWinNum, adds: false);
            yield return WinIsShown();
        }

        // The scene is changed inside the callback, so that the passage hides it. SymbolInit comes
        // after SetVoltarisFaceToBaseReel, which thus runs while the coins are still shown.
        yield return Wait.For(Screen.VTXTrans.Play(() =>
        {
            RestartJackpots();
            Hub.IsInVoltaris = false;
            SetVoltarisFaceToBaseReel();
            vtxUICtrl.ShowMsg(false);
            vtxUICtrl.voltarisSymbolGroup.SymbolInit();
            ShowBoard(false);
        }));
    }

    protected override void HandBack()
    {
        if (Hub.bInFreeGame)
        {
            Hub.freeGame.FreeGameRecover();
        }
        else
        {
            base.HandBack();
        }
    }

    /// <summary>
    /// In the free games cell 7 is not open to the respin (7 / 3 is column 2), yet it counts as
    /// filled, because the large coin is paid there.
    /// </summary>
    protected override bool IsFilled(int cell) => IsLarge(cell) || base.IsFilled(cell);

    private bool IsLarge(int cell) => Hub.bInFreeGame && cell == MiddleCell;

    private IEnumerator<Wait> AddGrand(decimal grand)
    {
        vtxUICtrl.StrikeFromJackpot(Grand);
        Sounds.Play(Sound.RerivevEfxJp);
        yield return .3f;
        vtxUICtrl.boardHitEfx.Play();
        vtxUICtrl.SetAward(grand);
        yield return .7f;
    }

    /// <summary>
    /// This is no iterator itself: ShowCounted runs at the call, but the body of Add starts only
    /// when its enumerator is first stepped.
    /// </summary>
    private IEnumerator<Wait> AddOne(int cell)
    {
        ShowCounted(cell);
        return Add(cell, Coins[cell].iCoinId, Win(Coins[cell]), vtxUICtrl.rerivevEfx, Sound.RerivevEfxA);
    }

    private IEnumerator<Wait> AddLarge()
    {
        int coin = Hub.freeGame.LargeSymbol;
        bool isCoin = Labels.IsCoin(coin);
        if (!isCoin)
        {
            World.Log.Error("Voltaris金幣出現錯誤，請檢查", this);
        }

        Hub.freeGame.ShowLargeCounted();
        var sound = World.Random.Range(0, 2) > 0 ? Sound.RerivevEfxB : Sound.RerivevEfxA;
        // A symbol that is no coin brings 0, so the count goes on after the error is logged.
        return Add(MiddleCell, coin, isCoin ? Win(coin, inFreePrize) : 0, vtxUICtrl.LargeBolt, sound);
    }

    /// <summary>A bolt carries a coin's win from its cell to the award.</summary>
    private IEnumerator<Wait> Add(int cell, int coin, decimal win, MarshBolt bolt, Sound sound)
    {
        decimal sum = vtxUICtrl.GetAward() + win;
        // Negative for an ordinary coin; otherwise the index of the jackpot's bar, from which a
        // second bolt leaps.
        int jackpot = Labels.JackpotOf(coin);
        if (jackpot >= 0)
        {
            vtxUICtrl.StrikeFromJackpot(jackpot);
        }

        Sounds.Play(jackpot >= 0 ? Sound.RerivevEfxJp : sound);
        bolt.Strike(Coins[cell].Node);
        // MarshBolt's bolt needs the same .3 to grow to its full length, so the award rises as it
        // strikes.
        yield return .3f;
        vtxUICtrl.boardHitEfx.Play();
        vtxUICtrl.SetAward(sum);
        // With the .3 above this makes 1.3, longer than the bolt's clip of 1.2, so the same bolt
        // is free again for the next coin.
        yield return 1;
    }
}
