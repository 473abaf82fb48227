/*
 * Fixes the face type of the generic win face to Text_ReelFace, adding nothing.
 */
namespace Kavora.Client;

public class IWinFace_Text(Node node) : WinFace<Text_ReelFace>(node);
