namespace Kavora.Bake;

/// <summary>A finished bundle; Inputs is the hash of all that it was made from.</summary>
public sealed record BakedBundle(string Name, string File, long Size, string Sha1, string Inputs);
