/*
 * Runs a row of reels that each scale their steps by a curve on their own clock.
 */
namespace Kavora.Client;

public class Curve_Spr_Text_ReelMgr(Node node) : ReelRow<Curve_Spr_Text_Reel>(node);
