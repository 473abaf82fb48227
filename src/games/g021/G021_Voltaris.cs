/*
 * Runs the respin on two coin grids stacked in a tower, from the start board to the return to the
 * base game. Intro and Restore both call PutUp, which lays out the state held in the game data.
 * Replies reach the grids through SetResponseResult, ReelsTurn counts a spin off, and ShowResult
 * then corrects the count and the locks. At the end PayOut sends the paying pumpkins one by one
 * through Pay to the win frame, and Collect brings back the base game. The locks, the spin count
 * and the win live in _signs, so every step keeps them in line with the game data.
 */
using static Kavora.Games.G021.G021_GameManager;
using Music = Kavora.Games.G021.G021_SoundSystem.Music;
using Sound = Kavora.Games.G021.G021_SoundSystem.Sound;

namespace Kavora.Games.G021;

/// <summary>The respin: pumpkins stay on two boards, and the more there are, the more rows of the upper one count.</summary>
public sealed class G021_Voltaris : SpinCycle
{
    private const int Columns = 5;
    private const int FirstSpins = 3;
    private const float RiseTime = 2;
    private const float FlightTime = .3f;

    /// <summary>How long a jackpot's board stays when the amount has rolled up.</summary>
    private const float JackpotStays = .3f;

    private readonly G021_GameManager _hub;
    private readonly G021_SlotMainGame _game;
    private readonly (ReelsView Lower, ReelsView Upper) _frames;
    private readonly Node _stage;
    internal readonly CoinGrid Lower;
    internal readonly CoinGrid Upper;
    private readonly G021_VoltarisUI _signs;
    /// <summary>
    /// Numbers of the jackpots paid in this respin. PutUp empties the set, Pay fills it and Collect
    /// hands it to RestartJackpots; a jackpot won twice is held once.
    /// </summary>
    private readonly HashSet<int> _jackpotsWon = [];

    internal G021_Voltaris(Node node, SlotTheme theme, G021_GameManager hub, G021_SlotMainGame game)
        : base(node)
    {
        _stage = new Node(node, "tower").Fill();
        var upper = TwinKit.Frame(_stage, theme, Rows, isSecond: true, TwinLayout.Tower);
        var lower = TwinKit.Frame(_stage, theme, Rows, isSecond: false, TwinLayout.Tower);
        (_hub, _game, _frames) = (hub, game, (lower, upper));
        Lower = new CoinGrid(lower, theme, hub.Labels, Heroine..FirstJackpotPumpkin, hub.Labels.IsCoin) { Reached = SoundPumpkin };
        Upper = new CoinGrid(upper, theme, hub.Labels, Heroine..FirstJackpotPumpkin, hub.Labels.IsCoin) { Reached = SoundPumpkin };

        // The bar between the two boards.
        var pieces = new HouseList(World.Art.Facts("g021-respin").List!).Layers;
        var joint = HouseKit.Build(_stage, pieces.Where(piece => piece.Order == "joint"), moves: false)[0].Node;
        var tower = new TowerBoards(_stage, (upper, Upper), (lower, Lower), joint);
        var board = pieces.Where(piece => piece.Order == "sign");
        hub.voltarisUI = _signs = new G021_VoltarisUI(new Node(_stage, "signs").Fill(), Upper, tower, upper, theme, hub.soundSystem, board);
    }

    protected override G021_GameManager Hub => _hub;

    protected override G021_SlotMainGame Game => _game;

    protected override Gs.EnumGameType GameType => Gs.EnumGameType.GameUltimate;

    protected override Exit Exit => Exit.CheckState;

    private AskingBoard StartBoard => _hub.panelManager.VoltarisStart;

    private AskingBoard CollectBoard => _hub.panelManager.VoltarisCollect;

    private G021_SoundSystem Sounds => _hub.soundSystem;

    private int SpinsLeft => _hub.gameData.extraInfo.UltimateRemainRound;

    /// <summary>The pumpkins that count.</summary>
    private int Total => Data.sumSymbolCountMap?.Where(count => _hub.Labels.IsCoin(count.Key)).Sum(count => count.Value) ?? 0;

    public void Show(bool isSeen) => _stage.Active = isSeen;

    public void SetResponseResult(Gs.APISpinResponse reply)
    {
        Lower.SetResults(LowerOf(reply.CurrReelScreenTable, reply.CurrReelScreenScoreTable));
        Upper.SetResults(UpperOf(reply.ScreenChildList));
    }

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(StartBoard.Ask(untilGone: false));

