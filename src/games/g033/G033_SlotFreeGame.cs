using Music = Kavora.Games.G033.G033_SoundSystem.Music;

namespace Kavora.Games.G033;

/// <summary>Free games on two of four sets of reels. Flowers fill the machines that cover the other two.</summary>
public sealed class G033_SlotFreeGame : ReelSetLoop
{
    private const int LeastSets = 2;
    private const int MostSets = 4;

    /// <summary>The games that the bar names.</summary>
    private long _total;

    internal G033_SlotFreeGame(Node screen, SlotTheme theme, G033_GameManager hub)
        : base(
            new Node(screen, "free-games"),
            new ReelSets(screen, theme, new Place(176, 60, 928, 548), new Place(0, 548, 720, 420))
            {
                WinStep = G033_WinSymbolSystemBase.ShowTime,

                // The two that always turn are the larger ones.
                UprightRooms = [new(0, 138, 574, 312), new(0, 450, 574, 312), new(0, 762, 360, 206), new(360, 762, 360, 206)],
            })
    {
        Hub = hub;
        hub.freeGameManager = new G033_FreeGameManager(screen, theme, hub, () => Sets.All.Any(set => set.Wins.Enabled));
    }

    protected override G033_GameManager Hub { get; }

    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameFree;

    protected override Gs.CommonScreenChildList? Children => Data.screenChildList;

    private G033_FreeGameManager Machines => Hub.freeGameManager;

    /// <summary>What the last spin has won besides, if it has won more games.</summary>
    private Gs.GlobalHitList? MoreGames => Data.lastHitGameRec?.GetValueOrDefault((int)Kind) is { MaxRound: > 0 } record ? record : null;

    /// <summary>The games that the last spin has added.</summary>
    private int AddedGames => MoreGames?.RoundHit?.List.FirstOrDefault(hit => hit.HitType == Gs.EnumHitType.HitBase)?.HitBase.AddRound ?? 0;

    internal IEnumerable<Text_ReelMgr> ReelMgrs => Sets.All.Select(set => set.Reels);

    public void SetResponseResult(Gs.APISpinResponse reply) => Sets.SetResults(reply, reply.ScreenChildList);

    /// <summary>The sections after the first tell which further sets are open.</summary>
    public int ReturnCurrentReelMgrCount() => Hub.gameData.sectionTable?.End switch
    {
        [_, _, { Lock: false }, ..] => MostSets,
        [_, { Lock: false }, ..] => LeastSets + 1,
        _ => Math.Clamp((Children?.List.Count ?? 0) + 1, LeastSets, MostSets),
    };

    /// <summary>The current game, and how many there are with those that the last spin has added.</summary>
    public (long Current, long Total) ReturnFreeGameRound() => (Rounds.CurrRound, (MoreGames?.MaxRound ?? Rounds.MaxRound) + AddedGames);

    public void UpdateFreeGameMaxRound(int added) => Bar.SetFreeGameTimes(Rounds.CurrRound, _total += added);

    protected override void SpinBegins()
    {
        Sets.LetTurn(ReturnCurrentReelMgrCount());
        Sets.HideWins();
        (long played, _total) = ReturnFreeGameRound();
        Bar.SetFreeGameTimes(played + 1, _total);
        Hub.soundSystem.Keep(Music.G033_BGM_FreeGames);
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        yield return .1f;
        if (!Machines.bMaxCollect)
        {
            yield return Wait.For(Machines.ShowAllCollectSymbol(Hub.winSymbolSystemFrees.Take(1 + (Children?.List.Count ?? 0)), AddedGames));
        }

        Sets.ShowWins();
        Hub.winSymbolSystemFrees.ForEach(symbols => symbols.ShowAllLoopSymbol());
    }

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(Hub.transitionManager.ShowFreeGameTransition(() => PutUp(0)));
        yield return Wait.For(Hub.panelManager.ShowFreeGameStart(Rounds.MaxRound));
        OpenBar();
    }

    protected override void Restore()
    {
        PutUp(Hub.gameData.sumSymbolCountMap?.GetValueOrDefault(WoodSymbols.Flower) ?? 0);
        OpenBar();
    }

    protected override IEnumerator<Wait> Collect()
    {
        Hub.soundSystem.StepBack(Music.G033_BGM_FreeGames);
        yield return Wait.For(Hub.panelManager.ShowFreeGameCollect(Data.decTotalWinNum + Data.decCollectGameWin));
        yield return Wait.For(Hub.transitionManager.ShowFreeGameTransition(TakeDown));
    }

    private void PutUp(int flowers)
    {
        Hub.uiManager.SetGameUI(Kind);
        for (int i = 0; i < MostSets; i++)
        {
            var set = Sets.Add(WoodSymbols.Reels, WoodSymbols.Rows, 2 * WoodSymbols.Above, turns: false);
            var symbols = new G033_WinSymbolSystemFree(set, Hub);
            Hub.winSymbolSystemFrees.Add(symbols);
            set.Reels.m_vecReel.ForEach(reel => (reel.m_actWaitStopOver, reel.actExtra) = (Land, WoodSymbols.Write));
            set.Shuffle(WoodSymbols.Wild, WoodSymbols.LastPlain);

            void Land(int reel) => symbols.Land(reel, bStopClicked && reel < set.Reels.iStopFinishReel);
        }

        Sets.Arrange(false);
        Sets.SetTapes(Data.nextReelTapeTable);
        Sets.SetFaces(Rounds.CurrRound > 0 ? Data.currentScreenTable : null, Children);
        Machines.ShowAllCollectSymbolImmediately(Sets.All.Skip(LeastSets), flowers);
    }

    private void OpenBar()
    {
        Hub.bInFreeGame = true;
        OpenCounter();
        (_, _total) = ReturnFreeGameRound();
        UpdateFreeGameMaxRound(0);
    }

    private void TakeDown()
    {
        Machines.Init();
        Hub.winSymbolSystemFrees.Clear();
        Sets.Clear();
        Bar.SetFreePanelClose();
        Hub.bInFreeGame = false;
        Hub.uiManager.ShowBaseGame();
    }
}
