namespace Kavora.Client;

/// <summary>The hub of a slot game: everything on its screen is reached from here.</summary>
public abstract class ISlotGameManager(Node node) : IMainGameManagerBase(node);
