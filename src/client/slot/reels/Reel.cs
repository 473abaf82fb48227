namespace Kavora.Client;

/// <summary>The plain reel.</summary>
public partial class Reel(Node node) : SymbolReel<ReelFace, ReelData>(node);
