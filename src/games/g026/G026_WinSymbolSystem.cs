using System.Numerics;

namespace Kavora.Games.G026;

/// <summary>What happens on the visible cells: wins, symbols that land, and pots that pay. Rows count from the top of the full height.</summary>
public sealed class G026_WinSymbolSystem : SlotWinSymbols
{
    private const float BetweenPots = .14f;
    private const float FlyTime = .5f;

    private readonly G026_GameManager _hub;
    private readonly ReelsView _view;

    public G026_WinSymbolSystem(Node node, ReelsView view, G026_GameManager hub)
        : base(node, view, hub, 2.4f)
    {
        (_hub, _view) = (hub, view);
    }

    /// <summary>They come over the bars.</summary>
    public Flights Coins { private get; set; } = null!;

    /// <summary>The visible rows of a landed reel that show such a symbol.</summary>
    public IEnumerable<int> RowsWith(int reel, Func<int, bool> symbol)
    {
        int rows = _hub.frame.ClosedRows + (reel == 0 ? 0 : _hub.reelFaceTransfrom.iOpenReelFaceAmount);
        return Enumerable.Range(G026_Reel.MostRows - rows, rows).Where(row => symbol(((G026_Reel)_hub.reelMgr.At(reel)).FaceAt(row).m_iReelFaceSymbol));
    }

    /// <summary>A symbol swells with what is written on it.</summary>
    public void Swell(int reel, int row)
    {
        var face = _view.Faces[reel][G026_Reel.Hidden + row].Content;
        World.Tweens.Kill(face);
        face.Stretch = new Vector2(1.45f);
        World.Tweens.Stretch(face, Vector2.One, .7f).Eased(Ease.OutBounce);
    }

    public void ShowWheelGameSymbolAni()
    {
        foreach (var (reel, row) in CellsWith(symbol => symbol == G026_SlotMainGame.Scatter))
        {
            Dance(reel, row);
        }
    }

    /// <summary>All that pays nothing goes dark, and pot after pot sends a coin to the bar.</summary>
    public IEnumerator<Wait> ShowPotWin()
    {
        Dim(Color.Hex(0x6A5A8A), CellsWith(symbol => symbol > G026_FaceDress.Sapphires));
        foreach (var (reel, row) in CellsWith(G026_FaceDress.IsPot))
        {
            Swell(reel, row);
            Coins.Fly(PlaceOf(reel, row), _hub.barBottomGame.m_unaTotalWin.Node.WorldPosition, FlyTime);
            yield return GameWait.Seconds(BetweenPots);
        }

        yield return GameWait.Seconds(FlyTime);
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        Dim(Color.White, from reel in Enumerable.Range(0, _view.Reels.Length) from row in Enumerable.Range(0, G026_Reel.MostRows) select (reel, row));
    }

    private IEnumerable<(int Reel, int Row)> CellsWith(Func<int, bool> symbol) =>
        from reel in Enumerable.Range(0, _view.Reels.Length)
        from row in RowsWith(reel, symbol)
        select (reel, row);

    private void Dim(Color colour, IEnumerable<(int Reel, int Row)> cells)
    {
        foreach (var (reel, row) in cells)
        {
            _view.Faces[reel][G026_Reel.Hidden + row].Symbol.Color = colour;
        }
    }
}
