/*
 * Runs the red moon respin as a SpinCycle, from its announcement to the collected win. A new
 * respin comes in through Intro and one taken up again through Restore; both dress the screen with
 * SetTNXStartUI, and Collect undoes that with SetTNXFinishUI. bIsDouble decides which boards are
 * in play, and First, Boards, StartBoard and the stop timing all follow it. Spin counts are worked
 * out from the latest reply and iSelectExtraNum, so that must be set before the bar is drawn.
 */
using System.Globalization;
using System.Numerics;
using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G010.G010_GameManager;
using static Kavora.Games.G010.G010_SoundSystem;

namespace Kavora.Games.G010;

/// <summary>The red moon respin: five spins and perhaps some more, on one board or on two.</summary>
public sealed partial class G010_Voltaris : SpinCycle
{
    private const int FirstSpins = 5;
    /// <summary>
    /// Passed to Scored only for the screen that has won the respin, not for the respin's own
    /// screens.
    /// </summary>
    private const int HiddenRows = 2;
    private const float BurstAfter = .33f;
    private const float AllWinTime = 3.5f;
    private const float BeforeCollect = .3f;

    /// <summary>Symbols that pass before a board begins to land. Of two boards the first runs on until the second rests.</summary>
    private const int FirstStop = 15;
    private const int LateFirstStop = 50;

    private readonly G010_GameManager _hub;
    private readonly G010_SlotMainGame _game;
    private readonly Node _baseReels;
    private readonly Node _twins;
    private readonly G010_VoltarisCoinGroup _single;
    private readonly G010_VoltarisCoinGroup _first;
    private readonly G010_VoltarisCoinGroup _second;
    private readonly G010_RedMoonBar _redMoonBar;
    private readonly Picture _fire;

    /// <param name="node">Fills the screen.</param>
    /// <param name="stage">The machine's own frame holds the single board.</param>
    /// <param name="hub">The machine.</param>
    /// <param name="game">The machine's main game.</param>
    internal G010_Voltaris(Node node, SlotStage stage, G010_GameManager hub, G010_SlotMainGame game)
        : base(node)
    {
        var theme = stage.Theme;
        (_hub, _game, _baseReels) = (hub, game, stage.View.Node);
        _fire = World.Art[theme.Own("fire")];
        // The single board uses the machine's own reels as its frame, so those must stay visible
        // while it is up.
        _single = new G010_VoltarisCoinGroup(stage.View, theme, hub.Labels, CoinLanded, new Vector2(-14, 10), new Vector2(-42, 40));
        var (onTwin, besideTwin) = (new Vector2(-64, 10), new Vector2(58, -75));
        // The index puts the twins directly above the machine's reels and below what follows them.
        _twins = new Node(stage.Screen, "twins") { SiblingIndex = stage.View.Node.SiblingIndex + 1 }.Fill();
        // The second board is made before the first and so lies beneath it, which lets it come out
        // from behind.
        _second = new G010_VoltarisCoinGroup(TwinKit.Frame(_twins, theme, Rows, isSecond: true), theme, hub.Labels, CoinLanded, onTwin, besideTwin);
        _first = new G010_VoltarisCoinGroup(TwinKit.Frame(_twins, theme, Rows, isSecond: false), theme, hub.Labels, CoinLanded, onTwin, besideTwin);
        _single.Grid.Manager.iFirstStopTimes = _second.Grid.Manager.iFirstStopTimes = FirstStop;
        _first.Grid.Manager.iFirstStopTimes = LateFirstStop;
        _redMoonBar = hub.redMoonBar = new G010_RedMoonBar(new Node(node, "red-moon-bar"), theme);
    }

    /// <summary>Further spins that were chosen.</summary>
    public int iSelectExtraNum { get; private set; }

    /// <summary>Two boards are up. A respin always begins on one.</summary>
    public bool bIsDouble { get; private set; }

    protected override G010_GameManager Hub => _hub;

    protected override G010_SlotMainGame Game => _game;

    /// <summary>The player has come back to the respin before its first spin.</summary>
    internal bool WasNew { get; private set; }

    protected override Gs.EnumGameType GameType => Gs.EnumGameType.GameVoltaris;

    protected override Exit Exit => Exit.ShowResult;

