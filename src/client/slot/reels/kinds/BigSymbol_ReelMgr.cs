/*
 * Closes the generic ReelRow over BigSymbol_Reel and adds no behaviour of its own.
 */
namespace Kavora.Client;

public class BigSymbol_ReelMgr(Node node) : ReelRow<BigSymbol_Reel>(node);
