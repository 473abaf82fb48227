/*
 * Restores the machine from the entry reply. AnalysisAPIEntryResponse stores the record first, and
 * Open then reads it to start fresh or to resume the respin, the choice, the free games or their
 * total. RecoverRespin goes straight to the state that waits for the end of the respin, past the
 * steps of its entrance.
 */
using static Kavora.Client.SlotStateBase;

namespace Kavora.Games.G012;

/// <summary>Opens the machine where the player left it.</summary>
public sealed partial class G012_SlotMainGame
{
    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game is Gs.EnumGameType.GameBase or Gs.EnumGameType.GameFree;

    protected override void AnalysisAPIEntryResponse(Gs.APIEntryResponse entry)
    {
        base.AnalysisAPIEntryResponse(entry);
        // An entry without reconnect info hands over null.
        Data.Take(entry.ReconnectInfo?.G012ExtraInfo);
    }

    protected override void Open()
    {
        bool isFree = Data.extraInfo.FgCommonInfo is not null;
        // A wheel that is due or a win still to be collected also counts as a respin.
        bool isRespin = Data.nextGameType is Gs.EnumGameType.GameTitanex or Gs.EnumGameType.GameWheel || Data.collectGameType != Gs.EnumCollectGameType.CollectNone;
        Reels.SetFaces(Data.currentGameType == Gs.EnumGameType.GameFree ? Data.currentScreenTable : Data.bgScreenTable);
        // The next game alone does not decide: GameBase with FgCommonInfo still present means a
        // free total is open, and that case runs down to the last branch.
        if (Data.nextGameType == Gs.EnumGameType.GameBase && !isFree && !isRespin)
        {
            StartFresh();
            return;
        }

        SetRecover();
        ShowTotal();
        SetButton(SpinBtnState.Disable);
        if (isFree)
        {
            PutUpFree();
        }

        // Tested before the other games, so a respin won within free games is resumed first, with
        // the free panel already up.
        if (isRespin)
        {
            Run(RecoverRespin());
        }
        else if (Data.nextGameType == Gs.EnumGameType.GameChoose)
        {
            Run(WaitChooseResponse());
        }
        else if (Data.nextGameType == Gs.EnumGameType.GameFree)
        {
            FoldExtraRounds();
            Bar.SetBtnState(SpinBtnState.OnlySpin);
            GoOnToFreeSpin();
        }
        else
        {
            slotStateBase.m_slotState = SlotGameState.WaitFreeFinish;
        }
    }

    /// <summary>A board that the player has not seen yet is asked for first.</summary>
    private IEnumerator<Wait> RecoverRespin()
    {
        // The respin is due but the last round was another game, so its first reply is still to be
        // fetched. Otherwise the stored record is enough.
        if (Data.nextGameType == Gs.EnumGameType.GameTitanex && Data.currentGameType != Gs.EnumGameType.GameTitanex)
        {
            Link.SendSpinRequest(Bar.m_iBetRangeUse);
            yield return Wait.Until(() => Link.bReceiveSpinResponse);
        }

        g012gm.FreezeJackpots();
        SetSpecialCB();
        Screen.SwiftBG(G012_MainUICtrl.GameType.titanex);
        // PassWaitSpecialFinishCB reads this flag. It has to be false before the state below is
        // set, or the respin would count as finished at once.
        Respin.bTitanexFinished = false;
        Respin.SetTitanexRecover();
        slotStateBase.m_slotState = SlotGameState.WaitSpecialFinish;
    }
}
