/*
 * On creation, lets the running game's orientation adjust the screen type, then writes the size
 * from Cover into the target's SizeDelta. An axis whose fill flag is off keeps its value.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Gives a rectangle the size of the screen.</summary>
public class FillScreen_RectTransform(Node node) : IScreenSizeSettingBase(node)
{
    public Node rtTarget = node;

    public void SetFillScreen()
    {
        if (!rtTarget.Exists())
        {
            World.Log.Error("[DEBUG] FillScreen_RectTransform的rtTarget沒有掛參考，路徑：" + ObjectFinder.GetSceneObjectPath(Node));
            return;
        }

        // Cover gives zero for the landscape match types and Portrait_Match_Height, so a filled
        // axis then gets SizeDelta 0.
        var size = Cover();
        rtTarget.SizeDelta = new Vector2(bFillWidth ? size.X : rtTarget.SizeDelta.X, bFillHeight ? size.Y : rtTarget.SizeDelta.Y);
    }

    protected override void OnCreated()
    {
        FollowGame();
        SetFillScreen();
    }
}
