using System.Numerics;

namespace Kavora.Client;

/// <summary>The middle of the lobby reaches from edge to edge, free of notches. In a squarer window it is larger.</summary>
public partial class LobbyMiddleUiMgr(Node node) : Component(node)
{
    /// <summary>The part that the lobby's middle takes of the height that a squarer window has more; the rest is air.</summary>
    private const float PartOfHeight = .7f;

    [Scene] public Node m_rtLeftAd = null!;
    [Scene] public Node rtLobbyMachineMenu = null!;
    [Scene] public Node rtHorizontalScroll = null!;

    /// <summary>Where sprites need a mask of their own.</summary>
    public Node? rtHorizontalSpriteMask;

    private float _shift;

    public void SetUI()
    {
        GameTool.SetSafeArea_Landscape();
        if (!GameTool.bScreenSetOver)
        {
            GameTool.SetScreenSetting();
        }

        float beyond = World.Screen.Beyond.X;
        float shift = GameTool.rectSafeArea_Landscape.X * GameTool.fPresetHeight / GameTool.fScreenCurrentHeight - beyond;
        m_rtLeftAd.X += shift - _shift;
        rtLobbyMachineMenu.X += shift - _shift;
        _shift = shift;
        float scale = 1 + PartOfHeight * 2 * World.Screen.Beyond.Y / rtLobbyMachineMenu.SizeDelta.Y;
        m_rtLeftAd.Scale = rtLobbyMachineMenu.Scale = new Vector2(scale);
        float left = rtLobbyMachineMenu.X - rtLobbyMachineMenu.SizeDelta.X * rtLobbyMachineMenu.Pivot.X;
        float width = (GameTool.fPresetWidth + beyond - left) / scale;
        var before = rtHorizontalScroll.SizeDelta;
        rtHorizontalScroll.SizeDelta = before with { X = width };
        rtHorizontalScroll.X += (width - before.X) * rtHorizontalScroll.Pivot.X;
        if (rtHorizontalSpriteMask.Exists())
        {
            rtHorizontalSpriteMask.Scale = new Vector2(width, before.Y) * World.PixelsPerUnit / 10;
        }
    }

    protected override void OnFirstFrame() => SetUI();

    protected override void OnResized() => SetUI();
}
