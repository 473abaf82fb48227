/*
 * Closes the generic ListForTs over SkeletonAnimationCtrl and adds no members.
 */
namespace Kavora.Client;

public sealed class ListForTs_SkeletonAnimationCtrl(Node node) : ListForTs<SkeletonAnimationCtrl>(node);
