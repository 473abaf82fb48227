/*
 * Draws wilds over and on the reels in three states. While reels turn, Dress gives passing wisps
 * their trails, and ShowHitSymbol lays a board with its multiplier over a cell that has been
 * struck. Settle then puts the final screen on the reels and takes the boards away, leaving the
 * multipliers on top. Clear empties the overlay for another spin, except for the boards of the
 * wild reel. AreTurning must be set before wisps pass, as Dress reads it for each symbol.
 */
using System.Numerics;

namespace Kavora.Games.G041;

/// <summary>What the reels show of wilds: the trails of wisps that pass, boards that stand still over turning reels, and their multipliers.</summary>
public sealed class G041_WildCells
{
    private readonly G041_GameManager _hub;
    private readonly ReelsView _view;
    private readonly Picture[] _tailPictures;
    /// <summary>
    /// Keyed by the face's node, so a trail stays with its face while the symbols on it change.
    /// </summary>
    private readonly Dictionary<Node, Sprite> _tails = [];
    private readonly Dictionary<(int Reel, int Row), (Image Ground, Image Board, Label Caption, Label Multiplier)> _cells = [];

    public G041_WildCells(G041_GameManager hub)
    {
        (_hub, _view) = (hub, hub.Stage.View);
        // One picture for each lantern colour, in the order of Colours.Lanterns; Dress relies on
        // colour 1 being at index 0.
        _tailPictures = [.. Colours.Lanterns.Select(colour => hub.World.Art[hub.Stage.Theme.Own("tail", colour)])];
        foreach (var face in _view.Faces.SelectMany(reel => reel))
        {
            _tails[face.Node] = new Sprite(new Node(face.Content, "tail") { Scale = new Vector2(.55f), LocalPosition = new Vector2(0, 1.15f), Active = false }, _tailPictures[0]);
        }

        // Separate layers let grounds, boards and texts of all cells be stacked as groups, not
        // cell by cell.
        var (grounds, boards, texts) = (_view.NewLayer("grounds"), _view.NewLayer("boards"), _view.NewLayer("multipliers"));
        float size = _view.Wide.CellHeight * 1.1f;
        foreach (var (reel, row) in hub.winSymbolSystem.Cells)
        {
            var board = new Image(new Node(_view.OnCell(boards, reel, row), "board") { SizeDelta = new Vector2(size) }, hub.World.Art.White);
            var over = _view.OnCell(texts, reel, row);
            var ground = CellKit.Ground(_view, hub.Stage.Theme, _view.OnCell(grounds, reel, row));
            var word = over.Text(SymbolWords.Wild, 0, size * .3f, new TextLook(size * .15f));
            _cells[(reel, row)] = (ground, board, word, over.Text("", 0, -6, new TextLook(46, Face.Gold, 7)));
        }

        // New images and labels are brought into the hidden state here, and a wild reel already in
        // the data gets its boards.
        Clear();
    }

    /// <summary>Wisps that come onto a face now get their trails.</summary>
    public bool AreTurning { get; set; }

    public void Dress(Text_ReelFace face, Gs.ReelSymbol symbol)
    {
        face.m_txtShowString!.Enabled = Colours.IsWild(symbol.Id);
        face.m_txtShowString.Text = SymbolWords.Wild;
        var tail = _tails[face.Node];
        // Set anew for each symbol, so a face that bore a wisp loses its trail with the next plain
        // symbol.
        tail.Node.Active = AreTurning && Colours.IsWisp(symbol.Id);
        if (tail.Node.Active)
        {
            // A wisp's id is its colour plus ToWisp: colour 3 gives index 2.
            tail.Picture = _tailPictures[symbol.Id - Colours.ToWisp - 1];
        }
    }

    public void HideTails(int reel) => Array.ForEach(_view.Faces[reel], face => _tails[face.Node].Node.Active = false);

    /// <summary>Only the wild reel of super free games stays.</summary>
    public void Clear()
    {
        // Outside free games FgExtraInfo can be missing; the null then keeps no reel and the whole
        // overlay is cleared.
        var wildReels = _hub.gameData.extraInfo.FgExtraInfo?.WildReelIdxList;
        foreach (var (cell, (ground, board, caption, multiplier)) in _cells)
        {
            ground.Enabled = board.Enabled = caption.Enabled = multiplier.Enabled = false;
            if (wildReels?.Contains(cell.Reel) == true)
            {
                // Comes after the hiding above, which would otherwise take the board away again.
                // The multiplier stays hidden until a wild hits the cell.
                ShowBoard(cell, Colours.Gold + Colours.ToWild);
            }
        }
    }

    /// <summary>A wild has hit a cell of a reel that still turns.</summary>
    public void ShowHitSymbol((int Reel, int Row) cell, Gs.ReelSymbol wild)
    {
        ShowBoard(cell, wild.Id);
        ShowMultiplier(cell, wild);
        var (_, board, _, multiplier) = _cells[cell];
        board.Node.Bump(.5f);
        multiplier.Node.Bump(.5f);
    }

    /// <summary>The reels stand on a screen with all its wilds.</summary>
    public void Settle(Gs.ReelScreenTable? screen)
    {
        // The real faces must bear the wilds before the boards go, or the symbols beneath would
        // show through for a moment.
        _hub.reelMgr.SetFaces(screen);
        foreach (var (cell, (ground, board, caption, _)) in _cells)
        {
            ground.Enabled = board.Enabled = caption.Enabled = false;
            // A screen's symbols begin with IGNORE_COUNT that are not visible, so row 1 is symbol
            // IGNORE_COUNT + 1. Without a screen the symbol is null and the multiplier is hidden.
            ShowMultiplier(cell, screen?.Screens[cell.Reel].Symbols[G041_GameManager.IGNORE_COUNT + cell.Row]);
        }
    }

    private void ShowBoard((int Reel, int Row) cell, int wild)
    {
        var (ground, board, caption, _) = _cells[cell];
        // The wild's id must have a picture in the view's symbols, since it is used directly as
        // the key.
        board.Picture = _view.Symbols.Pictures[wild].Bare;
        ground.Enabled = board.Enabled = caption.Enabled = true;
    }

    private void ShowMultiplier((int Reel, int Row) cell, Gs.ReelSymbol? symbol)
    {
        decimal XOdds = new SymbolInfo(symbol?.ExtraInfo ?? "").Coins("XOdds");
        var multiplier = _cells[cell].Multiplier;
        // Zero stands for no multiplier and hides the label; XOdds of 5 reads x5.
        multiplier.Enabled = XOdds > 0;
        multiplier.Text = FormattableString.Invariant($"x{XOdds}");
    }
}
