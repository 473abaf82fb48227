using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G022.G022_SoundSystem.Sound;

namespace Kavora.Games.G022;

/// <summary>Free games in which each violet ball pays, and any spin can bring the GRAND.</summary>
public class G022_SlotFreeGame : MatchFreeGame
{
    /// <summary>What the violet balls have won in these games. It comes to the bar when the total is collected.</summary>
    public decimal C2_TotalWins;

    private readonly AskingBoard _grand;

    public G022_SlotFreeGame(SlotStage stage, G022_SlotMainGame game, FeatureBoards boards)
        : base(stage, game, boards, "penguin")
    {
        Hub = game.g022gm;
        _grand = boards.Add("free-grand", GrandStyle(Hub) with { Button = null, GoesAfter = 4 });
    }

    protected override G022_GameManager Hub { get; }

    public override bool IsSuper => false;

    public decimal EachC2_Win => IsSuper ? Hub.MapBet : Hub.gameData.BlueBalls;

    protected override AudioSourceCtrl IntroSound => Hub.soundSystem.Entry(Sound.G022_LSE_FreeGamesIntro);

    protected override float PauseAfterReturn => IsSuper ? 0 : .5f;

    protected override FreeBoardStyles BoardStyles => base.BoardStyles.MoreBy("ball-violet").MoreStands(3.5f);

    protected virtual int ReelRows => G022_GameManager.Rows;

    protected G022_PanelManager Panels => Hub.panelManager;

    public static BoardStyle GrandStyle(G022_GameManager hub) =>
        BoardStyle.Jackpot("penguin") with { Sound = hub.soundSystem.Entry(Sound.G022_LSE_PickJackpotResult), RollTime = 1.5f };

    public override void Count(uint played)
    {
        base.Count(played);
        Panels.ShowRemaining(FreeCount.MaxRound - played);
    }

    public override IEnumerator<Wait> ShowFreeExtra()
    {
        Game.FadeMusicTo(0, .5f);
        Game.ShowScatters();
        yield return 2;
        yield return Wait.For(base.ShowFreeExtra());
    }

    /// <summary>The bonus is counted here; only after a break it is taken from the server, if that tells it.</summary>
    public override void ReturnToStage()
    {
        C2_TotalWins = Math.Min(ServerNumber.DecimalIn(Hub.gameData.extraInfo.TopupInfo?.TotalCoins) ?? 0, Data.decTotalWinNum);
        base.ReturnToStage();
        Bar.SetWinImmediately(Data.decTotalWinNum - C2_TotalWins);
    }

    /// <summary>
    /// The greatest jackpot has come with a spin, and its board collects itself. What is shown after it is the spin's own win, whatever the
    /// reply to the collect calls a win.
    /// </summary>
    public IEnumerator<Wait> ShowGrandCollect()
    {
        var ownWin = (Data.decWinNum, Data.bigWinType, Data.decBigWinTypeWin);
        Game.FadeMusicTo(0, .5f);
        Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_Alarm);
        if (!IsSuper)
        {
            Hub.soundSystem.Play(Sound.G022_SE_GrandTipUI);
        }

        yield return Wait.For(Panels.GrandFX(Game.wins.View));
        decimal prize = Data.decCollectGameWin;
        Hub.AddToBar(prize, 1.5f);
        yield return Wait.For(_grand.Dress(JackpotLevel.Grand).Collect(prize));
        (Data.decWinNum, Data.bigWinType, Data.decBigWinTypeWin) = ownWin;
        Game.PlayMusic();
    }

    protected override IEnumerator<Wait> ShowFreeWin(decimal win)
    {
        Panels.Remaining.ShowCompleted();
        var board = Dressed(TotalBoard, BoardStyles.Total);
        board.ShowPrize(win);
        yield return board.Answer();
        Hub.AddToBar(C2_TotalWins, 1);
        yield return Wait.For(board.Collect());
    }

    protected override void EnterStage()
    {
        base.EnterStage();

        // The blue balls tell their worth no longer.
        Hub.MainReels.SetFaces(Data.bgScreenTable);
        Hub.Stage.HouseOf(HouseName).Fit(ReelRows);
        Hub.chooseGame.CloseChooseGamePanel();
        Panels.ChangeView();
        Panels.EachC2Wins.Show(EachC2_Win);
        Panels.GRAND_NoticeBoard.Show(CoinLabels.NameOf(G022_GameManager.Grand));
        Panels.ShowBallBonus(C2_TotalWins);
        Count(FreeCount.CurrRound);
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        C2_TotalWins = 0;
        Panels.ResetBaseView();
    }
}
