using System.Numerics;
using static Kavora.Games.G031.StormSymbols;
using Sound = Kavora.Games.G031.G031_SoundSystem.Sound;

namespace Kavora.Games.G031;

/// <summary>Wins on the reels, and the power reels over their cells.</summary>
public sealed class G031_WinSymbolSystem : SlotWinSymbols
{
    public const int Rows = 4;

    private const float ChangeWinTime = 2;

    /// <summary>The power reels of this spin, reel by reel from the top.</summary>
    public readonly List<G031_LightningSymbolReel> listBG_LightningSymbolTemp = [];

    private readonly G031_LightningSymbolReel[] _listBGLightningSymbol;
    private readonly ReelsView _view;
    private readonly Picture _lightning;

    /// <summary>The coins that have paid.</summary>
    private Gs.WinScreenTable _coins = new();

    public G031_WinSymbolSystem(Node node, SlotStage stage, G031_GameManager hub)
        : base(node, stage.View, hub, ChangeWinTime)
    {
        Hub = hub;
        Still = [StormSymbols.Surgecoin, StormSymbols.LowCoin, StormSymbols.HighCoin];
        _view = stage.View;
        float height = _view.Wide.CellHeight;
        var symbols = WithLightning(stage.Theme, height);
        _lightning = symbols.Pictures[Lightning];
        var layer = _view.NewLayer("power-reels");

        // From the lowest row on, so that none lies over the amount at the foot of the one above it.
        _listBGLightningSymbol =
        [
            .. Cells.Reverse()
                .Select(cell => new Node(_view.OnCell(layer, cell.Reel, cell.Row), "power-reel") { SizeDelta = new Vector2(1.15f * height, height) })
                .Select(cell => new G031_LightningSymbolReel(cell, hub, stage.Theme, symbols, height))
                .Reverse(),
        ];
    }

    private G031_GameManager Hub { get; }

    private IReadOnlyList<Gs.WinScreenTable> Wins => slotGameManager.slotGameData.vecWinFacePos;

    private bool HasCoins => _coins.Points.Count > 0;

    protected override int WinCount => Math.Max(1, Wins.Count + (HasCoins ? 1 : 0));

    /// <summary>The coins are shown among all wins, and then as the first single one.</summary>
    public override void SetWinFace()
    {
        int win = iShowCount - (HasCoins ? 1 : 0);
        showWinFace = bShowAllWin || WinCount > Wins.Count && !HasCoins
            ? new Gs.WinScreenTable { Points = { slotGameManager.slotGameData.winAllFacePos?.Points ?? [], _coins.Points } }
            : win < 0 ? _coins : Wins[win];
    }

    public override void ShowWinSymbol()
    {
        _coins = new() { Points = { CellsOf(LowCoin, HighCoin).Select(cell => new Gs.SymbolPoint { X = cell.Reel, Y = cell.Row }) } };
        base.ShowWinSymbol();
    }

    /// <summary>The power reels go. Coins that come along into a respin keep theirs until its grids are there.</summary>
    public override void WinSymbolInit()
    {
        bool leadsOn = !Hub.bInSurgecoin && Hub.gameData.nextGameType == Gs.EnumGameType.GameVoltaris;
        foreach (var power in _listBGLightningSymbol.Where(power => !leadsOn || power.SymID == Surgecoin))
        {
            power.ReelInit();
        }

        listBG_LightningSymbolTemp.Clear();
        base.WinSymbolInit();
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
            var face = TextFaceAt(reel, row);
            if (IsSpecial(face.m_iReelFaceSymbol))
            {
                var power = _listBGLightningSymbol[row + reel * Rows];
                face.m_spSymbol.Enabled = false;
                power.LightningSybmolStart(face);
                listBG_LightningSymbolTemp.Add(power);
            }
        }

        return listBG_LightningSymbolTemp.Count > before;
    }

    /// <summary>Ends when every power reel has stopped.</summary>
    public IEnumerator<Wait> ShowLightningSymbolAni()
    {
        yield return Wait.While(() => listBG_LightningSymbolTemp.Exists(power => power.IsTurning));
        Hub.soundSystem.Stop(Sound.G031_LSE_PowerReel_SpinLoop);
    }

    /// <summary>The reels themselves show what the power reels have stopped on.</summary>
    public void ShowLightningSymbolSprite()
    {
        foreach (var (reel, row) in Find(IsSpecial))
        {
            var (face, shown) = (TextFaceAt(reel, row), _view.FaceAt(reel, row));
            shown.Show(face.m_iReelFaceSymbol, TextOf(WorthOf(face)));
            shown.Symbol.Enabled = shown.Value.Enabled = true;
            face.SetSortingOrder(face.SortingOrder);
        }
    }

    /// <summary>The Surgecoins have won the respin: they dance amid lightning.</summary>
    public void ShowSpecialAppearAni()
    {
        Cheer(static symbol => symbol == Surgecoin);
        foreach (var (reel, row) in CellsOf(Surgecoin))
        {
            _listBGLightningSymbol[row + reel * Rows].reelFxCtrl.OpenLightning();
        }
    }
}
