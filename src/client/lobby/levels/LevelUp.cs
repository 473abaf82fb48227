namespace Kavora.Client;

/// <summary>The full panel of a big level-up.</summary>
public partial class LevelUp(Node node) : Component(node);
