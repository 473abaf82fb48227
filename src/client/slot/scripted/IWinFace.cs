/*
 * Binds WinFace to ReelFace; its behaviour comes from that base.
 */
namespace Kavora.Client;

public class IWinFace(Node node) : WinFace<ReelFace>(node);
