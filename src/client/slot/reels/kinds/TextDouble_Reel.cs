namespace Kavora.Client;

/// <summary>Symbols that carry two lines of text.</summary>
public class TextDouble_Reel(Node node) : SymbolReel<TextDouble_ReelFace, ReelData>(node);
