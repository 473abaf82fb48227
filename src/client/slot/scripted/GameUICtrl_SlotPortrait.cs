/*
 * Places and scales the top and bottom groups once, when the component is created. OnCreated works
 * out the usable height in units of fWidth and the usable aspect, both without the safe area's
 * inset. Up to the preset aspect the groups go to the screen's ends; above it they take fixed
 * places and the whole group is scaled as well.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// Fits the three groups of an upright slot screen: against the bars on a tall screen, against each other and smaller on a wider one.
/// </summary>
public class GameUICtrl_SlotPortrait(Node node) : Component(node)
{
    [Scene] public Node rtGameUIGroup = null!;

    public Node? rtTopUIGroup;
    public Node? rtBotUIGroup;
    public float fWidth = 720;
    public float fHeight = 1280;
    public float fTopUiPosCloseTopBar;
    public float fTopUiScaleCloseTopBar = 1;
    public float fTopUiPosCloseBotUIGroup;
    public float fTopUiScaleCloseBotUIGroup = 1;
    public float fBotUiPosCloseBotBar;
    public float fBotUiScaleCloseBotBar = 1;
    public float fBotUiPosCloseTopUIGroup;
    public float fBotUiScaleCloseTopUIGroup = 1;

    /// <summary>Scale of everything on a square screen.</summary>
    public float fMinScale = 1;

    protected override void OnCreated()
    {
        // Both setup calls come before the GameTool screen values are read below.
        GameTool.SetSafeArea_Portrait();
        GameTool.SetScreenSetting();
        float inset = GameTool.rectSafeArea_Portrait.Y;
        // Turns the inset into layout units: 60 on a screen 1080 wide is 40 when fWidth is 720.
        float bangs = inset * fWidth / GameTool.fScreenCurrentWidth;
        float height = fWidth * GameTool.fScreenHeight_Portrait / GameTool.fScreenWidth_Portrait - 2 * bangs;
        float aspect = GameTool.fScreenCurrentWidth / (GameTool.fScreenCurrentHeight - 2 * inset);
        if (aspect <= GameTool.fPresetAspect_Portrait)
        {
            // The origin is the middle, so a height of 1520 puts the top group at 760 plus its
            // offset and the bottom one at its offset minus 760.
            Place(rtTopUIGroup, fTopUiScaleCloseTopBar, height / 2 + fTopUiPosCloseTopBar);
            Place(rtBotUIGroup, fBotUiScaleCloseBotBar, fBotUiPosCloseBotBar - height / 2);
            return;
        }

        Place(rtTopUIGroup, fTopUiScaleCloseBotUIGroup, fTopUiPosCloseBotUIGroup);
        Place(rtBotUIGroup, fBotUiScaleCloseTopUIGroup, fBotUiPosCloseTopUIGroup);
        // Runs from 0 at the preset aspect to 1 at a square screen and stays 1 beyond. At .5 with
        // fMinScale .8, the fitted scale is multiplied by .9.
        float part = Math.Clamp((aspect - GameTool.fPresetAspect_Portrait) / (1 - GameTool.fPresetAspect_Portrait), 0, 1);
        rtGameUIGroup.Scale = new Vector2(FittedScale(aspect, height) * (1 + (fMinScale - 1) * part));
    }

    private static void Place(Node? group, float scale, float y)
    {
        if (group.Exists())
        {
            group.Scale = new Vector2(scale);
            group.Position = new Vector2(0, y);
        }
    }

    private static float FittedScale(float aspect, float height)
    {
        if (aspect == GameTool.fScreenAspect_Portrait)
        {
            return 1;
        }

        return GameTool.fScreenAspect_Portrait > GameTool.fPresetAspect_Portrait ? GameTool.fScreenAspect_Portrait / aspect : height / GameTool.fPresetWidth;
    }
}
