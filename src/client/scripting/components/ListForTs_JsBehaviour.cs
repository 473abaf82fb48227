/*
 * Makes ListForTs a concrete component whose items are JsBehaviour components.
 */
namespace Kavora.Client;

public sealed class ListForTs_JsBehaviour(Node node) : ListForTs<JsBehaviour>(node);
