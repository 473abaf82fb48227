namespace Kavora.Client;

/// <summary>Keeps the pointer from everything below; hollow it is not seen, else it darkens and shows an icon.</summary>
public class MaskUIManager(Node node) : BaseUI(node)
{
    private static readonly Color Dark = Color.Black.Fade(191 / 255f);

    [Scene] public Image background = null!;
    public Node? icon;
    public FillScreen? fillScreen;

    private bool mHollow;

    public void SetHollow(bool isHollow)
    {
        mHollow = isHollow;
        background.Color = mHollow ? Color.Black.Fade(0) : Dark;
        if (icon.Exists())
        {
            icon.Active = !mHollow;
        }
    }
}
