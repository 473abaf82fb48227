using static Kavora.Games.G018.G018_GameData;
using Sound = Kavora.Games.G018.G018_SoundSystem.Sound;

namespace Kavora.Games.G018;

/// <summary>What happens on the visible cells: wins, and symbols that turn into buffalos or into wilds that multiply.</summary>
public sealed class G018_WinSymbolSystem : SlotWinSymbols
{
    private const string Snort = "win_01";
    private const int FirstMultiplier = FactorBase + 2;
    private const int FirstVisibleFace = 2;
    private const int WheelScatters = 3;
    private const float SnortTime = .83f;
    private const float ChangeTime = .5f;
    private const float FlyTime = .8f;

    private static readonly Clip Dust = new(
        "dust",
        2 * ChangeTime,
        false,
        new Track("", Moves.Scale, (0, .2f), (.35f, 1, Ease.Out), (2 * ChangeTime, 1.3f)),
        new Track("", Moves.Angle, (0, -25), (2 * ChangeTime, 20)),
        new Track("", Moves.Alpha, (0, 0), (.2f, 1), (.6f, 1), (2 * ChangeTime, 0)));

    /// <summary>The buffalo draws back and charges at the player, then tosses its head.</summary>
    private static readonly Clip[] Charging =
    [
        new(Snort, SnortTime, false,
            new Track("", Moves.Scale, (0, 1), (.3f, .78f), (.48f, 1.4f, Ease.In), (SnortTime, 1)),
            new Track("", Moves.Y, (0, 0), (.3f, 10), (.48f, -8), (SnortTime, 0))),
        new(SymbolMotions.Win, 1, true,
            new Track("", Moves.Angle, (0, 0), (.2f, 11), (.35f, 0), (.5f, 0), (.7f, -11), (.85f, 0)),
            new Track("", Moves.Y, (0, 0), (.2f, 8, Ease.Out), (.35f, -3), (.5f, 0), (.7f, 8, Ease.Out), (.85f, -3), (1, 0))),
    ];

    /// <summary>The moves of the wilds that multiply, from two on.</summary>
    private static readonly Clip[] Multiplying = [.. Enumerable.Range(2, 9).Select(Flipping)];

    private readonly OneShot[] _listSymbolAnimate;
    private readonly EasingTimer _etWaitTime01;

    public G018_WinSymbolSystem(Node node, ReelsView view, SlotTheme theme, G018_GameManager hub)
        : base(node, view, hub, 2)
    {
        Hub = hub;
        _etWaitTime01 = new EasingTimer(new Node(node, "snort-timer"));
        theme.Teach(Buffalo, Charging);
        for (int wild = 0; wild < Multiplying.Length; wild++)
        {
            theme.Teach(FirstMultiplier + wild, Multiplying[wild]);
        }

        var layer = view.NewLayer("changes");
        _listSymbolAnimate = [.. Cells.Select(cell => AddDust(new Node(view.OnCell(layer, cell.Reel, cell.Row), "dust")))];
    }

    /// <summary>Wagon wheels and campfires of a paid spin call the wheel, also where that of the map comes first.</summary>
    public bool HaveWonWheel =>
        Hub.gameData is { currentGameType: Gs.EnumGameType.GameBase, nextGameType: Gs.EnumGameType.GameWheel }
        && Find(symbol => symbol is WagonWheel or Campfire).Count >= WheelScatters;

    private G018_GameManager Hub { get; }

    /// <summary>Buffalos open the first step with a charge, once a spin. Wagon wheels that have won the wheel dance through all steps.</summary>
    public override void ShowWinSymbol()
    {
        base.ShowWinSymbol();
        if (HaveWonWheel)
        {
            Dance(CellsOf(WagonWheel));
        }

        if (!Hub.CowPlayonce)
        {
            return;
        }

        Hub.CowPlayonce = false;
        WinCell[] herd = [.. (showWinFace?.Points ?? []).Where(cell => SymbolAt(cell.X, cell.Y) == Buffalo).Select(CellOf).OfType<WinCell>()];
        Array.ForEach(herd, cell => cell.Play(Snort));
        _etWaitTime01.After(SnortTime, () => Array.ForEach(herd, cell => cell.Play(SymbolMotions.Win)));
    }

