/*
 * Holds Text_Reel cells like Text_ReelMgr_Titanex, but without its methods for single result
 * symbols.
 */
namespace Kavora.Client;

public class Text_ReelMgr_Voltaris(Node node) : ReelGrid<Text_Reel>(node);
