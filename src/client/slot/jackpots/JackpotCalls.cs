using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>The jackpots by the names that servers give them, counted from the smallest.</summary>
public static class JackpotCalls
{
    private static readonly string[] Names = ["MINI", "MINOR", "MAJOR", "GRAND"];

    private static readonly SlotCommonAudioSource[] Voices =
    [
        SlotCommonAudioSource.VO_MiniJackpot1,
        SlotCommonAudioSource.VO_MinorJackpot,
        SlotCommonAudioSource.VO_MajorJackpot,
        SlotCommonAudioSource.VO_GrandJackpot,
    ];

    /// <summary>Below zero for a name that is none.</summary>
    public static int IndexOf(string name) => Array.IndexOf(Names, name);

    public static SlotCommonAudioSource VoiceOf(int jackpot) => Voices[jackpot];
}
