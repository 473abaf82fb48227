using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Games.G003;

/// <summary>Shows the drums of a spin and collects what they have won: a few by themselves, a jackpot on a panel.</summary>
public sealed class G003_SlotRapidGame(G003_GameManager hub)
{
    private const float DrumsPlay = 2;

    public IEnumerator<Wait> ShowRapidCollect()
    {
        var rapid = hub.gameData.extraInfo.FastRapid;
        bool hasPanel = rapid.Count >= G003_RapidJPManager.LeastCount;
        hub.winSymbolAniSystem.ShowHitSymbolAnime(rapid.WinTable);
        if (hasPanel)
        {
            hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_Alarm);
            hub.rapidJpMgr.ShowEffectWin(rapid.Count);
        }

        yield return GameWait.Seconds(DrumsPlay);
        hub.winSymbolAniSystem.WinSymbolInit();
        yield return Wait.For(hasPanel ? CollectOnPanel(rapid.Count) : Collect());

        var bar = hub.barBottomGame;
        bar.ShowWin(hub.gameData.decTotalWinNum - bar.GetBotBarCurrentMoney(), false, true, -1, null, true);
        yield return Wait.While(() => bar.m_unaTotalWin.Enabled);
    }

    private IEnumerator<Wait> CollectOnPanel(int count)
    {
        const G003_PanelManager.TYPE Panel = G003_PanelManager.TYPE.RAPID_JP_COLLECT;
        hub.panelManager.GetPanelCtrl(Panel).Board.Title.Says("g003_drums", FormattableString.Invariant($"{count}"));
        return hub.panelManager.ShowPanel(Panel, hub.gameData.decCollectGameWin);
    }

    private IEnumerator<Wait> Collect()
    {
        hub.gameNetwork.SendCollectRequest();
        yield return Wait.Until(() => hub.gameNetwork.bReceiveCollectResponse);
    }
}
