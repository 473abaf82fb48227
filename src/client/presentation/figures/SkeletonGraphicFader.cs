namespace Kavora.Client;

public class SkeletonGraphicFader(Node node) : FigureFader(node)
{
    /// <summary>Takes in all figures below the object.</summary>
    public void FindAllSkeletonGraphic() => skeletonGraphicList = [.. Node.FindAll<Figure>()];
}
