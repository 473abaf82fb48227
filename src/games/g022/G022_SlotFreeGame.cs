using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G022.G022_SoundSystem.Sound;

namespace Kavora.Games.G022;

/// <summary>Free games in which each violet ball pays, and any spin can bring the GRAND.</summary>
public class G022_SlotFreeGame : MatchFreeGame
{
    /// <summary>What the violet balls have won in these games.</summary>
    public decimal C2_TotalWins;

    protected readonly G022_GameManager g022gm;

    private readonly AskingBoard _grand;

    public G022_SlotFreeGame(SlotStage stage, G022_SlotMainGame game, FeatureBoards boards)
        : base(stage, game, boards, "penguin")
    {
        g022gm = game.g022gm;
        _grand = boards.Add("free-grand", GrandStyle(g022gm) with { Button = null, GoesAfter = 4 });
        _grand.Opened += () => Hub.AddToBar(Data.decCollectGameWin, _grand.Style.RollTime);
    }

    public override bool IsSuper => false;

    public decimal EachC2_Win => AverageBet ?? g022gm.gameData.BlueBalls;

    protected override string SuperBet => g022gm.gameData.extraInfo.MapGameAvgbet;

    protected override AudioSourceCtrl IntroSound => g022gm.soundSystem.Entry(Sound.G022_LSE_FreeGamesIntro);

    protected override FreeStyles Styles => base.Styles.MoreStands(3.5f);

    protected G022_PanelManager Panels => g022gm.panelManager;

    public static BoardStyle GrandStyle(G022_GameManager hub) =>
        BoardStyle.Jackpot("penguin") with { Sound = hub.soundSystem.Entry(Sound.G022_LSE_PickJackpotResult), RollTime = 1.5f };

    public override void Count(uint played)
    {
        base.Count(played);
        Panels.ShowRemaining(Rounds.MaxRound - played);
    }

    /// <summary>The bonus is counted here; only after a break it is taken from the server, if that tells it.</summary>
    public override void FreeRecoverUiSet()
    {
        C2_TotalWins = g022gm.gameData.extraInfo.TopupInfo is { TotalCoins: { Length: > 0 } coins } ? ServerNumber.Decimal(coins) : 0;
        base.FreeRecoverUiSet();
    }

    /// <summary>Each violet ball shows its worth and sends it to the bonus.</summary>
    public IEnumerator<Wait> CollectBalls()
    {
        foreach (var ball in Game.wins.Find(symbol => symbol == G022_GameManager.C2))
        {
            var text = Game.wins.TextFaceAt(ball.Reel, ball.Row).m_txtShowString!;
            text.Text = CoinLabels.Short(EachC2_Win);
            text.Enabled = true;
            Game.wins.Land([ball]);
            yield return Seconds(.45f);
            g022gm.soundSystem.Play(Sound.G022_SE_C1Fly);
            Game.wins.Figures.PlayOnce(ball.Reel, ball.Row, SymbolMotions.Fire);
            g022gm.lightCircles.Send(Game.wins.PlaceOf(ball), Panels.CrystalBallBonus.Place, .2f, .6f);
            yield return Seconds(.8f);
            g022gm.soundSystem.Play(Sound.G022_SE_C2Value);
            C2_TotalWins += EachC2_Win;
            ShowBonus();
        }

        if (Data.nextGameType == Gs.EnumGameType.GameBase)
        {
            Panels.Remaining.ShowCompleted();
        }
    }

    /// <summary>The greatest jackpot has come with a spin. It rolls onto the bar while its board stands, and collects itself.</summary>
    public IEnumerator<Wait> ShowGrandCollect()
    {
        Game.FadeMusicTo(0, .5f);
        Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_Alarm);
        g022gm.soundSystem.Play(Sound.G022_SE_GrandTipUI);
        yield return Wait.For(Panels.GrandFX(Game.wins.View));
        yield return Wait.For(_grand.Dress(JackpotLevel.Grand).Collect(Data.decCollectGameWin));
        yield return Seconds(1);
        Game.PlayMusic();
    }

    protected override void EnterStage()
    {
        base.EnterStage();
        g022gm.chooseGame.CloseChooseGamePanel();
        Panels.ChangeView();
        Panels.EachC2Wins.Show(EachC2_Win);
        Panels.GRAND_NoticeBoard.Show(CoinLabels.NameOf(G022_GameManager.Grand));
        ShowBonus();
        Count(Rounds.CurrRound);
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        C2_TotalWins = 0;
        Panels.ResetBaseView();
    }

    private void ShowBonus() => Panels.CrystalBallBonus.Show(GameTool.CheckNumberShow(C2_TotalWins, 1_000_000, "N0", 0, true));
}
