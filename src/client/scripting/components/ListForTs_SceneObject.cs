/*
 * Makes ListForTs a concrete component whose items are Node objects.
 */
namespace Kavora.Client;

public sealed class ListForTs_SceneObject(Node node) : ListForTs<Node>(node);
