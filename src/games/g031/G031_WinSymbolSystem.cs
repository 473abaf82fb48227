using System.Numerics;
using static Kavora.Games.G031.StormSymbols;
using Sound = Kavora.Games.G031.G031_SoundSystem.Sound;

namespace Kavora.Games.G031;

/// <summary>Wins on the reels, and the power reels over their cells.</summary>
public sealed class G031_WinSymbolSystem : SlotWinSymbols
{
    public const int Rows = 4;

    private const int Above = 2;
    private const float fChangeWinTime = 2;

    /// <summary>The power reels of this spin, reel by reel from the top.</summary>
    public readonly List<G031_LightningSymbolReel> listBG_LightningSymbolTemp = [];

    private readonly G031_GameManager g031gm;
    private readonly G031_LightningSymbolReel[] listBG_LightningSymbol;
    private readonly ReelsView _view;
    private readonly CellFigures _figures;
    private readonly Picture _lightning;

    public G031_WinSymbolSystem(Node node, SlotStage stage, G031_GameManager hub)
        : base(node, stage.View)
    {
        slotGameManager = g031gm = hub;
        AllTime = OneTime = fChangeWinTime;
        _view = stage.View;
        _figures = new CellFigures(_view);
        var symbols = WithLightning(stage.Theme, _view.Wide.CellHeight);
        _lightning = symbols.Pictures[Lightning];
        var layer = _view.NewLayer("power-reels");
        var size = new Vector2(_view.Wide.CellHeight * 1.15f, _view.Wide.CellHeight);
        listBG_LightningSymbol = [.. Cells.Select(cell => new G031_LightningSymbolReel(_view.OnCell(layer, cell.Reel, cell.Row), hub, symbols, size))];
    }

    private IEnumerable<(int Reel, int Row)> Cells => Enumerable.Range(0, _view.Reels.Length * Rows).Select(cell => (cell / Rows, cell % Rows));

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        _figures.Stop();
    }

    /// <summary>Special symbols turn and land as plain lightning.</summary>
    public void Veil(Text_ReelFace face)
    {
        face.m_txtShowString!.Enabled = false;
        if (IsSpecial(face.m_iReelFaceSymbol))
        {
            face.m_spSymbol.Picture = _lightning;
        }
    }

    /// <summary>Starts the power reels of a reel that has landed; false when it has none.</summary>
    public bool LightningSymbolStopAni(int reel)
    {
        int before = listBG_LightningSymbolTemp.Count;
        for (int row = 0; row < Rows; row++)
        {
            var face = FaceAt(reel, row);
            if (IsSpecial(face.m_iReelFaceSymbol))
            {
                var power = listBG_LightningSymbol[row + reel * Rows];
                face.m_spSymbol.Enabled = false;
                power.LightningSymbolStart(face);
                listBG_LightningSymbolTemp.Add(power);
            }
        }

        return listBG_LightningSymbolTemp.Count > before;
    }

    /// <summary>Ends when every power reel has stopped.</summary>
    public IEnumerator<Wait> ShowLightningSymbolAni()
    {
        yield return Wait.While(() => listBG_LightningSymbolTemp.Exists(power => power.IsTurning));
        g031gm.soundSystem.Stop(Sound.G031_LSE_PowerReel_SpinLoop);
    }

    /// <summary>The reels themselves show what the power reels have stopped on.</summary>
    public void ShowLightningSymbolSprite()
    {
        listBG_LightningSymbolTemp.ForEach(power => power.ReelInit());
        listBG_LightningSymbolTemp.Clear();
        foreach (var (reel, row) in Cells.Where(cell => IsSpecial(FaceAt(cell.Reel, cell.Row).m_iReelFaceSymbol)))
        {
            var (face, shown) = (FaceAt(reel, row), _view.Faces[reel][Above + row]);
            shown.Show(face.m_iReelFaceSymbol, CoinLabels.Short(CoinLabels.WorthOf(face.sExtraInfo)));
            shown.Symbol.Enabled = shown.Value.Enabled = true;
            face.SetSortingOrder(face.SortingOrder);
        }
    }

    /// <summary>The Surgecoins have won the respin.</summary>
    public void ShowSpecialAppearAni()
    {
        foreach (var (reel, row) in Cells.Where(cell => FaceAt(cell.Reel, cell.Row).m_iReelFaceSymbol == Surgecoin))
        {
            _figures.Play(reel, row, SymbolMotions.Win);
            _view.WinFrames[reel][row].Active = true;
        }
    }

    private Text_ReelFace FaceAt(int reel, int row) => g031gm.reelMgr.m_vecReel[reel].m_vecReelFace[Above + row];
}
