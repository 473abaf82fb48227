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

    public void ShowFreeStart() => Run(StartFree());

    public void ShowFreeExtra()
    {
        bShowExtraGamesFinish = false;
        Run(WaitShowExtra());
    }

    public IEnumerator<Wait> WaitShowExtra()
    {
        yield return Wait.For(Hub.panelManager.FreeExtra.Ask(Rounds.ExtraRound));
        bShowExtraGamesFinish = true;
    }

    public IEnumerator<Wait> ShowFreeWin(decimal decWinNum)
    {
        sign.ShowCompleted();
        yield return Seconds(1);
        Hub.soundSystem.Stop(BG.G007_BGM_FreeGames);
        yield return Wait.For(Hub.panelManager.FreeCollect.Collect(decWinNum));
        yield return Wait.For(EndFree());
    }

    public void SetFreeSpinsRemainingNum(long n) => sign.Show(n);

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
        yield return Wait.For(Hub.panelManager.FreeStart.Ask(Rounds.MaxRound));
        Begin();
        SetFreeSpinsRemainingNum(Rounds.MaxRound);
    }

    private IEnumerator<Wait> EndFree()
    {
        Hub.winSymbolAniSystem.WinSymbolInit();
        Hub.coinMeterBar.Node.Active = true;
        goShowFreeSpinsRemaining.Active = false;
        Hub.bInFreeGame = false;
        Hub.reelMgr.SetFaces(Hub.gameData.bgScreenTable);
        yield return Seconds(1);
        Hub.bFreeCollectedCanShowWin = true;
    }
}
