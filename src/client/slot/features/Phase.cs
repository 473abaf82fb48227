namespace Kavora.Client;

/// <summary>Where a feature begins: a player who comes back skips what he has seen.</summary>
public enum Phase
{
    Intro,
    Play,
    Collect,
}
