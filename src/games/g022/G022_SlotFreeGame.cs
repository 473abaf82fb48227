using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G022.G022_SoundSystem.Sound;

namespace Kavora.Games.G022;

/// <summary>Free games in which each violet ball pays. Those of the map's buildings have reels of their own, a row higher with each building.</summary>
public sealed class G022_SlotFreeGame : MatchFreeGame
{
    private const int HiddenRows = 4;

    /// <summary>Of a reel on the wide screen, by building.</summary>
    private static readonly float[] ReelWidths = [148, 128, 112, 100];

    private readonly G022_GameManager g022gm;
    private readonly SlotTheme _theme;
    private readonly MatchWinSymbols _mainReels;
    private readonly Node _superReels;
    private readonly AskingBoard _grand;
    private readonly AskingBoard _freeGrand;

    /// <param name="superReels">Where the high reels come in the drawing order.</param>
    public G022_SlotFreeGame(SlotStage stage, G022_SlotMainGame game, FeatureBoards boards, Node superReels)
        : base(stage, game, boards, "penguin")
    {
        g022gm = game.g022gm;
        _theme = stage.Theme;
        _mainReels = game.wins;
        _superReels = superReels;
        _grand = boards.Add("grand", BoardStyle.Jackpot("penguin") with
        {
            Sound = g022gm.soundSystem.Entry(Sound.G022_LSE_PickJackpotResult),
            RollTime = 1.5f,
        });
        _freeGrand = boards.Add("free-grand", _grand.Style with { Button = null, GoesAfter = 4 });
    }

    protected override string SuperBet => g022gm.gameData.extraInfo.MapGameAvgbet;

    protected override AudioSourceCtrl IntroSound => g022gm.soundSystem.Entry(Sound.G022_LSE_FreeGamesIntro);

    private decimal EachC2_Win => AverageBet ?? g022gm.gameData.BlueBalls;

    private decimal C2_TotalWins => ServerNumber.Decimal(g022gm.gameData.extraInfo.TopupInfo.TotalCoins);

    private G022_PanelManager Panels => g022gm.panelManager;

    public override void Count(uint played)
    {
        base.Count(played);
        Panels.ShowRemaining(Rounds.MaxRound - played);
    }

    /// <summary>Each violet ball shows its worth and sends it to the bonus.</summary>
    public IEnumerator<Wait> CollectBalls()
    {
        var balls = Game.wins.Find(symbol => symbol == G022_GameManager.C2);
        decimal bonus = C2_TotalWins - balls.Count * EachC2_Win;
        foreach (var ball in balls)
        {
            var text = Game.wins.TextFaceAt(ball.Reel, ball.Row).m_txtShowString!;
            text.Text = CoinLabels.Short(EachC2_Win);
            text.Enabled = true;
            Game.wins.Land([ball]);
            yield return Seconds(.45f);
            g022gm.soundSystem.Play(Sound.G022_SE_C1Fly);
            g022gm.lightCircles.Send(Game.wins.PlaceOf(ball), Panels.CrystalBallBonus.Place, .2f, .6f);
            yield return Seconds(.8f);
            g022gm.soundSystem.Play(Sound.G022_SE_C2Value);
            Panels.CrystalBallBonus.Show(bonus += EachC2_Win);
        }

        if (Data.nextGameType == Gs.EnumGameType.GameBase)
        {
            Panels.Remaining.ShowCompleted();
        }
    }

    /// <summary>The greatest jackpot has come with a spin.</summary>
    public IEnumerator<Wait> CollectGrand()
    {
        yield return Wait.For(AnnounceGrand());
        decimal grand = Data.decCollectGameWin;
        yield return Wait.For(_freeGrand.Dress(JackpotLevel.Grand).Collect(grand));
        Hub.AddToBar(grand, _freeGrand.Style.RollTime);
        Game.PlayMusic();
    }

    /// <summary>The same for a respin, which collects it with its balls.</summary>
    public IEnumerator<Wait> ShowGrand(decimal win)
    {
        yield return Wait.For(AnnounceGrand());
        yield return Wait.For(_grand.Dress(JackpotLevel.Grand).AskWin(win));
    }

    protected override IEnumerator<Wait> ShowFreeStart()
    {
        if (IsSuper)
        {
            Game.FadeMusicTo(.2f, .5f);
            yield return Seconds(1.1f);
            Game.wins.WinSymbolInit();
            yield return Wait.For(g022gm.mapManager.ShowMapPoint());
            Game.FadeMusicTo(0, .5f);
            yield return Wait.For(Dressed(StartBoard).Caption("g022_super_start", CoinLabels.Short(EachC2_Win)).Ask(Rounds.MaxRound));
        }
    }

    protected override void EnterStage()
    {
        base.EnterStage();
        g022gm.chooseGame.CloseChooseGamePanel();
        if (IsSuper)
        {
            PutUpHighReels();
        }

        Panels.ChangeView(Game.wins.View);
        Panels.EachC2Wins.Show(EachC2_Win);
        Panels.CrystalBallBonus.Show(C2_TotalWins);
        Count(Rounds.CurrRound);
    }

    protected override void LeaveStage()
    {
        _mainReels.View.Node.Active = true;
        Game.TurnTo(_mainReels);
        _superReels.DestroyChildren();
        base.LeaveStage();
        Panels.ResetBaseView();
    }

    private void PutUpHighReels()
    {
        int building = g022gm.gameData.Plan.BuildingAt(g022gm.gameData.MapStep);
        int rows = G022_GameManager.Rows + 1 + building;
        var view = ReelKit.Reels(_superReels, _theme, _mainReels.Reels.Count, rows, rows + HiddenRows, cellWidth: ReelWidths[building]);
        _mainReels.View.Node.Active = false;
        Game.TurnTo(new MatchWinSymbols(new Node(view.Node, "logic"), view, Game));
        Hub.MainReels.SetFaces(Rounds.ReelScreenTable);
    }

    private IEnumerator<Wait> AnnounceGrand()
    {
        Game.FadeMusicTo(0, .5f);
        Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_Alarm);
        g022gm.soundSystem.Play(Sound.G022_SE_GrandTipUI);
        var bar = Hub.gameJpManager!.list_JpNumAni[^1].Node.Parent!;
        bar.Pulse(1.12f, .4f);
        yield return Seconds(2);
        bar.Calm();
    }
}
