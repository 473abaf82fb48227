namespace Kavora.Client;

/// <summary>One file of content: its name for the client, its name on the host, its size and the hash of its bytes.</summary>
public sealed record CatalogBundle(string Name, string File, long Size, string Sha1);
