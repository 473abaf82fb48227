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

    /// <summary>The fire of each tower that has won, and the games that it gives.</summary>
    private readonly List<(SymbolFigure Fire, Label Games)> _listScatterAni = [];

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
        }
    }

    public override void ShowWinLoop()
    {
        base.ShowWinLoop();
        var points = showWinFace?.Points ?? [];
        for (int reel = 0; reel < Columns; reel++)
        {
            foreach (var (top, rows) in TotemsOn(reel))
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
        foreach (var (i, (reel, top, rows)) in WonTowers().Index())
        {
            var middle = _cells[reel, Math.Clamp(top + rows / 2, 0, Rows - 1)];
            if (i == _listScatterAni.Count)
            {
                var games = new Label(new Node(middle, "games") { Active = false }, new TextLook(76, Face.Gold, 13));
                _listScatterAni.Add((new SymbolFigure(new Node(middle, "tower")), games));
            }

            var (fire, label) = _listScatterAni[i];
            fire.Node.MoveTo(middle);
            label.Node.MoveTo(middle);
            fire.Node.Scale = new(1, tower.Height / (tower.Width * drawn.Height / drawn.Width));
            fire.Take(tower, _burning);
            fire.Play(SymbolMotions.Win);
        }
    }

    /// <summary>The fires go down; the towers stand.</summary>
    public void StopAllScatterAni() => _listScatterAni.ForEach(tower => tower.Fire.Hide());

    /// <summary>The free games spring out of the tower that gives them.</summary>
    /// <param name="tower">Its place among <see cref="WonTowers"/>.</param>
    internal void ShowGames(int tower, int games)
    {
        var label = _listScatterAni[tower].Games;
        label.Text = FormattableString.Invariant($"+{games}");
        label.Node.PopIn();
    }

    /// <summary>The towers that have won free games, reel by reel from the top. A server may name each by any of its rows, or by all.</summary>
    internal IEnumerable<(int Reel, int Top, int Rows)> WonTowers() => (showWinFace?.Points ?? []).Select(TowerOn).Distinct().Order();

    /// <summary>Where totems stand on one another.</summary>
    internal IEnumerable<(int Top, int Rows)> TotemsOn(int reel) =>
        CellRuns.Of(Rows, row => CheckHalvexId(_hub.FaceAt(reel, row).m_iReelFaceSymbol));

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
        StopAllScatterAni();
        _listScatterAni.ForEach(tower => tower.Games.Node.Active = false);

        for (int reel = 0; reel < Columns; reel++)
        {
            for (int row = 0; row < Rows; row++)
            {
                _poles[reel, row].Hide();
                _view.Faces[reel][FacesAbove + row].Content.Visible = true;
            }
        }
    }

    private (int Reel, int Top, int Rows) TowerOn(Gs.SymbolPoint cell)
    {
        int foot = Enumerable.Range(cell.Y, TowerRows).FirstOrDefault(row => _hub.IsFootOfTower(cell.X, row), -1);
        return foot < 0 ? (cell.X, cell.Y, 1) : (cell.X, foot - TowerRows + 1, TowerRows);
    }
}
