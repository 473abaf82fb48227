/*
 * Runs the opening and closing zoom of a panel, and the fade of its backdrop where one is given.
 * Opening swells past full size and settles at 1; closing goes the same way back to nothing.
 * PeakOf limits the swelling to what the window has room for, and the fade takes as long as both
 * zoom steps together.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Panels that zoom in and out, with or without a darkened backdrop.</summary>
public static partial class GameTool
{
    public static float fPanelZoomInScaleUp = 1.1f;
    public static float fPanelZoomInTime01 = .2f;
    public static float fPanelZoomInTime02 = .1f;
    public static float fZoomInDark = .75f;

    public static void SetPanelZoomIn(EasingScale es, Action? act)
    {
        es.EnsureCreated();
        // PeakOf may divide by this object's own scale, so it is asked before the scale is set to
        // zero below.
        es.From(0).To(PeakOf(es), fPanelZoomInTime01).To(1, fPanelZoomInTime02).OnComplete(act);

        // The easing begins with the next frame; until then nobody is to see the whole panel.
        if (es.tfObj.Exists())
        {
            es.tfObj.Scale = Vector2.Zero;
        }
    }

    public static void SetPanelZoomIn(EasingScale es, EasingColorAlpha eca, Action? act)
    {
        SetPanelZoomIn(es, act);
        Fade(eca, 0, fZoomInDark);
    }

    public static void SetPanelZoomOut(EasingScale es, Action? act)
    {
        es.EnsureCreated();
        // On this way out act is not called, so what the caller put there does not happen.
        if (es.transformType == EasingTransform.TransformComponentType.Unset || !es.tfObj.Exists())
        {
            App.World.Log.Error("要縮小的面板尚未設定 Transform 格式，請檢查!!!!!!!!===================", es);
            return;
        }

        // Starts from the present scale, so a panel closed while it still zooms in does not jump.
        es.From(es.tfObj.Scale).To(new(PeakOf(es)), fPanelZoomInTime02).To(Vector2.Zero, fPanelZoomInTime01).OnComplete(act);
    }

    public static void SetPanelZoomOut(EasingScale es, EasingColorAlpha eca, Action? act)
    {
        SetPanelZoomOut(es, act);
        eca.EnsureCreated();
        if (eca.colorComponentType is EasingColorBase.ColorComponentType.Sprite or EasingColorBase.ColorComponentType.Image or EasingColorBase.ColorComponentType.TextureImage
            && eca.objColor is Visual backdrop)
        {
            // Fades from the alpha the backdrop has now, which may be short of fZoomInDark.
            Fade(eca, backdrop.Color.A, 0);
            return;
        }

        App.World.Log.Error("要 fade out 的壓暗圖片尚未設定 component 格式，請檢查!!!!!!!!===================", eca);
    }

    /// <summary>A panel does not swell beyond the window, where its edge and its close button would be out of sight.</summary>
    private static float PeakOf(EasingScale es)
    {
        if (!es.tfObj.Exists())
        {
            return fPanelZoomInScaleUp;
        }

        var panel = UITool.FindChildSceneObject(es.tfObj, "panel") is { Destroyed: false } framed ? framed : es.tfObj;
        // For a window of 1280 by 720 and a panel of 980 by 700 at scale 1, room is about 1.31 by
        // 1.03, so the peak is 1.03. A panel as large as the window or larger gets 1 and does not
        // swell.
        var room = App.World.Screen.Size / (panel.Size * panel.Scale);
        return Math.Clamp(Math.Min(room.X, room.Y), 1, fPanelZoomInScaleUp);
    }

    private static void Fade(EasingColorAlpha eca, float start, float end) => eca.From(start).To(end, fPanelZoomInTime01 + fPanelZoomInTime02);
}
