using System.Numerics;

namespace Kavora.Client;

/// <summary>Where the coins of a top bar stand. Without a layer's name they have their bar's place in the draw order.</summary>
public sealed record PlayerCoinNumTextInfo(Node? Parent, Vector2 AnchorPosition, Vector3 LocalScale, string SortingLayerName, int SortingOrder);
