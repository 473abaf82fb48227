namespace Kavora.Client;

/// <summary>Who calls the jackpot that a board tells.</summary>
public enum JackpotCall
{
    /// <summary>A voice calls the jackpot by its name.</summary>
    Voice,

    /// <summary>A voice calls the jackpot; for one without a name the tune of a big win plays while the board stands.</summary>
    VoiceOrTune,

    Nobody,
}
