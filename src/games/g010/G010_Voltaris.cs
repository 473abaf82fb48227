using System.Globalization;
using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G010.G010_GameManager;
using static Kavora.Games.G010.G010_SoundSystem;

namespace Kavora.Games.G010;

/// <summary>The red moon respin: five spins and perhaps some more, on one board or on two.</summary>
public sealed partial class G010_Voltaris : SpinCycle
{
    private const int FirstSpins = 5;
    private const int HiddenRows = 2;
    private const float BurstAfter = .33f;

    private readonly G010_GameManager _hub;
    private readonly G010_SlotMainGame _game;
    private readonly Node[] _baseGame;
    private readonly Node _twins;
    private readonly MoonBoard _single;
    private readonly MoonBoard _first;
    private readonly MoonBoard _second;
    private readonly G010_RedMoonBar _bar;
    private readonly Picture _fire;
    private bool _isDouble;

    /// <param name="node">Fills the screen.</param>
    /// <param name="stage">The machine's own frame holds the single board.</param>
    /// <param name="mascot">Makes room for two boards, as the reels do.</param>
    /// <param name="hub">The machine.</param>
    /// <param name="game">Its main game.</param>
    internal G010_Voltaris(Node node, SlotStage stage, Node mascot, G010_GameManager hub, G010_SlotMainGame game)
        : base(node)
    {
        var theme = stage.Theme;
        (_hub, _game, _baseGame) = (hub, game, [stage.View.Node, mascot]);
        _fire = World.Art[theme.Own("moon-red")];
        _single = new MoonBoard(stage.View, theme, hub.Labels, CoinLanded);
        _twins = new Node(node, "twins").Fill();
        _ = new TwinBackdrop(_twins, stage);
        _second = new MoonBoard(TwinKit.Frame(_twins, theme, Rows, isSecond: true), theme, hub.Labels, CoinLanded);
        _first = new MoonBoard(TwinKit.Frame(_twins, theme, Rows, isSecond: false), theme, hub.Labels, CoinLanded);
        _bar = new G010_RedMoonBar(new Node(node, "red-moon-bar"), theme);
    }

    /// <summary>Further spins that were chosen.</summary>
    public int iSelectExtraNum => Info.SelectGame is { } choice ? int.Parse(choice.Items[choice.Selections[0]], CultureInfo.InvariantCulture) : 0;

    protected override G010_GameManager Hub => _hub;

    protected override G010_SlotMainGame Game => _game;

    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameVoltaris;

    protected override Exit Exit => Exit.ShowResult;

    protected override Step FirstStep => Data.nextGameType == Gs.EnumGameType.GameSelect ? Step.ShowWin : base.FirstStep;

    private AskingBoard StartDialog => _isDouble ? Panels.TNXDBStart : Panels.VoltarisStart;

    private AskingBoard CollectDialog => Panels.VoltarisCollect;

    private G010_PanelManager Panels => _hub.panelManager;

    private G010_SoundSystem Sounds => _hub.soundSystem;

    private Gs.G010ExtraInfo Info => _hub.gameData.extraInfo;

    private MoonBoard First => _isDouble ? _first : _single;

    /// <summary>The boards in play with whether they are full, the second before the first.</summary>
    private (MoonBoard Board, bool IsFull)[] Boards => _isDouble ? [(_second, Info.IsChildFull), (_first, Info.IsFull)] : [(_single, Info.IsFull)];

    private bool HasSpun => Data.currentGameType is Gs.EnumGameType.GameVoltaris or Gs.EnumGameType.GameSelect;

    private int SpinsPlayed => HasSpun ? FirstSpins + iSelectExtraNum - Info.VoltarisRemainRound : 0;

    public void SetResponseResult(Gs.APISpinResponse reply)
    {
        First.Grid.SetResults(CoinGrid.Of(reply.CurrReelScreenTable));
        if (_isDouble)
        {
            _second.Grid.SetResults(CoinGrid.Of(reply.G010ExtraInfo.ScreenChildList.CurrReelScreenTable));
        }
    }

    protected override void OnCreated() => ShowBoards(false);

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For((_hub.bIsTNXDouble ? Panels.TNXDBAct : Panels.TNXAct).Ask());
        yield return Wait.For(Panels.goVTXTransitions.Play(SetTNXStartUI));
        Sounds.Keep(BG.G010_BGM_Titanex);
        yield return Wait.For(CheckRedMoonScore());
        if (_isDouble)
        {
            yield return Wait.For(ShowDouble());
        }

