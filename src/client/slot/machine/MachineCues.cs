namespace Kavora.Client;

/// <summary>The sounds and times in which one machine's round differs from another's.</summary>
/// <param name="Music">Of the base game.</param>
/// <param name="Count">Loops while a win counts up on the bar.</param>
/// <param name="CountEnd">Follows that loop.</param>
public sealed record MachineCues(AudioSourceCtrl? Music = null, AudioSourceCtrl? Count = null, AudioSourceCtrl? CountEnd = null);
