using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G030.G030_SoundSystem.Sound;

namespace Kavora.Games.G030;

/// <summary>Free games on several sets of reels: golden pots add sets, and each step of that growth is one more game.</summary>
public class G030_SlotFreeGame : ReelSetsFreeGame
{
    private const int MostSteps = 2;
    private const float BetweenSteps = .15f;

    /// <summary>
    /// Upright, by the count of sets: a single one stands on the water, with the frog over it; four equal ones would leave half of the height
    /// empty, so the first is as wide as the screen; six leave room for the frog above them.
    /// </summary>
    private static readonly Dictionary<int, Place[]> UprightRooms = new()
    {
        [1] = [new(2, 560, 716, 384)],
        [4] = [new(2, 586, 716, 384), new(2, 386, 358, 200), new(360, 386, 358, 200), new(181, 186, 358, 200)],
        [6] = [new(2, 370, 358, 200), new(360, 370, 358, 200), new(2, 570, 358, 200), new(360, 570, 358, 200), new(2, 770, 358, 200), new(360, 770, 358, 200)],
    };

    public G030_GameManager g030gm;

    /// <summary>Pots gathered, as last shown.</summary>
    public int CurrGoldPotSum;

    /// <summary>The games that the bar names; the server's count follows a growth one spin later.</summary>
    public long FG_MaxRound;

    private readonly PotCounter _counter;
    private readonly List<G030_GoldenPotCtrl> _pots = [];

    /// <summary>The place in the kind's counts of sets that is in play, and the one that the next spin will have.</summary>
    private int _step;
    private int _nextStep;

    /// <summary>Steps by which the sets grow for the spin that begins.</summary>
    private int _growth;

    internal G030_SlotFreeGame(Node screen, G030_GameManager hub, SlotTheme theme, PotCounter counter)
        : this(screen, hub, theme, counter, new FreeKind(
            Gs.EnumGameType.GameFree, BoardDress.Free, "slot_free_games", "free", theme, "free")
        {
            Music = G030_SoundSystem.Music.G030_BGM_FreeGames,
            Intro = Sound.G030_LSE_FreeGamesIntro,
            Result = Sound.G030_LSE_FreeGamesResult,
        })
    {
    }

    private protected G030_SlotFreeGame(Node screen, G030_GameManager hub, SlotTheme theme, PotCounter counter, FreeKind kind)
        : base(
            new Node(screen, kind.Name),
            new PondSets(screen, theme) { WinStep = G030_WinSymbolSystem.ChangeWinTime })
    {
        (g030gm, _counter, Playing) = (hub, counter, kind);
    }

    protected override G030_GameManager Hub => g030gm;

    internal FreeKind Playing { get; }

    public override AudioSourceCtrl Music => Sounds.Entry(Playing.Music);

    protected override G030_SlotMainGame Game => Hub.mainGame;

    protected override Gs.EnumGameType GameType => Playing.Game;

    protected override string Title => Playing.Title;

    /// <summary>The house of the games. The reply that wins them need not name them in its record.</summary>
    protected override string HouseName => Playing.Game == Gs.EnumGameType.GameFree ? SlotStage.FreeGames : SlotStage.SuperFreeGames;

    /// <summary>The music of the base game plays on unheard.</summary>
    public override bool StopsMusic => false;

    public override bool IsAtAverage => Playing.Game != Gs.EnumGameType.GameFree;

    protected override float PauseAfterReturn => 0;

    protected override Gs.CommonScreenChildList? Children => Data.screenChildList;

    /// <summary>The last reply shows as many sets of reels as these games can have; otherwise only an old count tells of them.</summary>
    internal bool IsOnScreen => Playing.Sets.Contains(SetsTold);

    private int SetsTold => 1 + (Children?.List.Count ?? 0);

    private G030_SoundSystem Sounds => Hub.soundSystem;

    private G030_PanelManager Panels => Hub.panelManager;

    private bool HasAllSets => Sets.Count == Playing.Sets[^1];

    public void SetResponseResult(Gs.APISpinResponse reply) => Sets.SetResults(reply, reply.ScreenChildList);

    public int GetGoldenPotSum() => Data.sumSymbolCountMap?.GetValueOrDefault(PondSymbols.Pot) ?? 0;

    /// <summary>The pots may earn more steps than one spin takes; the others follow later. No set is ever taken away.</summary>
    public void CheckReelAdd()
    {
        _nextStep = Math.Clamp(Playing.Pots.Count(pots => CurrGoldPotSum >= pots), _step, _step + MostSteps);
        _counter.SetGoldPotTarget(Playing, _nextStep);
    }

    public override void Count(uint played) => Bar.SetFreeGameTimes(played, FG_MaxRound);

