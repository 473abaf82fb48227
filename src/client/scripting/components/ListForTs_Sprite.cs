/*
 * Makes ListForTs a concrete component; its items are Picture, not Sprite.
 */
namespace Kavora.Client;

public sealed class ListForTs_Sprite(Node node) : ListForTs<Picture>(node);
