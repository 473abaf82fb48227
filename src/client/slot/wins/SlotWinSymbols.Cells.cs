using System.Numerics;

namespace Kavora.Client;

/// <summary>What stands in the visible cells, and what single symbols do there.</summary>
public partial class SlotWinSymbols
{
    /// <summary>The visible cells, reel by reel from the top.</summary>
    public IReadOnlyList<(int Reel, int Row)> Cells { get; protected set; }

    public CellFigures Figures { get; }

    /// <summary>The machine's figure has something to cheer at.</summary>
    public bool IsCelebrating { get; private set; }

    public int WindowRows => _view.WinFrames[0].Length;

    public ReelFace FaceAt(int reel, int row) => _view.FaceAt(reel, row).Node.Get<ReelFace>()!;

    /// <summary>The cell is framed as one that has won.</summary>
    public bool IsLit(int reel, int row) => _view.WinFrames[reel][row].IsShown;

    /// <summary>The face that stands in a cell of reels that write on their symbols.</summary>
    public Text_ReelFace TextFaceAt(int reel, int row) => (Text_ReelFace)FaceAt(reel, row);

    public int SymbolAt(int reel, int row) => FaceAt(reel, row).m_iReelFaceSymbol;

    /// <summary>The cells that show such a symbol, or those of one reel.</summary>
    public List<(int Reel, int Row)> Find(Func<int, bool> symbol, int? reel = null) =>
        [.. Cells.Where(cell => cell.Reel == (reel ?? cell.Reel) && symbol(SymbolAt(cell.Reel, cell.Row)))];

    public List<(int Reel, int Row)> CellsOf(params int[] symbols) => Find(symbols.Contains);

    /// <summary>The faces that show such a symbol, each with its place among <see cref="Cells"/>.</summary>
    public List<(Text_ReelFace Face, int Place)> FacesOf(Func<int, bool> symbol) =>
        Find(symbol).ConvertAll(cell => (TextFaceAt(cell.Reel, cell.Row), cell.Reel * WindowRows + cell.Row));

    /// <summary>Whether one of these symbols is seen on a run of reels.</summary>
    public bool Shows((int First, int Last) reels, params int[] symbols) =>
        CellsOf(symbols).Exists(cell => cell.Reel >= reels.First && cell.Reel <= reels.Last);

    /// <summary>The symbols of a reel's result that will stand in the window.</summary>
    public IEnumerable<Gs.ReelSymbol> Visible(Gs.ReelScreen result) => result.Symbols.Skip((result.Symbols.Count - WindowRows) / 2).Take(WindowRows);

    /// <summary>The middle of a cell, in the world.</summary>
    public Vector2 MiddleOf(int reel, int row) => Figures.CellAt(reel, row).WorldPosition;

    public Vector2 MiddleOf((int Reel, int Row) cell) => MiddleOf(cell.Reel, cell.Row);

    /// <summary>Lets a landed symbol give way a little, and live on in its cell until the wins are shown or cleared.</summary>
    public void Land(int reel, int row) => Figures.PlayOnce(reel, row, SymbolMotions.Land);

    public void Land(List<(int Reel, int Row)> cells) => cells.ForEach(cell => Land(cell.Reel, cell.Row));

    /// <summary>Lets such symbols of a reel land; the answer is those that are there.</summary>
    public virtual List<int> Land(int reel, Func<int, bool> symbol)
    {
        var cells = Find(symbol, reel);
        Land(cells);
        return cells.ConvertAll(cell => SymbolAt(reel, cell.Row));
    }

    public void ShowStopSymbols(int reel, params int[] symbols) => Land(reel, symbols.Contains);

    /// <summary>
    /// Chooses the sound of a landing: that of a scatter if one is among the symbols, then that of any other; without any the reel only
    /// stops.
    /// </summary>
    public void PlayLanding(IReadOnlyCollection<int> landed, AudioSourceCtrl scatter, AudioSourceCtrl other)
    {
        if (landed.Count == 0)
        {
            slotGameManager.LandingSound.Plain();
            return;
        }

        bool hasScatter = landed.Contains(0);
        slotGameManager.LandingSound.Special(hasScatter ? scatter : other, hasScatter ? 2 : 1);
    }

    /// <summary>Lets a symbol dance until the wins are shown or cleared.</summary>
    public void Dance(int reel, int row) => Figures.Play(reel, row, SymbolMotions.Win);

    public void Dance(List<(int Reel, int Row)> cells) => cells.ForEach(cell => Dance(cell.Reel, cell.Row));

    public void Dance(Gs.WinScreenTable? cells) => Dance([.. (cells?.Points ?? []).Select(cell => (cell.X, cell.Y))]);

    /// <summary>Lets the symbols that have won a feature dance out of the darkened reels, and the machine's figure with them.</summary>
    public virtual void Cheer(Func<int, bool> symbol) => Cheer(Find(symbol));

    /// <param name="named">The cells of which this is true; without them it is true of all.</param>
    public void Cheer(Gs.WinScreenTable? named, Func<int, bool> symbol) =>
        Cheer(Find(symbol).FindAll(cell => named is null || named.Points.Any(point => point.X == cell.Reel && point.Y == cell.Row)));

    public void Cheer(Gs.WinScreenTable? cells) => Cheer([.. (cells?.Points ?? []).Select(cell => (cell.X, cell.Y))]);

    public void Cheer(List<(int Reel, int Row)> cells)
    {
        Darken();
        cells.ForEach(cell => Figures.Cheer(cell.Reel, cell.Row));
    }

    /// <summary>Darkens the reels for symbols that cheer in a way of their own.</summary>
    public void Darken() => IsCelebrating = _view.Lights.Fast = _view.Shade.Node.Active = true;

    /// <summary>Lights the reels again: what the symbols have cheered at begins.</summary>
    public virtual void Brighten() => _view.Shade.Node.Active = false;

    /// <summary>Lets these symbols send something off; the answer is what they look like and where they stand.</summary>
    public List<(Picture Picture, Node Cell, string Value)> Fire(Func<int, bool> symbol)
    {
        var cells = Find(symbol);
        cells.ForEach(cell => Figures.PlayOnce(cell.Reel, cell.Row, SymbolMotions.Fire));
        return cells.ConvertAll(cell =>
            (FaceAt(cell.Reel, cell.Row).m_spSymbol.Picture, Figures.CellAt(cell.Reel, cell.Row), _view.FaceAt(cell.Reel, cell.Row).Written));
    }
}
