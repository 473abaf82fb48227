/*
 * Ends the respin: PayOut collects the win from the server and shows it being counted, then
 * Collect changes the scene back to the free or base game. CountGrand resets the number on
 * naniVoltarisWin and counts a won grand jackpot into it. Count then adds one coin at a time, so
 * it relies on CountGrand having run. At the end decVTX_Win, taken from the game data, replaces
 * the counted sum.
 */
using Music = Kavora.Games.G005.G005_SoundSystem.Music;
using Sound = Kavora.Games.G005.G005_SoundSystem.Sound;

namespace Kavora.Games.G005;

/// <summary>The win is collected at once; then the coins fly into it one by one, and the base game goes on.</summary>
public sealed partial class G005_Voltaris
{
    protected override IEnumerator<Wait> PayOut()
    {
        Hub.goCompleted.Active = true;
        Hub.soundSystem.Play(Sound.G005_SE_FeatureSpinEnd);
        Hub.ecgaRemainingFrameGroup.Cancel();
        Hub.canvasGroupRemainingFrameGroup.Alpha = 1;
        Hub.goRemaining.Active = false;
        // A mismatch is only logged; the collection goes on.
        if (Data.collectGameType != Gs.EnumCollectGameType.CollectG005Voltaris)
        {
            World.Log.Error("需要收集G005Voltaris，但是收集遊戲種類卻不是，請檢查", this);
        }

        // Copied before the request goes out, so the sum shown no longer depends on later changes
        // to the game data.
        decVTX_Win = Data.decCollectGameWin;
        Hub.gameNetworkBase.SendCollectRequest();
        // The request is already on its way during this pause, so CollectReply waits only for what
        // time is still needed.
        yield return 2;
        yield return Hub.gameNetworkBase.CollectReply();
        yield return Wait.For(CountGrand());
        Hub.voltarisCoinGroup.CoinToWinEftAllInit();
        yield return Wait.For(CountCoins(Count));
        Hub.soundSystem.Stop(Music.G005_BGM_FeatureGames);
        // Sets the number to the same sum that ShowWin gets, whatever the coins have added up to.
        Hub.naniVoltarisWin.SetNumberImmediately(decVTX_Win, false);
        Game.ShowWin(decVTX_Win, adds: true);
        yield return WinIsShown();
        if (Data.bigWinType != Gs.EnumBigWinType.BigwinNone)
        {
            // The base game's music comes back after its overlay, before the board goes.
            Game.PlayMusic();
        }

        SetButton(SpinBtnState.Disable);
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return 1;
        yield return Passage.Show();
        RestartJackpots();
        // The coins go onto the base reels before VoltarisWheelHide takes the respin's cells away,
        // and after the passage has been shown.
        SetVoltarisFaceToBaseReel();
        Hub.ShowTigerGroup(true);
        Hub.Stage.GoTo(Hub.bInFreeGame ? Gs.EnumGameType.GameFree : Gs.EnumGameType.GameBase);
        Hub.VoltarisWheelHide();
        Run(Hub.collectBar.Gather());
        yield return 1;
    }

    private IEnumerator<Wait> CountGrand()
    {
        bool isWon = Data.extraInfo.IsJpGrand;
        if (isWon)
        {
            Game.MascotsPlay(Mascot.Triumph);
            Hub.soundSystem.Play(Sound.G005_SE_FeatureCutscene);
            yield return .5f;
        }

        decimal grand = WinGrand(isWon);
        Hub.goCollectGroup.Active = Hub.goGrandGroup.Active = false;
        Hub.canvasGroupRemainingFrameGroup.Alpha = 0;
        Hub.goWinGroup.Active = true;
        // -1 stands for no jackpot and hides the name.
        ShowJackpot(isWon ? Grand : -1);
        var win = Hub.naniVoltarisWin;
        // Needed without a grand jackpot too, since Count adds to the end number left here. The
        // text stays hidden until the first coin arrives.
        win.SetNumberImmediately(0, false);
        win.m_txtNum.Enabled = isWon;
        if (isWon)
        {
            win.SetNumber(0, grand, 3, bEnabled: true, callback: null, loop: false);
            // The counter disables itself when it is done, which ends the wait.
            yield return Wait.While(() => win.Enabled);
            yield return 1;
        }
    }

    private IEnumerator<Wait> Count(int cell)
    {
        var coins = Hub.voltarisCoinGroup;
        ShowCounted(cell);
        coins.Send(cell);
        coins.goWinAddEffect.Active = false;
        Hub.soundSystem.Play(Sound.G005_SE_FeatureResultFlyIn);
        // As long as the flight: one second at speed 1.43 is about .7 seconds.
        yield return .7f;
        ShowJackpot(Labels.JackpotOf(coins.listCoinAni[cell].iCoinId));
        var win = Hub.naniVoltarisWin;
        win.m_txtNum.Enabled = true;
        // Adds to the end number, not to the text: 12 and a coin of 3 give 15.
        win.SetNumberImmediately(win.m_decEndNum + Win(coins.listCoinAni[cell]), false);
        win.Node.Bump(1.2f);
        coins.goWinAddEffect.Active = true;
        Hub.soundSystem.Play(Sound.G005_SE_FeatureResultWinnings);
        yield return 1;
    }

    private void ShowJackpot(int jackpot)
    {
        Hub.imgJpName.Node.Active = jackpot >= 0;
        if (jackpot >= 0)
        {
            Hub.imgJpName.Picture = Hub.spriteStore.listJpName[jackpot];
            // Names has one more entry at its front, which listJpName leaves out, so jackpot 0
            // takes picture 0 and name 1.
            Hub.txtJpName.Text = TokenKit.Names[jackpot + 1].ToUpperInvariant();
            Hub.imgJpName.Node.Bump(1.6f);
        }
    }
}
