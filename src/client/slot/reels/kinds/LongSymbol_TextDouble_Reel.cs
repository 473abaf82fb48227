/*
 * Joins LongReel's tall pictures with faces that have room for two text lines.
 */
namespace Kavora.Client;

public class LongSymbol_TextDouble_Reel(Node node) : LongReel<TextDouble_ReelFace>(node);
