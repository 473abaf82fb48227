namespace Kavora.Client;

public class SkeletonGraphicFader(Node node) : FigureFader(node)
{
    /// <summary>All figures below.</summary>
    public void FindAllSkeletonGraphic() => skeletonGraphicList = [.. Node.FindAll<Figure>()];
}
