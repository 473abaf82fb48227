/*
 * Binds WinFace to Spr_Text_ReelFace; its behaviour comes from that base.
 */
namespace Kavora.Client;

public class IWinFace_Spr_Text(Node node) : WinFace<Spr_Text_ReelFace>(node);
