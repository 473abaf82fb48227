namespace Kavora.Games.G008;

/// <summary>For scripts: the wins of the free games by names of their own.</summary>
public partial class G008_WinSymbolSystem
{
    public void WinSymbolInitFree() => WinSymbolInit();

    public void ShowWinSymbolFree() => ShowWinSymbol();

    public void ShowWinLoopFree() => ShowWinLoop();
}