    private AskingBoard StartBoard => bIsDouble ? Panels.TNXDBStart : Panels.VoltarisStart;

    private AskingBoard CollectBoard => Panels.VoltarisCollect;

    private G010_PanelManager Panels => _hub.panelManager;

    private G010_SoundSystem Sounds => _hub.soundSystem;

    private Gs.G010ExtraInfo Info => _hub.gameData.extraInfo;

    /// <summary>
    /// The board that the main part of a reply belongs to: the single one, or the first of two.
    /// </summary>
    private G010_VoltarisCoinGroup First => bIsDouble ? _first : _single;

    /// <summary>The boards in play with whether they are full, the second before the first.</summary>
    private (G010_VoltarisCoinGroup Board, bool IsFull)[] Boards => bIsDouble ? [(_second, Info.IsChildFull), (_first, Info.IsFull)] : [(_single, Info.IsFull)];

    /// <summary>
    /// GameSelect counts as well, because the choice comes only after the first spins have been
    /// played.
    /// </summary>
    private bool HasSpun => Data.currentGameType is Gs.EnumGameType.GameVoltaris or Gs.EnumGameType.GameSelect;

    /// <summary>
    /// The reply tells only how many spins remain. With 3 remaining and none chosen, 5 + 0 - 3 = 2
    /// are played; with 3 chosen and 1 remaining, 5 + 3 - 1 = 7. At the choice it is 5, and before
    /// the first spin 0.
    /// </summary>
    private int SpinsPlayed => Data.currentGameType == Gs.EnumGameType.GameVoltaris
        ? FirstSpins + iSelectExtraNum - Info.VoltarisRemainRound
        : HasSpun ? FirstSpins : 0;

    /// <summary>
    /// The first selection is an index into Items: selection 1 of "2", "4", "6" gives 4. Without a
    /// choice or a selection it is 0.
    /// </summary>
    private int SpinsChosen =>
        Info.SelectGame is { Selections: [var place, ..] } choice ? int.Parse(choice.Items[place], CultureInfo.InvariantCulture) : 0;

    /// <summary>
    /// The reply's own screen goes to First, and the child screen goes to the second board only
    /// when two are up.
    /// </summary>
    public void SetResponseResult(Gs.APISpinResponse reply)
    {
        First.Grid.SetResults(G010_VoltarisCoinGroup.Scored(reply.CurrReelScreenTable, reply.CurrReelScreenScoreTable));
        if (bIsDouble)
        {
            _second.Grid.SetResults(CellScreens.Cells(reply.G010ExtraInfo?.ScreenChildList?.CurrReelScreenTable));
        }
    }

    protected override void OnCreated() => ShowBoards(false);

    protected override IEnumerator<Wait> Intro()
    {
        // The count of an earlier respin would otherwise still be part of the total.
        iSelectExtraNum = 0;
        // Refreshes bIsTNXDouble, which the lines below read.
        _hub.CheckTNXIsDouble();
        yield return Wait.For((_hub.bIsTNXDouble ? Panels.TNXDBAct : Panels.TNXAct).Ask());
        // Even a double respin begins on one board, because the coins are counted there before
        // ShowDouble splits it.
        yield return Wait.For(Panels.goVTXTransitions.Play(() => SetTNXStartUI(isDouble: false)));
        Sounds.KeepPlaying(BG.G010_BGM_Titanex);
        yield return Wait.For(CheckRedMoonScore());
        if (_hub.bIsTNXDouble)
        {
            yield return Wait.For(ShowDouble());
        }

        // StartBoard is chosen only now, after ShowDouble may have set bIsDouble.
        yield return Wait.For(StartBoard.Ask(untilGone: false));
    }

