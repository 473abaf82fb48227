namespace Kavora.Games.G033;

/// <summary>Free games on two of four sets of reels. Flowers fill the machines that cover the other two.</summary>
public sealed partial class G033_SlotFreeGame : ReelSetsFreeGame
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
        hub.freeGameManager = new G033_FreeGameManager(screen, theme, hub);
    }

    public override AudioSourceCtrl Music => Hub.soundSystem.Entry(G033_SoundSystem.Music.G033_BGM_FreeGames);

    protected override G033_GameManager Hub { get; }

    protected override float TotalComesAfter => 0;

    protected override float PauseAfterReturn => 0;

    protected override Gs.CommonScreenChildList? Children => Data.screenChildList;

    private G033_FreeGameManager Machines => Hub.freeGameManager;

    /// <summary>What the last spin has won besides, if it has won more games.</summary>
    private Gs.GlobalHitList? MoreGames => Data.lastHitGameRec?.GetValueOrDefault((int)GameType) is { MaxRound: > 0 } record ? record : null;

    /// <summary>The games that the last spin has added.</summary>
    private int AddedGames => MoreGames?.RoundHit?.List.FirstOrDefault(hit => hit.HitType == Gs.EnumHitType.HitBase)?.HitBase.AddRound ?? 0;

    public void SetResponseResult(Gs.APISpinResponse reply) => Sets.SetResults(reply, reply.ScreenChildList);

    /// <summary>The sections after the first tell which further sets are open.</summary>
    public int ReturnCurrentReelMgrCount() => Hub.gameData.sectionTable?.End switch
    {
        [_, _, { Lock: false }, ..] => MostSets,
        [_, { Lock: false }, ..] => LeastSets + 1,
        _ => Math.Clamp((Children?.List.Count ?? 0) + 1, LeastSets, MostSets),
    };

    /// <summary>The current game, and how many there are with those that the last spin has added.</summary>
    public (long Current, long Total) ReturnFreeGameRound() => (FreeCount.CurrRound, (MoreGames?.MaxRound ?? FreeCount.MaxRound) + AddedGames);

    public override void Count(uint played) => Bar.SetFreeGameTimes(played, _total = ReturnFreeGameRound().Total);

    public override void ReturnToStage()
    {
        base.ReturnToStage();
        TakeBar();
    }

    public void UpdateFreeGameMaxRound(int added) => Bar.SetFreeGameTimes(FreeCount.CurrRound, _total += added);

    protected override void SpinBegins()
    {
        Sets.LetTurn(ReturnCurrentReelMgrCount());
        Sets.HideWins();
        Sets.SetTapes(Data.nextReelTapeTable);
        Count(FreeCount.CurrRound + 1);
        Game.PlayMusic();
    }

    /// <summary>The music waits for the first spin.</summary>
    protected override void SpinOffered()
    {
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        yield return .1f;
        if (!Machines.bMaxCollect)
        {
            yield return Wait.For(Machines.ShowAllCollectSymbol(Hub.winSymbolSystemFrees.Take(1 + (Children?.List.Count ?? 0)), AddedGames));
        }

        Sets.LightWins();
        Hub.winSymbolSystemFrees.ForEach(symbols => symbols.ShowAllLoopSymbol());
    }

    /// <summary>No board comes before the passage: it stands on the stage of the free games.</summary>
    protected override IEnumerator<Wait> ShowFreeStart() => GameWait.Nothing();

    protected override IEnumerator<Wait> ShowFreeWin(decimal win) => Hub.panelManager.ShowFreeGameCollect(win + Data.decCollectGameWin);

    /// <summary>The bar counts the games once the board has gone.</summary>
    protected override IEnumerator<Wait> BeforeFirstSpin()
    {
        yield return Wait.For(Hub.panelManager.ShowFreeGameStart(FreeCount.MaxRound));
        TakeBar();
    }

    protected override void TakeBar()
    {
        base.TakeBar();
        Count(FreeCount.CurrRound);
    }

    protected override void EnterStage()
    {
        Hub.uiManager.SetGameUI(GameType);
        for (int i = 0; i < MostSets; i++)
        {
            var set = Sets.Add(WoodSymbols.Reels, WoodSymbols.Rows, 2 * WoodSymbols.Above, turns: false);
            var symbols = new G033_WinSymbolSystemFree(set, Hub);
            Hub.winSymbolSystemFrees.Add(symbols);
            set.Reels.m_vecReel.ForEach(reel => (reel.m_actWaitStopOver, reel.actExtra) = (Land, WoodSymbols.Write));
            set.Shuffle(WoodSymbols.Wild, WoodSymbols.LastPlain);

            void Land(int reel) => symbols.Land(reel, Loop.IsStopped && reel < set.Reels.iStopFinishReel);
        }

        Sets.Arrange(false);
        Sets.SetTapes(Data.nextReelTapeTable);
        Sets.SetFaces(FreeCount.CurrRound > 0 ? Data.currentScreenTable : null, Children);
        int flowers = FreeCount.CurrRound > 0 ? Hub.gameData.sumSymbolCountMap?.GetValueOrDefault(WoodSymbols.Flower) ?? 0 : 0;
        Machines.ShowAllCollectSymbolImmediately(Sets.All.Skip(LeastSets), flowers);
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        Machines.Init();
        Hub.winSymbolSystemFrees.Clear();
        Sets.Clear();
        Hub.uiManager.ShowBaseGame();
    }
}
