namespace Kavora.Client;

/// <summary>The player's avatar.</summary>
public partial class PersonalSystem(Node node) : Component(node);
