namespace Kavora.Client;

/// <summary>What the asset host says about a file that can be updated: its version, its hash, and the signature of its maker where one is given.</summary>
public sealed record HotfixEntry(int Version = 0, string? Hash = null, string? Signature = null);
