using Sound = Kavora.Games.G011.G011_SoundSystem.Sound;

namespace Kavora.Games.G011;

/// <summary>What happens on the cells: wins, landing dice and coins, and the dice that have won the map.</summary>
public sealed class G011_WinSymbolSystem : SlotWinSymbols
{
    internal const float ChangeWinTime = 2;

    private readonly SymbolSet _symbols;

    internal G011_WinSymbolSystem(Node node, ReelsView view, G011_GameManager hub)
        : base(node, view, hub, ChangeWinTime) => _symbols = view.Symbols;

    /// <summary>Dice dance in the cells that have won the map, whatever these show.</summary>
    public void ShowScatterAni()
    {
        var faces = (showWinFace?.Points ?? []).Select(cell => FaceAt(cell.X, cell.Y).m_spSymbol).ToList();
        var shown = faces.ConvertAll(face => face.Picture);
        faces.ForEach(face => face.Picture = _symbols.Pictures[G011_SlotMainGame.Scatter]);
        Cheer(showWinFace);
        faces.Zip(shown).ToList().ForEach(face => face.First.Picture = face.Second);
        FeatureHub.Of<G011_GameManager>(Node).soundSystem.Play(Sound.G011_SE_C1);
    }

    internal void Land(int cell) => Land(cell / CellColumns.Rows, cell % CellColumns.Rows);
}
