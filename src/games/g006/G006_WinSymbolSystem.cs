using static Kavora.Games.G006.G006_GameManager;

namespace Kavora.Games.G006;

/// <summary>Wins on the reels. Totems that stand on one another win as one figure; towers burn when they have won free games.</summary>
public sealed class G006_WinSymbolSystem : SlotWinSymbols
{
    private const float StepTime = 2;

    private readonly G006_GameManager _hub;
    private readonly ReelsView _view;
    private readonly TotemPole[,] _poles = new TotemPole[Columns, Rows];
    private readonly Node[,] _cells = new Node[Columns, Rows];
    private readonly SymbolFigure[] _listScatterAni = new SymbolFigure[Columns];
    private readonly Label[] _games = new Label[Columns];
    private readonly ClipSet _burning = new("tower", new Clip(
        SymbolMotions.Win,
        .8f,
        true,
        new Track("fire", Moves.ScaleY, (0, 1), (.2f, 1.3f), (.4f, .95f), (.6f, 1.2f), (.8f, 1)),
        new Track("fire", Moves.Angle, (0, 0), (.2f, 6), (.6f, -6), (.8f, 0)),
        new Track("", Moves.Scale, (0, 1), (.4f, 1.07f), (.8f, 1))));

    public G006_WinSymbolSystem(Node node, ReelsView view, G006_GameManager hub)
        : base(node, view, hub, StepTime)
    {
        (_hub, _view) = (hub, view);
        var layer = view.NewLayer("tall-symbols");
        for (int reel = 0; reel < Columns; reel++)
        {
            for (int row = 0; row < Rows; row++)
            {
                _cells[reel, row] = view.OnCell(layer, reel, row);
                _poles[reel, row] = new TotemPole(_cells[reel, row], hub.spriteStore, Rows - row);
            }

            _listScatterAni[reel] = new SymbolFigure(new Node(_cells[reel, 0], "tower"));
            _games[reel] = new Label(new Node(_cells[reel, 0], "games") { Active = false }, new TextLook(76, Face.Gold, 13));
        }
    }

    public override void ShowWinLoop()
    {
        base.ShowWinLoop();
        var points = showWinFace?.Points ?? [];
        for (int reel = 0; reel < Columns; reel++)
        {
            foreach (var (top, rows) in CellRuns.Of(Rows, row => CheckHalvexId(_hub.FaceAt(reel, row).m_iReelFaceSymbol)))
            {
                if (points.Any(point => point.X == reel && point.Y >= top && point.Y < top + rows))
                {
                    Merge(reel, top, rows).Node.Pulse(1.06f, 1);
                }
            }
        }
    }

    public void ShowScatterWinAni()
    {
        _view.Shade.Node.Active = _view.Lights.Fast = true;
        var tower = _hub.spriteStore.Tower;
        var drawn = World.Art[tower.Name];
        foreach (var point in showWinFace?.Points ?? [])
        {
            var figure = _listScatterAni[point.X];
            figure.Node.MoveTo(MiddleOf(point));
            figure.Node.Scale = new(1, tower.Height / (tower.Width * drawn.Height / drawn.Width));
            figure.Take(tower, _burning);
            figure.Play(SymbolMotions.Win);
        }
    }

    /// <summary>The free games that a tower gives spring out of it.</summary>
    internal void ShowGames(Gs.SymbolPoint tower, int games)
    {
        var label = _games[tower.X];
        label.Text = FormattableString.Invariant($"+{games}");
        label.Node.MoveTo(MiddleOf(tower));
        label.Node.PopIn();
    }

    /// <summary>The rows of a tower, which a server may name by any of them.</summary>
    internal IEnumerable<int> RowsOf(Gs.SymbolPoint tower) => CellRuns.Of(Rows, row => _hub.FaceAt(tower.X, row).m_iReelFaceSymbol == Scatter)
        .Select(run => Enumerable.Range(run.Top, run.Rows))
        .FirstOrDefault(rows => rows.Contains(tower.Y), []);

    /// <summary>One figure takes the place of so many totems.</summary>
    internal TotemPole Merge(int reel, int top, int rows)
    {
        var pole = _poles[reel, top];
        pole.Show(listHalvexId.IndexOf(_hub.FaceAt(reel, top).m_iReelFaceSymbol), rows);
        for (int row = top; row < top + rows; row++)
        {
            _view.Faces[reel][FacesAbove + row].Content.Visible = false;
        }

        return pole;
    }

    protected override bool IsAlive(Gs.SymbolPoint cell) => !CheckHalvexId(_hub.FaceAt(cell.X, cell.Y).m_iReelFaceSymbol);

    protected override void HideAll()
    {
        base.HideAll();
        for (int reel = 0; reel < Columns; reel++)
        {
            _listScatterAni[reel].Hide();
            _games[reel].Node.Active = false;
            for (int row = 0; row < Rows; row++)
            {
                _poles[reel, row].Hide();
                _view.Faces[reel][FacesAbove + row].Content.Visible = true;
            }
        }
    }

    private Node MiddleOf(Gs.SymbolPoint tower) => _cells[tower.X, RowsOf(tower).ElementAtOrDefault(TowerRows / 2)];
}
