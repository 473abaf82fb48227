/*
 * Runs the respin from its entry to the way back to the main game. PutUp builds the board from the
 * server's data, both behind the transition in Intro and directly in Restore. Each spin then
 * clears the list of landed balls and takes one from the remaining count, while SetResponseResult
 * gives the grid its results and the grid fills the list as balls land. Collect sends the
 * collection, shows the total and puts the board away behind the same transition.
 */
using System.Globalization;
using Sound = Kavora.Games.G022.G022_SoundSystem.Sound;

namespace Kavora.Games.G022;

/// <summary>The respin: balls stay on fifteen cells while the others turn. The server decides what lands; what each ball gathers is played out here.</summary>
public sealed partial class G022_Brimlock : SpinCycle
{
    private const int Cells = 15;
    private const int SpinStar = 7;

    [Scene] public AskingBoard TopUp_GrandCollect = null!;
    /// <summary>
    /// PutUp sets it from the server's data, SpinBegins lowers it and AddSpin raises it again. It
    /// is what the panel shows.
    /// </summary>
    public int iCurrentRemaining;

    /// <summary>The balls that have landed in this spin, in its order.</summary>
    private readonly List<GridCoin> _listBallTemp = [];
    private readonly G022_SlotMainGame _game;
    private readonly SlotStage _stage;
    internal readonly CoinGrid Grid;

    public G022_Brimlock(SlotStage stage, G022_SlotMainGame game)
        : base(new Node(stage.Screen, "respin"))
    {
        _game = game;
        _stage = stage;
        var labels = new CoinLabels(Hub) { FirstJackpot = G022_GameManager.Symbols, PassingWorths = [] };
        var fillers = G022_GameManager.Bird..G022_GameManager.Symbols;
        // Symbols 1 to 7 are those that the grid treats apart from the fillers, which run from 8
        // to 16 because the end of the range is left out. Landed fills the list that ShowResult
        // works through, in the order of landing.
        Grid = new CoinGrid(stage.View, stage.Theme, labels, fillers, symbol => symbol is > 0 and <= SpinStar) { Reached = Announce, Landed = _listBallTemp.Add };
        Grid.Node.Active = false;
    }

    protected override G022_GameManager Hub => _game.g022gm;

    protected override Gs.EnumGameType GameType => Gs.EnumGameType.GameTopup;

    protected override Exit Exit => Exit.CheckState;

    protected override bool IsSpinPressHeard => false;

    private G022_PanelManager Panels => Hub.panelManager;

    /// <summary>
    /// Evaluated anew at each use, so it follows locks and releases at once. Stars are left out
    /// because they carry no worth and do not count towards a full board.
    /// </summary>
    private IEnumerable<GridCoin> Balls => Grid.Coins.Where(coin => coin.IsLocked && coin.Symbol != SpinStar);

    public void SetResponseResult(Gs.APISpinResponse response) => Grid.SetResults(CoinGrid.Of(response.CurrReelScreenScoreTable));

    protected override IEnumerator<Wait> Intro()
    {
        yield return 1;
        yield return Wait.For(Hub.ChooseGame_Trans.Play(PutUp));
    }

    protected override void Restore() => PutUp();

    protected override IEnumerator<Wait> Play()
    {
        Hub.soundSystem.KeepPlaying(G022_SoundSystem.Music.G022_BGM_Brimlock);
        return base.Play();
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return SendCollect();
        Game.ShowWin(Data.decTotalWinNum, adds: false);
        yield return Hub.BigWinHasGone();
        yield return 1;
        yield return Wait.For(Hub.ChooseGame_Trans.Play(PutAway));
        Hub.soundSystem.KeepPlaying(_game.Cues.Music!, 0);
    }

    protected override IStopTiming MakeStopTiming() => Loop.StopTimingOf(Grid.Manager);

    protected override void SpinBegins()
    {
        // Has to be empty before anything lands, or balls of the last spin would gather again.
        _listBallTemp.Clear();
        Panels.ShowRemaining(--iCurrentRemaining);
        Play(Sound.G022_G010_SE_TitanexResultWinnings);
    }

    private void PutUp()
    {
        Hub.chooseGame.CloseChooseGamePanel();
        _game.wins.WinSymbolInit();
        _stage.GoTo(SlotStage.Respin);
        Grid.Node.Active = true;
        Grid.SetTape(Data.nextReelTapeTable);
        _listBallTemp.Clear();
        // Comes before ShowCounts, which sums the worths that are set here.
        ShowBoard();
        Panels.ChangeView();
        Panels.EachC2Wins.Show(Hub.gameData.BlueBalls);
        // Without respin data the count starts at 0.
        Panels.ShowRemaining(iCurrentRemaining = Hub.gameData.extraInfo.TopupInfo?.TopupRemainRound ?? 0);
        ShowCounts();
    }

    private void PutAway()
    {
        _stage.GoHome();
        Grid.Node.Active = false;
        Panels.ResetBaseView();
    }

    /// <summary>Shows the balls with which the respin begins or goes on after a break. Only here their worths are read.</summary>
    private void ShowBoard()
    {
        var board = CoinGrid.Of(Data.currentScreenTable);
        // A star or a missing symbol is passed on as -1, which is outside the range 1 to 7 that
        // the constructor names.
        Grid.Show((column, row) => board(column, row) is { Id: not SpinStar } symbol ? symbol : new Gs.ReelSymbol { Id = -1 });
        foreach (var (cell, ball) in Grid.Coins.Index().Where(cell => cell.Item.IsLocked))
        {
            // Cells are numbered down each column, with three rows to a column: cell 7 is column
            // 2, row 1.
            decimal worth = G022_GameData.WorthOf(board(cell / G022_GameManager.Rows, cell % G022_GameManager.Rows).ExtraInfo);
            // A worth of 0 is logged, but the ball is still locked with it and the respin goes on.
            if (worth == 0)
            {
                World.Log.Error("符號id為水晶球，但是金額內容字串為空，請檢查", this);
            }

            SetWorth(ball, worth);
        }
    }

    private void ShowCounts()
    {
        Panels.NextC3.Show(Balls.Sum(ball => ball.Worth));
        Panels.BallCollect.Show(string.Create(CultureInfo.InvariantCulture, $"{Balls.Count()} / {Cells}"));
    }

    /// <summary>
    /// The star has the plain landing sound and balls 1 to 6 the special one. Other symbols make no
    /// sound here.
    /// </summary>
    private void Announce(int symbol)
    {
        if (symbol == SpinStar)
        {
            Hub.LandingSound.Plain();
        }
        else if (symbol is > 0 and < SpinStar)
        {
            Hub.LandingSound.Special(Hub.soundSystem.Entry(Sound.G022_SE_C1Stop));
        }
    }

    /// <summary>
    /// Locks the ball again with its own symbol, which is how both its worth and the text on it are
    /// replaced.
    /// </summary>
    private static void SetWorth(GridCoin ball, decimal worth) => ball.Lock(ball.Symbol, worth, GameTool.ShortCoins(worth));

    private void Play(Sound sound) => Hub.soundSystem.Play(sound);
}
