namespace Kavora.Client;

/// <summary>The controller of a running slot game.</summary>
public abstract class ISlotMainGameBase(Node node) : Component(node);
