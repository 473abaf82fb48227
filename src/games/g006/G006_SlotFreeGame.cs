/*
 * Runs the free games' own scenes: it counts the games that the winning towers give, shows the
 * start board, changes the stage and shows the total won. CountTowers serves both the first win
 * and extra games, raising the slab and adding up on it. Init resets the slab right after extra
 * games, but on the way in that waits for Pass. The result board's Closing event releases
 * ShowFreeWin through _isTotalGoing.
 */
using Sound = Kavora.Games.G006.G006_SoundSystem.Sound;
using Tune = Kavora.Games.G006.G006_SoundSystem.Music;

namespace Kavora.Games.G006;

/// <summary>Counts what the towers give, and begins and ends the free games.</summary>
public sealed class G006_SlotFreeGame : FreeGame
{
    private const float Springs = .4f;

    private readonly G006_FreeSpinBoard _freeSpinBoard;
    private readonly AskingBoard _freeStart;
    private readonly AskingBoard _result;
    private bool _isTotalGoing;

    public G006_SlotFreeGame(Node screen, SlotTheme theme, G006_GameManager hub, G006_FreeSpinBoard slab)
        : base(new Node(screen, "free-game").Fill())
    {
        (Hub, _freeSpinBoard) = (hub, slab);
        var boards = new FeatureBoards(Node, theme, hub) { Darkness = .7f, DarkensIn = .5f, HoldAfterCut = new(1, FromPress: true) };
        _freeStart = boards.Add("free", BoardStyle.FreeGames("halvex-sun"), Sound.G006_LSE_FreeGamesIntro);
        _result = boards.Add("free-result", BoardStyle.FreeTotal("halvex-sun") with { LockedFor = .5f, ClosesFor = .6f }, Sound.G006_LSE_FreeGamesResult);
        _result.Closing += () => _isTotalGoing = true;
    }

    protected override G006_GameManager Hub { get; }

    protected override bool IsSpinPressHeard => false;

    public override AudioSourceCtrl Music => Sounds.Entry(Tune.G006_BGM_FreeGames);

    protected override bool MoreGamesClearWins => true;

    private G006_SoundSystem Sounds => Hub.soundSystem;

    /// <summary>The gate takes as long as the way may.</summary>
    protected override float PauseAfterReturn => 0;

    public override IEnumerator<Wait> ShowFreeExtra()
    {
        yield return Wait.For(CountTowers());
        _freeSpinBoard.Init();
    }

    protected override IEnumerator<Wait> ShowFreeStart()
    {
        // The slab stays up behind the start board, which shows FreeCount.MaxRound and not the sum
        // counted here.
        yield return Wait.For(CountTowers());
        yield return Wait.For(_freeStart.Ask(FreeCount.MaxRound, untilGone: false));
    }

    /// <summary>The way out begins while the board fades.</summary>
    protected override IEnumerator<Wait> ShowFreeWin(decimal win)
    {
        // Cleared before the board runs, since Closing sets it; clearing it later could wipe the
        // signal and leave the wait below without an end.
        _isTotalGoing = false;
        Run(_result.Collect(win));
        yield return Wait.Until(() => _isTotalGoing);
    }

    /// <summary>The gate has covered the sign and the small wheel, which spring up again as it opens.</summary>
    protected override IEnumerator<Wait> Pass(bool isIn, Action change) => base.Pass(isIn, () =>
    {
        // The change comes first, so that the slab, sign and wheel stand are reset on the new
        // stage.
        change();
        if (isIn)
        {
            _freeSpinBoard.Init();
            Hub.topBarBase.Node.PopIn(Springs);
            Hub.Stage.Screen.Child("wheel-stand")?.PopIn(Springs);
        }
    });

    protected override void EnterStage()
    {
        base.EnterStage();
        Hub.ShowScene();
        // Darken repaints every face even when nothing was dark, and Tint picks the tablet colours
        // by bInFreeGame.
        G006_SlotMainGame.Instance.Darken(false);
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        Hub.ShowScene();
    }

    protected override IEnumerator<Wait> BeforeFirstSpin() => GameWait.Nothing();

    private IEnumerator<Wait> CountTowers()
    {
        var rise = _freeSpinBoard.MoveUpBoard();
        Sounds.Play(Sound.G006_SE_SlabDrag);
        yield return Wait.While(() => rise.IsActive);
        var wins = Hub.winSymbolAniSystem;
        wins.StopAllScatterAni();
        wins.Brighten();
        int total = 0;
        var voice = Sound.G006_SE_CountingA;
        foreach (var (i, (reel, top, rows)) in wins.WonTowers().Index())
        {
            // A tower's games are the highest FGExtra on its rows: top 2 with 3 rows reads rows 2,
            // 3 and 4. Max throws on an empty range, so rows must be at least 1.
            int games = Enumerable.Range(top, rows).Max(row => SymbolInfo.Read(Hub.FaceAt(reel, row).sExtraInfo).FGExtra);
            if (games == 0)
            {
                World.Log.Error("判斷是Scatter卻沒有FGExtra資料，或是該資料給的局數是 0，請檢查!!!!!!!!!", this);
                continue;
            }

            wins.ShowGames(i, games);
            // The slab shows the running sum: towers of 5 and 8 games show 5, then 13. A skipped
            // tower adds nothing and takes no pause, yet i still counts it and so keeps matching
            // WonTowers.
            _freeSpinBoard.SetFreeSpins(total += games);
            Sounds.Play(voice);
            voice = voice == Sound.G006_SE_CountingA ? Sound.G006_SE_CountingB : Sound.G006_SE_CountingA;
            yield return .9f;
        }

        yield return .5f;
    }
}
