/*
 * Plays one free game at a time and lays the strips for it. Spin stops the strips that suit the
 * state, puts the bees on the window, finds the wins, and repeats this until the free rounds take
 * the result. ShapeOf boils the state down to what the strips depend on; StripsOf lays strips once
 * for each shape and keeps them.
 */
using System.Collections.Concurrent;

namespace Kavora.Cluster.G042;

/// <summary>The spins of free games and super free games: bees fly to new cells and are wild there. Boosters shape the reels.</summary>
internal sealed class BeeGames(G042Table table)
{
    public const int Wild = 7;
    private const int DoubleWild = 8;

    private readonly WayPays _pays = new(table.Symbols, Wild, DoubleWild);
    /// <summary>
    /// Shape is a record and so compares by value: players with the same boosters share strips,
    /// also when they play at the same time.
    /// </summary>
    private readonly ConcurrentDictionary<Shape, Strips> _strips = [];

    public Strips StripsOf(G042State own) => _strips.GetOrAdd(ShapeOf(own), Lay);

    public void Spin(Round round, G042State own)
    {
        own.Free!.Begin();
        Window window;
        IReadOnlyList<Hit> hits;

        do
        {
            window = StripsOf(own).Stop(round.Draws);

            // Clients land the reels without the bees and put those on top.
            round.Show(window.ToMessage().Clone());
            round.Reply.CurrReelScreenScoreTable = window.ToMessage(withHidden: false).Clone();
            // Bees come after both pictures have been cloned, and before the wins are looked for,
            // so that they count as wilds.
            round.Reply.CurrBuffEndList = PutBees(round.Draws, window, own.IsSuper ? table.Super.Bees : table.Free.Bees, ShapeOf(own).Wild);
            hits = [.. _pays.Find(window).Select(Boosted)];
        }
        while (!own.Free.Takes(hits));

        round.Pay(hits, own.IsSuper ? round.AtAverage(own.Map.AverageBet) : null);
        if (own.Free.IsOver)
        {
            round.EndFeature();
        }
    }

    private static Gs.CommonBuffList PutBees(Draws draws, Window window, int bees, int wild)
    {
        var buffs = new Gs.CommonBuffList();
        for (int bee = 0; bee < bees; bee++)
        {
            // Looked up anew for each bee, so no two land on one cell. The first reel is left out,
            // as on the strips.
            var open = window.Cells.Where(cell => cell.Reel > 0 && window[cell.Reel, cell.Row] != wild).ToArray();
            var (reel, row) = open[draws.Number("bee", open.Length)];
            window[reel, row] = wild;
            buffs.List.Add(new Gs.CommonBuff { Cell = new Gs.CommonBuffCell { Point = window.Point(reel, row) } });
        }

        return buffs;
    }

    private static Shape ShapeOf(G042State own)
    {
        // Boosters count in super free games only; ordinary ones get 5 reels, 3 rows and the plain
        // wild.
        bool Has(string booster) => own.IsSuper && own.Map.Boosters.Contains(booster);
        return new Shape(
            own.IsSuper, Has(HiveMap.AddReel) ? 6 : 5, Has(HiveMap.AddRow) ? 4 : 3, Has(HiveMap.WildMulX2) ? DoubleWild : Wild, Has(HiveMap.Add100Wild));
    }

    /// <summary>
    /// Several double wilds in a hit still double it once. Odds of 3 with a double wild and a cell
    /// on the sixth reel, X = 5, give 3 × 2 × SixthReel.
    /// </summary>
    private Hit Boosted(Hit hit) => hit with
    {
        Odds = hit.Odds * (hit.Cells.Any(cell => cell.Symbol.Id == DoubleWild) ? 2 : 1) * (hit.Cells.Any(cell => cell.X == 5) ? table.Super.SixthReel : 1),
    };

    /// <summary>Only what pays stands on these strips, and wilds from the second reel on.</summary>
    private Strips Lay(Shape shape)
    {
        // A weight in the game's own list goes before that of the symbol row.
        int WeightOf(SymbolRow row) => (shape.IsSuper ? table.Super.Weights : table.Free.Weights).GetValueOrDefault(row.Id, row.Weight);
        int wilds = shape.HasMoreWilds ? table.Super.BoostedWilds : WeightOf(table.Symbols.First(row => row.Id == Wild));
        var paying = table.Symbols.Where(row => row.Pays is not null).Select(row => (row.Id, WeightOf(row)));
        // The first reel gets its wild with weight 0.
        return new Strips([.. Enumerable.Range(0, shape.Reels).Select(reel => paying.Append((shape.Wild, reel == 0 ? 0 : wilds)).ToArray())], shape.Rows);
    }

    private sealed record Shape(bool IsSuper, int Reels, int Rows, int Wild, bool HasMoreWilds);
}
