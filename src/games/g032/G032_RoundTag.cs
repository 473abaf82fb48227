using System.Text.Json;

namespace Kavora.Games.G032;

/// <summary>The multipliers of the reels' wilds before and after a free spin.</summary>
public sealed record G032_RoundTag(G032_RoundTag.G032_FgBuff? FgBeginBuff, G032_RoundTag.G032_FgBuff? FgFinalBuff)
{
    private static readonly string[] BuffTypes = ["X1", "X2", "X3", "X5"];

    /// <summary>Without a tag no wild has risen.</summary>
    public static G032_RoundTag Read(string? text) => (string.IsNullOrEmpty(text) ? null : JsonSerializer.Deserialize<G032_RoundTag>(text)) ?? new(null, null);

    public static string NameOf(int level) => BuffTypes[level];

    /// <summary>From 0.</summary>
    public int FinalLevel(int reel) => LevelOf(FgFinalBuff, reel);

    public bool Rises(int reel) => LevelOf(FgBeginBuff, reel) != FinalLevel(reel);

    private static int LevelOf(G032_FgBuff? buffs, int reel) => Math.Max(0, Array.IndexOf(BuffTypes, buffs?.BuffList.ElementAtOrDefault(reel)?.BuffType));

    public sealed record G032_FgBuff(List<G032_Buff> BuffList);

    public sealed record G032_Buff(string BuffType);
}
