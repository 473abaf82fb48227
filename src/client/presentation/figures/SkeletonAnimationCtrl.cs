namespace Kavora.Client;

/// <summary>Plays clips of a figure that stands in the scene.</summary>
public class SkeletonAnimationCtrl(Node node) : FigureCtrl(node)
{
    /// <summary>The figure that plays; where none is set, that of the same object.</summary>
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
