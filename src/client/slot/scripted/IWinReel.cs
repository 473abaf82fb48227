/*
 * Binds WinReel to IWinFace; its behaviour comes from that base.
 */
namespace Kavora.Client;

public class IWinReel(Node node) : WinReel<IWinFace>(node);
