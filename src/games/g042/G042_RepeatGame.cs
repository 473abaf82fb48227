/*
 * Runs the pick game from the request for its records to the last pick. Intro prepares a new game
 * and WaitRepeatRecover rebuilds one the player left; Play then waits for touches until the
 * records are used up, and Collect counts the cells. The state they share is _listClickPos: its
 * length is the index of the current record, and its order tells which cells came earlier. Record
 * 0 belongs to no pick, so the first touch shows record 1. Each touch is stored, so that the picks
 * can be replayed.
 */
using Music = Kavora.Games.G042.G042_SoundSystem.Music;
using Sound = Kavora.Games.G042.G042_SoundSystem.Sound;

namespace Kavora.Games.G042;

/// <summary>
/// The pick game on the honey of the respin. One reply holds all of it; each pick reveals the next record on whichever cell the player
/// touches. Cells count reel by reel from the top.
/// </summary>
public sealed partial class G042_RepeatGame : SlotFeature
{
    private const int FirstPicks = 3;

    private readonly JackpotLadder _ladder;
    private readonly G042_PickGameObj[] _listPickGameObj;
    private readonly SlotTheme _theme;
    /// <summary>
    /// Null until AddFlights has run, which must be before the first pick that adds rounds or
    /// raises the jackpot.
    /// </summary>
    private G042_PickGameAddRoundFlyAni _roundFlight = null!;
    private G042_JackPotObjFlyAni _winFlight = null!;
    private List<int> _listClickPos = [];
    private PickRecord[] _records = [];
    private int _picksLeft;

    internal G042_RepeatGame(Node node, G042_GameManager hub, SlotStage stage, JackpotLadder ladder) : base(node)
    {
        const int Rows = G042_SlotMainGame.VisibleRows;
        (Hub, _ladder, _theme) = (hub, ladder, stage.Theme);
        var layer = stage.View.NewLayer("picks");
        _listPickGameObj =
        [
            .. Enumerable.Range(0, stage.View.Reels.Length * Rows)
                .Select(cell => new G042_PickGameObj(stage.View.OnCell(layer, cell / Rows, cell % Rows), stage.View, stage.Theme, () => Btn_Spin(cell))),
        ];
    }

    public enum RepeatPrize
    {
        None = 0,
        Coins = 1,
        ExtraPay = 2,
        AddRound = 3,
        RankUp = 4,
    }

    protected override G042_GameManager Hub { get; }

    /// <summary>The cells that hold honey.</summary>
    public int[] Filled { get; private set; } = [];

    protected override G042_GameData Data => Hub.gameData;

    private G042_PanelManager Panels => Hub.panelManager;

    private G042_SoundSystem Sounds => Hub.soundSystem;

    private IList<Gs.CommonRepeatGame> Told => Data.extraInfo.RepeatGameList?.GameList ?? [];

    /// <summary>
    /// With 6 records there are 5 picks. With none, 0 &gt;= -1 holds and the game counts as
    /// finished, so no record is read.
    /// </summary>
    private bool IsFinished => _listClickPos.Count >= _records.Length - 1;

    /// <summary>
    /// Worked out anew at each loop, from the picks as they stand then.
    /// </summary>
    private IEnumerable<G042_PickGameObj> Closed => Filled.Except(_listClickPos).Select(cell => _listPickGameObj[cell]);

    /// <summary>These cells hold honey, and their number marks a jackpot; tells whether that is a new one.</summary>
    public bool ShowHoney(int[] cells)
    {
        Filled = cells;
        Array.ForEach(cells, cell => _listPickGameObj[cell].ShowHoney());
        // DEFAULT_COUNT cells give level 0, and two more give level 2.
        return _ladder.Mark(cells.Length - JackpotLadder.DEFAULT_COUNT);
    }

    public void RepeatRecover() => Run(WaitRepeatRecover());

    public void Btn_Spin(int rIndex)
    {
        // Must come before the pick is added: the touched cell is still among Closed, so its
        // button goes off as well and a second touch does nothing.
        SetButtons(false);
        Sounds.Play(Sound.G042_G017_SE_PickBonus_Pick);
        // The longer list is what ends the wait in Play.
        _listClickPos.Add(rIndex);
        StoredPicks.Store(_listClickPos);
    }

