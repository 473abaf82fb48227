namespace Kavora.Client;

/// <summary>
/// Shows which symbols won: first all together, then each win in turn, until the next spin. A game draws one step of the loop.
/// </summary>
public abstract class IWinSymbolSystemBase(Node node) : Component(node)
{
    [Scene] public ISlotGameManager slotGameManager = null!;

    /// <summary>Place of the win that is shown, while not all are.</summary>
    public int iShowCount;

    public bool bShowAllWin;

    /// <summary>The cells to draw now.</summary>
    public Gs.WinScreenTable? showWinFace;

    /// <summary>Begins to show the wins.</summary>
    public virtual void ShowWinSymbol()
    {
        bShowAllWin = true;
        iShowCount = 0;
        Enabled = true;
    }

    /// <summary>Shows no win any more, and lets nothing move in the cells.</summary>
    public virtual void WinSymbolInit()
    {
        iShowCount = 0;
        Enabled = false;
    }

    /// <summary>Chooses the cells of the next step.</summary>
    public virtual void SetWinFace() =>
        showWinFace = bShowAllWin ? slotGameManager.slotGameData.winAllFacePos : slotGameManager.slotGameData.vecWinFacePos[iShowCount];

    /// <summary>Shows one step: all wins together, or a single one.</summary>
    public virtual void ShowWinLoop()
    {
    }
}
