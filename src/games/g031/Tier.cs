using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Games.G031;

/// <summary>A jackpot and the shape of the grid that wins it.</summary>
/// <param name="Index">0 the smallest.</param>
/// <param name="Name">As the player reads it.</param>
/// <param name="Look">Whose colours it has.</param>
/// <param name="Columns">Of its grid.</param>
/// <param name="Rows">Of its grid.</param>
/// <param name="Voice">Calls it when it is won.</param>
public sealed record Tier(int Index, string Name, JackpotLevel Look, int Columns, int Rows, SlotCommonAudioSource Voice)
{
    public static readonly Tier Maxi = new(3, "MAXI", JackpotLevel.Maxi, 5, 1, SlotCommonAudioSource.VO_MaxiJackpot);

    public static readonly IReadOnlyList<Tier> All =
    [
        new(0, "MINI", JackpotLevel.Mini, 2, 1, SlotCommonAudioSource.VO_MiniJackpot1),
        new(1, "MINOR", JackpotLevel.Minor, 3, 1, SlotCommonAudioSource.VO_MinorJackpot),
        new(2, "MAJOR", JackpotLevel.Major, 4, 1, SlotCommonAudioSource.VO_MajorJackpot),
        Maxi,
        new(4, "GRAND", JackpotLevel.Grand, 5, 3, SlotCommonAudioSource.VO_GrandJackpot),
    ];

    /// <summary>How many rows its grid stands above that of MAXI; below zero for GRAND.</summary>
    public int Storey => Maxi.Index - Index;
}