    /// <summary>
    /// Builds at once what Intro and the spins played so far would have shown, without boards,
    /// cover or flights.
    /// </summary>
    protected override void Restore()
    {
        // The main game reads this after a reconnect to decide whether the music must be brought
        // back.
        WasNew = !HasSpun;
        // Must come before SetTNXStartUI, which draws the spin count from it.
        iSelectExtraNum = HasSpun ? SpinsChosen : 0;
        _hub.CheckTNXIsDouble();
        SetTNXStartUI(_hub.bIsTNXDouble);
        if (Info.SpecialCoin.Length > 0)
        {
            _redMoonBar.Show(MoonWorth);
            // Moons that had no worth yet get it directly, without the fire of ScoreRedMoons.
            Unscored().ForEach(moon => ShowWorth(moon.Coin));
        }
        else
        {
            World.Log.Warning("SpecialCoin 不存在，請檢查", this);
        }

        // The respin is over and waits to be collected, so the bar shows the win. This replaces
        // the moon's worth on the bar and therefore comes after the moons have theirs.
        if (Data.collectGameType != Gs.EnumCollectGameType.CollectNone)
        {
            if (Data.reConnectInfo is not { CollectWin.Length: > 0 })
            {
                World.Log.Error("<color=red>reConnectInfo.CollectWin 不存在，請檢查</color>", this);
            }

            _redMoonBar.ChangeVTXWinBarTitle(-1);
            _redMoonBar.Show(Data.decCollectGameWin);
        }
    }

    /// <summary>
    /// Two boards need a joint timing, so that the spin takes both into account.
    /// </summary>
    protected override IStopTiming MakeStopTiming() =>
        bIsDouble ? new JointStopTiming(StopTimingOf(_first), StopTimingOf(_second)) : StopTimingOf(_single);

    protected override void SpinOffered() => Sounds.KeepPlaying(BG.G010_BGM_Titanex);

    /// <summary>
    /// The reply is not there yet, so the spin that begins is one more than those played.
    /// </summary>
    protected override void SpinBegins() => ShowSpins(SpinsPlayed + 1);

    protected override IEnumerator<Wait> ShowResult()
    {
        // The reply now counts this spin itself, so nothing is added.
        ShowSpins(SpinsPlayed);
        // Moons get their worth before a full board is celebrated.
        yield return Wait.For(ScoreRedMoons());
        yield return 1;
        var full = Array.FindAll(Boards, one => one.IsFull);
        if (full.Length > 0)
        {
            Play(SlotCommonAudioSource.SE_Slot_Alarm);
            Sounds.Play(SE.G010_SE_TitanexBonus);
            Array.ForEach(full, one => one.Board.ShowAllWin2x());
            yield return AllWinTime;
        }
    }

    /// <summary>A respin has no win between its spins, but the choice of further ones may come here.</summary>
    protected override IEnumerator<Wait> EndSpin()
    {
        if (Data.nextGameType == Gs.EnumGameType.GameSelect)
        {
            yield return Wait.For(Panels.SelectNumber.Play());
            // Read only after the choice has been played. With 3 chosen, the bar then shows 5
            // spins played and 8 in all.
            iSelectExtraNum = SpinsChosen;
            ShowSpins(FirstSpins);
        }
    }

    protected override IEnumerator<Wait> Collect()
    {
        Sounds.Stop(BG.G010_BGM_Titanex);
        yield return BeforeCollect;
        yield return Wait.For(CollectBoard.Collect(Data.decCollectGameWin));
        // The screen of the game below returns behind the cover, and the bar is released there,
        // before ShowWin uses it.
        yield return Wait.For(Panels.goVTXTransitions.Play(SetTNXFinishUI));
        Game.ShowWin(Data.decWinNum, adds: true);
        // Keeps the respin from ending while a great win is still being celebrated.
        yield return _hub.BigWinHasGone();
        yield return 1;
    }

    /// <summary>Something that has just been given another place and size gets there from where it stood.</summary>
    private static void Glide(Node node, Node mark, (Vector2 Place, Vector2 Size) from, float seconds)
    {
        // The node already has its new place. Stretch and shift first bring the mark back to where
        // the old one stood, then both run out to nothing: an old scale of 1 against a new one of
        // .8 starts at a stretch of 1.25. The stretch comes first, since it can move a mark inside
        // the node.
        node.Stretch = from.Size / mark.WorldScale;
        // Dividing by the parent's scale turns a distance on the screen into the parent's units:
        // 100 at a scale of .5 is a shift of 200.
        node.Shift = (from.Place - mark.WorldPosition) / node.Parent!.WorldScale;
        node.World.Tweens.Stretch(node, Vector2.One, seconds).Eased(Ease.InOut);
        node.World.Tweens.Shift(node, Vector2.Zero, seconds).Eased(Ease.InOut);
    }

    private static (Vector2 Place, Vector2 Size) Whereabouts(Node node) => (node.WorldPosition, node.WorldScale);

