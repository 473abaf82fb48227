/*
 * Makes FigureFader a concrete class and adds nothing to it.
 */
namespace Kavora.Client;

public class SkeletonAnimationFader(Node node) : FigureFader(node);
