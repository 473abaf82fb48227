namespace Kavora.Client;

/// <summary>For a figure that stands in the scene.</summary>
public class SkeletonAnimationCtrl(Node node) : FigureCtrl(node)
{
    /// <summary>The one on the same object where none is set.</summary>
    public Figure? skeletonAnimation;

    protected override Figure? Figure => skeletonAnimation ??= Node.Get<Figure>();

    public void SetOrderInLayer(int num)
    {
        if (Figure.Exists())
        {
            Figure.Node.Order = num;
        }
    }
}
