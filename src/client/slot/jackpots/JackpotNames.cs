using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>
/// The four jackpots. Machines count them from 0, the smallest; servers write their names, some scripts number them from 1, and bars and boards go by
/// their <see cref="JackpotLevel"/>.
/// </summary>
public static class JackpotNames
{
    /// <summary>The names of the four jackpots, the smallest first.</summary>
    public static readonly IReadOnlyList<string> All = [FeatureHub.JPTYPE_MINI, FeatureHub.JPTYPE_MINOR, FeatureHub.JPTYPE_MAJOR, FeatureHub.JPTYPE_GRAND];

    public static readonly IReadOnlyList<SlotCommonAudioSource> Voices =
    [
        SlotCommonAudioSource.VO_MiniJackpot1,
        SlotCommonAudioSource.VO_MinorJackpot,
        SlotCommonAudioSource.VO_MajorJackpot,
        SlotCommonAudioSource.VO_GrandJackpot,
    ];

    /// <summary>The number of a jackpot by its exact name, 0 for the smallest; below zero for a name that is none.</summary>
    public static int IndexOf(string name) => All.Contains(name) ? IndexIn(name) : -1;

    /// <summary>Whether a text names no jackpot, so that a coin with it is worth its own amount. Servers write that in several ways.</summary>
    public static bool IsNone(string name) => name.Length == 0 || name.Equals(FeatureHub.JPTYPE_NULLJP, StringComparison.OrdinalIgnoreCase);

    /// <summary>
    /// The number that some scripts give a jackpot: 1 for MINI to 4 for GRAND, 0 for what servers call no jackpot; below zero for any other
    /// name.
    /// </summary>
    public static int NumberOf(string name) =>
        name == FeatureHub.JPTYPE_NULLJP ? FeatureHub.JP_NULL_ID : IndexOf(name) is >= 0 and var jackpot ? jackpot + 1 : -1;

    public static JackpotLevel LevelOf(int jackpot) => JackpotLevel.Mini - jackpot;

    public static SlotCommonAudioSource VoiceOf(int jackpot) => Voices[jackpot];

    public static SlotCommonAudioSource VoiceOf(JackpotLevel level) =>
        level > JackpotLevel.Mini ? SlotCommonAudioSource.VO_MaxiJackpot : Voices[JackpotLevel.Mini - level];

    /// <summary>The jackpot whose name a text holds, the fifth one of some machines included.</summary>
    public static JackpotLevel? Named(string text) =>
        Enum.GetValues<JackpotLevel>().Cast<JackpotLevel?>().FirstOrDefault(level => text.Contains($"{level}", StringComparison.OrdinalIgnoreCase));

    /// <summary>The number of the jackpot whose name a text holds, 0 for the smallest; below zero when it holds none.</summary>
    public static int IndexIn(string text) =>
        Enumerable.Range(0, All.Count).LastOrDefault(level => text.Contains(All[level], StringComparison.OrdinalIgnoreCase), -1);
}
