namespace Kavora.Client;

public partial class ReelMgr(Node node) : ReelRow<Reel>(node);
