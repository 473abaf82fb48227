using System.Numerics;

namespace Kavora.Client;

/// <summary>Fits an object that was laid out for one form to the real screen.</summary>
public abstract class IScreenSizeSettingBase(Node node) : Component(node)
{
    public enum ScreenType
    {
        Landscape_Expand = 0,
        Landscape_Match_Width = 1,
        Landscape_Match_Height = 2,
        Portrait_Expand = 3,
        Portrait_Match_Width = 4,
        Portrait_Match_Height = 5,
    }

    public bool bFillWidth = true;
    public bool bFillHeight = true;

    /// <summary>Follows the form of the running game.</summary>
    public bool bAutoChangeExpand;
    public ScreenType screenType;
    public float fWidth = 1280;
    public float fHeight = 720;

    protected void FollowGame()
    {
        if (!bAutoChangeExpand || !RunningGame.IsGaming)
        {
            return;
        }

        screenType = (screenType, RunningGame.Orientation) switch
        {
            (ScreenType.Landscape_Expand, 1) => ScreenType.Portrait_Expand,
            (ScreenType.Portrait_Expand, 0) => ScreenType.Landscape_Expand,
            _ => screenType,
        };
    }

    /// <summary>The size that covers the screen, in the units of the layout; nothing for the forms that do not fill.</summary>
    protected Vector2 Cover()
    {
        GameTool.SetScreenSetting();
        return screenType switch
        {
            ScreenType.Landscape_Expand => ScreenFit.Expand(fWidth, fHeight, GameTool.fScreenAspect_Landscape),
            ScreenType.Portrait_Expand => ScreenFit.Expand(fWidth, fHeight, GameTool.fScreenAspect_Portrait),
            ScreenType.Portrait_Match_Width => new Vector2(fWidth, fWidth / GameTool.fScreenAspect_Portrait),
            _ => Vector2.Zero,
        };
    }
}
