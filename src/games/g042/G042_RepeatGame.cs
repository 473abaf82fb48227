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

    private readonly G042_GameManager g042gm;
    private readonly JackpotLadder _ladder;
    private readonly G042_PickGameObj[] listPickGameObj;
    private List<int> listClickPos = [];
    private PickRecord[] _records = [];

    internal G042_RepeatGame(Node node, G042_GameManager hub, SlotStage stage, JackpotLadder ladder) : base(node)
    {
        const int Rows = G042_SlotMainGame.VisibleRows;
        (g042gm, _ladder) = (hub, ladder);
        var layer = stage.View.NewLayer("picks");
        listPickGameObj =
        [
            .. Enumerable.Range(0, stage.View.Reels.Length * Rows)
                .Select(cell => new G042_PickGameObj(stage.View.OnCell(layer, cell / Rows, cell % Rows), stage.View, stage.Theme, () => Btn_Spin(cell))),
        ];
    }

    public enum RepeatPrize
    {
        Coins = 1,
        ExtraPay = 2,
        AddRound = 3,
        RankUp = 4,
    }

    /// <summary>The cells that hold honey.</summary>
    public int[] Filled { get; private set; } = [];

    protected override G042_GameData Data => g042gm.gameData;

    private G042_PanelManager Panels => g042gm.panelManager;

    private G042_SoundSystem Sounds => g042gm.soundSystem;

    private bool IsFinished => listClickPos.Count >= _records.Length - 1;

    private IEnumerable<G042_PickGameObj> Closed => Filled.Except(listClickPos).Select(cell => listPickGameObj[cell]);

    /// <summary>These cells hold honey, and their number marks a jackpot.</summary>
    public void ShowHoney(int[] cells)
    {
        Filled = cells;
        Array.ForEach(cells, cell => listPickGameObj[cell].ShowHoney());
        _ladder.Mark(cells.Length - JackpotLadder.DEFAULT_COUNT);
    }

    public void RepeatRecover() => Run(WaitRepeatRecover());

    public void Btn_Spin(int rIndex)
    {
        SetButtons(false);
        Sounds.Play(Sound.G042_G017_SE_PickBonus_Pick);
        listClickPos.Add(rIndex);
        StoredPicks.Store(listClickPos);
    }

    protected override IEnumerator<Wait> Intro()
    {
        AskForRecords();
        Panels.SetRepeatRound(FirstPicks);
        Panels.SetVTXRound_Fade(true);
        ShowAndSavePickOne();
        Sounds.Play(Sound.G042_SE_C2_Change);
        yield return Seconds(1);
        yield return Reply();
        TakeRecords();
    }

    private IEnumerator<Wait> WaitRepeatRecover()
    {
        if (Data.currentGameType != Gs.EnumGameType.GameRepeat)
        {
            AskForRecords();
            yield return Reply();
        }

        var board = Data.extraInfo.RepeatGameList.GameList[0].RepeatG042.ScoreTable;
        g042gm.bInVoltaris = true;
        Panels.ChangeView(G042_PanelManager.View.Respin);
        g042gm.voltaris.ShowBlanks(board);
        ShowHoney(G042_GameData.HoneyCells(board));
        ShowAndSavePickOne();
        TakeRecords();
        foreach (int cell in StoredPicks.GetLocalClickedPosList(Filled, _records.Length - 1))
        {
            listClickPos.Add(cell);
            listPickGameObj[cell].ShowCoins(_records[listClickPos.Count].Coins);
            Apply(_records[listClickPos.Count]);
        }

        Panels.SetRepeatRound(_records[listClickPos.Count].Left);
        _isRestoredAtEnd = IsFinished;
        Begin(Phase.Play);
    }

    private void AskForRecords()
    {
        StoredPicks.ClearLocalClickedList();
        g042gm.gameNetworkBase.SendSpinRequest(Bar.m_iBetRangeUse);
    }

    private void TakeRecords() => _records = [.. Data.extraInfo.RepeatGameList.GameList.Select(game => PickRecord.Of(game.RepeatG042))];

    private void ShowAndSavePickOne()
    {
        listClickPos = [];
        Array.ForEach(Filled, cell => listPickGameObj[cell].ShowPickOne());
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
            int picked = listClickPos.Count;
            Sounds.Keep(Music.G042_BGM_HoneycombRespin);
            SetButtons(true);
            yield return Wait.Until(() => listClickPos.Count > picked);
            yield return Wait.For(WaitBtn_Spin(listPickGameObj[listClickPos[^1]], _records[listClickPos.Count]));
        }
    }

    private IEnumerator<Wait> WaitBtn_Spin(G042_PickGameObj cell, PickRecord record)
    {
        Panels.SetRepeatRound(record.Left - record.Added);
        Run(cell.PrizeClicked(record));
        if (record.Kind == RepeatPrize.Coins)
        {
            yield return Seconds(.7f);
            yield break;
        }

        if (record.Kind == RepeatPrize.RankUp)
        {
            Sounds.Play(Sound.G042_G011_SE_StatisticB);
        }

        yield return Seconds(record.Kind == RepeatPrize.AddRound ? 1.2f : 1.45f);
        bool isPay = record.Kind == RepeatPrize.ExtraPay;
        Sounds.Play(isPay ? Sound.G042_G021_SE_Statistic_Fly : Sound.G042_G035_SE_Statistic_Fly);
        foreach (var goal in isPay ? Earlier().Select(other => other.Node) : [record.Kind == RepeatPrize.AddRound ? Panels.Sign : _ladder.Marked])
        {
            Throw(cell.Node, goal);
        }

        yield return Seconds(.5f);
        Apply(record);
        Sounds.Play(Sound.G042_G035_SE_Statistic_Score);
        if (!isPay)
        {
            Sounds.Play(record.Kind == RepeatPrize.AddRound ? Sound.G042_G001_SE_AddToMeter : Sound.G042_G034_SE_JPGauge_Add);
        }

        yield return Seconds(record.Kind == RepeatPrize.RankUp ? 1.95f : 1.5f);
    }

    /// <summary>What the last pick does besides its own coins.</summary>
    private void Apply(PickRecord record)
    {
        switch (record.Kind)
        {
            case RepeatPrize.ExtraPay:
                Earlier().ForEach(cell => cell.ShowCoins(cell.PrizeMoney + Data.decCurrentBetCoins));
                break;
            case RepeatPrize.AddRound:
                Panels.SetRepeatRound(record.Left);
                Panels.Sign.Bump();
                break;
            case RepeatPrize.RankUp:
                _ladder.Mark(_ladder.Level + 1);
                break;
        }
    }

    private List<G042_PickGameObj> Earlier() => [.. listClickPos.SkipLast(1).Select(cell => listPickGameObj[cell])];

    private void Throw(Node from, Node to) => ThrowKit.Throw(Panels.Node, "kit/star", 80, from, to);
}
