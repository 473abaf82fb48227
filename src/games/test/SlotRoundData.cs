namespace Kavora.Games.Test;

/// <summary>A round with nothing beyond what all keep.</summary>
public class SlotRoundData(Node node) : ISlotGameData(node);
