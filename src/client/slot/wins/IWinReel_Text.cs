/*
 * Fixes the face type of the generic win reel to IWinFace_Text, adding nothing.
 */
namespace Kavora.Client;

public class IWinReel_Text(Node node) : WinReel<IWinFace_Text>(node);
