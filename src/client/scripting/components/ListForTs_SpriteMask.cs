/*
 * Makes ListForTs a concrete component; its items are of type ShapeMask.
 */
namespace Kavora.Client;

public sealed class ListForTs_SpriteMask(Node node) : ListForTs<ShapeMask>(node);
