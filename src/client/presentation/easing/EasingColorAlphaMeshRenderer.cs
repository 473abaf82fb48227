/*
 * Fades a Visual by writing colorTemp with a new alpha each frame. The Visual is the one set
 * beforehand or else the one found on the node at creation; timing and segments come from the base
 * class.
 */
namespace Kavora.Client;

/// <summary>Fades whatever is drawn on its own object, also what is neither picture nor text.</summary>
public class EasingColorAlphaMeshRenderer(Node node) : EasingSegments<EasingFloat>(node)
{
    public Visual? meshRenderer;
    public List<EasingFloat> vecObjEasingColorAlpha = [];
    public Color colorTemp = Color.White;

    protected override List<EasingFloat> Segments => vecObjEasingColorAlpha;

    /// <summary>Arms one segment.</summary>
    public void SetInformation(int Count, float time, float start, float end, bool bAutoStart, bool bLoop, EaseType ease = EaseType.Linear)
    {
        Segment(Count).SetInformation(time, start, end, ease);
        Arm(bAutoStart, bLoop);
    }

    public void SetInformationWithCallback(
        int Count, float time, float start, float end, bool bAutoStart, bool bLoop, Action? callback, EaseType ease = EaseType.Linear)
    {
        // Stored before arming; a null callback takes away the earlier one.
        actFinishCB = callback;
        SetInformation(Count, time, start, end, bAutoStart, bLoop, ease);
    }

    protected override void Create()
    {
        if (!meshRenderer.Exists())
        {
            meshRenderer = Node.Get<Visual>();
            if (!meshRenderer.Exists())
            {
                // The message says that no MeshRenderer was set for the fade tool. The component
                // still goes on and can be armed.
                World.Log.Error("MeshRenderer 淡入淡出工具未設定 MeshRenderer，請檢查~~~~!!!!!!!", this);
            }
        }

        base.Create();
    }

    protected override void Play(EasingFloat segment)
    {
        // Stands outside the check below, so time runs on and the run ends even without a
        // renderer.
        colorTemp = colorTemp with { A = segment.FloatUpdate() };
        if (meshRenderer.Exists())
        {
            meshRenderer.Color = colorTemp;
        }
    }
}
