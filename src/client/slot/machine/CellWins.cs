namespace Kavora.Client;

/// <summary>Wins on the main reels, with single symbols that move when they land or have won a feature.</summary>
public abstract class CellWins : SlotWinSymbols
{
    private readonly GameHub _hub;
    private readonly CellFigures _figures;
    private readonly int _rows;

    protected CellWins(Node node, ReelsView view, GameHub hub)
        : base(node, view)
    {
        (_hub, slotGameManager, _rows) = (hub, hub, view.WinFrames[0].Length);
        _figures = new CellFigures(view);
    }

    /// <summary>The machine's figure has something to cheer at.</summary>
    public bool IsFeast { get; private set; }

    public override void ShowWinSymbol()
    {
        _figures.Stop();
        base.ShowWinSymbol();
        IsFeast = true;
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        _figures.Stop();
        IsFeast = false;
    }

    /// <summary>These symbols dance until the wins are cleared.</summary>
    public void Cheer(Func<int, bool> symbol)
    {
        IsFeast = true;
        Find(symbol).ForEach(cell => _figures.Play(cell.Reel, cell.Row, SymbolMotions.Win));
    }

    /// <summary>A scatter among the symbols that have landed decides the sound, then any other; without any the reel only stops.</summary>
    public void PlayLanding(IReadOnlyCollection<int> landed, AudioSourceCtrl scatter, AudioSourceCtrl other)
    {
        if (landed.Count == 0)
        {
            _hub.soundSystemCommon_Slot.Play(SoundSystemCommon_Slot.SlotCommonAudioSource.SE_Slot_ReelStop);
            return;
        }

        (landed.Contains(0) ? scatter : other).Play();
    }

    /// <summary>These symbols of a reel bounce; the answer is those that are there.</summary>
    protected List<int> Land(int reel, Func<int, bool> symbol)
    {
        var cells = Find(symbol).FindAll(cell => cell.Reel == reel);
        cells.ForEach(cell => _figures.PlayOnce(reel, cell.Row, SymbolMotions.Land));
        return cells.ConvertAll(cell => FaceAt(cell).m_iReelFaceSymbol);
    }

    /// <summary>What these symbols look like and where they stand.</summary>
    protected IEnumerable<(Picture Picture, Node Cell)> Pictures(Func<int, bool> symbol) =>
        Find(symbol).Select(cell => (FaceAt(cell).m_spSymbol.Picture, _figures.PlaceOf(cell.Reel, cell.Row)));

    private ReelFace FaceAt((int Reel, int Row) cell)
    {
        var faces = _hub.MainReels.At(cell.Reel).Faces;
        return faces[(faces.Count - _rows) / 2 + cell.Row];
    }

    private List<(int Reel, int Row)> Find(Func<int, bool> symbol) =>
    [
        .. from reel in Enumerable.Range(0, _hub.MainReels.Count)
           from row in Enumerable.Range(0, _rows)
           where symbol(FaceAt((reel, row)).m_iReelFaceSymbol)
           select (reel, row),
    ];
}
