namespace Kavora.Client;

/// <summary>The manager of most games.</summary>
public partial class Text_ReelMgr(Node node) : ReelRow<Text_Reel>(node);
