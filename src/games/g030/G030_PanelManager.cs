using Sound = Kavora.Games.G030.G030_SoundSystem.Sound;

namespace Kavora.Games.G030;

/// <summary>What comes over the bars: boards, passages, flying pots and the sign of further games. It changes the scene behind them as well.</summary>
public sealed class G030_PanelManager : Component
{
    internal const float PotFlies = .33f;

    private const float Locked = 2.2f;

    private static readonly string[] Skies = ["backdrop", "shade-up", "back"];

    private readonly G030_GameManager _hub;
    private readonly SlotStage _stage;
    private readonly Node _side;
    private readonly Dictionary<FreeKind, (AskingBoard Start, AskingBoard Total)> _free = [];
    private readonly AskingBoard _jackpot;
    private readonly Flights _pots;
    private readonly MoreGamesSign _spinPlus;

    /// <param name="stage">The machine's screen.</param>
    /// <param name="hub">The machine.</param>
    /// <param name="side">What stands round the reels of the base game.</param>
    internal G030_PanelManager(SlotStage stage, G030_GameManager hub, Node side)
        : base(new Node(stage.Screen, "panels").Fill())
    {
        (_hub, _stage, _side) = (hub, stage, side);
        var theme = stage.Theme;
        var boards = new FeatureBoards(Node, theme, hub) { ClosesFor = .25f, GoesWithPress = true };
        _pots = new Flights(new Node(Node, "pots"), theme.Own("golden-pot"), 80) { Path = Flights.Evenly, Rests = .5f };
        _spinPlus = new MoreGamesSign(Node, theme.Own("spin-plus"));
        foreach (var kind in new[] { hub.freeGame.Playing, hub.megaFreeGame.Playing, hub.superFreeGame.Playing })
        {
            var start = BoardStyle.FreeGames("frog-figure") with { Title = kind.Title, Dress = kind.Dress, Sound = Entry(kind.Intro), LockedFor = Locked };
            var total = BoardStyle.Total("frog-figure") with
            {
                Dress = kind.Dress,
                Sound = Entry(kind.Result),
                LockedFor = Locked,
                Hold = .8f,
            };
            _free[kind] = (
                boards.Add(kind.Name, start),
                boards.Add(kind.Name + "-total", total));
        }

        _jackpot = boards.Add("jackpot", BoardStyle.Jackpot("frog-figure") with { Hold = .8f, ClosesFor = 1 });
    }

    /// <summary>The jackpot is paid with the other machines' wins, so the press asks for nothing.</summary>
    public IEnumerator<Wait> ShowJpCollect(int JpType, decimal decWin) => _jackpot.Dress(JpType + 1).AskWin(decWin);

    public void ResetBaseViewForFree()
    {
        _stage.GoHome();
        Show(true);
    }

    /// <summary>All free games share one house, under a sky of their own.</summary>
    internal void GoTo(FreeKind kind)
    {
        GoTo(SlotStage.FreeGames);
        var house = _stage.HouseOf(SlotStage.FreeGames);
        foreach (var picture in Skies.SelectMany(name => house.Piece(name)!.FindAll<Image>()))
        {
            picture.Color = kind.Sky;
        }
    }

    /// <summary>A feature's house has the screen for itself.</summary>
    internal void GoTo(string feature)
    {
        _stage.GoTo(feature);
        Show(false);
    }

    internal IEnumerator<Wait> ShowFreeStart(FreeKind kind) => _free[kind].Start.Ask(_hub.FreeCount.MaxRound);

    internal IEnumerator<Wait> ShowFreeCollect(FreeKind kind) => _free[kind].Total.Collect(_hub.Data.decTotalWinNum);

    /// <param name="arrived">Also comes where the server has counted pots that nobody sees.</param>
    internal void FlyPots(IReadOnlyCollection<Node> pots, Node goal, Action arrived)
    {
        Delay(PotFlies, arrived);
        if (pots.Count == 0)
        {
            return;
        }

        Entry(Sound.G030_G011_SE_POTFly).Play();
        foreach (var (i, pot) in pots.Index())
        {
            _pots.Fly(pot.WorldPosition, goal.WorldPosition, PotFlies, i > 0 ? null : Entry(Sound.G030_G011_SE_FGCollectPot).Play);
        }
    }

    internal IEnumerator<Wait> ShowSpinPlus(int games)
    {
        Entry(Sound.G030_G014_SE_FGAddSpin).Play();
        yield return Wait.For(_spinPlus.Show(games, _hub.barBottomGame, Entry(Sound.G030_G011_SE_FGAddSpinFly).Play));
        Entry(Sound.G030_G011_SE_FGAddSpinBar).Play();
    }

    private void Show(bool isBase) => _stage.View.Node.Visible = _side.Visible = _stage.Screen.Child("jackpots")!.Visible = isBase;

    private AudioSourceCtrl Entry(Sound sound) => _hub.soundSystem.Entry(sound);
}
