using System.Globalization;
using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>Start and end of the free game; its spins run through the main game's states.</summary>
public sealed class G007_SlotFreeGame(Node node, SpinsLeftSign sign) : FreeStatesGame(node)
{
    public static G007_SlotFreeGame Instance => Only<G007_SlotFreeGame>.Instance;

    public Node goShowFreeSpinsRemaining => sign.Node;

    public Label txtFreeSpinsNum => sign.Number;

    public Node twoGroup => sign.Many;

    public Label twoGroupNum => sign.Number;

    public Node oneGroup => sign.One;

    public Node completedGroup => sign.Completed;

    /// <summary>The announcement of further free spins is over.</summary>
    public bool bShowExtraGamesFinish { get; set; }

    protected override G007_GameManager Hub => G007_GameManager.Instance;

    protected override RoundMainGame Game => G007_SlotMainGame.Instance;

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

    public override void FreeRecoverUiSet()
    {
        Begin();
        ShowSpinsLeft();
    }

    protected override void ShowTotal() => Run(ShowFreeWin(Hub.gameData.decTotalWinNum));

    internal void ShowSpinsLeft() => SetFreeSpinsRemainingNum((long)Rounds.MaxRound - Rounds.CurrRound);

    protected override void OnCreated()
    {
        Only<G007_SlotFreeGame>.Enter(this);
        goShowFreeSpinsRemaining.Active = false;
    }

    private void Begin()
    {
        Hub.coinMeterBar.Node.Active = false;
        goShowFreeSpinsRemaining.Active = true;
        G007_SlotMainGame.Instance.bPassWaitFreeStart = true;
        Hub.bInFreeGame = true;
        Hub.bFreeCollectedCanShowWin = false;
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
