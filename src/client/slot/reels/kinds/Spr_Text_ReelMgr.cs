/*
 * Rows up reels whose faces add an optional extra picture to their text.
 */
namespace Kavora.Client;

public class Spr_Text_ReelMgr(Node node) : ReelRow<Spr_Text_Reel>(node);
