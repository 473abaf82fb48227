namespace Kavora.Client;

/// <summary>The manager of reels whose symbols carry a text, as most games have them.</summary>
public partial class Text_ReelMgr(Node node) : ReelRow<Text_Reel>(node);
