/*
 * Decides from the recorded round whether the machine opens fresh or in the middle of something.
 * TakeRecord stores the extra info, which Open then reads; Open sets tape and faces and picks the
 * state from which the state machine goes on.
 */
using static Kavora.Client.SlotStateBase;

namespace Kavora.Games.G016;

/// <summary>Opens the machine where the player left it.</summary>
public sealed partial class G016_SlotMainGame
{
    public override void SetReelFace(bool bFree)
    {
        Reels.SetFaces(bFree ? Rounds.ReelScreenTable : Data.bgScreenTable);
        Fast.SetFastJpReelFace(bFree);
    }

    protected override void TakeRecord(Gs.ReConnectInfo round)
    {
        // Never left null, because Open and RecoverFeature read its members without asking.
        Data.extraInfo = round.G016ExtraInfo ?? G016_GameData.Empty();
    }

    protected override void Open()
    {
        // The tape is for free games as soon as they come next, while the faces below stay those
        // of the base game until a free round has been played.
        Fast.SetFastJpReelTape(Rounds.CurrRound > 0 || Data.nextGameType == Gs.EnumGameType.GameFree);
        if (Data is { nextGameType: Gs.EnumGameType.GameBase, collectGameType: Gs.EnumCollectGameType.CollectNone, extraInfo.FgCommonInfo: null })
        {
            StartFresh();
            return;
        }

        SetRecover();
        Bar.SetBtnState(SpinBtnState.Disable);
        SetReelFace(Rounds.CurrRound > 0);
        if (Rounds.CurrRound > 0)
        {
            _free.FreeRecoverUiSet();
        }

        slotStateBase.m_slotState = IsJackpotOpen ? RecoverJackpot() : RecoverFeature();
    }

    /// <summary>The result of the spin is shown again, so the bar begins with what was won before it.</summary>
    private SlotGameState RecoverJackpot()
    {
        // Cats are subtracted too, because BreakCats adds them to the win again. With a total of
        // 500, a win of 100 and two cats of 50, the bar begins at 300.
        decimal before = Data.decTotalWinNum - Data.decWinNum - Wins.CellsWith(Cat).Sum(cat => SymbolInfo.Read(cat.Face.sExtraInfo).BonusCoins);
        if (before > 0)
        {
            Bar.SetWinImmediately(before);
        }

        return SlotGameState.ShowResult;
    }

    private SlotGameState RecoverFeature()
    {
        ShowTotal();
        // A treasury still to be collected goes before picks; both finish later, so the state only
        // waits for them.
        if (Data.collectGameType == Gs.EnumCollectGameType.CollectG016WheelGame)
        {
            Hub.mapCoinCollect.SetSpecialCB();
            return SlotGameState.WaitSpecialFinish;
        }

        if (Data.extraInfo.PickInfo is not null)
        {
            Hub.pickGameManager.PickGameRecover();
            return SlotGameState.WaitSpecialFinish;
        }

        // With neither open, the spin has been shown: its cats appear already broken.
        Wins.CellsWith(Cat).ForEach(cat => Wins.ShowBroken(cat.Face, cat.Place));
        FoldExtraRounds();
        bPassCheckState = true;
        return SlotGameState.CheckState;
    }
}
