namespace Kavora.Client;

/// <param name="Name">One of the machine's own, or a shared one with its group.</param>
/// <param name="Plate">Written on its plate, in place of its own word.</param>
public sealed record RulePicture(string Name, string? Plate = null)
{
    public static implicit operator RulePicture(string name) => new(name);

    public string In(SlotTheme theme) => Name.Contains('/', StringComparison.Ordinal) ? theme.Piece(Name) : theme.Own(Name);
}
