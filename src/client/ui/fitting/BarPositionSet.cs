using System.Numerics;

namespace Kavora.Client;

/// <summary>Puts a bar to the upper or lower edge of what is seen, free of a notch.</summary>
public class BarPositionSet(Node node) : IScreenSizeSettingBase(node)
{
    /// <summary>A bottom bar; else a top one.</summary>
    public bool bGroundBar;
    public Node rtBar = node;

    protected override void OnCreated()
    {
        GameTool.SetScreenSetting();
        float y = screenType switch
        {
            ScreenType.Portrait_Match_Width => VisibleHeight / 2 - Notch(),
            ScreenType.Landscape_Expand => Math.Max(fHeight, VisibleHeight) / 2,
            _ => 0,
        };
        rtBar.Position = new Vector2(0, bGroundBar ? -y : y);
    }

    /// <summary>The height of the screen in units of the layout, whose width is matched to the screen's.</summary>
    private float VisibleHeight => GameTool.fScreenCurrentHeight * fWidth / GameTool.fScreenCurrentWidth;

    private float Notch()
    {
        GameTool.SetSafeArea_Portrait();
        float notch = VisibleHeight * GameTool.rectSafeArea_Portrait.Y / GameTool.fScreenCurrentHeight;
        if (notch != 0)
        {
            World.Log.Info($"瀏海長度依照畫布縮放 =  {notch}", this);
        }

        return notch;
    }
}
