namespace Kavora.Games.G026;

/// <summary>For scripts: the windmills turn before more free games.</summary>
public partial class G026_WinSymbolSystem
{
    public void ShowFreeGameExtraAni() => ShowWheelGameSymbolAni();
}
