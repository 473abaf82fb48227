using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>Books and flowers of one set of reels: they are heard when they land, and go on moving while wins are shown.</summary>
public abstract class G033_WinSymbolSystemBase
{
    internal const float ShowTime = 3;

    private readonly G033_GameManager _hub;

    protected G033_WinSymbolSystemBase(SlotWinSymbols wins, G033_GameManager hub)
    {
        (Wins, _hub) = (wins, hub);
        wins.LeftOut = [WoodSymbols.Book, WoodSymbols.Flower];
    }

    public SlotWinSymbols Wins { get; }

    /// <summary>Books and flowers move wherever they stand. To be called when the wins have come up, which stills all cells.</summary>
    public void ShowAllLoopSymbol() =>
        Wins.CellsOf(WoodSymbols.Book, WoodSymbols.Flower).ForEach(cell => Wins.Figures.Play(cell.Reel, cell.Row, SymbolMotions.Idle));

    /// <param name="isPlain">The player has stopped the reels after this one, which says nothing of its own then.</param>
    internal void Land(int reel, bool isPlain)
    {
        var landed = Wins.Land(reel, symbol => symbol is WoodSymbols.Book or WoodSymbols.Flower);
        if (landed.Count == 0 || isPlain)
        {
            _hub.LandingSound.Plain();
            return;
        }

        bool isBook = landed.Contains(WoodSymbols.Book);
        _hub.LandingSound.Special(_hub.soundSystem.Entry(isBook ? Sound.G033_G026_SE_ScatterStop : Sound.G033_SE_FlowerStop), isBook ? 2 : 1);
    }
}
