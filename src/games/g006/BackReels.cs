/*
 * Fills the reels of a row with decorative faces cut from fixed strips. The strips are stored as
 * runs of symbol and count; Show unrolls the runs of each reel, puts the symbol of the wanted
 * level in place of the totem, and cuts a window of faces from a random start.
 */
namespace Kavora.Games.G006;

/// <summary>Strips that are only looked at: they fill the reels when no screen of the server is to be shown.</summary>
internal static class BackReels
{
    private const int Totem = 1;

    private static readonly (int Symbol, int Count)[] Outer =
    [
        (1, 3), (17, 3), (10, 3), (16, 3), (11, 6), (14, 3), (13, 3), (15, 3), (1, 3), (16, 3), (10, 3), (11, 3), (17, 3), (12, 3), (17, 3), (13, 3), (14, 3),
        (1, 4), (17, 2), (10, 4), (16, 2), (11, 4), (14, 2), (13, 2), (15, 2), (1, 2), (16, 2), (10, 2), (11, 2), (17, 2), (12, 2), (17, 2), (13, 2), (14, 2),
    ];

    /// <summary>
    /// Indexed by reel, so the row may have at most five; the last two share a strip but draw their
    /// own starts.
    /// </summary>
    private static readonly (int Symbol, int Count)[][] Runs =
    [
        [
            (10, 6), (11, 6), (13, 3), (14, 3), (15, 3), (12, 3), (17, 6), (12, 3), (15, 3), (13, 3), (14, 3),
            (10, 3), (11, 3), (13, 2), (14, 2), (15, 2), (12, 2), (17, 3), (12, 2), (15, 2), (13, 2), (14, 2),
        ],
        [(1, 6), (11, 6), (14, 6), (16, 3), (12, 3), (17, 6), (12, 3), (16, 3), (1, 3), (11, 3), (14, 2), (16, 3), (12, 2), (17, 3), (12, 2), (16, 2)],
        [(1, 6), (10, 6), (13, 3), (15, 9), (16, 6), (13, 3), (15, 3), (1, 3), (10, 3), (13, 2), (15, 5), (16, 3), (13, 2), (15, 2)],
        Outer,
        Outer,
    ];

    /// <summary>Each reel shows its strip from some place on, with totems of this level.</summary>
    public static void Show(IReelRow reels, int level)
    {
        for (int reel = 0; reel < reels.Count; reel++)
        {
            // At level 0 the run (1, 3) becomes three faces of symbol 2.
            int[] strip =
                [.. Runs[reel].SelectMany(run => Enumerable.Repeat(run.Symbol == Totem ? G006_GameManager.listHalvexId[level] : run.Symbol, run.Count))];
            // Places may run past the end and are wrapped by the modulo below: on a strip of 94, a
            // start at 92 reads 92, 93, 0, 1.
            var places = Enumerable.Range(App.World.Random.Range(0, strip.Length), reels.At(reel).Faces.Count);
            reels.At(reel).SetReelFaceInit([.. places.Select(place => new Gs.ReelSymbol { Id = strip[place % strip.Length] })]);
        }
    }
}
