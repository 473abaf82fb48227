namespace Kavora.Client;

/// <summary>Two dots that come one by one and go together.</summary>
public class LoadingRun_Img(Node node) : Component(node)
{
    [Scene] public Image imgDot_01 = null!;
    [Scene] public Image imgDot_02 = null!;

    protected override void OnFirstFrame() => Repeat(0, 0.5f, Step);

    private void Step()
    {
        bool first = !imgDot_02.Enabled;
        imgDot_02.Enabled = first && imgDot_01.Enabled;
        imgDot_01.Enabled = first;
    }
}
