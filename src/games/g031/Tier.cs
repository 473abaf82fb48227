using System.Numerics;

namespace Kavora.Games.G031;

/// <summary>A jackpot and the grid that wins it.</summary>
/// <param name="Index">0 the smallest.</param>
/// <param name="Look">Whose colours it has.</param>
/// <param name="Columns">Of its grid.</param>
/// <param name="Rows">Of its grid.</param>
/// <param name="Wide">Where the middle of its upper edge stands in the wide form.</param>
/// <param name="Upright">Where it stands in the upright form.</param>
public sealed record Tier(int Index, JackpotLevel Look, int Columns, int Rows, Vector2 Wide, Vector2 Upright)
{
    private const int Maxi = 3;

    /// <summary>The last two stand to one another as they do on the reels; the small ones are stacked.</summary>
    public static readonly IReadOnlyList<Tier> All =
    [
        new(0, JackpotLevel.Mini, 2, 1, new(962, 76), new(360, 113)),
        new(1, JackpotLevel.Minor, 3, 1, new(962, 243), new(360, 253)),
        new(2, JackpotLevel.Major, 4, 1, new(962, 410), new(360, 393)),
        new(Maxi, JackpotLevel.Maxi, 5, 1, new(331, 60), new(360, 533)),
        new(4, JackpotLevel.Grand, 5, 3, new(331, 226), new(360, 673)),
    ];

    /// <summary>How many rows its grid stands above that of MAXI; below zero for GRAND.</summary>
    public int Storey => Maxi - Index;
}