        yield return Wait.For(StartDialog.Ask());
    }

    protected override void Restore()
    {
        SetTNXStartUI();
        ShowSecond();
        _bar.Show(MoonWorth);
        Unscored().ToList().ForEach(ShowWorth);
        if (Data.collectGameType != Gs.EnumCollectGameType.CollectNone)
        {
            _bar.ChangeVTXWinBarTitle(-1);
            _bar.Show(Data.decCollectGameWin);
        }
    }

    protected override IStopTiming MakeLanding() =>
        new ChosenLanding(LandingOf(_single), new JointLanding(LandingOf(_first), LandingOf(_second)), () => _isDouble);

    protected override void SpinOffered() => Sounds.Keep(BG.G010_BGM_Titanex);

    protected override void SpinBegins() => ShowSpins(SpinsPlayed + 1);

    protected override IEnumerator<Wait> ShowResult()
    {
        yield return Wait.For(ScoreRedMoons());
        yield return Seconds(1);
        var full = Array.FindAll(Boards, one => one.IsFull);
        if (full.Length > 0)
        {
            Play(SlotCommonAudioSource.SE_Slot_Alarm);
            Sounds.Play(SE.G010_SE_TitanexBonus);
            Array.ForEach(full, one => one.Board.ShowAllWin2x(true));
            yield return Seconds(3.5f);
        }
    }

    /// <summary>A respin has no win between its spins, but the choice of further ones may come here.</summary>
    protected override IEnumerator<Wait> ShowWin()
    {
        if (Data.nextGameType == Gs.EnumGameType.GameSelect)
        {
            yield return Wait.For(Panels.SelectNumber.Play());
            ShowSpins(FirstSpins);
        }
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(CollectDialog.Collect(Data.decCollectGameWin));
        yield return Wait.For(Panels.goVTXTransitions.Play(SetTNXFinishUI));
    }

    private GridStopTiming LandingOf(MoonBoard board) => LandingOf(board.Grid.Manager);

    private void ShowSpins(int played)
    {
        Bar.SetFreePanelOpen(played, FirstSpins + iSelectExtraNum, _hub.RoundBet);
        Bar.NameCount("slot_respins");
    }

    private void SetTNXStartUI()
    {
        _isDouble = _hub.bIsTNXDouble;
        _hub.winSymbolAniSystem.WinSymbolInit();
        _hub.ChangeBGUI(Look.Respin);
        _hub.FreezeJackpots();
        _bar.Init(_isDouble);
        ShowBoards(true);
        ShowSpins(SpinsPlayed);
        First.Grid.SetTape(Data.nextReelTapeTable);
        First.Grid.Show(CoinGrid.Of(Data.currentScreenTable, HasSpun ? 0 : HiddenRows));
        _second.Frame.Node.Visible = false;
    }

    private void ShowSecond()
    {
        if (_isDouble)
        {
            _second.Frame.Node.Visible = true;
            _second.Grid.SetTape(Data.nextReelTapeTable);
            _second.Grid.Show(CoinGrid.Of(Info.ScreenChildList.CurrReelScreenTable));
        }
    }

    private void SetTNXFinishUI()
    {
        ShowBoards(false);
        _hub.RestartJackpots(_jackpotsWon);
        _hub.ChangeBGUI(_hub.bInFreeGame ? Look.Free : Look.Base);
        if (_hub.bInFreeGame)
        {
            Bar.SetFreeGameTimes(_hub.Rounds.CurrRound, _hub.Rounds.MaxRound);
        }
        else
        {
            Bar.SetFreePanelClose();
        }
    }

    private void ShowBoards(bool isSeen)
    {
        _bar.Node.Active = isSeen;
        _single.Grid.Node.Active = isSeen && !_isDouble;
        _twins.Active = isSeen && _isDouble;
        _single.Frame.Reels[0].Parent!.Visible = !isSeen;
        Array.ForEach(_baseGame, part => part.Visible = !_twins.Active);
    }

    private void CoinLanded(GridCoin coin)
    {
        bool isPlain = coin.Symbol is BlueCoin or RedCoin;
        _hub.Landing.Special(Sounds.Entry(isPlain ? SE.G010_SE_C2Stop : SE.G010_SE_S1Stop), isPlain ? 1 : 2);
        Delay(BurstAfter, () => Sounds.Play(isPlain || coin.Symbol == RedMoon ? SE.G010_SE_C2Burst : SE.G010_SE_JPBurst));
    }
}
