namespace Kavora.Client;

/// <summary>The link of a running game to its server.</summary>
public abstract class IGameNetworkBase(Node node) : Component(node);
