using Kavora.Host;

namespace Kavora.Client;

/// <summary>What the faces of a reel can show: pictures by symbol id, and the boxes for live text on them, from their middles.</summary>
public sealed record SymbolSet(Picture[] Pictures, Rect[] Plates);
