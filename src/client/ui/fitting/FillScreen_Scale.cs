/*
 * On creation, adjusts the screen type to the running game, then turns the screen's aspect into
 * one factor and multiplies the laid-out scale by it on each axis that may fill. The factor starts
 * from the original scale, not the current one, so repeated calls do not add up.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Scales an object evenly until it fills what the camera sees.</summary>
public class FillScreen_Scale(Node node) : IScreenSizeSettingBase(node)
{
    public Node tfTarget = node;

    /// <summary>The object's scale as laid out.</summary>
    public float fTargetOriginalScale_X = 1;
    public float fTargetOriginalScale_Y = 1;
    public float fTargetOriginalWidth = 1280;
    public float fTargetOriginalHeight = 720;

    public void SetFillScreen()
    {
        float scale = ScaleFor(World.Screen.Size.X / World.Screen.Size.Y);
        tfTarget.Scale = new Vector2(fTargetOriginalScale_X * (bFillWidth ? scale : 1), fTargetOriginalScale_Y * (bFillHeight ? scale : 1));
    }

    protected override void OnCreated()
    {
        FollowGame();
        SetFillScreen();
    }

    private float ScaleFor(float aspect)
    {
        // With the default sizes, a screen of aspect 2 gives 720 * 2 / 1280 = 1.125.
        float byWidth = fHeight * aspect / fTargetOriginalWidth;
        float byHeight = fWidth / aspect / fTargetOriginalHeight;
        // The expand types take the width factor on screens wider than the design, the height
        // factor on narrower ones, and 1 at an equal aspect.
        return screenType switch
        {
            ScreenType.Landscape_Match_Width or ScreenType.Portrait_Match_Width => byWidth,
            ScreenType.Landscape_Match_Height or ScreenType.Portrait_Match_Height => byHeight,
            _ => aspect > fWidth / fHeight ? byWidth : aspect < fWidth / fHeight ? byHeight : 1,
        };
    }
}
