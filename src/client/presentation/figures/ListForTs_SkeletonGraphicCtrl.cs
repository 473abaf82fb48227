/*
 * Closes the generic ListForTs over SkeletonGraphicCtrl and adds no members.
 */
namespace Kavora.Client;

public sealed class ListForTs_SkeletonGraphicCtrl(Node node) : ListForTs<SkeletonGraphicCtrl>(node);
