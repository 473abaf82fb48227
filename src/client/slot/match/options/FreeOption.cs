namespace Kavora.Client;

/// <summary>One way to play the free games. The mystery has no games until it is drawn.</summary>
public readonly record struct FreeOption(int Games, int Wilds)
{
    public bool IsMystery => Games == 0;
}
