namespace Kavora.Client;

/// <summary>What the asset host says about a file that can be updated; read it with <see cref="PlainJson"/>.</summary>
public sealed record HotfixEntry
{
    public int Version { get; init; }

    public string? Hash { get; init; }

    /// <summary>The maker's signature, where one is given.</summary>
    public string? Signature { get; init; }
}
