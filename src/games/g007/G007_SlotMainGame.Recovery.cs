/*
 * Resumes a round from the server's record. TakeRecord fills the game data, then Open picks the
 * feature to restore from the next game, the current game, the rounds played and any win still to
 * be collected. The branches restore the reels and the total, hand over to the feature and, for
 * respin and wheel, set the state in which the machine waits. The order of the cases matters,
 * since several would match the same record.
 */
using System.Globalization;
using static Kavora.Client.SlotStateBase;
using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>Opens the machine where the player left it.</summary>
public sealed partial class G007_SlotMainGame
{
    /// <summary>
    /// A respin whose win still has to be collected.
    /// </summary>
    private bool IsRespinOpen => Data.collectGameType == Gs.EnumCollectGameType.CollectG007Voltaris;

    private bool IsWheelOpen => Data.collectGameType == Gs.EnumCollectGameType.CollectG007WheelMini;

    public override void SetReelFace(bool bFree)
    {
        bool isSuperFree = Data.currentGameType == Gs.EnumGameType.GameSuperfree;
        // The base game's symbols are shown when the record has no screens, or when neither free
        // nor super free games are on.
        if (Rounds.ReelScreenTable is not { Screens.Count: > 0 } screens || !bFree && !isSuperFree)
        {
            Reels.SetFaces(Data.bgScreenTable);
            return;
        }

        Reels.SetFaces(screens);
        if (bFree)
        {
            return;
        }

        // In super free games each row of the wild reel shows the multiplier: odds of 3 read "Ｘ
        // 3".
        for (int row = 0; row < Rows; row++)
        {
            var text = Window.TextFaceAt(G007_SuperFreeGame.WildReel, row).m_txtShowString!;
            text.Enabled = true;
            text.Text = "Ｘ " + Data.extraInfo.SfgWildOdds.ToString(CultureInfo.InvariantCulture);
        }
    }

    protected override void TakeRecord(Gs.ReConnectInfo round)
    {
        Data.currReelScreenInitTable = round.CurrReelScreenInitTable;
        Data.currReelScreenScoreTable = round.CurrReelScreenScoreTable;
        // A missing record becomes an empty one instead of null, so it does not count as missing,
        // and the meter's maximum is 1 rather than 0.
        Data.Take(round.G007ExtraInfo ?? new Gs.G007ExtraInfo { Progress = new Gs.Progress { Max = 1 }, MapInfo = new Gs.G007Map() });
    }

