using System.Numerics;

namespace Kavora.Client;

/// <summary>A board of any size whose cells turn one by one, and on which coins stay. Cells count column by column from the top.</summary>
public abstract class LockingGrid<TGrid>
    where TGrid : IReelGrid
{
    private const int Seen = 1;

    private readonly Func<int, bool> _isCoin;
    private readonly ReelBase[] _cells;
    private readonly int _rows;
    private readonly ReelsView _view;
    private readonly CellsView _cellsView;

    /// <param name="view">The frame in which it lies.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="reels">Puts reels on the cells. Each of them has to pass the symbols that it takes to <see cref="Dress"/>.</param>
    /// <param name="fillers">The symbols that may stand on empty cells.</param>
    /// <param name="isCoin">The symbols that stay.</param>
    protected LockingGrid(ReelsView view, SlotTheme theme, Func<CellsView, TGrid> reels, Range fillers, Func<int, bool> isCoin)
    {
        (_isCoin, _rows) = (isCoin, view.WinFrames[0].Length);
        var cells = CellKit.Cells(view, theme);
        (_view, _cellsView, Node) = (view, cells, cells.Node);
        Manager = reels(cells);
        Manager.Fillers = fillers;
        _cells = [.. Manager.Cells()];
        _ = new EmptyCells(
            new Node(Node, "empty").Fill(),
            theme,
            view.WinFrames.Length,
            _rows,
            view.CellAt,
            (column, row) => At(column, row).IsLocked);
        var layer = new Node(Node, "coins").Fill();
        Coins = [.. _cells.Select((_, cell) => new GridCoin(view.OnCell(layer, cell / _rows, cell % _rows, "coin"), view.Symbols))];

        // Coins that touch cannot share draw commands, so neighbours are not drawn after one another.
        foreach (var (order, (_, coin)) in Coins.Index().OrderBy(coin => (coin.Index % _rows % 2, coin.Index / _rows % 2)).Index())
        {
            coin.Node.SiblingIndex = order;
        }

        foreach (var cell in _cells)
        {
            (cell.m_actWaitStopOver, cell.m_actStopOver) = (Reach, Rest);
        }
    }

    public Node Node { get; }

    public TGrid Manager { get; }

    public IReadOnlyList<GridCoin> Coins { get; }

    /// <summary>This symbol has reached the place of an open cell, which still swings. For machines whose cells sound then; others land in silence.</summary>
    public Action<int>? Reached { get; set; }

    /// <summary>A new coin has come to rest. Sounds of both go to <see cref="ISlotGameManager.LandingSound"/>.</summary>
    public Action<GridCoin>? Landed { get; set; }

    /// <summary>The coins that are there, row by row.</summary>
    public IEnumerable<GridCoin> LockedByRows => Coins.Index().OrderBy(cell => cell.Index % _rows).Select(cell => cell.Item).Where(coin => coin.IsLocked);

    /// <summary>Reads a table with a screen for each column, and so many hidden rows above. The base game's scatter has no place on the board.</summary>
    public static CellSource Of(Gs.ReelScreenTable? table, int hidden = 0) =>
        (column, row) => table.Cells(hidden)(column, row) is { Id: > 0 } symbol ? symbol : CellScreens.Nothing;

    public GridCoin At(int column, int row) => Coins[column * _rows + row];

    /// <summary>Gives all cells the first tape.</summary>
    public void SetTape(Gs.ReelTapeTable? tapes) => Manager.SetTape(tapes);

    /// <summary>Shows a whole board at once.</summary>
    public void Show(CellSource board)
    {
        Manager.Show(board);
        for (int cell = 0; cell < _cells.Length; cell++)
        {
            Coins[cell].Clear();
            _cells[cell].ShowFaces(true);
            Lock(cell, lands: false);
        }
    }

    /// <summary>Takes a coin off its cell, which turns again.</summary>
    public void Release(GridCoin coin)
    {
        int cell = Coins.Index().First(one => one.Item == coin).Index;
        _cells[cell].SetReelFaceInit(Manager.Strip(CellScreens.Nothing));
        coin.Clear();
        _cells[cell].ShowFaces(true);
    }

    /// <summary>Lets symbols and coins keep their proportions in the upright form, on a board that is stretched as a whole.</summary>
    /// <param name="board">How far it is stretched.</param>
    /// <param name="symbol">How large the symbols of empty cells are.</param>
    /// <param name="coin">How large the coins are that stay.</param>
    public void Unstretch(Vector2 board, float symbol, float coin)
    {
        var scale = new Vector2(_view.SymbolScale) / board;
        var strip = new Vector2(1, _view.Upright.CellHeight / _view.Wide.CellHeight);
        foreach (var column in _cellsView.Faces)
        {
            foreach (var face in column.SelectMany(static cell => cell))
            {
                face.Content.Scale = scale * symbol / strip;
            }
        }

        foreach (var one in Coins)
        {
            one.Node.Scale = scale * coin;
        }
    }

    public void SetResults(CellSource board) => Manager.SetResults(board);

    protected void Dress(ReelFace face, Gs.ReelSymbol symbol, int place)
    {
        face.m_spSymbol.Color = _isCoin(symbol.Id) ? Color.White : EmptyCells.Symbol;
        if (face is Text_ReelFace { m_txtShowString: { } text })
        {
            text.Color = face.m_spSymbol.Color;
        }
    }

    protected virtual void Reach(int cell)
    {
        if (!Coins[cell].IsLocked)
        {
            Reached?.Invoke(_cells[cell].Faces[Seen].m_iReelFaceSymbol);
        }
    }

    /// <summary>A cell has come to rest.</summary>
    protected virtual void Rest(int cell)
    {
        if (!Coins[cell].IsLocked && Lock(cell, lands: true))
        {
            Coins[cell].Land();
            Landed?.Invoke(Coins[cell]);
        }
    }

    /// <summary>What a coin bears from now on.</summary>
    protected virtual string TextOf(ReelFace face, bool lands) => (face as Text_ReelFace)?.m_txtShowString!.Text ?? "";

    private bool Lock(int cell, bool lands)
    {
        var face = _cells[cell].Faces[Seen];
        if (!_isCoin(face.m_iReelFaceSymbol))
        {
            return false;
        }

        Coins[cell].Lock(face.m_iReelFaceSymbol, CoinLabels.WorthOf(face.sExtraInfo), TextOf(face, lands));
        _cells[cell].ShowFaces(false);
        return true;
    }
}
