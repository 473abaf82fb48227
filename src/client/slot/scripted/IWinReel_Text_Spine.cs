/*
 * Binds WinReel to IWinFace_Text_Spine; its behaviour comes from that base.
 */
namespace Kavora.Client;

public class IWinReel_Text_Spine(Node node) : WinReel<IWinFace_Text_Spine>(node);
