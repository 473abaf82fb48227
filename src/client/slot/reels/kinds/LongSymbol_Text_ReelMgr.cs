/*
 * Gives ReelRow the long-symbol reels with one-line text faces, without added state.
 */
namespace Kavora.Client;

public class LongSymbol_Text_ReelMgr(Node node) : ReelRow<LongSymbol_Text_Reel>(node);