    /// <summary>Adds the drops that fly over the bars.</summary>
    internal void AddFlights(Node screen)
    {
        _roundFlight = new G042_PickGameAddRoundFlyAni(new Node(screen, "pick-flights"), Sounds, _theme);
        _winFlight = new G042_JackPotObjFlyAni(new Node(screen, "win-flights"), Hub, _theme);
    }

    protected override IEnumerator<Wait> Intro()
    {
        // The last spin may have brought honey without giving rounds back.
        Hub.voltaris.ShowBlanks(Data.currentScreenScoreTable);
        ShowHoney(G042_GameData.HoneyCells(Data.currentScreenScoreTable));
        // Sent before the cells are turned, so the reply can arrive during the animation; it is
        // awaited further down.
        AskForRecords();
        ShowPicksLeft(FirstPicks);
        Panels.SetVTXRound_Fade(true);
        // Reads Filled, so it must follow ShowHoney.
        ShowAndSavePickOne();
        Sounds.Play(Sound.G042_SE_C2_Change);
        yield return 1;
        yield return Reply();
        TakeRecords();
    }

    private IEnumerator<Wait> WaitRepeatRecover()
    {
        // The pick game is due but not begun, so its records are still to be asked for. That
        // clears the stored picks, and none are replayed below.
        if (Data.nextGameType == Gs.EnumGameType.GameRepeat && Data.currentGameType != Gs.EnumGameType.GameRepeat)
        {
            AskForRecords();
            yield return Reply();
        }

        var board = Told.FirstOrDefault()?.RepeatG042?.ScoreTable ?? Data.currentScreenScoreTable;
        Hub.bInVoltaris = true;
        Panels.ChangeView(G042_PanelManager.View.Respin);
        Hub.voltaris.ShowBlanks(board);
        TakeRecords();

        // Without a board nobody could pick what is left.
        int[] honey = G042_GameData.HoneyCells(board);
        // Without honey the first cells are used, one for each pick and no fewer than
        // DEFAULT_COUNT.
        ShowHoney(honey.Length > 0 ? honey : [.. Enumerable.Range(0, Math.Max(JackpotLadder.DEFAULT_COUNT, _records.Length - 1))]);
        ShowAndSavePickOne();
        var picks = StoredPicks.GetLocalClickedPosList(Filled, _records.Length - 1);
        foreach (int cell in picks)
        {
            // Added first, because the new count is the index of this pick's record, and because
            // Earlier, used by Restore, leaves out the last cell of the list.
            _listClickPos.Add(cell);
            _listPickGameObj[cell].ShowCoins(_records[_listClickPos.Count].Coins);
            Restore(_records[_listClickPos.Count]);
        }

        // Without stored picks this reads record 0, otherwise the record of the last one. The
        // check for the end also keeps an empty list from being read.
        ShowPicksLeft(IsFinished ? 0 : _records[_listClickPos.Count].Left + _records[_listClickPos.Count].Added);
        _isRestoredAtEnd = IsFinished;
        Begin(Phase.Play);
    }

    private void AskForRecords()
    {
        // Stored picks belong to the records they were made on, so they go before new ones are
        // asked for.
        StoredPicks.ClearLocalClickedList();
        Link.SendStep();
    }

    /// <summary>
    /// A game without RepeatG042 still yields a record, which keeps the indexes in line with Told.
    /// </summary>
    private void TakeRecords() => _records = [.. Told.Select(game => PickRecord.Of(game.RepeatG042 ?? new()))];

    private void ShowAndSavePickOne()
    {
        _listClickPos = [];
        Array.ForEach(Filled, cell => _listPickGameObj[cell].ShowPickOne());
    }

    private void SetButtons(bool areOn)
    {
        foreach (var cell in Closed)
        {
            cell.SetButton(areOn);
        }
    }

    protected override IEnumerator<Wait> Play()
    {
        while (!IsFinished)
        {
            int picked = _listClickPos.Count;
            StandOnPrize();
            Sounds.KeepPlaying(Music.G042_BGM_HoneycombRespin);
            SetButtons(true);
            yield return Wait.Until(() => _listClickPos.Count > picked);
            // The touch has raised the count by one, so the first pick reads record 1 and shows it
            // on the cell just added.
            yield return Wait.For(WaitBtn_Spin(_listPickGameObj[_listClickPos[^1]], _records[_listClickPos.Count]));
        }
    }