    protected override void Open()
    {
        // Next tells what comes, current what was played last; both are needed to tell the end of
        // super free games from that of free games.
        bool wasSuperFree = Data.currentGameType == Gs.EnumGameType.GameSuperfree;
        switch (Data.nextGameType)
        {
            case Gs.EnumGameType.GameVoltaris:
                RecoverRespin();
                break;
            // An uncollected respin win goes before whatever game follows it, so this case stands
            // above those for wheel and free games.
            case not Gs.EnumGameType.GameNone when IsRespinOpen:
                Recover("bHaveVoltarisCollect == true");
                G007_Voltaris.Instance.VoltarisCollectRecover();
                slotStateBase.m_slotState = SlotGameState.WaitSpecialCollectClicked;
                break;
            // The wheel's prize is still to be collected, and the machine waits for that press.
            case Gs.EnumGameType.GameBase or Gs.EnumGameType.GameFree when IsWheelOpen:
                Recover("bHaveWheelBonusCollect == true");
                ShowTotal();
                g007_gameManager.wheelBonus.SetSpecialCB();
                g007_gameManager.wheelBonus.ShowCollectRecover();
                slotStateBase.m_slotState = SlotGameState.WaitSpecialCollectClicked;
                break;
            // The wheel was won but not yet played, so the spin button is disabled while the
            // wheel's start is awaited.
            case Gs.EnumGameType.GameWheel:
                Recover("");
                Bar.SetBtnState(SpinBtnState.Disable);
                g007_gameManager.wheelBonus.SetSpecialCB();
                ShowTotal();
                slotStateBase.m_slotState = SlotGameState.WaitShowSpecialStart;
                break;
            case Gs.EnumGameType.GameSuperfree:
                Recover("");
                G007_SuperFreeGame.Instance.SetSpecialCB();
                G007_SuperFreeGame.Instance.SuperFreeRecover();
                ShowTotal();
                break;
            case Gs.EnumGameType.GameBase when Rounds.CurrRound != 0 && wasSuperFree:
            // With free games to follow, super free games count as over only when all rounds are
            // played: 8 of 8 shows their total, while 3 of 8 falls through to the free games
            // below. Each guard belongs to its own label.
            case Gs.EnumGameType.GameFree when Rounds.CurrRound != 0 && Rounds.CurrRound == Rounds.MaxRound && wasSuperFree:
                Recover("顯示SuperFree的Collect並回到Base");
                ShowTotal();
                G007_SuperFreeGame.Instance.SetSpecialCB();
                G007_SuperFreeGame.Instance.SuperFreeCollectRecover();
                break;
            // Must stay below the super free case, because its guard would match those rounds too.
            // Here the free games are over and their total is shown.
            case Gs.EnumGameType.GameBase when Rounds.CurrRound != 0:
                SetRecover();
                G007_SlotFreeGame.Instance.FreeCollectRecover();
                SetReelFace(true);
                LogRecovery("在Free中");
                ShowTotal();
                break;
            // Free games remain. Recover is not used because it would set the reels with false,
            // and the symbols of the free games are needed.
            case Gs.EnumGameType.GameFree:
                SetRecover();
                LogRecovery("在FreeGame內");
                FoldExtraRounds();
                G007_SlotFreeGame.Instance.FreeRecover();
                SetReelFace(true);
                ShowTotal();
                break;
            // Reached when no feature is pending, such as a base game with no rounds counted.
            default:
                StartFresh();
                break;
        }
    }

    protected override void StartFresh()
    {
        LogRecovery("在Base中");
        base.StartFresh();
    }

    /// <summary>What begins most resumed rounds; a reason goes to the log.</summary>
    private void Recover(string reason)
    {
        SetRecover();
        // False still gives super free symbols when that is the current game, since SetReelFace
        // checks for it.
        SetReelFace(false);
        if (reason.Length > 0)
        {
            LogRecovery(reason);
        }
    }

    private void RecoverRespin()
    {
        SetRecover();
        SetReelFace(false);
        // Rounds left mean that the respin was under way, so it goes on in the playing state; none
        // left here means that it has yet to start.
        if (Data.extraInfo.VoltarisRemainRound != 0)
        {
            LogRecovery("在Voltaris內");
            g007_gameManager.FreezeJackpots();
            G007_Voltaris.Instance.VoltarisRecover();
            slotStateBase.m_slotState = SlotGameState.WaitSpecialPlaying;
        }
        else
        {
            // Run does not wait for the routine, so the state changes only when its pauses of .5
            // and 1.5 seconds are over.
            Run(StartRespin());
        }
    }

    /// <summary>The respin was won and has not begun; now it begins without a press.</summary>
    private IEnumerator<Wait> StartRespin()
    {
        // Frozen before the first pause, so the jackpots stand still during the whole lead-in.
        g007_gameManager.FreezeJackpots();
        yield return Seconds(.5f);
        g007_soundSystem.FadeOut(BG.G007_BGM_Main, FadeTime);
        g007_soundSystem.Stop(BG.G007_BGM_Main);
        yield return Seconds(1.5f);
        G007_Voltaris.Instance.VoltarisRecover();
        slotStateBase.m_slotState = SlotGameState.WaitSpecialStart;
    }

    /// <summary>
    /// Puts the next game before the reason, so a log line shows which branch was taken and on
    /// what.
    /// </summary>
    private void LogRecovery(string reason) => World.Log.Info($"<color=red>Next:{Data.nextGameType}, {reason}</color>", this);
}
