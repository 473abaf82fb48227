namespace Kavora.Client;

/// <summary>What the faces of a reel can show: pictures by symbol id, and the boxes for live text on them, from their middles.</summary>
public sealed record SymbolSet(Picture[] Pictures, Rect[] Plates)
{
    /// <summary>What symbols do, by the names of their pictures.</summary>
    public IReadOnlyDictionary<string, ClipSet> Motions { get; init; } = new Dictionary<string, ClipSet>();

    /// <inheritdoc cref="SlotTheme.Golden"/>
    public IReadOnlySet<int> Golden { get; init; } = new HashSet<int>();

    public ClipSet MotionsOf(Picture picture) => Motions.GetValueOrDefault(picture.Name, SymbolMotions.Whole);
}
