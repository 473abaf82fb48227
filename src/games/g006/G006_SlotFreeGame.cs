using Music = Kavora.Games.G006.G006_SoundSystem.Music;
using Sound = Kavora.Games.G006.G006_SoundSystem.Sound;

namespace Kavora.Games.G006;

/// <summary>Counts what the towers give, and begins and ends the free games. Their spins run through the main game's states.</summary>
public sealed class G006_SlotFreeGame : Component
{
    private const float CoverTime = .6f;

    /// <summary>The towers that are counted were won during free games.</summary>
    public bool bExtra;

    private readonly G006_GameManager g006gm;
    private readonly G006_FreeSpinBoard freeSpinBoard;
    private readonly AskingBoard freeStart;
    private readonly AskingBoard _result;

    public G006_SlotFreeGame(Node screen, SlotTheme theme, G006_GameManager hub, G006_FreeSpinBoard slab)
        : base(new Node(screen, "free-game").Fill())
    {
        (g006gm, freeSpinBoard) = (hub, slab);
        var boards = new FeatureBoards(Node, theme, hub);
        var (intro, result) = (Sounds.Entry(Sound.G006_LSE_FreeGamesIntro), Sounds.Entry(Sound.G006_LSE_FreeGamesResult));
        freeStart = boards.Add("free", BoardStyle.FreeGames("fire-tower") with { Sound = intro, SoundFades = 0 });
        _result = boards.Add("free-result", BoardStyle.FreeTotal("halvex-sun") with { Sound = result, SoundFades = 0, LockedFor = .5f });
    }

    private G006_SoundSystem Sounds => g006gm.soundSystem;

    public void ShowFreeCount(bool bIsExtra)
    {
        bExtra = bIsExtra;
        Run(Count());
    }

    public void ShowFreeWin() => Run(End());

    /// <summary>The look of the free games, at once.</summary>
    internal void PutUp()
    {
        g006gm.bInFreeGame = true;
        g006gm.ShowScene();
        g006gm.barBottomGame.SetFreePanelOpen(g006gm.Rounds.CurrRound, g006gm.Rounds.MaxRound, g006gm.RoundBet);
    }

    private IEnumerator<Wait> Count()
    {
        var rise = freeSpinBoard.MoveUpBoard();
        Sounds.Play(Sound.G006_SE_SlabDrag);
        yield return Wait.While(() => rise.IsActive);
        var wins = g006gm.winSymbolAniSystem;
        int total = 0;
        var voice = Sound.G006_SE_CountingA;
        foreach (var tower in (wins.showWinFace?.Points ?? []).OrderBy(point => point.X))
        {
            int games = SymbolInfo.Read(g006gm.FaceAt(tower.X, tower.Y).sExtraInfo).FGExtra;
            if (games == 0)
            {
                World.Log.Error("判斷是Scatter卻沒有FGExtra資料，或是該資料給的局數是 0，請檢查!!!!!!!!!", this);
                continue;
            }

            wins.ShowGames(tower, games);
            freeSpinBoard.SetFreeSpins(total += games);
            Sounds.Play(voice);
            voice = voice == Sound.G006_SE_CountingA ? Sound.G006_SE_CountingB : Sound.G006_SE_CountingA;
            yield return GameWait.Seconds(.9f);
        }

        yield return GameWait.Seconds(.5f);
        freeSpinBoard.MoveDownBoard();
        if (!bExtra)
        {
            yield return Wait.For(Begin());
        }

        bExtra = false;
    }

    private Wait Cover()
    {
        g006gm.sacTransFG.Play();
        Sounds.Play(Sound.G006_SE_FreeGamesCutscene);
        return GameWait.Seconds(CoverTime);
    }

    private IEnumerator<Wait> Begin()
    {
        yield return Wait.For(freeStart.Ask(g006gm.Rounds.MaxRound));
        yield return Cover();
        PutUp();
        g006gm.winSymbolAniSystem.WinSymbolInit();
        yield return GameWait.Seconds(1);
        G006_SlotMainGame.Instance.bPassWaitFreeStart = true;
    }

    private IEnumerator<Wait> End()
    {
        Sounds.Stop(Music.G006_BGM_FreeGames);
        yield return Wait.For(_result.Collect(g006gm.gameData.decTotalWinNum));
        yield return Cover();
        g006gm.barBottomGame.SetFreePanelClose();
        g006gm.spRenderBG.Picture = g006gm.spriteStore.listBG[0];
        g006gm.winSymbolAniSystem.WinSymbolInit();
        G006_SlotMainGame.Instance.SetReelFace(false);
        yield return GameWait.Seconds(1);
        g006gm.bInFreeGame = false;
    }
}
