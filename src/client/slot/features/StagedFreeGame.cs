using System.Globalization;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>
/// Free games with a board at their start, one for more games and one with their total, and a stage that changes behind a cover. Their
/// spins run through the main game's states.
/// </summary>
public abstract class StagedFreeGame : FreeStatesGame
{
    private const float RollTime = 3;

    private readonly FeatureBoards _boards;
    private readonly FeatureBoard _more;
    private readonly FeatureBoard _total;
    private readonly NumberAnimation_UGUI _win;

    /// <param name="node">Its name is that of the boards' switches.</param>
    /// <param name="boards">Where its boards go.</param>
    /// <param name="figure">The machine's picture on them.</param>
    /// <param name="title">Key of what the games are called.</param>
    protected StagedFreeGame(Node node, FeatureBoards boards, string figure, string title)
        : base(node)
    {
        etWait = new EasingTimer(new Node(node, "wait"));
        _boards = boards;
        StartBoard = boards.Add(node.Name, figure, title, "slot_free_won", "slot_start");
        _more = boards.Add(node.Name + "-more", figure, "slot_more_free_games", "slot_free_more", null);
        _total = boards.Add(node.Name + "-total", figure, "slot_total", "slot_in_free_games", "collect", 104);
        _win = new NumberAnimation_UGUI(_total.Number.Node);
        StartBoard.Go!.AddClick(Btn_FreeStart);
        _total.Go!.AddClick(Btn_FreeCollect);
    }

    public abstract AudioSourceCtrl Music { get; }

    protected abstract override StagedMainGame Game { get; }

    protected FeatureBoard StartBoard { get; }

    protected abstract AudioSourceCtrl IntroSound { get; }

    protected abstract AudioSourceCtrl ResultSound { get; }

    /// <summary>How long the board with more games stands.</summary>
    protected virtual float MoreTime => 3;

    /// <summary>From the change of the stage until the base game goes on.</summary>
    protected virtual float ReturnTime => 1;

    public virtual void ShowFreeStart() => Announce(StartBoard, Rounds.MaxRound);

    public void Btn_FreeStart()
    {
        Press();
        IntroSound.Stop();
        _boards.Close(StartBoard);
        Run(WaitFreeStart());
    }

    /// <summary>Needs no press; it goes by itself.</summary>
    public IEnumerator<Wait> ShowFreeExtra()
    {
        Announce(_more, Rounds.ExtraRound);
        yield return Seconds(MoreTime);
        IntroSound.Stop();
        _boards.Close(_more);
        yield return Wait.While(() => _more.Node.Active);
    }

    public virtual void ShowFreeWin(decimal win)
    {
        Music.Stop();
        ResultSound.Play();
        _boards.Open(_total);
        _win.SetNumber(0, win, RollTime, true, null, false);
    }

    public void Btn_FreeCollect()
    {
        _total.Go!.Interactable = false;
        Press();
        _win.SetNumberImmediately(_win.m_decEndNum, false);
        Run(WaitFreeCollect());
    }

    public override void FreeRecoverUiSet()
    {
        EnterStage();
        Begin();
    }

    /// <summary>Starts what hides the screen, and waits until it does.</summary>
    protected abstract Wait Cover();

    protected virtual void EnterStage() => Hub.barBottomGame.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, Hub.RoundBet);

    protected virtual void LeaveStage()
    {
        Hub.barBottomGame.SetFreePanelClose();
        Hub.MainReels.SetFaces(Hub.Data.bgScreenTable);
    }

    /// <summary>What happens on the new stage before the first spin.</summary>
    protected virtual IEnumerator<Wait> Open()
    {
        yield return Seconds(.5f);
    }

    protected override void ShowTotal() => ShowFreeWin(Hub.Data.decTotalWinNum);

    private void Announce(FeatureBoard board, uint games)
    {
        board.Number.Text = games.ToString(CultureInfo.InvariantCulture);
        IntroSound.Play();
        _boards.Open(board);
    }

    private void Press() => Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);

    private void Begin()
    {
        Game.OnStage = this;
        Hub.bInFreeGame = Game.bPassWaitFreeStart = true;
        Hub.bFreeCollectedCanShowWin = false;
    }

    private IEnumerator<Wait> WaitFreeStart()
    {
        yield return Wait.While(() => StartBoard.Node.Active);
        yield return Cover();
        Hub.winSymbolSystemBase.WinSymbolInit();
        EnterStage();
        yield return Wait.For(Open());
        Begin();
    }

    private IEnumerator<Wait> WaitFreeCollect()
    {
        Hub.gameNetworkBase.SendCollectRequest();
        yield return Wait.Until(() => Hub.gameNetworkBase.bReceiveCollectResponse);
        ResultSound.Stop();
        _boards.Close(_total);
        yield return Wait.While(() => _total.Node.Active);
        yield return Cover();
        Hub.bInFreeGame = false;
        Hub.winSymbolSystemBase.WinSymbolInit();
        LeaveStage();
        yield return Seconds(ReturnTime);
        Hub.bFreeCollectedCanShowWin = true;
    }
}
