namespace Kavora.Games.G011;

/// <summary>The wild reels of one set. Where a win crosses one, the whole reel wins in place of its cell.</summary>
internal sealed class G011_FreeWinSymCtrl
{
    private readonly Dictionary<int, WildReel> _bigWilds = [];

    public G011_FreeWinSymCtrl(ReelSet set, SlotTheme theme, IReadOnlyList<int> wildReels)
    {
        var view = set.View;
        var layer = view.NewLayer("wild-reels");
        layer.SiblingIndex = view.Shade.Node.SiblingIndex + 1;
        foreach (int reel in wildReels)
        {
            view.Reels[reel].Visible = false;
            _bigWilds[reel] = new WildReel(layer, theme, view.Wide.Cell(reel, 0) with { Height = view.Wide.Reels.H });
        }

        set.Wins.IsCovered = ShowWildWin;
    }

    public void WinSymbolInit()
    {
        foreach (var wild in _bigWilds.Values)
        {
            wild.Rest();
        }
    }

    private bool ShowWildWin(Gs.SymbolPoint cell)
    {
        _bigWilds.TryGetValue(cell.X, out var wild);
        wild?.Win();
        return wild is not null;
    }
}
