using Sound = Kavora.Games.G030.G030_SoundSystem.Sound;

namespace Kavora.Games.G030;

/// <summary>What comes over the bars: boards, passages, flying pots and the sign of further games. It changes the scene behind them as well.</summary>
public sealed class G030_PanelManager : AskingBoards
{
    internal const float PotFlies = .33f;

    private const float PassageTime = 2.15f;
    private const float Covered = .95f;

    private readonly G030_GameManager _hub;
    private readonly SlotStage _stage;
    private readonly Node _side;
    private readonly Dictionary<FreeKind, (FeatureBoard Start, FeatureBoard Total, OneShot Passage)> _free = [];
    private readonly FeatureBoard _jackpot;
    private readonly NumberAnimation_UGUI _jackpotWin;
    private readonly Flights _pots;
    private readonly MoreGamesSign _spinPlus;

    /// <param name="side">What stands round the reels of the base game.</param>
    internal G030_PanelManager(SlotStage stage, G030_GameManager hub, Node side)
        : base(stage.Screen, stage.Theme, hub)
    {
        (_hub, _stage, _side) = (hub, stage, side);
        var theme = stage.Theme;
        _pots = new Flights(new Node(Node, "pots"), theme.Own("golden-pot"), 80);
        _spinPlus = new MoreGamesSign(Node, theme.Own("spin-plus"));
        foreach (var kind in FreeKind.All)
        {
            _free[kind] = (
                Add(kind.Sky, "frog-figure", kind.Title, "slot_free_won", "slot_start"),
                AddTotal(kind.Sky + "-total", "frog-figure", "slot_in_free_games"),
                PassageKit.Passage(Node, theme, kind.Sky, kind.IsPlain ? "golden-pot" : "frog", PassageTime));
        }

        _jackpot = AddTotal("jackpot", "machine-grand", "", "slot_jackpot");
        _jackpotWin = _jackpot.Number.Node.Get<NumberAnimation_UGUI>()!;
    }

    /// <summary>The jackpot is paid with the other machines' wins, so the press asks for nothing.</summary>
    public IEnumerator<Wait> ShowJpCollect(int JpType, decimal decWin)
    {
        _jackpot.Figure.Picture = _stage.View.Symbols.Pictures[PondSymbols.FirstClassic + JpType];
        _jackpot.Caption.Text = Wording.Of("slot_named_jackpot", PondSymbols.WordOn(PondSymbols.FirstClassic + JpType));
        _jackpotWin.SetNumber(0, decWin, fWinRollingTime, true, null, false);
        _hub.soundSystemCommon_Slot.Play(JackpotNames.Voices[JpType + 1]);
        return Ask(_jackpot, Entry(Sound.G030_033_SE_ClassicWin), () => _jackpotWin.SetNumberImmediately(decWin, false));
    }

    public void ResetBaseViewForFree() => Show("sky", true);

    internal void ChangeFreeView(FreeKind kind) => Show(kind.Sky, false);

    internal IEnumerator<Wait> ShowFreeStart(FreeKind kind)
    {
        _free[kind].Start.Number.Set(_hub.Rounds.MaxRound);
        return Ask(_free[kind].Start, Entry(kind.Intro));
    }

    internal IEnumerator<Wait> ShowFreeCollect(FreeKind kind) => Collect(_free[kind].Total, Entry(kind.Result), _hub.Data.decTotalWinNum);

    internal IEnumerator<Wait> ShowFreeTrans(FreeKind kind, Action change)
    {
        Entry(kind.Passage).Play();
        return _free[kind].Passage.Cover(Covered, change);
    }

    internal void FlyPots(IEnumerable<Node> pots, Node goal, Action arrived)
    {
        Entry(Sound.G030_G011_SE_POTFly).Play();
        foreach (var (i, pot) in pots.Index())
        {
            _pots.Fly(pot.WorldPosition, goal.WorldPosition, PotFlies, i > 0 ? null : arrived + Entry(Sound.G030_G011_SE_FGCollectPot).Play);
        }
    }

    internal IEnumerator<Wait> ShowSpinPlus(int games)
    {
        Entry(Sound.G030_G014_SE_FGAddSpin).Play();
        yield return Wait.For(_spinPlus.Show(games, _hub.barBottomGame, Entry(Sound.G030_G011_SE_FGAddSpinFly).Play));
        Entry(Sound.G030_G011_SE_FGAddSpinBar).Play();
    }

    private void Show(string sky, bool isBase)
    {
        _stage.Sky.Picture = World.Art[_stage.Theme.Own(sky)];
        _stage.View.Node.Visible = _side.Visible = _stage.Screen.Child("jackpots")!.Visible = _stage.Screen.Child("missions")!.Visible = isBase;
    }

    private AudioSourceCtrl Entry(Sound sound) => _hub.soundSystem.Entry(sound);
}