        // The first spin only brings the board. It goes out with the press.
        yield return Send();
        yield return _hub.pumpkinTransition.Show();
        _hub.winSymbolAniSystem.WinSymbolInit();
        PutUp();
        // PutUp has switched the whole stage on, so the upper frame is hidden while the transition
        // clears and comes back just as BringOut starts to raise it.
        _frames.Upper.Node.Visible = false;
        yield return Wait.For(_hub.pumpkinTransition.Clears());
        _frames.Upper.Node.Visible = true;
        Sounds.Play(Sound.G021_LSE_VoltarisLine);
        TwinKit.BringOut(_frames.Upper, _frames.Lower, RiseTime);
        _signs.ShowStartEffect(RiseTime);
        yield return RiseTime + .2f;
        yield return Wait.For(_signs.LockRows());
        yield return .2f;
        _signs.ShowRemainFrame(FirstSpins);
        // PutUp has cleared the signs, so their last total is 0: pumpkins already on the boards
        // make the locks count down, and with none the call returns at once.
        _signs.UpdataReelLockNum(Total);
        yield return .5f;
    }

    /// <summary>
    /// Rebuilds a running respin without the entrance. PutUp must come first, because it clears the
    /// signs that SetReelLock then fills at once. With nothing to collect the spins left are shown,
    /// otherwise the win.
    /// </summary>
    protected override void Restore()
    {
        PutUp();
        _signs.SetReelLock(Total);
        if (Data.collectGameType == Gs.EnumCollectGameType.CollectNone)
        {
            _signs.ShowRemainFrame(SpinsLeft);
        }
        else
        {
            _signs.ShowWinFrame(Data.decCollectGameWin);
        }
    }

    protected override IStopTiming MakeStopTiming() => new JointStopTiming(Loop.StopTimingOf(Lower.Manager), Loop.StopTimingOf(Upper.Manager));

    protected override void SpinOffered() => Sounds.KeepPlaying(Music.G021_BGM_Voltaris);

    /// <summary>
    /// Takes one spin off the sign as soon as the reels turn; ShowResult later compares this count
    /// with the one in the game data.
    /// </summary>
    protected override void ReelsTurn() => _signs.ShowRemainingTimes(_signs.iCurrentRemainingTimes - 1);

    protected override IEnumerator<Wait> ShowResult()
    {
        yield return .2f;
        // Example: with 3 spins left the sign falls to 2 when the reels turn. If the game data
        // then says 3, the counts differ, and the sign shines and returns to 3; if it says 2,
        // nothing changes.
        if (Data.nextGameType == GameType && _signs.iCurrentRemainingTimes != SpinsLeft)
        {
            _signs.ShowRemainEffect();
            _signs.ShowRemainingTimes(SpinsLeft);
            Sounds.Play(Sound.G021_SE_VoltarisAddSpin);
        }

        _signs.UpdataReelLockNum(Total);
        yield return .4f;
    }

    protected override IEnumerator<Wait> PayOut()
    {
        if (Data.collectGameType != Gs.EnumCollectGameType.CollectG021Ultimate)
        {
            World.Log.Error("需要收集G021Voltaris，但是收集遊戲種類卻不是，請檢查", this);
        }

        _signs.ShowWinFrame(0);
        yield return .3f;
        Sounds.Play(Sound.G021_LSE_EndGame);
        // The query runs once here, so the cheer and the payments work on the same pumpkins in the
        // same order, whatever Spend changes on them.
        var pumpkins = Paying().ToList();
        pumpkins.ForEach(paying => paying.Pumpkin.Cheer());
        yield return 1;
        foreach (var (pumpkin, worth) in pumpkins)
        {
            yield return Wait.For(Pay(pumpkin, worth));
        }

        yield return .5f;
    }

    protected override IEnumerator<Wait> Collect()
    {
        Sounds.Stop(Music.G021_BGM_Voltaris);
        yield return Wait.For(CollectBoard.Collect(Data.decCollectGameWin));
        // The screens are exchanged between Show and Clears of the transition. The flag
        // bInVoltaris falls last, when the win has been shown and one more second has passed.
        yield return _hub.pumpkinTransition.Show();
        _hub.uiManager.SetGameUI(Gs.EnumGameType.GameBase);
        _hub.RestartJackpots(_jackpotsWon);
        yield return Wait.For(_hub.pumpkinTransition.Clears());
        _game.ShowWin(Data.decCollectGameWin, adds: true);
        yield return WinIsShown();
        yield return 1;
        _hub.bInVoltaris = false;
    }

    /// <summary>Each upper row is a child of the reply, the lowest first.</summary>
    private static CellSource UpperOf(Gs.CommonScreenChildList? children) =>
        (column, row) => Scored(children!.List[Rows - 1 - row].CurrReelScreenTable, children.List[Rows - 1 - row].CurrReelScreenScoreTable, column, 0);

    private static CellSource LowerOf(Gs.ReelScreenTable? screen, Gs.ReelScreenTable? scores) => (column, row) => Scored(screen!, scores, column, row);

    /// <summary>The screen tells what lies on a cell, the scores what it is worth.</summary>
    private static Gs.ReelSymbol Scored(Gs.ReelScreenTable screen, Gs.ReelScreenTable? scores, int column, int row)
    {
        var shown = screen.Screens[column].Symbols[row];
        // The score's symbol is taken only if its id equals the one on the screen. With no score
        // table, no such column in it, or another id, the cell keeps the screen's symbol.
        return scores?.Screens.ElementAtOrDefault(column)?.Symbols[row] is { } scored && scored.Id == shown.Id ? scored : shown;
    }

    private void SoundPumpkin(int symbol)
    {
        if (_hub.Labels.IsCoin(symbol))
        {
            _hub.LandingSound.Special(Sounds.Entry(Sound.G021_SE_FeatureC2));
        }
    }

    /// <summary>
    /// Sets both boards from the game data, for Intro and Restore alike. SetGameUI also activates
    /// this stage, through Show. Clear leaves every lock hidden, so the caller has to bring them
    /// back with LockRows or SetReelLock.
    /// </summary>
    private void PutUp()
    {
        _hub.bInVoltaris = true;
        _jackpotsWon.Clear();
        _hub.uiManager.SetGameUI(GameType);
        _hub.FreezeJackpots();
        _signs.Clear();
        Lower.SetTape(Data.nextReelTapeTable);
        Upper.SetTape(Data.nextReelTapeTable);
        Lower.Show(LowerOf(Data.currentScreenTable, Data.currentScreenScoreTable));
        Upper.Show(UpperOf(Data.screenChildList));
    }

    /// <summary>The pumpkins that pay, column by column, the open upper rows before the lower ones.</summary>
    private IEnumerable<(GridCoin Pumpkin, decimal Worth)> Paying() =>
        from column in Enumerable.Range(0, Columns)
        from row in Enumerable.Range(0, 2 * Rows)
        where row >= Rows || !Data.screenChildList!.List[Rows - 1 - row].CurrentScreenLock
        let pumpkin = row < Rows ? Upper.At(column, row) : Lower.At(column, row - Rows)
        where pumpkin.IsLocked
        let score = row < Rows ? UpperOf(Data.screenChildList)(column, row) : Data.currentScreenScoreTable!.Screens[column].Symbols[row - Rows]
        select (pumpkin, CoinLabels.WorthOf(score.ExtraInfo));

    /// <summary>
    /// Pays one pumpkin. Its worth is added to the win frame and the bar only after .4 s, when the
    /// flight of .3 s is over, so the numbers do not run ahead of the picture. A plain pumpkin
    /// takes .9 s in all.
    /// </summary>
    private IEnumerator<Wait> Pay(GridCoin pumpkin, decimal worth)
    {
        pumpkin.Spend();
        Sounds.Play(Sound.G021_SE_Statistic_Fly);
        _hub.flights.Send(pumpkin.Picture, pumpkin.Node, _signs.WinFrame, FlightTime, .1f, value: pumpkin.Text);
        yield return FlightTime + .1f;
        Sounds.Play(Sound.G021_SE_Statistic_Score);
        _signs.WinFrameAddMoneyByCoin(worth);
        _hub.AddToBar(worth, FlightTime);
        // A number below zero means that the pumpkin carries no jackpot.
        if (_hub.Labels.JackpotOf(pumpkin.Symbol) is >= 0 and var jackpot)
        {
            _jackpotsWon.Add(jackpot);
            yield return _hub.panelManager.ShowJackpotBoard(worth, jackpot);
            // Nothing waits for the board to close: the next pumpkin starts .8 s from here, after
            // JackpotStays and the last pause.
            _ = _hub.panelManager.JackpotBoard.Close();
            yield return JackpotStays;
        }

        yield return .5f;
    }
}
