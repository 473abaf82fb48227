namespace Kavora.Client;

public partial class ReelMgr_Voltaris(Node node) : ReelGrid<Reel>(node);