    private ReelStopTiming StopTimingOf(G010_VoltarisCoinGroup board) => Loop.StopTimingOf(board.Grid.Manager);

    private void ShowSpins(int played)
    {
        Bar.SetFreePanelOpen(played, FirstSpins + iSelectExtraNum, _hub.RoundBet);
        Bar.NameCount("slot_respins");
    }

    private void SetTNXStartUI(bool isDouble)
    {
        _hub.bInVoltarisGame = true;
        _hub.winSymbolAniSystem.WinSymbolInit();
        _hub.ChangeBGUI(Look.Respin);
        // A respin that is taken up again has not passed LeaveForRespin, which freezes the
        // jackpots for a new one.
        _hub.FreezeJackpots();
        _redMoonBar.Init();
        ShowSpins(SpinsPlayed);
        ShowVoltarisWheel(isDouble);
        // Nothing glides here, so the painted surroundings can change at once; ShowDouble does
        // this only after its glide.
        Settle();
    }

    /// <summary>What is painted round one board, or round two.</summary>
    private void Settle()
    {
        _redMoonBar.Settle();
        Hub.Stage.Fit(bIsDouble ? 2 : 1);
    }

    /// <summary>Until the first spin all boards show the screen that has won the respin; from then on each has its score table.</summary>
    private void ShowVoltarisWheel(bool isDouble)
    {
        // Set first, because ShowBoards and Boards below read it.
        bIsDouble = isDouble;
        _redMoonBar.Stand(isDouble);
        ShowBoards(true);
        var trigger = G010_VoltarisCoinGroup.Scored(Data.currentScreenTable, Data.currentScreenScoreTable, HiddenRows);
        foreach (var (board, _) in Boards)
        {
            var score = board == _second ? Info.ScreenChildList?.CurrReelScreenScoreTable : Data.currentScreenScoreTable;
            var worths = board == _second ? Info.ScreenChildList?.CurrReelScreenTable : score;
            board.Clear();
            board.Grid.SetTape(Data.nextReelTapeTable);
            // Before the first spin a missing score table does not matter, as the trigger screen
            // is shown. Afterwards the board stays cleared and the loop goes on with the next.
            if (HasSpun && score is null)
            {
                World.Log.Error("extraInfo.ScreenChildList == null", this);
                continue;
            }

            board.Grid.Show(HasSpun ? G010_VoltarisCoinGroup.Scored(score, worths) : trigger);
        }
    }

    private void SetTNXFinishUI()
    {
        _hub.bInVoltarisGame = false;
        ShowBoards(false);
        // Passes on the jackpots that PayOut has met.
        _hub.RestartJackpots(_jackpotsWon);
        // A respin can be won within free games, and then their look returns instead of the base
        // game's.
        _hub.ChangeBGUI(_hub.bInFreeGame ? Look.Free : Look.Base);
        Game.ReleaseBar();
    }

    /// <summary>
    /// bIsDouble must be right before this is called, since it picks between the single board and
    /// the twins.
    /// </summary>
    private void ShowBoards(bool isSeen)
    {
        _redMoonBar.Node.Active = isSeen;
        _single.Grid.Node.Active = isSeen && !bIsDouble;
        _twins.Active = isSeen && bIsDouble;
        // The single board lies in the machine's own frame, so only the base game's strips are
        // hidden for it; the line below hides the whole frame when the twins are up.
        _single.Frame.Reels[0].Parent!.Visible = !isSeen;
        _baseReels.Visible = !_twins.Active;
    }

    /// <summary>
    /// All three boards report their landings here. A red moon lands with the sound of the special
    /// coins but bursts like a plain one; coins that are neither plain nor a moon have a burst of
    /// their own.
    /// </summary>
    private void CoinLanded(GridCoin coin)
    {
        bool isPlain = coin.Symbol is BlueCoin or RedCoin;
        _hub.LandingSound.Special(Sounds.Entry(isPlain ? SE.G010_SE_C2Stop : SE.G010_SE_S1Stop), isPlain ? 1 : 2);
        Delay(BurstAfter, () => Sounds.Play(isPlain || coin.Symbol == RedMoon ? SE.G010_SE_C2Burst : SE.G010_SE_JPBurst));
    }
}
