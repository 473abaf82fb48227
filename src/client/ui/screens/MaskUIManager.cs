namespace Kavora.Client;

/// <summary>Keeps the pointer from everything below; hollow it is not seen, else it darkens and shows an icon.</summary>
public class MaskUIManager(Node node) : BaseUI(node)
{
    private const float Unseen = .15f;

    private static readonly Color Dark = Color.Black.Fade(191 / 255f);

    [Scene] public Image background = null!;
    public Node? icon;
    public FillScreen? fillScreen;

    private bool mHollow;

    /// <summary>It darkens a moment later, so that nothing blinks where the wait is short.</summary>
    public void SetHollow(bool isHollow)
    {
        mHollow = isHollow;
        Show(false);
        if (!isHollow)
        {
            Delay(Unseen, () => Show(!mHollow));
        }
    }

    private void Show(bool isDark)
    {
        background.Color = isDark ? Dark : Color.Black.Fade(0);
        if (icon.Exists())
        {
            icon.Active = isDark;
        }
    }
}
