namespace Kavora.Client;

/// <summary>What a button's colour says: the one main action, a lead elsewhere, the quiet choice, giving up or going to the limit.</summary>
public enum Tone
{
    Green,
    Gold,
    Purple,
    Red,
}
