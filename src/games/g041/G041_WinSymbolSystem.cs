using static Kavora.Games.G041.G041_GameManager;

namespace Kavora.Games.G041;

/// <summary>Wins of the symbols, and the wilds over them: thrown on turning reels, changed on landed ones, and lively in a win.</summary>
public sealed class G041_WinSymbolSystem : SlotWinSymbols
{
    private const float HIDE_TIME = .5f;
    private const float SHOW_TIME = 1.5f;

    private readonly Dictionary<(int Reel, int Row), G041_WinSymbol> _arrWinSymbol;

    public G041_WinSymbolSystem(Node node, G041_GameManager hub)
        : base(node, hub.Stage.View, hub, HIDE_TIME + SHOW_TIME)
    {
        Hub = hub;
        LeftOut = [.. Enumerable.Range(SYMBOL_ID_C1, SYMBOL_ID_C4)];
        var layer = hub.Stage.View.NewLayer("wilds");
        Figures.Awaits = hub.Stage.View.Symbols.Pictures[SYMBOL_ID_C1..(SYMBOL_ID_C4 + 1)].Contains;
        _arrWinSymbol = Cells.ToDictionary(cell => cell, cell => new G041_WinSymbol(hub.Stage.View.OnCell(layer, cell.Reel, cell.Row), hub));
    }

    private G041_GameManager Hub { get; }

    private Node FocusFrame => Hub.Stage.View.FocusFrames[^1];

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        Hub.maskManager.Init();
        Hub.uiManager.InitHighlightReelFace();
    }

    public override void ShowWinLoop()
    {
        base.ShowWinLoop();
        foreach (var cell in showWinFace?.Points ?? [])
        {
            if (IsChangedWild(SymbolAt(cell.X, cell.Y)))
            {
                _arrWinSymbol[(cell.X, cell.Y)].Show(SymbolAt(cell.X, cell.Y), G041_GameData.XOddsOf(FaceAt(cell.X, cell.Y).sExtraInfo));
            }
        }
    }

    /// <summary>The last reel is the only one that is ever held.</summary>
    public void ShowOrHideFocusFrame(bool rIsActive) => FocusFrame.Active = rIsActive;

    /// <summary>The scatters of a reel land, but for those that a thrown wild covers.</summary>
    public void ShowStopSymbol(int rReelNumIndex)
    {
        var hits = G041_GameData.HitsIn(Hub.gameData.commonBuffList_Run).ConvertAll(hit => (hit.Point.X, hit.Point.Y));
        Land([.. Find(symbol => symbol is >= SYMBOL_ID_C1 and <= SYMBOL_ID_C4, rReelNumIndex).Except(hits)]);
    }

    /// <summary>The scatters have opened the wheel.</summary>
    public void ShowFreeGameWholeSymbol() => Cheer(showWinFace);

    /// <summary>The wisp of a cell has become a wild.</summary>
    public void ShowChangeSymbol((int Reel, int Row) cell) => _arrWinSymbol[cell].Show(SymbolAt(cell.Reel, cell.Row), 1, motion: G041_WinSymbol.Change);

    /// <summary>A wild has hit a cell of a reel that still turns.</summary>
    public void ShowHitSymbol((int Reel, int Row) cell, int rSymbolId, int rChangeIndex) =>
        _arrWinSymbol[cell].Show(rSymbolId, rChangeIndex, isOverTurningReel: true);

    /// <summary>The landed reels show these wilds themselves from now on.</summary>
    public void GiveToReel((int Reel, int Row) cell, int rSymbolId, int rXOdds)
    {
        Hub.mainGame.SetReelFace(cell, rSymbolId, rXOdds);
        _arrWinSymbol[cell].Init();
    }

    protected override bool IsAlive(Gs.SymbolPoint cell) => !IsChangedWild(SymbolAt(cell.X, cell.Y));

    protected override void HideAll()
    {
        base.HideAll();
        foreach (var wild in _arrWinSymbol.Values)
        {
            wild.Init();
        }
    }
}
