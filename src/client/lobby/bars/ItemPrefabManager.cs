namespace Kavora.Client;

/// <summary>Marks where scripts may keep the templates of items.</summary>
public sealed class ItemPrefabManager(Node node) : Component(node);
