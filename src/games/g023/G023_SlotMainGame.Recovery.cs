/*
 * Decides how the machine opens from the player's record. TakeRecord fills Data and the jackpot
 * result, and Open then either starts fresh or restores the screen and hands on to one recovery
 * path. A jackpot still to be collected goes before every feature, because its spin is shown again
 * from its result.
 */
using static Kavora.Client.SlotStateBase;

namespace Kavora.Games.G023;

/// <summary>Opens the machine where the player left it.</summary>
public sealed partial class G023_SlotMainGame
{
    private ReelBase JackpotReel => Reels.At(MainReels);

    public override void SetReelFace(bool bFree)
    {
        Reels.SetFaces(bFree ? Rounds.ReelScreenTable : Data.bgScreenTable);
        _lights.Flash(false);
        JackpotReel.SetReelFaceInit(JackpotStrip.OfJackpots.Idle(Hub.iFastJpResult, World.Random));
    }

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game is Gs.EnumGameType.GameBase or Gs.EnumGameType.GameFree;

    protected override void TakeRecord(Gs.ReConnectInfo round)
    {
        // An empty object stands in for missing extra info, since the pattern in Open matches only
        // when extraInfo itself is not null.
        Data.extraInfo = round.G023ExtraInfo ?? new Gs.G023ExtraInfo();
        Hub.SetFastJpResult(Data.GetFastJpData());
    }

    protected override void Open()
    {
        JackpotReel.m_pbReelSymbolGridle = JackpotStrip.OfJackpots.Tape();
        JackpotReel.m_iReelGridleNum = World.Random.Range(0, JackpotReel.m_pbReelSymbolGridle.Symbols.Count);
        // A fresh start needs all three: base game next, nothing to collect and no free game info.
        // Anything else is recovered.
        if (Data is { nextGameType: Gs.EnumGameType.GameBase, collectGameType: Gs.EnumCollectGameType.CollectNone, extraInfo.FgCommonInfo: null })
        {
            StartFresh();
            return;
        }

        bool isFree = Rounds is { CurrRound: > 0, CurrGame: Gs.EnumGameType.GameFree };
        SetRecover();
        Bar.SetBtnState(SpinBtnState.Disable);
        SetReelFace(isFree);
        if (isFree)
        {
            Hub.uiManager.SetGameUI(Gs.EnumGameType.GameFree);
        }

        if (IsJackpotOpen)
        {
            RecoverJackpot();
        }
        else
        {
            RecoverFeature(isFree);
        }
    }

    /// <summary>The result of the spin is shown again, so the bar begins with what was won before it.</summary>
    private void RecoverJackpot()
    {
        // With a total of 50 and a spin that won 20, the bar begins at 30. When the total is no
        // greater than the win, the bar is left alone.
        if (Data.decTotalWinNum > Data.decWinNum)
        {
            Bar.SetWinImmediately(Data.decTotalWinNum - Data.decWinNum);
        }

        slotStateBase.m_slotState = SlotGameState.ShowResult;
    }

    private void RecoverFeature(bool isFree)
    {
        ShowTotal();
        FoldExtraRounds();
        if (Data.collectGameType == Gs.EnumCollectGameType.CollectG023Classic)
        {
            Hub.classicSlotsManager.ClassicCollectRecover();
        }
        else if (Data.nextGameType == Gs.EnumGameType.GameClassic)
        {
            Hub.classicSlotsManager.ClassicRecover();
        }
        else if (Rounds.CurrRound > 0 && !isFree)
        {
            // Rounds have been played but isFree is false, so they belong to the super free games.
            Hub.superFreeGame.SuperFreeRecover();
        }
        else
        {
            bPassCheckState = true;
            slotStateBase.m_slotState = SlotGameState.CheckState;
        }
    }
}
