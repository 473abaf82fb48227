using System.Globalization;
using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G002.G002_SoundSystem;

namespace Kavora.Games.G002;

/// <summary>The boards round the free games; their spins run through the main game's states.</summary>
public sealed class G002_SlotFreeGame : FreeStatesGame
{
    private const float RollTime = 3;

    private readonly FeatureBoards _boards;
    private readonly FeatureBoard _start;
    private readonly FeatureBoard _more;
    private readonly FeatureBoard _total;
    private readonly NumberAnimation_UGUI m_txtFreeWinNum;

    public G002_SlotFreeGame(Node node, FeatureBoards boards)
        : base(node)
    {
        etWait = new EasingTimer(new Node(node, "wait"));
        _boards = boards;
        _start = boards.Add("free", "peacock", "slot_free_games", "slot_free_won", "slot_start");
        _more = boards.Add("more-free", "peacock", "slot_more_free_games", "slot_free_more", null);
        _total = boards.Add("free-result", "peacock", "slot_total", "slot_in_free_games", "collect", 104);
        m_txtFreeWinNum = new NumberAnimation_UGUI(_total.Number.Node);
        _start.Go!.AddClick(Btn_FreeGameStart);
        _total.Go!.AddClick(Btn_FreeWinCollect);
    }

    public static G002_SlotFreeGame Instance => Only<G002_SlotFreeGame>.Instance;

    protected override G002_GameManager Hub => G002_GameManager.Instance;

    protected override G002_SlotMainGame Game => G002_SlotMainGame.Instance;

    public void ShowFreeGames()
    {
        _start.Number.Text = Rounds.MaxRound.ToString(CultureInfo.InvariantCulture);
        _boards.Open(_start);
        Hub.soundSys.Play(SoundG002.SE_Quivanne_BasinFull);
    }

    public void Btn_FreeGameStart()
    {
        Press();
        _boards.Close(_start);
        Run(StartFree());
    }

    /// <summary>Needs no press; it goes by itself.</summary>
    public IEnumerator<Wait> ShowExtraFreeGames()
    {
        _more.Number.Text = Rounds.ExtraRound.ToString(CultureInfo.InvariantCulture);
        _boards.Open(_more);
        Hub.soundSys.Play(SoundG002.SE_Quivanne_BasinFull);
        yield return Seconds(2.3f);
        _boards.Close(_more);
        yield return Seconds(1);
    }

    public void ShowFreeWin(decimal win)
    {
        Hub.soundSys.Stop(MusicG002.BGM_Quivanne_Feature);
        Hub.soundSys.Play(SoundG002.LSE_Quivanne_FeatureFinish);
        _boards.Open(_total);
        m_txtFreeWinNum.SetNumber(0, win, RollTime, true, null, false);
    }

    public void Btn_FreeWinCollect()
    {
        _total.Go!.Interactable = false;
        Press();
        m_txtFreeWinNum.SetNumberImmediately(m_txtFreeWinNum.m_decEndNum, false);
        Hub.gameNetwork.SendCollectRequest();
        Run(EndFree());
    }

    public override void FreeRecoverUiSet()
    {
        Begin(0);
        Game.bPassWaitFreeStart = true;
    }

    protected override void ShowTotal() => ShowFreeWin(Hub.m_G02_GameData.decTotalWinNum);

    protected override void OnCreated() => Only<G002_SlotFreeGame>.Enter(this);

    private void Press() => Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);

    private void Begin(float time)
    {
        Hub.ShowFreeSky(true, time);
        Hub.barBottomGame.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, Hub.RoundBet);
        Hub.bInFreeGame = true;
        Hub.bFreeCollectedCanShowWin = false;
    }

    private IEnumerator<Wait> StartFree()
    {
        yield return Wait.While(() => _start.Node.Active);
        Hub.winSymbolAniSystem.WinSymbolInit();
        Begin(.5f);
    }

    private IEnumerator<Wait> EndFree()
    {
        yield return Wait.Until(() => Hub.gameNetwork.bReceiveCollectResponse);
        yield return Seconds(.6f);
        _boards.Close(_total);
        Hub.soundSys.Play(SoundG002.SE_Quivanne_Cutscene);
        Hub.m_goTranstion.Play();
        yield return Seconds(G002_SlotMainGame.CutSceneCovers);
        Hub.reelMgr.SetFaces(Hub.m_G02_GameData.bgScreenTable);
        Hub.winSymbolAniSystem.WinSymbolInit();
        Hub.ShowFreeSky(false);
        Hub.barBottomGame.SetFreePanelClose();
        yield return Wait.While(() => Hub.m_goTranstion.Node.Active);
        Hub.bInFreeGame = false;
        Hub.soundSys.Keep(Hub.Music);
        Hub.bFreeCollectedCanShowWin = true;
    }
}
