namespace Kavora.Client;

/// <summary>The hub of a running game's screen.</summary>
public abstract class IMainGameManagerBase(Node node) : Component(node);
