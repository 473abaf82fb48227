/*
 * Holds a scene-bound animation controller and, unlike its siblings, derives straight from
 * Component.
 */
namespace Kavora.Client;

public class IWinFace_Text_Spine(Node node) : Component(node)
{
    [Scene] public SkeletonAnimationCtrl animationCtrl = null!;
}
