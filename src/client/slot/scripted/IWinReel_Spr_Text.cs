/*
 * Binds WinReel to IWinFace_Spr_Text; its behaviour comes from that base.
 */
namespace Kavora.Client;

public class IWinReel_Spr_Text(Node node) : WinReel<IWinFace_Spr_Text>(node);
