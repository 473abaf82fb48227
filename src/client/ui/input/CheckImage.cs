/*
 * Compares the image's Enabled with the last logged value each frame and logs when they differ.
 * The first frame that finds an image logs in any case, because _init is still false.
 */
namespace Kavora.Client;

/// <summary>A probe for testers: logs when an image is switched.</summary>
public class CheckImage(Node node) : Component(node)
{
    public Image? image;

    private bool _init;
    private bool _imageEnabled;

    protected override void OnFrame()
    {
        if (!image.Exists() || _init && _imageEnabled == image.Enabled)
        {
            return;
        }

        _imageEnabled = image.Enabled;
        World.Log.Info($"[TEST] image enabled {(_init ? "change to" : "init is")} {_imageEnabled}", this);
        _init = true;
    }
}
