/*
 * Makes ListForTs a concrete component; its items are of type ClipSet.
 */
namespace Kavora.Client;

public sealed class ListForTs_SkeletonDataAsset(Node node) : ListForTs<ClipSet>(node);
