/*
 * Gives ReelRow the long-symbol reels with two-line faces, overriding nothing.
 */
namespace Kavora.Client;

public class LongSymbol_TextDouble_ReelMgr(Node node) : ReelRow<LongSymbol_TextDouble_Reel>(node);
