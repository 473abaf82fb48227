namespace Kavora.Client;

/// <summary>One way back into an interrupted round. A key that is null fits every value.</summary>
/// <param name="Next">The game that the next spin plays.</param>
/// <param name="Pending">What waits to be collected.</param>
/// <param name="Current">The game that was played last.</param>
/// <param name="Go">Takes the round up; bet, saved reels and total are in place.</param>
/// <param name="When">What the machine's own record must say besides.</param>
public sealed record WayBack(Gs.EnumGameType? Next, Gs.EnumCollectGameType? Pending, Gs.EnumGameType? Current, Action Go, Func<bool>? When = null)
{
    public bool Fits(ISlotGameData round) =>
        (Next ?? round.nextGameType) == round.nextGameType
        && (Pending ?? round.collectGameType) == round.collectGameType
        && (Current ?? round.currentGameType) == round.currentGameType
        && (When?.Invoke() ?? true);
}
