namespace Kavora.Client;

/// <summary>Symbols that carry a text and a badge.</summary>
public class Spr_Text_Reel(Node node) : SymbolReel<Spr_Text_ReelFace, ReelData>(node);
