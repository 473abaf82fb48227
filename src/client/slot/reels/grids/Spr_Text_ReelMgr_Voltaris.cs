/*
 * Holds Spr_Text_Reel cells, which ReelGrid spins together and lands column by column.
 */
namespace Kavora.Client;

public class Spr_Text_ReelMgr_Voltaris(Node node) : ReelGrid<Spr_Text_Reel>(node);
