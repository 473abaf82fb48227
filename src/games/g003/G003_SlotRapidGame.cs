/*
 * Takes the drums of a spin from their dance to the count on the bar, started by CheckState of the
 * main game. Play skips the dance when isRecover is set and then collects: from
 * G003_RapidJPManager.LeastCount on over a panel, below that by a plain request. Both ways meet at
 * the bar, and hub.bRapidCollected stays false until its count has ended.
 */
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Games.G003;

/// <summary>Shows the drums of a spin and collects what they have won: a few by themselves, a jackpot on a panel.</summary>
public sealed class G003_SlotRapidGame(G003_GameManager hub)
{
    private const float DrumsPlay = 2;

    /// <summary>The player has come back to drums that he has seen already.</summary>
    public bool isRecover;

    public IEnumerator<Wait> Play()
    {
        // Without FastRapid an empty one stands in, so the steps below need no null check.
        var rapid = hub.gameData.extraInfo.FastRapid ?? new();
        if (!isRecover)
        {
            yield return Wait.For(ShowDrums(rapid));
        }

        // The flag holds for one collect only; left set, it would hide the drums of the next spin.
        isRecover = false;
        yield return Wait.For(ShowRapidCollect(rapid.Count));
    }

    private IEnumerator<Wait> ShowDrums(Gs.Rapid rapid)
    {
        hub.winSymbolAniSystem.ShowRapidSymbolsAni(rapid.WinTable);
        if (rapid.Count >= G003_RapidJPManager.LeastCount)
        {
            hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_Alarm);
            hub.rapidJpMgr.ShowEffectWin(rapid.Count);
        }

        yield return DrumsPlay;
        hub.winSymbolAniSystem.WinSymbolInit();
    }

    private IEnumerator<Wait> ShowRapidCollect(int count)
    {
        hub.bRapidCollected = false;
        yield return Wait.For(count >= G003_RapidJPManager.LeastCount ? CollectOnPanel(count, hub.rapidJpMgr.PlateOf(count)) : Collect());

        var bar = hub.barBottomGame;
        bar.ShowWin(hub.gameData.decTotalWinNum - bar.GetBotBarCurrentMoney(), bBig: false, bAdd: true, -1, actFinishCb: null, bOpenRollImmediatelyBtn: true);
        yield return bar.GetCurrentRollTime();
        // The roll time alone does not end the step; it also waits until the total is no longer
        // enabled.
        yield return Wait.While(() => bar.m_unaTotalWin.Enabled);
        hub.bRapidCollected = true;
    }

    private IEnumerator<Wait> CollectOnPanel(int count, int plate)
    {
        var (panel, plates) = (hub.panelManager.GetPanelCtrl(G003_PanelManager.TYPE.RAPID_JP_COLLECT), hub.featureJpManager!);
        decimal win = hub.gameData.decCollectGameWin;
        panel.Dress((JackpotLevel?)null);
        // A negative plate means that no board belongs to this count; the panel then collects
        // without a step of its own.
        if (plate >= 0)
        {
            plates.StandOn(plate, win);
            // The panel counts its steps from the other end of the row: of 5 plates, plate 1 gives
            // step 3.
            panel.DressStep(plates.list_JpNumAni.Count - 1 - plate);
        }

        panel.Board.Title.Says("g003_drums", FormattableString.Invariant($"{count}"));
        yield return Wait.For(panel.Collect(win));
        if (plate >= 0)
        {
            plates.SetJpNumByType(plate);
        }
    }

    private IEnumerator<Wait> Collect()
    {
        hub.gameNetwork.SendCollectRequest();
        yield return hub.gameNetwork.CollectReply();
    }
}