    /// <summary>Wilds that multiply play in every step, also outside its win.</summary>
    public override void ShowWinLoop()
    {
        base.ShowWinLoop();
        foreach (var wild in Find(symbol => symbol >= FirstMultiplier))
        {
            var cell = CellOf(new() { X = wild.Reel, Y = wild.Row });
            cell?.Show();
            cell?.Play(MoveOf(SymbolAt(wild.Reel, wild.Row)));
        }
    }

    /// <summary>
    /// Turns an animal into buffalos wherever it is seen. If one whose turn came earlier still runs, that goes first, and this one has to wait.
    /// </summary>
    public IEnumerator<Wait> ChangeSymbolToBuffalo(int animal)
    {
        WinSymbolInit();
        return Change(Enumerable.Range(FirstAnimal, animal - FirstAnimal + 1).Select(kind => CellsOf(kind)).FirstOrDefault(cells => cells.Count > 0) ?? []);
    }

    /// <summary>Turns animals into buffalos in the cells that the server lists.</summary>
    public IEnumerator<Wait> ChangeSymbolToBuffalo(IEnumerable<Gs.CommonReelActionChange> changes) =>
        Change([.. changes.SelectMany(change => change.ActSymbolList).Select(cell => (cell.SymbolLoc.X, cell.SymbolLoc.Y))]);

    /// <summary>Golden buffalos fly to the board one after another, and each leaves a plain one behind.</summary>
    public IEnumerator<Wait> ShowCoinCollectS1()
    {
        foreach (var cell in CellsOf(GoldBuffalo).ToArray())
        {
            Hub.soundSystem.Play(Sound.G001_SE_ScatterCollect);
            Hub.objFreeGameBoard.AddBuffaloNumber(MiddleOf(cell), FlyTime);
            Put(cell.Reel, cell.Row, Buffalo);
            yield return FlyTime + .1f;
        }
    }

    /// <summary>Horseshoes flip over and show what they multiply by.</summary>
    public IEnumerator<Wait> ShowWild()
    {
        var wilds = Hub.gameData.Changes(before => before == Wild).SelectMany(change => change.ActSymbolList).ToList();
        wilds.ForEach(wild => Put(wild.SymbolLoc.X, wild.SymbolLoc.Y, wild.Symbol.Id, MoveOf(wild.Symbol.Id)));
        if (wilds.Count > 0)
        {
            yield return ChangeTime;
        }
    }

    protected override void HideAll()
    {
        base.HideAll();
        _etWaitTime01.Cancel();
    }

    /// <summary>A horseshoe flips over; the more it multiplies, the more it swells and the harder it rocks.</summary>
    private static Clip Flipping(int factor)
    {
        var (size, tilt) = (1.3f + .04f * factor, 4f + 2 * factor);
        return new Clip(
            FormattableString.Invariant($"win_x{factor}"),
            2 * ChangeTime,
            false,
            new Track("", Moves.ScaleX, (0, 0), (.22f, size, Ease.Out), (ChangeTime, 1)),
            new Track("", Moves.ScaleY, (0, 1), (.22f, size, Ease.Out), (ChangeTime, 1)),
            new Track("", Moves.Angle, (0, 0), (.4f, 0), (.55f, tilt), (.7f, -tilt), (.85f, tilt / 2), (2 * ChangeTime, 0)));
    }

    private static string MoveOf(int wild) => Multiplying.ElementAtOrDefault(wild - FirstMultiplier)?.Name ?? SymbolMotions.Land;

    private static OneShot AddDust(Node node)
    {
        node.Picture("g018/dust", -90, -90, 180);
        return new OneShot(node, Dust);
    }

    private IEnumerator<Wait> Change(List<(int Reel, int Row)> cells)
    {
        if (cells.Count == 0)
        {
            yield break;
        }

        WinSymbolInit();
        Hub.soundSystem.Play(Sound.G018_SE_ChangeEffect);
        cells.ForEach(cell => _listSymbolAnimate[cell.Reel * G018_SlotMainGame.VisibleRows + cell.Row].Play());
        yield return ChangeTime;
        cells.ForEach(cell => Put(cell.Reel, cell.Row, Buffalo));
        yield return ChangeTime;
    }

    private void Put(int reel, int row, int symbol, string motion = SymbolMotions.Land)
    {
        Hub.reelMgr.m_vecReel[reel].SetSingleFace(FirstVisibleFace + row, new Gs.ReelSymbol { Id = symbol });
        Figures.PlayOnce(reel, row, motion);
    }
}
