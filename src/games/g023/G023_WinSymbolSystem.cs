using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Games.G023;

/// <summary>What happens over one set of reels: wins, gates that land, and the wilds that the imp puts there.</summary>
public class G023_WinSymbolSystem : SlotWinSymbols
{
    public const int Scatter = 1;
    public const int Wild = 2;
    public const int Rows = 3;
    public const int FirstVisibleFace = 2;

    private const int MainReels = G023_SlotMainGame.MainReels;
    private const float StepTime = 1.7f;

    public WildReel[] vecReelWild;

    private readonly G023_GameManager _hub;

    /// <summary>Wilds that wait on their cells while the reels still turn.</summary>
    private readonly SymbolFigure[] _thrown;
    private readonly Image[] _grounds;

    /// <param name="node">Holds the logic.</param>
    /// <param name="view">The strips.</param>
    /// <param name="reels">What turns them.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="hub">The machine.</param>
    /// <param name="middlePillar">What the wild of the middle reel stands on.</param>
    public G023_WinSymbolSystem(Node node, ReelsView view, Text_ReelMgr reels, SlotTheme theme, G023_GameManager hub, string middlePillar = "wild-reel")
        : base(node, view, hub, StepTime)
    {
        (_hub, View, Reels) = (hub, view, reels);
        spDarkReelFace = new Image(view.NewLayer("dark"), theme.World.Art.White) { Color = new Color(0, 0, 0) }.Node;
        spDarkReelFace.Alpha = 0;
        var wilds = view.NewLayer("wild-reels");
        spDarkReelFace.SiblingIndex = view.Shade.Node.SiblingIndex + 1;
        wilds.SiblingIndex = spDarkReelFace.SiblingIndex + 1;
        vecReelWild = [.. Enumerable.Range(0, MainReels)
            .Select(reel => new WildReel(view, wilds, theme, reel, reel == MainReels / 2 ? middlePillar : "wild-reel"))];
        var grounds = view.NewLayer("grounds");
        grounds.SiblingIndex = Figures.Node.SiblingIndex;
        _grounds = [.. Cells.Select(cell => CellKit.Ground(view, theme, view.OnCell(grounds, cell.Reel, cell.Row)))];
        Array.ForEach(_grounds, ground => ground.Enabled = false);
        _thrown = [.. Enumerable.Range(0, MainReels * Rows).Select(cell => new SymbolFigure(new Node(Figures.CellAt(cell / Rows, cell % Rows), "thrown")))];
    }

    public ReelsView View { get; }

    public Text_ReelMgr Reels { get; }

    /// <summary>Darkens the turning reels behind the imp's show.</summary>
    public Node spDarkReelFace { get; }

    public static void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) =>
        face.m_txtShowString!.Text = symbol.Id == Wild ? SymbolWords.Wild : "";

    public bool IsWildReel(int reel) => reel < MainReels && vecReelWild[reel].Wild.Active;

    /// <summary>A wild reel stops right after the one before it.</summary>
    public int MoreWraps(int reel) => IsWildReel(reel) ? -Reels.m_iRestStopTimes : 0;

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        Array.ForEach(vecReelWild, reel => reel.Wild.Active = false);
    }

    public override void ShowWinLoop()
    {
        base.ShowWinLoop();
        for (int reel = 0; reel < MainReels; reel++)
        {
            vecReelWild[reel].Cheer(showWinFace?.Points.Any(point => point.X == reel));
        }
    }

    /// <summary>Gates hop when they land; a wild reel lands in silence. Those of reels that the player has stopped hop with the last, unless that is wild.</summary>
    public void Land(int reel, bool isStopped)
    {
        if (IsWildReel(reel))
        {
            return;
        }

        int first = !isStopped ? reel : reel == MainReels - 1 ? Reels.iStopFinishReel : MainReels;
        var gates = CellsOf(Scatter).FindAll(cell =>
            cell.Reel >= first && cell.Reel <= reel && !IsWildReel(cell.Reel) && !_thrown[cell.Reel * Rows + cell.Row].Node.Active);
        Land(gates);
        if (gates.Count > 0)
        {
            _hub.soundSystem.Play(G023_SoundSystem.Sound.G023_SE_ScatterStop);
        }
        else
        {
            _hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    /// <summary>The gates that have won games dance.</summary>
    public void ShowFreeGameSymbolAni() => Cheer(symbol => symbol == Scatter);

    /// <summary>A symbol appears over a cell and stays there while the reel turns below it.</summary>
    public void ShowThrown(Gs.SymbolPoint cell, int symbol)
    {
        var picture = View.Symbols.Pictures[symbol];
        var figure = _thrown[cell.X * Rows + cell.Y];
        figure.Take(picture, View.Symbols.MotionsOf(picture), symbol == Wild ? SymbolWords.Wild : "");
        figure.PlayAndIdle(SymbolMotions.Land);
        _grounds[cell.X * Rows + cell.Y].Enabled = true;
    }

    /// <summary>Writes a symbol into the reels that stand.</summary>
    public void Change(Gs.SymbolPoint cell, Gs.ReelSymbol symbol, bool isSeen)
    {
        Reels.m_vecReel[cell.X].SetSingleFace(FirstVisibleFace + cell.Y, symbol);
        _thrown[cell.X * Rows + cell.Y].Hide();
        _grounds[cell.X * Rows + cell.Y].Enabled = false;
        if (isSeen)
        {
            Land(cell.X, cell.Y);
            Figures.CellAt(cell.X, cell.Y).Bump(1.6f, .5f);
        }
    }

    protected override bool IsAlive(Gs.SymbolPoint cell) => !IsWildReel(cell.X);

    protected override void HideAll()
    {
        base.HideAll();
        Array.ForEach(vecReelWild, reel => reel.Cheer(null));
    }
}
