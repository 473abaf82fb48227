/*
 * Finds the component to colour when the run is created, and passes colours on to it through
 * ColorTarget.
 */
namespace Kavora.Client;

/// <summary>What colour and alpha fades share: their target.</summary>
public abstract class EasingColorBase(Node node) : EasingRun(node)
{
    public enum ColorComponentType
    {
        Unset = 0,
        Image = 1,
        TextureImage = 2,
        Sprite = 3,
        Text = 4,
        RichText = 5,
        CanvasSkeleton = 6,
    }

    public Component? objColor;
    public ColorComponentType colorComponentType;

    /// <summary>
    /// Gives null when the target is of another type.
    /// </summary>
    public T? GetColorComponent<T>()
        where T : class => objColor as T;

    protected override void Create()
    {
        bIsFinish = false;
        // A target set beforehand is kept only if its kind is set too; otherwise both are looked
        // up anew.
        if (objColor.Exists() && colorComponentType != ColorComponentType.Unset)
        {
            return;
        }

        (objColor, colorComponentType) = ColorTarget.On(Node);
        if (objColor is null)
        {
            World.Log.Error("沒有適合的 Component 可以設定", this);
        }
    }

    protected void Write(Color color)
    {
        // After a failed lookup the kind is Unset and writing does nothing.
        if (colorComponentType != ColorComponentType.Unset)
        {
            ColorTarget.Write(objColor, color);
        }
    }
}
