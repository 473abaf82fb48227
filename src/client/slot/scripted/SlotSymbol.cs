/*
 * Gives the scripts one lendable symbol and access to its controllers. FindAllReference fills the
 * controller fields, and Show and Hide pass on to the animator. SlotSymbolPool hides a returned
 * symbol and files it under poolId, which therefore has to be the index of its list there.
 */
namespace Kavora.Client;

/// <summary>A ready-made moving symbol that a pool lends.</summary>
public class SlotSymbol(Node node) : Component(node)
{
    public TweenController? tweenController;
    public AnimatorController? animatorController;
    public SkeletonGraphicController? skeletonGraphicController;

    /// <summary>The number of the list that the symbol goes back to.</summary>
    public int poolId;

    public TweenController? TweenController => tweenController;

    public AnimatorController? AnimatorController => animatorController;

    public SkeletonGraphicController? SkeletonGraphicController => skeletonGraphicController;

    public int PoolId => poolId;

    public void FindAllReference()
    {
        // Taken from the symbol's own node with Get, while the other two are searched for with
        // Find.
        tweenController = Node.Get<TweenController>();
        animatorController = Node.Find<AnimatorController>();
        skeletonGraphicController = Node.Find<SkeletonGraphicController>();
    }

    /// <summary>
    /// Without an animator this does nothing; the tween and skeleton controllers are left to the
    /// caller.
    /// </summary>
    public void Show()
    {
        if (animatorController.Exists())
        {
            animatorController.Show();
        }
    }

    public void Hide()
    {
        if (animatorController.Exists())
        {
            animatorController.Hide();
        }
    }
}
