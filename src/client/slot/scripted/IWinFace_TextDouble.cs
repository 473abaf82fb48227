/*
 * Binds WinFace to TextDouble_ReelFace; its behaviour comes from that base.
 */
namespace Kavora.Client;

public class IWinFace_TextDouble(Node node) : WinFace<TextDouble_ReelFace>(node);
