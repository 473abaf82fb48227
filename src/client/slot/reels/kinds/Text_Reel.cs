namespace Kavora.Client;

/// <summary>Symbols that carry a line of text.</summary>
public class Text_Reel(Node node) : SymbolReel<Text_ReelFace, ReelData>(node);
