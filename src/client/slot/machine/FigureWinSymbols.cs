using Kavora.Host;

namespace Kavora.Client;

/// <summary>Wins on the reels, and single symbols that move when they land or have won a feature.</summary>
public class FigureWinSymbols : SlotWinSymbols
{
    private readonly CellFigures _figures;

    /// <param name="node">Carries it.</param>
    /// <param name="view">The reels.</param>
    /// <param name="hub">Knows the wins.</param>
    /// <param name="stepTime">How long all wins stand together, and each alone.</param>
    public FigureWinSymbols(Node node, ReelsView view, ISlotGameManager hub, float stepTime)
        : base(node, view)
    {
        slotGameManager = hub;
        AllTime = OneTime = stepTime;
        _figures = new CellFigures(view);
    }

    public override void ShowWinSymbol()
    {
        _figures.Stop();
        base.ShowWinSymbol();
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        _figures.Stop();
    }

    /// <summary>The middle of a visible cell.</summary>
    public Node PlaceOf(int reel, int row) => _figures.PlaceOf(reel, row);

    public void Land(int reel, int row) => _figures.PlayOnce(reel, row, SymbolMotions.Land);

    /// <summary>The symbol has won a feature, and moves until the wins are cleared.</summary>
    public void Cheer(int reel, int row) => _figures.Play(reel, row, SymbolMotions.Win);
}
