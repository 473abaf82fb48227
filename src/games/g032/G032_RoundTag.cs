using System.Text.Json.Nodes;

namespace Kavora.Games.G032;

/// <summary>The multipliers of the reels' wilds before and after a free spin. Without a tag no wild has risen.</summary>
public sealed class G032_RoundTag(string? text)
{
    private static readonly string[] BuffTypes = ["X1", "X2", "X3", "X5"];

    private readonly JsonObject? _tag = string.IsNullOrEmpty(text) || SymbolInfo.Read(text).Fault is not null ? null : JsonNode.Parse(text) as JsonObject;

    public static string NameOf(int level) => BuffTypes[level];

    /// <summary>The level of a reel's wild after the spin, from 0.</summary>
    public int FinalLevel(int reel) => LevelOf("FgFinalBuff", reel);

    public bool Rises(int reel) => LevelOf("FgBeginBuff", reel) != FinalLevel(reel);

    private int LevelOf(string buffs, int reel) =>
        Math.Max(0, Array.IndexOf(BuffTypes, (string?)_tag?[buffs]?["BuffList"]?.AsArray().ElementAtOrDefault(reel)?["BuffType"]));
}
