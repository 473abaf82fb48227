namespace Kavora.Client;

/// <param name="Lit">The machine's picture of a <see cref="Lamp"/>.</param>
public sealed record LampLook(string Lit, float Size = 46)
{
    public LampLook[] Times(int count) => [.. Enumerable.Repeat(this, count)];
}
