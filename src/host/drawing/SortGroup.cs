namespace Kavora.Host;

/// <summary>What is below sorts among itself and takes one place outside.</summary>
public sealed class SortGroup(Node node) : Component(node);
