/*
 * Makes ListForTs a concrete component; its items are of type Sprite.
 */
namespace Kavora.Client;

public sealed class ListForTs_SpriteRenderer(Node node) : ListForTs<Sprite>(node);
