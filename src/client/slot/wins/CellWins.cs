namespace Kavora.Client;

/// <summary>Wins on the main reels of a machine whose figure cheers at them, and whose symbols sound when they land.</summary>
public abstract class CellWins(Node node, ReelsView view, GameHub hub) : FigureWinSymbols(node, view, hub)
{
    /// <summary>The machine's figure has something to cheer at.</summary>
    public bool IsFeast { get; private set; }

    public override void ShowWinSymbol()
    {
        base.ShowWinSymbol();
        IsFeast = true;
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        IsFeast = false;
    }

    /// <summary>The symbols of a reel's result that will stand in the window.</summary>
    public IEnumerable<Gs.ReelSymbol> Visible(Gs.ReelScreen result) => result.Symbols.Skip((result.Symbols.Count - WindowRows) / 2).Take(WindowRows);

    /// <summary>These symbols dance until the wins are cleared.</summary>
    public void Cheer(Func<int, bool> symbol)
    {
        IsFeast = true;
        Find(symbol).ForEach(cell => Dance(cell.Reel, cell.Row));
    }

    /// <summary>A scatter among the symbols that have landed decides the sound, then any other; without any the reel only stops.</summary>
    public void PlayLanding(IReadOnlyCollection<int> landed, AudioSourceCtrl scatter, AudioSourceCtrl other)
    {
        if (landed.Count == 0)
        {
            slotGameManager.soundSystemCommon_Slot.Play(SoundSystemCommon_Slot.SlotCommonAudioSource.SE_Slot_ReelStop);
            return;
        }

        (landed.Contains(0) ? scatter : other).Play();
    }

    /// <summary>These symbols of a reel bounce; the answer is those that are there.</summary>
    protected List<int> Land(int reel, Func<int, bool> symbol)
    {
        var cells = Find(symbol).FindAll(cell => cell.Reel == reel);
        cells.ForEach(cell => Land(reel, cell.Row));
        return cells.ConvertAll(cell => SymbolAt(reel, cell.Row));
    }

    /// <summary>What these symbols look like and where they stand.</summary>
    protected IEnumerable<(Picture Picture, Node Cell)> Pictures(Func<int, bool> symbol) =>
        Find(symbol).Select(cell => (FaceAt(cell.Reel, cell.Row).m_spSymbol.Picture, Figures.PlaceOf(cell.Reel, cell.Row)));

    private List<(int Reel, int Row)> Find(Func<int, bool> symbol) => [.. Cells.Where(cell => symbol(SymbolAt(cell.Reel, cell.Row)))];
}
