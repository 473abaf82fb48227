using System.Globalization;
using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>Start and end of the free game; its spins run through the main game's states.</summary>
public sealed class G007_SlotFreeGame(Node node, SpinsLeftSign sign) : Component(node)
{
    private static G007_SlotFreeGame? instance;

    [Scene]
    public EasingTimer etWait = null!;

    public static G007_SlotFreeGame Instance => instance.Exists() ? instance : throw new InvalidOperationException("the machine is not open");

    public Node goShowFreeSpinsRemaining => sign.Node;

    public Label txtFreeSpinsNum => sign.Number;

    public Node twoGroup => sign.Many;

    public Label twoGroupNum => sign.Number;

    public Node oneGroup => sign.One;

    public Node completedGroup => sign.Completed;

    /// <summary>The announcement of further free spins is over.</summary>
    public bool bShowExtraGamesFinish { get; set; }

    private static G007_GameManager Hub => G007_GameManager.Instance;

    private static Gs.CommonFreeGameInfo Rounds => Hub.Rounds;

    public void ShowFreeStart() => Hub.panelManager.ShowFreeStart();

    public void ShowFreeExtra()
    {
        Hub.soundSystem.Play(SE.G007_LSE_FreeGamesIntro);
        bShowExtraGamesFinish = false;
        Run(Hub.panelManager.ShowExtraFree(Rounds.ExtraRound.ToString(CultureInfo.InvariantCulture)));
    }

    public void WaitShowExtra() => bShowExtraGamesFinish = true;

    public IEnumerator<Wait> ShowFreeWin(decimal decWinNum)
    {
        sign.ShowCompleted();
        yield return Seconds(1);
        Hub.soundSystem.Stop(BG.G007_BGM_FreeGames);
        Hub.panelManager.ShowFreeCollect(decWinNum);
    }

    public void SetFreeSpinsRemainingNum(long n) => sign.Show(n);

    public void Btn_FreeStart()
    {
        Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
        Hub.panelManager.FreeStartClicked();
        Run(StartFree());
    }

    public void Btn_FreeCollect()
    {
        Hub.gameNetworkBase.SendCollectRequest();
        Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
        Run(Hub.panelManager.FreeCollectClicked());
        Run(EndFree());
    }

    /// <summary>Puts the look of the free game up at once.</summary>
    public void FreeRecoverUiSet()
    {
        Begin();
        ShowSpinsLeft();
    }

    public void FreeRecover()
    {
        G007_SlotMainGame.Instance.slotStateBase.m_slotState = SlotGameState.WaitFreeStart;
        Hub.barBottomGame.SetBtnState(SpinBtnState.OnlySpin);
        FreeRecoverUiSet();
    }

    public void FreeCollectRecover()
    {
        G007_SlotMainGame.Instance.slotStateBase.m_slotState = SlotGameState.WaitFreeCollectClicked;
        Hub.barBottomGame.SetBtnState(SpinBtnState.Disable);
        FreeRecoverUiSet();
        Run(ShowFreeWin(Hub.gameData.decTotalWinNum));
    }

    internal void ShowSpinsLeft() => SetFreeSpinsRemainingNum((long)Rounds.MaxRound - Rounds.CurrRound);

    protected override void OnCreated()
    {
        instance = this;
        goShowFreeSpinsRemaining.Active = false;
    }

    protected override void OnFirstFrame() => Enabled = false;

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(instance, this))
        {
            instance = null;
        }
    }

    private void Begin()
    {
        Hub.coinMeterBar.Node.Active = false;
        goShowFreeSpinsRemaining.Active = true;
        G007_SlotMainGame.Instance.bPassWaitFreeStart = true;
        Hub.bInFreeGame = true;
        Hub.bFreeCollectedCanShowWin = false;
    }

    private Wait Seconds(float seconds)
    {
        etWait.SetInformationWithCallback(seconds, true, false, null);
        return Wait.While(() => etWait.Enabled);
    }

    private IEnumerator<Wait> StartFree()
    {
        yield return Wait.While(() => Hub.panelManager.goFreeGameStart.Active);
        Begin();
        SetFreeSpinsRemainingNum(Rounds.MaxRound);
    }

    private IEnumerator<Wait> EndFree()
    {
        yield return Wait.Until(() => Hub.gameNetworkBase.bReceiveCollectResponse);
        yield return Wait.While(() => Hub.panelManager.goFreeGameCollect.Active);
        Hub.winSymbolAniSystem.WinSymbolInit();
        Hub.coinMeterBar.Node.Active = true;
        goShowFreeSpinsRemaining.Active = false;
        Hub.bInFreeGame = false;
        Hub.reelMgr.SetFaces(Hub.gameData.bgScreenTable);
        yield return Seconds(1);
        Hub.bFreeCollectedCanShowWin = true;
    }
}
