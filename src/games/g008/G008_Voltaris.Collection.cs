using Sound = Kavora.Games.G008.G008_SoundSystem.Sound;

namespace Kavora.Games.G008;

/// <summary>After the last round each coin adds its worth to the award, and the player collects it.</summary>
public sealed partial class G008_Voltaris
{
    /// <summary>The large coin shines where the middle cell is.</summary>
    private const int MiddleCell = 7;

    /// <summary>The main reels show the last board.</summary>
    public void SetVoltarisFaceToBaseReel()
    {
        for (int cell = 0; cell < CellCount; cell++)
        {
            var face = FaceOf(cell);
            int row = G008_SlotMainGame.FirstVisibleFace + cell % G008_SlotMainGame.VisibleRows;
            Hub.reelMgr.m_vecReel[cell / G008_SlotMainGame.VisibleRows]
                .SetSingleFace(row, new Gs.ReelSymbol { Id = face.m_iReelFaceSymbol, ExtraInfo = face.sExtraInfo });
        }
    }

    protected override IEnumerator<Wait> PayOut()
    {
        Sounds.StepBack();
        Sounds.Play(Sound.VTXComplete);
        vtxUICtrl.SetMsgState(init: false, complete: true, score: false);
        vtxUICtrl.ShowMsg(true);
        yield return Wait.While(() => Sounds.Entry(Sound.VTXComplete).Source.IsPlaying);
        vtxUICtrl.SetAward(0);
        vtxUICtrl.SetMsgState(init: false, complete: false, score: true);
        decimal grand = WinGrand(Data.extraInfo.IsJpGrand);
        if (grand > 0)
        {
            yield return Wait.For(AddGrand(grand));
        }

        Hub.soundSystemCommon_Slot.BeginPrizes(Enumerable.Range(0, CellCount).Count(cell => IsFilled(cell) || Hub.IsInFreeGame && cell == MiddleCell));
        for (int cell = 0; cell < CellCount; cell++)
        {
            if (Hub.IsInFreeGame && cell == MiddleCell)
            {
                yield return Wait.For(AddLarge());
            }
            else if (IsFilled(cell))
            {
                ShowCounted(cell);
                yield return Wait.For(Add(cell, Coins[cell].iCoinId, Win(Coins[cell]), vtxUICtrl.rerivevEfx, Sound.RerivevEfxA));
            }
        }

        vtxUICtrl.SetAward(Data.decCollectGameWin);
        yield return WinIsShown();
        yield return Wait.EndOfFrame;
        bShowWinFinished = true;
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(Screen.VTXResultBoard.Collect(Data.decCollectGameWin));
        if (Hub.IsInFreeGame && Data.decTotalWinNum > 0)
        {
            Game.ShowWin(Data.decTotalWinNum, false);
            yield return WinIsShown();
        }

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
        if (Hub.IsInFreeGame)
        {
            Hub.freeGame.FreeGameRecover();
        }
        else
        {
            base.HandBack();
        }
    }

    private IEnumerator<Wait> AddGrand(decimal grand)
    {
        yield return Wait.For(Hub.Boards.TellGrand(grand));
        vtxUICtrl.StrikeFromJackpot(Grand);
        Sounds.Play(Sound.RerivevEfxJp);
        yield return .3f;
        vtxUICtrl.boardHitEfx.Play();
        vtxUICtrl.SetAward(grand);
        yield return .7f;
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
        return Add(MiddleCell, coin, isCoin ? Win(coin, inFreePrize) : 0, vtxUICtrl.LargeBolt, sound);
    }

    /// <summary>A bolt carries a coin's win from its cell to the award.</summary>
    private IEnumerator<Wait> Add(int cell, int coin, decimal win, MarshBolt bolt, Sound sound)
    {
        decimal sum = vtxUICtrl.GetAward() + win;
        int jackpot = Labels.JackpotOf(coin);
        if (jackpot >= 0)
        {
            vtxUICtrl.StrikeFromJackpot(jackpot);
        }

        Sounds.Play(jackpot >= 0 ? Sound.RerivevEfxJp : sound);
        bolt.Strike(Coins[cell].Node);
        yield return .3f;
        vtxUICtrl.boardHitEfx.Play();
        Hub.soundSystemCommon_Slot.PlayPrize();
        vtxUICtrl.SetAward(sum);
        yield return 1;
    }
}
