using System.Numerics;

namespace Kavora.Client;

/// <summary>Scales an object of a known size until it fills the screen.</summary>
public class FillScreen_Transform(Node node) : IScreenSizeSettingBase(node)
{
    public Node tfTarget = node;

    /// <summary>The object's scale as laid out.</summary>
    public float fTargetOriginalScale_X = 1;
    public float fTargetOriginalScale_Y = 1;
    public float fTargetOriginalWidth = 1280;
    public float fTargetOriginalHeight = 720;

    public void SetFillScreen()
    {
        var size = Cover();
        tfTarget.Scale = new Vector2(
            fTargetOriginalScale_X * (bFillWidth ? size.X / fTargetOriginalWidth : 1),
            fTargetOriginalScale_Y * (bFillHeight ? size.Y / fTargetOriginalHeight : 1));
    }

    protected override void OnCreated()
    {
        FollowGame();
        SetFillScreen();
    }
}
