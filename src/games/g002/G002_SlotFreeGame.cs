using static Kavora.Games.G002.G002_SoundSystem;

namespace Kavora.Games.G002;

/// <summary>The boards round the free games; their spins run through the main game's states.</summary>
public sealed class G002_SlotFreeGame : FreeStatesGame
{
    private const string Figure = "peacock";

    private readonly AskingBoard _start;
    private readonly AskingBoard _more;
    private readonly AskingBoard _total;

    public G002_SlotFreeGame(Node node, FeatureBoards boards, G002_SoundSystem sounds)
        : base(node)
    {
        etWait = new EasingTimer(new Node(node, "wait"));
        var full = sounds.Entry(SoundG002.SE_Quivanne_BasinFull);
        _start = boards.Add("free", BoardStyle.FreeGames(Figure) with { Sound = full });
        _more = boards.Add("more-free", BoardStyle.MoreGames(Figure) with { Sound = full, GoesAfter = 2.3f });
        var finish = sounds.Entry(SoundG002.LSE_Quivanne_FeatureFinish);
        _total = boards.Add("free-result", BoardStyle.FreeTotal(Figure) with { Sound = finish, LockedFor = 1.4f, RollTime = 0, Hold = .6f });
    }

    public static G002_SlotFreeGame Instance => Only<G002_SlotFreeGame>.Instance;

    protected override G002_GameManager Hub => G002_GameManager.Instance;

    protected override G002_SlotMainGame Game => G002_SlotMainGame.Instance;

    public void ShowFreeGames() => Run(StartFree());

    /// <summary>Needs no press; it goes by itself.</summary>
    public IEnumerator<Wait> ShowExtraFreeGames()
    {
        yield return Wait.For(_more.Ask(Rounds.ExtraRound));
        yield return Seconds(1);
    }

    public void ShowFreeWin(decimal win) => Run(EndFree(win));

    public override void FreeRecoverUiSet()
    {
        Begin(0);
        Game.bPassWaitFreeStart = true;
    }

    protected override void ShowTotal() => ShowFreeWin(Hub.m_G02_GameData.decTotalWinNum);

    protected override void OnCreated() => Only<G002_SlotFreeGame>.Enter(this);

    private void Begin(float time)
    {
        Hub.ShowFreeSky(true, time);
        Hub.barBottomGame.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, Hub.RoundBet);
        Hub.bInFreeGame = true;
        Hub.bFreeCollectedCanShowWin = false;
    }

    private IEnumerator<Wait> StartFree()
    {
        yield return Wait.For(_start.Ask(Rounds.MaxRound));
        Hub.winSymbolAniSystem.WinSymbolInit();
        Begin(.5f);
    }

    private IEnumerator<Wait> EndFree(decimal win)
    {
        Hub.soundSys.Stop(MusicG002.BGM_Quivanne_Feature);
        yield return Wait.For(_total.Collect(win));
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
