using static Kavora.Games.G039.G039_GameManager;

namespace Kavora.Games.G039;

/// <summary>What happens on the cells: wins, landing coins and scatters. The wild in the middle shows what it counts when it wins.</summary>
public sealed class G039_WinSymbolSystem : SlotWinSymbols
{
    private readonly CellReels _reels;

    internal G039_WinSymbolSystem(Node node, G039_GameManager hub) : base(node, hub.reels.View, hub, 2)
    {
        _reels = hub.reels;
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        ShowWild(SYMBOL_ID_W1);
    }

    public override void ShowWinSymbol()
    {
        Figures.Stop();
        if (slotGameManager.slotGameData.winAllFacePos?.Points.Any(point => point is { X: MID_GROUP_INDEX, Y: MID_GROUP_INDEX }) == true)
        {
            ShowWild(Math.Clamp(_reels.SymbolAt(MID_GROUP_INDEX, MID_GROUP_INDEX), SYMBOL_ID_W1, SYMBOL_ID_W3));
        }

        base.ShowWinSymbol();
    }

    /// <summary>Coins bounce when their group lands, scatters go on moving. Tells the one that sounds, or 0.</summary>
    public int ShowStopSymbol(int iReelGroup)
    {
        int special = 0;
        for (int number = 0; number < Side; number++)
        {
            int symbol = _reels.SymbolAt(iReelGroup, number);
            if (symbol == SYMBOL_ID_C1)
            {
                Dance(iReelGroup, number);
                special = symbol;
            }
            else if (symbol == SYMBOL_ID_C2)
            {
                Land(iReelGroup, number);
                special = special == 0 ? symbol : special;
            }
        }

        return special;
    }

    /// <summary>The scatters that have won free games, alone in the dark.</summary>
    public void ShowFreeGameWholeSymbol(Gs.WinScreenTable? scatters)
    {
        _reels.View.Shade.Node.Active = _reels.View.Lights.Fast = true;
        foreach (var point in scatters?.Points ?? [])
        {
            CellOf(point)?.Show();
        }
    }

    public Node GetSymbolPosition(Gs.Point cell) => Figures.PlaceOf(cell.X, cell.Y);

    private void ShowWild(int symbol) => _reels.Wild.Show(symbol, (symbol - SYMBOL_ID_W1) switch
    {
        0 => SymbolWords.Wild,
        1 => SymbolWords.DoubleWild,
        _ => SymbolWords.TripleWild,
    });
}
