namespace Kavora.Games.G002;

/// <summary>What happens on the visible cells: wins, lanterns that have won free games, and sun coins that land.</summary>
public sealed class G002_WinSymbolAniSystem : SlotWinSymbols
{
    public G002_WinSymbolAniSystem(Node node, ReelsView view, G002_GameManager hub)
        : base(node, view, hub, 2)
    {
    }

    /// <summary>The symbols of the win that was set before dance.</summary>
    public void ShowScatterAni() => Cheer(showWinFace);

    public void ShowWildAniByNum(int reel, int row) => Figures.PlayOnce(reel, row, SymbolMotions.Win);
}
