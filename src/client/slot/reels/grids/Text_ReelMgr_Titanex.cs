namespace Kavora.Client;

public partial class Text_ReelMgr_Titanex(Node node) : ReelGrid<Text_Reel>(node);
