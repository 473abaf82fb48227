namespace Kavora.Client;

/// <summary>
/// Lets single symbols of the reels move in their cells. One that has landed stays alive, and grows restless while a reel is held back
/// for a further one of its kind. A figure goes by itself when the face below it moves, hides or changes.
/// </summary>
public sealed class CellFigures : Component
{
    private readonly ReelsView _view;
    private readonly Cell[] _cells;
    private readonly int _rows;

    /// <summary>The layer for lights behind all figures, so that none shines on its neighbour.</summary>
    private readonly Node _lights;
    private readonly HeldBreath _breath;

    public CellFigures(ReelsView view)
        : base(view.NewLayer("figures"))
    {
        (_view, _rows) = (view, view.WinFrames[0].Length);
        _lights = new Node(Node, "lights").Fill();
        _breath = new HeldBreath(view.NewLayer("held-breath"), view);
        _breath.Node.SiblingIndex = view.Shade.Node.SiblingIndex;
        _cells =
        [
            .. from reel in Enumerable.Range(0, view.WinFrames.Length)
               from row in Enumerable.Range(0, _rows)
               let face = view.FaceAt(reel, row)
               select new Cell(face, new SymbolFigure(new Node(view.OnCell(Node, reel, row), "figure"), face.Content)),
        ];
    }

    /// <summary>Which symbols the reels are held back for; without it, those that have one of their kind beside them.</summary>
    public Func<Picture, bool>? Awaits { get; set; }

    /// <summary>Something that stands over the reels, and is no symbol of theirs, waits for one of its kind.</summary>
    public Func<bool> OthersWait { get; set; } = static () => false;

    /// <summary>A symbol that has landed still hops.</summary>
    public bool IsLanding => Array.Exists(_cells, static cell => cell.Figure.Node.Active && cell.Figure.Animator.IsState(SymbolMotions.Land));

    /// <summary>The middle of a visible cell.</summary>
    public Node CellAt(int reel, int row) => _cells[reel * _rows + row].Figure.Node.Parent!;

    public void Play(int reel, int row, string motion) => Take(reel, row).Play(motion);

    /// <summary>Plays a motion of a symbol, which idles when that is over.</summary>
    public void PlayOnce(int reel, int row, string motion) => Take(reel, row).PlayAndIdle(motion);

    /// <summary>Lets a symbol dance before turning beams.</summary>
    public void Cheer(int reel, int row)
    {
        Play(reel, row, SymbolMotions.Win);
        var cell = _cells[reel * _rows + row];
        cell.Shine ??= EffectKit.WinShine(_view.OnCell(_lights, reel, row), 0, 0, 2.4f * _view.Wide.CellHeight);
        cell.Shine.Active = true;
    }

    /// <param name="except">Cells whose symbol goes on idling.</param>
    public void Stop(Func<int, int, bool>? except = null)
    {
        for (int i = 0; i < _cells.Length; i++)
        {
            if (except?.Invoke(i / _rows, i % _rows) != true)
            {
                _cells[i].Shine?.Active = false;
                _cells[i].Figure.Hide();
            }
        }
    }

    protected override void OnLate()
    {
        bool isTense = Array.Exists(_view.FocusFrames, static frame => frame.Active);
        _breath.Follow(isTense && LookWhoWaits());
        for (int i = 0; i < _cells.Length; i++)
        {
            var cell = _cells[i];
            cell.Figure.StepBack(_breath.IsOver(i / _rows) && !cell.IsAwaited);
            if (!cell.Figure.IsIdle)
            {
                cell.Rest = cell.Face.Node.LocalPosition.Y;
            }
            else if (cell.IsTrue)
            {
                cell.Figure.KeepIdling(isTense && cell.IsAwaited);
            }
            else
            {
                cell.Figure.Hide();
            }
        }
    }

    private bool LookWhoWaits()
    {
        bool isAnyone = OthersWait();
        foreach (var cell in _cells)
        {
            cell.IsAwaited = cell.Figure.Node.Active && (cell.Picture is { } picture && Awaits is { } awaits ? awaits(picture) : HasKin(cell));
            isAnyone |= cell.IsAwaited;
        }

        return isAnyone;
    }

    private bool HasKin(Cell cell)
    {
        foreach (var other in _cells)
        {
            if (!ReferenceEquals(other, cell) && other.Figure.Node.Active && ReferenceEquals(other.Picture, cell.Picture))
            {
                return true;
            }
        }

        return false;
    }

    private SymbolFigure Take(int reel, int row)
    {
        var cell = _cells[reel * _rows + row];
        (cell.Picture, cell.Text) = (cell.Face.Symbol.Picture, cell.Face.Written);
        cell.Figure.Take(cell.Picture, _view.Symbols.MotionsOf(cell.Picture), cell.Text);
        cell.Figure.WriteLike(cell.Face.Value);
        return cell.Figure;
    }

    private sealed class Cell(FaceView face, SymbolFigure figure)
    {
        public FaceView Face => face;

        public SymbolFigure Figure => figure;

        public Node? Shine { get; set; }

        public Picture? Picture { get; set; }

        public string Text { get; set; } = "";

        public float Rest { get; set; }

        /// <summary>A reel is or was held back for a further one of its kind.</summary>
        public bool IsAwaited { get; set; }

        /// <summary>The figure still shows what the face would.</summary>
        public bool IsTrue => face.Node.Active && face.Symbol.Enabled && face.Symbol.Color == Color.White
            && ReferenceEquals(face.Symbol.Picture, Picture) && face.Written == Text && Math.Abs(face.Node.LocalPosition.Y - Rest) < .05f;
    }
}
