using Sound = Kavora.Games.G011.G011_SoundSystem.Sound;

namespace Kavora.Games.G011;

/// <summary>What happens on the cells: wins, landing dice and coins, and the dice that have won the map.</summary>
public sealed class G011_WinSymbolSystem : SlotWinSymbols
{
    private const float ChangeWinTime = 2;

    private readonly CellFigures _figures;

    internal G011_WinSymbolSystem(Node node, ReelsView view, G011_GameManager hub)
        : base(node, view)
    {
        slotGameManager = hub;
        AllTime = OneTime = ChangeWinTime;
        _figures = new CellFigures(view);
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        _figures.Stop();
    }

    public override void ShowWinSymbol()
    {
        _figures.Stop();
        base.ShowWinSymbol();
    }

    public void ShowScatterAni()
    {
        foreach (var point in showWinFace?.Points ?? [])
        {
            _figures.Play(point.X, point.Y, SymbolMotions.Win);
        }

        G011_GameManager.Instance.soundSystem.Play(Sound.G011_SE_C1);
    }

    internal void Play(int cell, string motion) => _figures.Play(cell / CellColumns.Rows, cell % CellColumns.Rows, motion);

    internal void Land(int cell) => _figures.PlayOnce(cell / CellColumns.Rows, cell % CellColumns.Rows, SymbolMotions.Land);
}
