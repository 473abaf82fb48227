using Music = Kavora.Games.G005.G005_SoundSystem.Music;
using Sound = Kavora.Games.G005.G005_SoundSystem.Sound;

namespace Kavora.Games.G005;

/// <summary>The win is collected at once; then the coins fly into it one by one, and the base game goes on.</summary>
public sealed partial class G005_Voltaris
{
    private const float CloudsPart = .5f;

    protected override IEnumerator<Wait> PayOut()
    {
        g005gm.goVoltarisTrans.Active = false;
        g005gm.goCompleted.Active = true;
        g005gm.soundSystem.Play(Sound.G005_SE_FeatureSpinEnd);
        g005gm.ecgaRemainingFrameGroup.Cancel();
        g005gm.canvasGroupRemainingFrameGroup.Alpha = 1;
        g005gm.goRemaining.Active = false;
        if (Data.collectGameType != Gs.EnumCollectGameType.CollectG005Voltaris)
        {
            World.Log.Error("需要收集G005Voltaris，但是收集遊戲種類卻不是，請檢查", this);
        }

        decVTX_Win = Data.decCollectGameWin;
        g005gm.gameNetworkBase.SendCollectRequest();
        yield return 2;
        yield return Wait.Until(() => g005gm.gameNetworkBase.bReceiveCollectResponse);
        yield return Wait.For(CountGrand());
        g005gm.voltarisCoinGroup.CoinToWinEftAllInit();
        for (int cell = 0; cell < CellCount; cell++)
        {
            if (IsFilled(cell))
            {
                yield return Wait.For(Count(cell));
            }
        }

        g005gm.soundSystem.StepBack(Music.G005_BGM_FeatureGames);
        g005gm.naniVoltarisWin.SetNumberImmediately(decVTX_Win, false);
        Game.ShowWin(decVTX_Win, true);
        yield return WinIsShown();
        SetButton(SpinBtnState.Disable);
        g005gm.goVoltarisTrans.Active = false;
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return 1;
        yield return Cover();
        RestartJackpots();
        SetVoltarisFaceToBaseReel();
        g005gm.ShowTigerGroup(true);
        g005gm.spRenderBG.Picture = g005gm.spriteStore.listBG[g005gm.bInFreeGame ? 1 : 0];
        g005gm.VoltarisWheelHide();
        yield return Wait.For(g005gm.collectBar.Gather());
        yield return 1;
        g005gm.goVoltarisTrans.Active = false;
    }

    private IEnumerator<Wait> CountGrand()
    {
        bool isWon = Data.extraInfo.IsJpGrand;
        decimal grand = WinGrand(isWon);
        if (isWon)
        {
            yield return Cover();
            yield return CloudsPart;
            yield return Wait.For(g005gm.Boards.TellGrand(grand));
        }

        g005gm.goCollectGroup.Active = g005gm.goGrandGroup.Active = false;
        g005gm.canvasGroupRemainingFrameGroup.Alpha = 0;
        g005gm.goWinGroup.Active = true;
        ShowJackpot(isWon ? Grand : -1);
        g005gm.naniVoltarisWin.SetNumberImmediately(grand, false);
        g005gm.naniVoltarisWin.m_txtNum.Enabled = isWon;
        if (isWon)
        {
            yield return 1;
        }
    }

    private IEnumerator<Wait> Count(int cell)
    {
        var coins = g005gm.voltarisCoinGroup;
        ShowCounted(cell);
        coins.Send(cell);
        coins.goWinAddEffect.Active = false;
        g005gm.soundSystem.Play(Sound.G005_SE_FeatureResultFlyIn);
        yield return .7f;
        ShowJackpot(Symbols.JackpotOf(coins.listCoinAni[cell].iCoinId));
        var win = g005gm.naniVoltarisWin;
        win.m_txtNum.Enabled = true;
        win.SetNumberImmediately(win.m_decEndNum + Win(coins.listCoinAni[cell]), false);
        win.Node.Bump(1.2f);
        coins.goWinAddEffect.Active = true;
        g005gm.soundSystem.Play(Sound.G005_SE_FeatureResultWinnings);
        yield return 1;
    }

    private void ShowJackpot(int jackpot)
    {
        g005gm.imgJpName.Node.Active = jackpot >= 0;
        if (jackpot >= 0)
        {
            g005gm.imgJpName.Picture = g005gm.spriteStore.listJpName[jackpot];
            g005gm.txtJpName.Text = TokenKit.Names[jackpot + 1].ToUpperInvariant();
            g005gm.imgJpName.Node.Bump(1.6f);
        }
    }

    /// <summary>The main reels show what the cells show last.</summary>
    private void SetVoltarisFaceToBaseReel()
    {
        for (int cell = 0; cell < CellCount; cell++)
        {
            var face = FaceOf(cell);
            g005gm.reelMgr.m_vecReel[cell / G005_SlotMainGame.VisibleRows].SetSingleFace(
                G005_SlotMainGame.FirstVisibleFace + cell % G005_SlotMainGame.VisibleRows,
                new Gs.ReelSymbol { Id = face.m_iReelFaceSymbol, ExtraInfo = face.sExtraInfo });
        }
    }
}
