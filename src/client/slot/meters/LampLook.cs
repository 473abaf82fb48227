namespace Kavora.Client;

/// <param name="Lit">The machine's picture of a <see cref="Lamp"/>.</param>
public sealed record LampLook(string Lit, float Size = 46)
{
    /// <summary>Key of what this lamp wins, for one that is worth a name.</summary>
    public string? Name { get; init; }

    public LampLook[] Times(int count) => [.. Enumerable.Repeat(this, count)];
}
