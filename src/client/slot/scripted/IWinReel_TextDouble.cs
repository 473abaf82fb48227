/*
 * Binds WinReel to IWinFace_TextDouble; its behaviour comes from that base.
 */
namespace Kavora.Client;

public class IWinReel_TextDouble(Node node) : WinReel<IWinFace_TextDouble>(node);
