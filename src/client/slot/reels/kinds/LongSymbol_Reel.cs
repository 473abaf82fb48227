/*
 * Takes all its run drawing from LongReel, on plain faces that carry no text.
 */
namespace Kavora.Client;

public class LongSymbol_Reel(Node node) : LongReel<ReelFace>(node);
