/*
 * Makes ListForTs a concrete component whose items are plain strings.
 */
namespace Kavora.Client;

public sealed class ListForTs_String(Node node) : ListForTs<string>(node);
