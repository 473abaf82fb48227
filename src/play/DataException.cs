namespace Kavora.Play;

/// <summary>The data folder cannot be played with. The message is for the player: it names the place and what to do.</summary>
public sealed class DataException(string message) : Exception(message);
