namespace Kavora.Client;

/// <summary>Who calls the jackpot that a board tells.</summary>
public enum JackpotCall
{
    /// <summary>A voice, by its name.</summary>
    Voice,

    /// <summary>A voice; for one without a name the tune of a big win plays while the board stands.</summary>
    VoiceOrTune,

    Nobody,
}
