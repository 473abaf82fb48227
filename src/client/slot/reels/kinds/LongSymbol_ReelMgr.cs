/*
 * Handles reels that join runs into tall pictures, through what ReelRow provides alone.
 */
namespace Kavora.Client;

public class LongSymbol_ReelMgr(Node node) : ReelRow<LongSymbol_Reel>(node);
