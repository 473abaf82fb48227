using System.Numerics;

namespace Kavora.Client;

/// <summary>What of the design is seen on this screen.</summary>
internal static class ScreenFit
{
    /// <summary>The whole canvas: the design's form, and more of it where the screen is wider or taller.</summary>
    public static Vector2 Canvas
    {
        get
        {
            GameTool.SetScreenSetting();
            float aspect = GameTool.fScreenCurrentWidth / GameTool.fScreenCurrentHeight;
            bool upright = GameTool.IsPortrait;
            float width = upright ? GameTool.fPresetHeight : GameTool.fPresetWidth;
            float height = upright ? GameTool.fPresetWidth : GameTool.fPresetHeight;
            return Expand(width, height, aspect);
        }
    }

    /// <summary>Grows a form on one side until it has this aspect.</summary>
    public static Vector2 Expand(float width, float height, float aspect) =>
        width / height <= aspect ? new Vector2(height * aspect, height) : new Vector2(width, width / aspect);
}
