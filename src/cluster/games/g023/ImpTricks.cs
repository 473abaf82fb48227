/*
 * Turns symbols of a stopped window into wilds by a trick that is drawn once per call. Play draws
 * the trick with the weights of the running game, picks its places among cells that hold neither
 * scatter nor wild, and lets Burn, Transform or Throw describe the change. Their messages are
 * built on MakeWild, which also writes the window, so window and reply agree when Play returns.
 */
namespace Kavora.Cluster.G023;

/// <summary>The three ways in which the imp makes wilds. None of them covers a gate.</summary>
internal sealed class ImpTricks(G023Table.TrickRow table)
{
    public const int Scatter = 1;
    public const int Wild = 2;

    private const int BurnsReels = 1;
    private const int Transforms = 2;
    private const int Throws = 3;

    /// <summary>Clients make the changes of this phase when the reels have stopped.</summary>
    private const int AtResult = 2;

    /// <summary>Changes the window. Fireballs are told as buffs of the reply, the other tricks by the answer.</summary>
    public Gs.CommonReelActionList Play(Round round, Window window)
    {
        var actions = new Gs.CommonReelActionList();
        var draws = round.Draws;
        var open = window.Cells.Where(cell => window[cell.Reel, cell.Row] is not (Scatter or Wild)).ToList();
        // The draw gives an index into the weights; index 0 matches no case, so the window stays
        // as it is and the list comes back empty.
        switch (draws.Weighted("trick", WeightsIn(round.Playing)))
        {
            case BurnsReels:
                // A reel needs an open cell and no scatter in any row; one that is wild throughout
                // has no open cell and drops out. ToList settles the candidates before Burn
                // changes the window.
                var reels = open.Select(cell => cell.Reel).Distinct().Where(reel => Enumerable.Range(0, window.Rows).All(row => window[reel, row] != Scatter));
                actions.List.Add(draws.Take("place", reels.ToList(), draws.Weighted("reels", table.ReelWeights)).Order().Select(reel => Burn(window, reel)));
                break;
            case Transforms:
                // The symbol is chosen through a cell, so it is surely on the window.
                var (reel, row) = draws.Take("place", open, 1)[0];
                actions.List.Add(Transform(window, window[reel, row]));
                break;
            case Throws:
                var cells = draws.Take("place", open, draws.Weighted("fireballs", table.CellWeights));
                round.Reply.CurrBuffRunList = new Gs.CommonBuffList { List = { cells.Select(cell => Throw(MakeWild(window, cell))) } };
                break;
        }

        return actions;
    }

    private IReadOnlyList<int> WeightsIn(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameFree => table.FreeWeights,
        Gs.EnumGameType.GameSuperfree => table.SuperWeights,
        _ => table.BaseWeights,
    };

    /// <summary>
    /// Writes the window as a side effect, so a lazy query that calls this must be run just once.
    /// </summary>
    private static Gs.CommonReelActionSymbol MakeWild(Window window, (int Reel, int Row) cell)
    {
        window[cell.Reel, cell.Row] = Wild;
        return new Gs.CommonReelActionSymbol { SymbolLoc = window.Point(cell.Reel, cell.Row), Symbol = new Gs.ReelSymbol { Id = Wild } };
    }

    private static Gs.CommonReelAction Burn(Window window, int reel) => new()
    {
        ReelActionBase = new Gs.CommonReelActionBase { Phase = AtResult },
        ReelActionReelChange = new Gs.CommonReelActionReelChange
        {
            ReelIndex = reel,
            SymbolId = Wild,
            ActSymbolList = { Enumerable.Range(0, window.Rows).Select(row => MakeWild(window, (reel, row))) },
        },
    };

    /// <summary>
    /// Each cell is read just before it is overwritten, and the symbol is never Wild here, so no
    /// changed cell is matched again.
    /// </summary>
    private static Gs.CommonReelAction Transform(Window window, int symbol) => new()
    {
        ReelActionBase = new Gs.CommonReelActionBase { Phase = AtResult },
        ReelActionChange = new Gs.CommonReelActionChange
        {
            FinishBeforeId = symbol,
            FinishAfterId = Wild,
            ActSymbolList = { window.Cells.Where(cell => window[cell.Reel, cell.Row] == symbol).Select(cell => MakeWild(window, cell)) },
        },
    };

    private static Gs.CommonBuff Throw(Gs.CommonReelActionSymbol wild) => new()
    {
        BuffType = Gs.EnumBuffType.BuffCell,
        Cell = new Gs.CommonBuffCell { Point = wild.SymbolLoc, Symbol = wild.Symbol },
    };
}
