/*
 * Closes the generic ListForTs over SpriteAnimation_SpriteRenderer and adds no members.
 */
namespace Kavora.Client;

public sealed class ListForTs_SpriteAnimation_SpriteRenderer(Node node) : ListForTs<SpriteAnimation_SpriteRenderer>(node);
