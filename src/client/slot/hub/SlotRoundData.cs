namespace Kavora.Client;

/// <summary>The round of a machine that keeps nothing beyond what all keep.</summary>
public class SlotRoundData(Node node) : ISlotGameData(node);
