/*
 * Combines LongReel's tall pictures with faces whose single text the game writes.
 */
namespace Kavora.Client;

public class LongSymbol_Text_Reel(Node node) : LongReel<Text_ReelFace>(node);
