namespace Kavora.Host;

/// <summary>What the client is told at its start.</summary>
public sealed record ClientStart
{
    /// <summary>Where the servers are.</summary>
    public required Uri Server { get; init; }

    /// <summary>The servers' public key as PEM text, where it is known.</summary>
    public string? ServerKey { get; init; }

    /// <summary>The secret with which the servers' object storage takes testers' logs, where it is known.</summary>
    public string? StorageKey { get; init; }

    /// <summary>Flags, addresses and keys as a JSON object; they take the place of what follows from the rest.</summary>
    public string? Settings { get; init; }

    /// <summary>Every machine stands upright.</summary>
    public bool Upright { get; init; }
}

/// <summary>The module that begins the game: from here on the client runs by itself.</summary>
public interface IClientEntry : IClientModule
{
    void Start(World world, ClientStart start);

    /// <summary>Prepares the world for a single screen without the game around it.</summary>
    void Prepare(World world);

    /// <summary>The running game as a player sees it.</summary>
    IClientView View { get; }
}
