using Music = Kavora.Games.G033.G033_SoundSystem.Music;
using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>Free games on two of four sets of reels. Flowers fill the machines that cover the other two.</summary>
public sealed class G033_SlotFreeGame : ReelSetLoop
{
    internal const int LeastSets = 2;

    private const int MostSets = 4;

    private readonly G033_FreeGameManager _machines;
    private readonly List<LandingSymbols> _symbols = [];

    /// <summary>The games that the bar names.</summary>
    private long _total;

    internal G033_SlotFreeGame(Node screen, SlotTheme theme, G033_GameManager hub)
        : base(
            new Node(screen, "free-games"),
            new ReelSets(screen, theme, new Place(176, 60, 928, 548), new Place(0, 548, 720, 420)) { WinStep = G033_WinSymbolSystem.ShowTime })
    {
        Hub = hub;
        _machines = new G033_FreeGameManager(screen, theme, hub, () => Sets.All.Any(set => set.Wins.Enabled));
    }

    protected override G033_GameManager Hub { get; }

    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameFree;

    protected override Gs.CommonScreenChildList? Children => Data.screenChildList;

    /// <summary>The games that the last spin has added.</summary>
    private int AddedGames => Hub.gameData.HitsOf(Kind)?.RoundHit.List.First(hit => hit.HitType == Gs.EnumHitType.HitBase).HitBase.AddRound ?? 0;

    public void SetResponseResult(Gs.APISpinResponse reply) => Sets.SetResults(reply, reply.ScreenChildList);

    /// <summary>The first section stands for the two sets that always turn.</summary>
    public int ReturnCurrentReelMgrCount() => LeastSets + (Hub.gameData.sectionTable?.End.Skip(1).Count(section => !section.Lock) ?? 0);

    public void UpdateFreeGameMaxRound(int added) => Bar.SetFreeGameTimes(Rounds.CurrRound, _total += added);

    protected override void SpinBegins()
    {
        Sets.LetTurn(ReturnCurrentReelMgrCount());
        Sets.HideWins();
        Bar.SetFreeGameTimes(Rounds.CurrRound + 1, _total);
        Hub.soundSystem.Keep(Music.G033_BGM_FreeGames);
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        yield return Seconds(.1f);
        var turned = _symbols.Take(1 + Children!.List.Count);
        yield return Wait.For(_machines.ShowAllCollectSymbol(turned, AddedGames));
        Sets.ShowWins();
    }

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(Hub.uiManager.Pass(Kind, Sound.G033_SE_FreeGamesCutSence, PutUp));
        yield return Wait.For(Hub.panelManager.ShowFreeGameStart(Rounds.MaxRound));
        OpenBar();
    }

    protected override void Restore()
    {
        PutUp();
        OpenBar();
    }

    protected override IEnumerator<Wait> Collect()
    {
        Hub.soundSystem.Stop(Music.G033_BGM_FreeGames);
        yield return Wait.For(Hub.panelManager.ShowFreeGameCollect(Data.decTotalWinNum + Data.decCollectGameWin));
        yield return Wait.For(Leave());
    }

    private void PutUp()
    {
        Hub.uiManager.SetGameUI(Kind);
        for (int i = 0; i < MostSets; i++)
        {
            var set = Sets.Add(WoodSymbols.Reels, WoodSymbols.Rows, 2 * WoodSymbols.Above, turns: false);
            var symbols = new LandingSymbols(set.Wins, Hub);
            _symbols.Add(symbols);
            set.Reels.m_vecReel.ForEach(reel => (reel.m_actWaitStopOver, reel.actExtra) = (symbols.Land, WoodSymbols.Write));
            set.Shuffle(WoodSymbols.Wild, WoodSymbols.LastPlain);
        }

        Sets.Arrange(false);
        Sets.SetTapes(Data.nextReelTapeTable);
        Sets.SetFaces(Rounds.CurrRound > 0 ? Data.currentScreenTable : null, Children);
        _machines.ShowAllCollectSymbolImmediately(Sets.All.Skip(LeastSets));
    }

    private void OpenBar()
    {
        Hub.bInFreeGame = true;
        OpenCounter();
        _total = Rounds.MaxRound;
        UpdateFreeGameMaxRound(AddedGames);
    }

    private IEnumerator<Wait> Leave() => Hub.uiManager.Leave(Kind, Sound.G033_SE_FreeGamesCutSence, () =>
    {
        _machines.Init();
        _symbols.Clear();
        Sets.Clear();
        Bar.SetFreePanelClose();
        Hub.bInFreeGame = false;
    });
}
