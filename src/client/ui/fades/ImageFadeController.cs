/*
 * Applies the fades of AlphaFade to an image; SetAlpha also ends a running fade.
 */
namespace Kavora.Client;

public class ImageFadeController(Node node) : AlphaFade(node)
{
    [Scene] public Image image = null!;

    protected override Visual Target => image;

    public void SetAlpha(float alpha) => Put(alpha);

    public void SetImageEnabled(bool isEnabled) => image.Enabled = isEnabled;
}
