namespace Kavora.Games.G002;

/// <summary>What happens on the visible cells: wins, lanterns that have won free games, and sun coins that land.</summary>
public sealed class G002_WinSymbolAniSystem : SlotWinSymbols
{
    private const int LastSymbol = 11;
    private const float StepTime = 2;

    /// <summary>Only lanterns and sun coins move when they win. All others go out and come again.</summary>
    private static readonly Clip Blinking = new(SymbolMotions.Win, StepTime, true, new Track("", Moves.Alpha, (0, 0), (.3f, 0), (.3f, 1), (StepTime, 1)));

    public G002_WinSymbolAniSystem(Node node, ReelsView view, G002_GameManager hub, SlotTheme theme)
        : base(node, view, hub, StepTime)
    {
        for (int symbol = G002_SlotMainGame.Wild + 1; symbol <= LastSymbol; symbol++)
        {
            theme.Teach(symbol, Blinking);
        }
    }

    /// <summary>The symbols of the win that was set before dance.</summary>
    public void ShowScatterAni() => Cheer(showWinFace);

    public void ShowWildAniByNum(int reel, int row) => Figures.PlayOnce(reel, row, SymbolMotions.Win);

    /// <summary>A frame would stand empty while its symbol is out.</summary>
    protected override bool IsFramed(Gs.SymbolPoint cell) => false;
}
