namespace Kavora.Games.G027;

/// <summary>The wins of the super free games. On the middle reel it is the rabbit who moves.</summary>
public sealed class G027_WinSymbolSystemSFG(Node node, ReelsView view, G027_GameManager hub, G027_SuperFreeGameWildControl wild)
    : SlotWinSymbols(node, view, hub, stepTime: 2)
{
    public override void ShowWinLoop()
    {
        base.ShowWinLoop();
        if (showWinFace?.Points.Any(IsWild) == true)
        {
            wild.ShowWildWin();
        }
    }

    protected override bool IsAlive(Gs.SymbolPoint cell) => !IsWild(cell);

    private static bool IsWild(Gs.SymbolPoint cell) => cell.X == G027_SuperFreeGame.MID_WILD_REEL_ID;
}
