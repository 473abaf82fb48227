namespace Kavora.Client;

/// <summary>A probe for testers: logs when an image is switched.</summary>
public class CheckImage(Node node) : Component(node)
{
    public Image? image;

    private bool init;
    private bool imageEnabled;

    protected override void OnFrame()
    {
        if (!image.Exists() || init && imageEnabled == image.Enabled)
        {
            return;
        }

        imageEnabled = image.Enabled;
        World.Log.Info($"[TEST] image enabled {(init ? "change to" : "init is")} {imageEnabled}", this);
        init = true;
    }
}
