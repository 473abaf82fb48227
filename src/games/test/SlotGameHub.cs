namespace Kavora.Games.Test;

/// <summary>A hub with nothing beyond what all have.</summary>
public class SlotGameHub(Node node) : ISlotGameManager(node);
