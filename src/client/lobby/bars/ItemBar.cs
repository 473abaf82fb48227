namespace Kavora.Client;

/// <summary>Marks the bar on which scripts may put items.</summary>
public sealed class ItemBar(Node node) : Component(node);
