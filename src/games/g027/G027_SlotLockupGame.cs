using static Kavora.Games.G027.G027_GameData;
using Sound = Kavora.Games.G027.G027_SoundSystem.Sound;

namespace Kavora.Games.G027;

/// <summary>Free games in which eggs put frames on their cells and make them better. In the end each frame opens with a prize.</summary>
public sealed class G027_SlotLockupGame(Node node, FeatureBoards boards, LockFrames frames, SceneCover cover) : FreeGame(node, boards, "rabbit")
{
    private const int LOCKFRAMEC_LEVEL = 3;
    private const float EggRocks = 1.2f;

    public override AudioSourceCtrl Music => Sounds.Entry(G027_SoundSystem.Music.G027_BGM_FreeGames);

    protected override FreeStyles Styles =>
        FreeStyles.Of("rabbit", Sounds.Entry(Sound.G027_LSE_FreeGamesIntro), Sounds.Entry(Sound.G027_LSE_FreeGamesResult))
            .MoreStands(3.5f)
            .As(BoardDress.Feature, "g027_lockup")
            .Counting("g027_rounds_won", "g027_more_title", "g027_more_rounds")
            .TotalStays(.5f);

    protected override G027_GameManager Hub => (G027_GameManager)base.Hub;

    private G027_SoundSystem Sounds => Hub.soundSystem;

    private G027_GameData Data => Hub.gameData;

    private RoundCounter Counter => Hub.uiManager.Counter;

    /// <summary>Puts a game up again that the map has interrupted.</summary>
    public void StandIfUnderWay()
    {
        if (Data.LockUpRounds.CurrRound > 0)
        {
            Hub.MainReels.SetFaces(Data.LockUpRounds.ReelScreenTable);
            FreeRecoverUiSet();
        }
    }

    /// <summary>What the eggs of a round do to the frames: level after level, then the coins of the golden ones.</summary>
    public IEnumerator<Wait> ShowFrames()
    {
        if (Hub.winSymbolAniSystem.CellsOf(SYMBOLC1_ID).Any())
        {
            yield return Seconds(.6f);
        }

        yield return Wait.For(LevelUp());
        if (!Data.GoldPrizes.Any())
        {
            yield break;
        }

        foreach (var prize in Data.GoldPrizes)
        {
            Sounds.Play(Sound.G027_SE_C_Trigger);
            frames[prize.Point].ShowPrize(prize);
            yield return Seconds(1);
            AddToBar(prize);
        }

        yield return Seconds(2);
        foreach (var prize in Data.GoldPrizes)
        {
            frames[prize.Point].HidePrize();
        }
    }

    protected override IEnumerator<Wait> ShowFreeWin(decimal win) => ShowCompleteFeatureAndFG_Winner();

    protected override Wait Cover() => cover.Show();

    protected override void EnterStage()
    {
        var rounds = Data.LockUpRounds;
        Bar.SetFreePanelOpen(rounds.CurrRound, rounds.MaxRound, Hub.RoundBet);
        Bar.NameCount(Title);
        Hub.uiManager.SetGameUI(Gs.EnumGameType.GameLockup);
        Counter.UpdateFreeGameCount(rounds.CurrRound, rounds.MaxRound + rounds.ExtraRound);
        if (rounds.CurrRound > 0)
        {
            frames.LockFrameLevelRecover(Data.LockUp.BufferScreen);
        }
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        frames.InitLockFrameAni();
        Hub.uiManager.SetGameUI(Gs.EnumGameType.GameBase);
    }

    protected override IEnumerator<Wait> Open()
    {
        yield return Seconds(1.1f);
        yield return Wait.For(LevelUp());
    }

    private IEnumerator<Wait> LevelUp()
    {
        for (int level = 1; level <= LOCKFRAMEC_LEVEL; level++)
        {
            if (frames.ShowLockFrameLevelUpAni(Data.LockUp.BufferScreen, level))
            {
                Sounds.Play(Sound.G027_SE_LockFrameA + level - 1);
                yield return Seconds(1);
            }
        }
    }

    private void AddToBar(Gs.G027SymbolExtraInfo prize)
    {
        var bar = Bar;
        Data.decTotalWinNum += WorthOf(prize);
        bar.ShowWin(Data.decTotalWinNum - bar.GetBotBarCurrentMoney(), false, true, -1, null, false);
    }

    private IEnumerator<Wait> ShowCompleteFeatureAndFG_Winner()
    {
        Sounds.Play(Sound.G027_SE_FreeGamesEnd);
        yield return Seconds(.3f);
        Counter.ShowCompleted();
        yield return Seconds(2);
        Counter.ShowWinner();
        Hub.winSymbolAniSystem.WinSymbolInit();
        yield return Seconds(.7f);
        Sounds.Play(Sound.G027_SE_C_Result);
        foreach (var prize in Data.FinalPrizes)
        {
            frames[prize.Point].ShowEgg(prize.SymbolId);
        }

        yield return Seconds(2.5f);
        foreach (var prize in Data.FinalPrizes)
        {
            yield return Wait.For(ResultShow(prize));
        }

        yield return Wait.For(base.ShowFreeWin(Data.decTotalWinNum));
    }

    private IEnumerator<Wait> ResultShow(Gs.G027SymbolExtraInfo prize)
    {
        var frame = frames[prize.Point];
        Sounds.Play(Sound.G027_SE_C_Trigger);
        frame.Shake(EggRocks);
        yield return Seconds(EggRocks);
        frame.ShowPrize(prize);
        if (IsJackpot(prize))
        {
            yield return Seconds(.8f);
            yield return Wait.For(Hub.panelManager.ShowJackpotBoard(WorthOf(prize), prize.JpType));
        }

        Counter.Add(WorthOf(prize));
        AddToBar(prize);
        yield return Seconds(.6f);
    }
}
