using System.Globalization;
using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G006.G006_SoundSystem;

namespace Kavora.Games.G006;

/// <summary>Counts what the towers give, and begins and ends the free games. Their spins run through the main game's states.</summary>
public sealed class G006_SlotFreeGame : TimedPiece
{
    private const float RollTime = 3;
    private const float CoverTime = .6f;

    /// <summary>The towers that are counted were won during free games.</summary>
    public bool bExtra;

    private readonly G006_GameManager g006gm;
    private readonly G006_FreeSpinBoard freeSpinBoard;
    private readonly FeatureBoards _boards;
    private readonly FeatureBoard freeStart;
    private readonly FeatureBoard _result;
    private readonly NumberAnimation_UGUI naniFreeWin;

    public G006_SlotFreeGame(Node node, G006_GameManager hub, G006_FreeSpinBoard slab, FeatureBoards boards)
        : base(node)
    {
        (g006gm, freeSpinBoard, _boards) = (hub, slab, boards);
        freeStart = boards.Add("free", "fire-tower", "slot_free_games", "slot_free_won", "slot_start");
        _result = boards.Add("free-result", "halvex-sun", "slot_total", "slot_in_free_games", "collect", 104);
        naniFreeWin = new NumberAnimation_UGUI(_result.Number.Node);
        freeStart.Go!.AddClick(Btn_FreeStart);
        _result.Go!.AddClick(Btn_FreeCollect);
    }

    private G006_SoundSystem Sounds => g006gm.soundSystem;

    public void ShowFreeCount(bool bIsExtra)
    {
        bExtra = bIsExtra;
        Run(Count());
    }

    public void ShowFreeWin()
    {
        Sounds.Stop(Music.G006_BGM_FreeGames);
        Sounds.Play(Sound.G006_LSE_FreeGamesResult);
        _boards.Open(_result);
        naniFreeWin.SetNumber(0, g006gm.gameData.decTotalWinNum, RollTime, true, null, false);
    }

    public void Btn_FreeStart()
    {
        Press(Sound.G006_LSE_FreeGamesIntro);
        _boards.Close(freeStart);
        Run(Begin());
    }

    public void Btn_FreeCollect()
    {
        _result.Go!.Interactable = false;
        Press(Sound.G006_LSE_FreeGamesResult);
        g006gm.gameNetworkBase.SendCollectRequest();
        Run(End());
    }

    /// <summary>The look of the free games, at once.</summary>
    internal void PutUp()
    {
        g006gm.bInFreeGame = true;
        g006gm.ShowScene();
        g006gm.barBottomGame.SetFreePanelOpen(g006gm.Rounds.CurrRound, g006gm.Rounds.MaxRound, g006gm.RoundBet);
    }

    private void Press(Sound ends)
    {
        Sounds.Stop(ends);
        g006gm.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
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
            yield return Seconds(.9f);
        }

        yield return Seconds(.5f);
        freeSpinBoard.MoveDownBoard();
        if (!bExtra)
        {
            freeStart.Number.Text = g006gm.Rounds.MaxRound.ToString(CultureInfo.InvariantCulture);
            _boards.Open(freeStart);
            Sounds.Play(Sound.G006_LSE_FreeGamesIntro);
        }

        bExtra = false;
    }

    private Wait Cover()
    {
        g006gm.sacTransFG.Play();
        Sounds.Play(Sound.G006_SE_FreeGamesCutscene);
        return Seconds(CoverTime);
    }

    private IEnumerator<Wait> Begin()
    {
        yield return Cover();
        PutUp();
        g006gm.winSymbolAniSystem.WinSymbolInit();
        yield return Seconds(1);
        G006_SlotMainGame.Instance.bPassWaitFreeStart = true;
    }

    private IEnumerator<Wait> End()
    {
        if (naniFreeWin.Enabled)
        {
            naniFreeWin.SetNumberImmediately(naniFreeWin.m_decEndNum, false);
            yield return Seconds(1);
        }

        yield return Wait.Until(() => g006gm.gameNetworkBase.bReceiveCollectResponse);
        _boards.Close(_result);
        yield return Cover();
        g006gm.barBottomGame.SetFreePanelClose();
        g006gm.spRenderBG.Picture = g006gm.spriteStore.listBG[0];
        g006gm.winSymbolAniSystem.WinSymbolInit();
        G006_SlotMainGame.Instance.SetReelFace(false);
        yield return Seconds(1);
        g006gm.bInFreeGame = false;
    }
}
