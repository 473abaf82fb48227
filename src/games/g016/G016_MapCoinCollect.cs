using static Kavora.Games.G016.G016_SoundSystem;

namespace Kavora.Games.G016;

/// <summary>Opens a treasury of the map. Its prize goes straight to the player's coins.</summary>
public sealed class G016_MapCoinCollect(Node node, G016_GameManager hub, G016_SlotMainGame game) : Component(node)
{
    private const float CountTime = .5f;

    private decimal gCollectNum;

    public void SetSpecialCB() => game.slotStateBase.SetSpecialCB(new SpecialSteps(this)
    {
        Opening = WaitMapCoinCollectFinish,
        IsOver = () => true,
        Collecting = ShowCollect,
        Leaving = () => Run(WaitCoinCollectFinish()),
    });

    private IEnumerator<Wait> WaitMapCoinCollectFinish()
    {
        hub.gameNetwork.SendSpinRequest(hub.barBottomGame.m_iBetRangeUse);
        yield return Wait.Until(() => hub.gameNetwork.bReceiveSpinResponse);
        yield return Wait.For(hub.mapManager.FeatureOver());
    }

    private IEnumerator<Wait> ShowCollect()
    {
        gCollectNum = hub.gameData.decCollectGameWin;
        hub.soundSys.Stop(Music.G016_BGM_Main);
        return hub.panelManager.ShowMapCoinCollect(gCollectNum);
    }

    private IEnumerator<Wait> WaitCoinCollectFinish()
    {
        hub.soundSys.Keep(Music.G016_BGM_Main);
        hub.barTopGame.AddUserMoneyAnimation(gCollectNum, CountTime);
        yield return GameWait.Seconds(CountTime);
        game.ShowTotalWin();
    }
}
