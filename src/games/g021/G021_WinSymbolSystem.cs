using System.Numerics;
using static Kavora.Games.G021.G021_GameManager;

namespace Kavora.Games.G021;

/// <summary>What happens on the visible cells of the base game: wins, also of the tall heroine, landing symbols and the shows of a feature.</summary>
public sealed class G021_WinSymbolSystem : SlotWinSymbols
{
    public const int FirstVisibleFace = 3;

    private const float StepTime = 1.7f;
    private const float FlightTime = .3f;

    private readonly G021_GameManager _hub;
    private readonly ReelsView _view;
    private readonly CellFigures _figures;
    private readonly SymbolFigure[] _tall;
    private readonly ClipSet _tallMotions;

    internal G021_WinSymbolSystem(Node node, ReelsView view, G021_GameManager hub)
        : base(node, view)
    {
        (_hub, _view, slotGameManager) = (hub, view, hub);
        AllTime = OneTime = StepTime;
        var layer = view.NewLayer("heroines");
        _ = new RectMask(layer);
        _tall = [.. view.Reels.Select((_, reel) => new SymbolFigure(new Node(view.OnCell(layer, reel, 0), "figure")))];
        _tallMotions = new ClipSet("heroine", new Clip(
            SymbolMotions.Win,
            1.6f,
            true,
            new Track("gown", Moves.ScaleX, (0, 1), (.4f, 1.04f), (1.2f, .97f), (1.6f, 1)),
            new Track("", Moves.Scale, (0, 1), (.8f, 1.03f), (1.6f, 1))));
        _figures = new CellFigures(view);
    }

    /// <summary>The heroine has something to cheer at.</summary>
    public bool IsFeast { get; private set; }

    public override void ShowWinSymbol()
    {
        _figures.Stop();
        base.ShowWinSymbol();
        IsFeast = true;
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        _figures.Stop();
        IsFeast = false;
    }

    public override void ShowWinLoop()
    {
        base.ShowWinLoop();
        foreach (var point in showWinFace?.Points ?? [])
        {
            if (!IsAlive(point) && !_tall[point.X].Node.Active)
            {
                ShowTall(point.X);
            }
        }
    }

    public void ShowFreeGlassShoesAni() => Cheer(symbol => symbol == Scatter);

    public void ShowVoltarisPumpkinAni() => Cheer(_hub.Labels.IsCoin);

    /// <summary>Every pumpkin flies to the meter, which moves when they arrive. Tells whether there are any.</summary>
    public bool ShowPumpkinCollectAni()
    {
        var cells = Find(_hub.Labels.IsCoin);
        foreach (var (index, (reel, row)) in cells.Index())
        {
            var picture = FaceAt(reel, row).m_spSymbol.Picture;
            _hub.flights.Send(picture, _figures.PlaceOf(reel, row), _hub.collectBar.Start, FlightTime, FlightTime, index == 0 ? _hub.collectBar.Advance : null);
        }

        return cells.Count > 0;
    }

    internal void Land(int reel)
    {
        int[] rows = [.. Enumerable.Range(0, Rows).Where(row => _hub.IsSpecial(FaceAt(reel, row)))];
        Array.ForEach(rows, row => _figures.PlayOnce(reel, row, SymbolMotions.Land));
        _hub.PlayLanding(Array.ConvertAll(rows, row => FaceAt(reel, row)));
    }

    protected override bool IsAlive(Gs.SymbolPoint cell)
    {
        var reel = _hub.reelMgr.m_vecReel[cell.X];
        int below = reel.longSymbolFaceNum - FirstVisibleFace - cell.Y;
        return !reel.hasLongSymbol || below is < 0 or >= Rows;
    }

    protected override void HideAll()
    {
        base.HideAll();
        Array.ForEach(_tall, static figure => figure.Hide());
    }

    private Text_ReelFace FaceAt(int reel, int row) => _hub.reelMgr.m_vecReel[reel].m_vecReelFace[FirstVisibleFace + row];

    private List<(int Reel, int Row)> Find(Func<int, bool> symbol) =>
    [
        .. from reel in Enumerable.Range(0, _hub.reelMgr.Count)
           from row in Enumerable.Range(0, Rows)
           where symbol(FaceAt(reel, row).m_iReelFaceSymbol)
           select (reel, row),
    ];

    private void Cheer(Func<int, bool> symbol)
    {
        IsFeast = true;
        Find(symbol).ForEach(cell => _figures.Play(cell.Reel, cell.Row, SymbolMotions.Win));
    }

    private void ShowTall(int reel)
    {
        var symbol = _view.Faces[reel][_hub.reelMgr.m_vecReel[reel].longSymbolFaceNum].Symbol;
        var figure = _tall[reel];
        figure.Take(symbol.Picture, _tallMotions);
        figure.Node.WorldPosition = symbol.Node.WorldPosition;
        figure.Play(SymbolMotions.Win);
    }
}
