using static Kavora.Games.G039.G039_GameManager;

namespace Kavora.Games.G039;

/// <summary>What happens on the cells: wins, landing coins and scatters. The wild in the middle shows what it counts when it wins.</summary>
public sealed class G039_WinSymbolSystem : SlotWinSymbols
{
    private const float ShowTime = 2;
    private const string PARAM_ACTIVE = "Active";

    private readonly CellReels _reels;
    private readonly OneShot _bursts;

    /// <summary>The wild has shown what it counts.</summary>
    private bool _hasWildShown;

    internal G039_WinSymbolSystem(Node node, G039_GameManager hub, SlotTheme theme) : base(node, hub.cells.View, hub, ShowTime)
    {
        _reels = hub.cells;
        LeftOut = [SYMBOL_ID_C1, SYMBOL_ID_C2];
        _bursts = OneShotKit.Flash(Figures.CellAt(MID_GROUP_INDEX, MID_REEL_INDEX), 0, 0, 360, .45f);
        foreach (int wild in (int[])[SYMBOL_ID_W2, SYMBOL_ID_W3])
        {
            theme.Teach(wild, new Clip(
                PARAM_ACTIVE, ShowTime, false,
                new Track("", Moves.Scale, (0, .2f), (.3f, 2, Ease.OutBack), (.9f, 2), (1.2f, 1), (1.6f, 1.12f), (ShowTime, 1)),
                new Track("", Moves.Angle, (0, -360), (.3f, 0, Ease.Out), (.5f, 8), (.7f, -8), (.9f, 0))));
        }
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        ShowWild(SYMBOL_ID_W1);
        _hasWildShown = false;
    }

    /// <summary>Beside wins that it has no part in, the wild counts nothing.</summary>
    public override void SetWinFace()
    {
        base.SetWinFace();
        bool isWinning = showWinFace?.Points.Any(IsMiddle) == true;
        ShowWild(isWinning ? Math.Clamp(_reels.SymbolAt(MID_GROUP_INDEX, MID_REEL_INDEX), SYMBOL_ID_W1, SYMBOL_ID_W3) : SYMBOL_ID_W1);
    }

    public override void ShowWinLoop()
    {
        base.ShowWinLoop();
        if (!_hasWildShown && SymbolAt(MID_GROUP_INDEX, MID_REEL_INDEX) > SYMBOL_ID_W1 && showWinFace?.Points.FirstOrDefault(IsMiddle) is { } middle)
        {
            _hasWildShown = true;
            CellOf(middle)!.Play(PARAM_ACTIVE);
            _bursts.Play();
        }
    }

    /// <summary>Coins and scatters of a landed group bounce. Tells the one that sounds, or 0.</summary>
    public int ShowStopSymbol(int iReelGroup) => Land(iReelGroup, LeftOut.Contains).DefaultIfEmpty().Min();

    /// <summary>The scatters that have won free games, alone in the dark.</summary>
    public void ShowFreeGameWholeSymbol(Gs.WinScreenTable? scatters)
    {
        _reels.View.Shade.Node.Active = _reels.View.Lights.Fast = true;
        foreach (var point in scatters?.Points ?? [])
        {
            CellOf(point)?.Show();
        }
    }

    private static bool IsMiddle(Gs.SymbolPoint cell) => cell is { X: MID_GROUP_INDEX, Y: MID_REEL_INDEX };

    private void ShowWild(int symbol)
    {
        FaceAt(MID_GROUP_INDEX, MID_REEL_INDEX).m_iReelFaceSymbol = symbol;
        _reels.Wild.Show(symbol, symbol == SYMBOL_ID_W1 ? SymbolWords.Wild : FormattableString.Invariant($"x{symbol - SYMBOL_ID_W1 + 1}"));
    }
}
