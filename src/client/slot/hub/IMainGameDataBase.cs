namespace Kavora.Client;

/// <summary>What a running game knows of its round.</summary>
public abstract class IMainGameDataBase(Node node) : Component(node);
