namespace Kavora.Client;

/// <summary>The hub of a machine that needs nothing beyond what all have.</summary>
public class SlotGameHub(Node node) : ISlotGameManager(node);