    /// <summary>The second step of a growth is seen a moment after the first.</summary>
    protected override void SpinBegins()
    {
        Sets.HideWins();
        _pots.ForEach(pots => pots.Reset());
        Count(FreeCount.CurrRound + 1);
        _growth = _nextStep - _step;
        Loop.TurnsAfter = _growth * BetweenSteps;
        if (_growth == 0)
        {
            return;
        }

        int before = _step;
        _step = _nextStep;
        AddSets();
        ShowStep(before + 1);
        if (before + 1 < _step)
        {
            Delay(BetweenSteps, () => ShowStep(_step));
        }
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        yield return .5f;
        if (CurrGoldPotSum != GetGoldenPotSum() && !HasAllSets)
        {
            var landed = _pots.SelectMany(pots => pots.Landed).ToList();
            Panels.FlyPots(landed, _counter.Pot, _counter.Flash);
            landed.ForEach(pot => pot.Active = false);
            yield return G030_PanelManager.PotFlies;
            _counter.SetGoldPotCount(Playing, CurrGoldPotSum = GetGoldenPotSum());
        }

        CheckReelAdd();
        if (decWin > 0)
        {
            Sets.LightWins();
        }
    }

    /// <summary>The sign of more games cuts the count of the win short.</summary>
    protected override IEnumerator<Wait> EndSpin()
    {
        yield return Wait.For(CountWin());
        yield return Hub.BigWinHasGone();
        if (_nextStep == _step)
        {
            yield break;
        }

        if (Bar.m_unaTotalWin.Enabled)
        {
            yield return .6f;
            Bar.ShowWinImmediately();
            Sets.HideWins();
            yield return Wait.While(() => Bar.m_unaTotalWin.Enabled);
        }

        Sounds.FadeTo(Music, .3f * Music.Source.Volume / Music.fAudioVolumeOri, .5f);
        yield return Wait.For(Panels.ShowSpinPlus(_nextStep - _step));
        FG_MaxRound = FreeCount.MaxRound + _nextStep - _step;
        Count(FreeCount.CurrRound);
        yield return .67f;
        Sounds.FadeTo(Music, 1, .5f);
    }

    protected override IEnumerator<Wait> ShowFreeStart() => Panels.ShowFreeStart(Playing);

    protected override IEnumerator<Wait> ShowFreeWin(decimal win) => Panels.ShowFreeCollect(Playing);

    protected override IEnumerator<Wait> BeforeFirstSpin() => GameWait.Nothing();

    protected override void EnterStage()
    {
        base.EnterStage();
        bool hasSpun = FreeCount.CurrRound > 0;
        _counter.Node.Active = true;
        Panels.GoTo(Playing);
        _step = hasSpun ? StepOf(SetsTold) : 0;
        AddSets();
        Arrange(false, _step);
        Sets.SetFaces(hasSpun || Hub.bIsRecover ? Data.currentScreenTable : null, Children);
        _counter.SetGoldPotCount(Playing, CurrGoldPotSum = hasSpun ? GetGoldenPotSum() : 0);
        CheckReelAdd();
        FG_MaxRound = FreeCount.MaxRound + _nextStep - _step;
        Count(FreeCount.CurrRound);
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        (CurrGoldPotSum, FG_MaxRound) = (0, 0);
        Sets.Clear();
        _pots.Clear();
        _counter.Node.Active = false;
        Panels.ResetBaseViewForFree();
    }

    private int StepOf(int sets)
    {
        int step = Array.IndexOf(Playing.Sets, sets);
        if (step < 0)
        {
            World.Log.Error("=============出現錯誤的盤面數值，請再檢查", this);
        }

        return Math.Max(0, step);
    }

    private void ShowStep(int step)
    {
        Arrange(true, step);
        Sounds.Play(Sound.G030_G011_SE_AddReelSets);
    }

    private void Arrange(bool moves, int step)
    {
        int sets = Playing.Sets[step];
        Sets.UprightRooms = UprightRooms.GetValueOrDefault(sets, []);
        Sets.Arrange(moves, sets);
        Hub.Stage.Fit(sets);
    }

    private void AddSets()
    {
        while (Sets.Count < Playing.Sets[_step])
        {
            var set = Sets.Add(PondSymbols.Reels, PondSymbols.Rows, 2 * PondSymbols.Above);
            var pots = new G030_GoldenPotCtrl(set.View, set.Reels);
            _pots.Add(pots);
            set.Wins.Still = PondSymbols.Special;
            set.Shuffle(PondSymbols.FirstPlain, PondSymbols.LastPlain);
            set.Reels.SetTapes(Data.nextReelTapeTable);
            set.Reels.m_vecReel.ForEach(reel => reel.m_actWaitStopOver = number => ReelWaitStopCB(pots, number));
        }
    }

    private void ReelWaitStopCB(G030_GoldenPotCtrl pots, int reel)
    {
        if (pots.Land(reel) && !HasAllSets)
        {
            Sounds.Play(Sound.G030_G009_SE_ScatterStop);
        }

        if (pots == _pots[0])
        {
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }
}
