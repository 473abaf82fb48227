namespace Kavora.Client;

/// <summary>The controller of a running game.</summary>
public abstract class IMainGameBase(Node node) : Component(node);