    private IEnumerator<Wait> WaitBtn_Spin(G042_PickGameObj cell, PickRecord record)
    {
        if (record.Amount is null)
        {
            World.Log.Error("[G042_RepeatGame]GetPrizeCoin沒有拿到正確的金額，請再檢查", this);
        }

        ShowPicksLeft(_picksLeft - 1);
        // Not waited for, so that the cell opens while the effect of its prize runs here.
        Run(cell.PrizeClicked(record));
        yield return .2f;
        yield return record.Kind switch
        {
            RepeatPrize.ExtraPay => Wait.For(ShowExtraPay(cell)),
            RepeatPrize.AddRound => Wait.For(ShowAddRound(cell, record)),
            RepeatPrize.RankUp => Wait.For(ShowRankUp(cell)),
            _ => Wait.Seconds(.5f),
        };
    }

    private IEnumerator<Wait> ShowExtraPay(G042_PickGameObj cell)
    {
        yield return 1.25f;
        Earlier().ForEach(other => HoneyKit.Throw(Panels.Node, _theme, cell.Node, other.Node, 84));
        Sounds.Play(Sound.G042_G021_SE_Statistic_Fly);
        yield return .5f;
        // Each earlier cell gains one bet. On the first pick there is none, and the effect only
        // takes its time.
        Earlier().ForEach(other => other.SetCoinsUp(Data.decCurrentBetCoins));
        yield return 1.5f;
    }

    private IEnumerator<Wait> ShowAddRound(G042_PickGameObj cell, PickRecord record)
    {
        yield return 1;
        yield return Wait.For(_roundFlight.Fly(cell.Node, Panels.Sign));
        // Sets the count from the record and so replaces the one lowered at the touch.
        ShowPicksLeft(record.Left + record.Told);
        Panels.ShowAddRound();
        yield return 1.5f;
    }

    private IEnumerator<Wait> ShowRankUp(G042_PickGameObj cell)
    {
        Sounds.Play(Sound.G042_G011_SE_StatisticB);
        yield return 1;
        // Runs alongside: the drop needs .5 to arrive, the dark starts at .4 and the bar is hit at
        // .6.
        Run(_roundFlight.Fly(cell.Node, _ladder.Marked.Node));
        yield return .4f;
        Panels.ShowDarkBG_VTX();
        yield return .2f;
        _ladder.Marked.ShowJpBarHit();
        yield return .1f;
        _ladder.Mark(_ladder.Level + 1);
        // Comes after Mark, so that the prize goes on the raised jackpot, and does nothing while a
        // later record raises it again.
        StandOnPrize();
        Sounds.Play(Sound.G042_G034_SE_JPGauge_Add);
        yield return .5f;
        Panels.HideDarkBG_VTX();
        yield return 1.5f;
    }

    private void ShowPicksLeft(int picks) => Panels.SetRepeatRound(_picksLeft = picks);

    /// <summary>What a stored pick has done besides its own coins.</summary>
    private void Restore(PickRecord record)
    {
        // AddRound needs no case, as WaitRepeatRecover takes the picks left from the last record.
        if (record.Kind == RepeatPrize.ExtraPay)
        {
            Earlier().ForEach(cell => cell.ShowCoins(cell.PrizeMoney + Data.decCurrentBetCoins));
        }
        else if (record.Kind == RepeatPrize.RankUp)
        {
            _ladder.Mark(_ladder.Level + 1);
        }
    }

    /// <summary>Once no pick is left that raises it, the marked jackpot shows what it will pay.</summary>
    private void StandOnPrize()
    {
        // Skips record 0 and the picks already made: after two picks the search starts at record
        // 3. With nothing left All is true, so the last pick shows the prize too.
        if (decJackPotWin > 0 && _records.Skip(_listClickPos.Count + 1).All(record => record.Kind != RepeatPrize.RankUp))
        {
            _ladder.StandOn(decJackPotWin);
        }
    }

    /// <summary>
    /// The cell just touched is last in the list and is left out, so a single pick gives an empty
    /// list.
    /// </summary>
    private List<G042_PickGameObj> Earlier() => [.. _listClickPos.SkipLast(1).Select(cell => _listPickGameObj[cell])];
}
