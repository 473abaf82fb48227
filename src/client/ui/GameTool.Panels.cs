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
        es.vecObjEasing = [new EasingVector3(), new EasingVector3()];
        es.actFinishCB = act;
        var over = new Vector3(fPanelZoomInScaleUp);
        es.SetInformation(0, fPanelZoomInTime01, Vector3.Zero, over, bAutoStart: false, bLoop: false);
        es.SetInformation(1, fPanelZoomInTime02, over, Vector3.One, bAutoStart: true, bLoop: false);
    }

    public static void SetPanelZoomIn(EasingScale es, EasingColorAlpha eca, Action? act)
    {
        SetPanelZoomIn(es, act);
        Fade(eca, 0, fZoomInDark);
    }

    public static void SetPanelZoomOut(EasingScale es, Action? act)
    {
        es.EnsureCreated();
        es.vecObjEasing = [new EasingVector3(), new EasingVector3()];
        if (es.transformType == EasingTransform.TransformComponentType.Unset || !es.tfObj.Exists())
        {
            App.World.Log.Error("要縮小的面板尚未設定 Transform 格式，請檢查!!!!!!!!===================", es);
            return;
        }

        es.actFinishCB = act;
        var over = new Vector3(fPanelZoomInScaleUp);
        es.SetInformation(0, fPanelZoomInTime02, new Vector3(es.tfObj.Scale, 1), over, bAutoStart: false, bLoop: false);
        es.SetInformation(1, fPanelZoomInTime01, over, Vector3.Zero, bAutoStart: true, bLoop: false);
    }

    public static void SetPanelZoomOut(EasingScale es, EasingColorAlpha eca, Action? act)
    {
        SetPanelZoomOut(es, act);
        eca.EnsureCreated();
        if (eca.colorComponentType is EasingColorBase.ColorComponentType.Sprite or EasingColorBase.ColorComponentType.Image or EasingColorBase.ColorComponentType.TextureImage
            && eca.objColor is Visual backdrop)
        {
            Fade(eca, backdrop.Color.A, 0);
            return;
        }

        App.World.Log.Error("要 fade out 的壓暗圖片尚未設定 component 格式，請檢查!!!!!!!!===================", eca);
    }

    private static void Fade(EasingColorAlpha eca, float start, float end)
    {
        eca.vecObjEasingColorAlpha = [new EasingFloat()];
        eca.SetInformationWithCallback(0, fPanelZoomInTime01 + fPanelZoomInTime02, start, end, bAutoStart: true, bLoop: false, callback: null);
    }
}
