namespace Kavora.Games.G008;

/// <summary>What happens on the visible cells, also on those of the free games: wins, landing symbols and the scatters' show.</summary>
public sealed class G008_WinSymbolSystem : SlotWinSymbols
{
    private const float StepTime = 1;
    private const int LastColumn = 4;
    private const int MiddleColumn = 2;

    /// <summary>A special symbol has landed since the last reset.</summary>
    public bool isSpecialPlay;

    private readonly G008_GameManager _hub;
    private readonly ReelsView _view;
    private readonly JoinedReels _free;
    private readonly WinCell[][] _freeWins;
    private readonly Dictionary<Text_ReelFace, SymbolFigure> _figures = [];

    internal G008_WinSymbolSystem(Node node, ReelsView view, JoinedReels free, G008_GameManager hub)
        : base(node, view, hub, StepTime)
    {
        (_hub, _view, _free) = (hub, view, free);
        _freeWins = [.. Enumerable.Range(0, free.Manager.Count).Select(free.AddWins)];
        var layer = view.NewLayer("symbols");
        for (int reel = 0; reel < hub.reelMgr.Count; reel++)
        {
            AddFigures(layer, BaseFaces(reel), view.Faces[reel], reel, 0);
        }

        AddFigures(layer, free.Visible(0), free.Faces[0], 0, 0);
        AddFigures(layer, free.Visible(JoinedReels.Large), free.Faces[JoinedReels.Large], MiddleColumn, 1);
        AddFigures(layer, free.Visible(2), free.Faces[2], LastColumn, 0);
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        isSpecialPlay = false;
        StopFigures();
    }

    public override void ShowWinSymbol()
    {
        StopFigures();
        base.ShowWinSymbol();
    }

    public void WinSymbolInitFree() => WinSymbolInit();

    public void ShowWinSymbolFree() => ShowWinSymbol();

    public void ShowWinLoopFree() => ShowWinLoop();

    public void SpecialAppearAnima(int reel) => Land(BaseFaces(reel));

    public void SpecialAppearAnimaFree(int reel) => Land(_free.Visible(reel));

    /// <summary>The scatters that won the free games come forward, then dance.</summary>
    public void ScatterEnterShow() => PlayWinners(SymbolMotions.Land);

    public void ScatterLoop() => PlayWinners(SymbolMotions.Win);

    /// <summary>The same with the large one that has won further free games.</summary>
    public void ScatterExtraShow(bool appear) => Play(_free.LargeFace, appear ? SymbolMotions.Land : SymbolMotions.Win);

    public void ScatterExtraLoop() => Play(_free.LargeFace, SymbolMotions.Win);

    internal IEnumerable<Text_ReelFace> BaseFaces(int reel) =>
        _hub.reelMgr.m_vecReel[reel].m_vecReelFace.Skip(G008_SlotMainGame.FirstVisibleFace).Take(G008_SlotMainGame.VisibleRows);

    protected override WinCell? CellOf(Gs.SymbolPoint point) => !_hub.IsInFreeGame ? base.CellOf(point) : point.X switch
    {
        0 => _freeWins[0][point.Y],
        LastColumn => _freeWins[2][point.Y],
        _ => _freeWins[JoinedReels.Large][0],
    };

    protected override void HideAll()
    {
        base.HideAll();
        foreach (var cell in _freeWins.SelectMany(reel => reel))
        {
            cell.Hide();
        }
    }

    private void AddFigures(Node layer, IEnumerable<Text_ReelFace> faces, FaceView[] views, int column, int firstRow)
    {
        foreach (var (row, face) in faces.Index())
        {
            var cell = _view.OnCell(layer, column, firstRow + row);
            _figures[face] = new SymbolFigure(new Node(cell, "figure"), views[G008_SlotMainGame.FirstVisibleFace + row].Content);
        }
    }

    private void Land(IEnumerable<Text_ReelFace> faces)
    {
        foreach (var face in faces.Where(face => G008_SlotMainGame.IsSpecial(face.m_iReelFaceSymbol)))
        {
            Play(face, SymbolMotions.Land);
            isSpecialPlay = true;
        }
    }

    private void PlayWinners(string motion)
    {
        foreach (var point in showWinFace?.Points ?? [])
        {
            Play(TextFaceAt(point.X, point.Y), motion);
        }
    }

    private void Play(Text_ReelFace face, string motion)
    {
        var picture = face.m_spSymbol.Picture;
        var figure = _figures[face];
        figure.Take(picture, _view.Symbols.MotionsOf(picture), face.m_txtShowString is { Enabled: true } text ? text.Text : "");
        if (motion == SymbolMotions.Land)
        {
            figure.PlayOnce(motion);
        }
        else
        {
            figure.Play(motion);
        }
    }

    private void StopFigures()
    {
        foreach (var figure in _figures.Values)
        {
            figure.Hide();
        }
    }
}
