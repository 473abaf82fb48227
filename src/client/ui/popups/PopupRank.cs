namespace Kavora.Client;

/// <summary>Who goes first where several want to lie over the screen. Over a running machine the rank also says when.</summary>
public enum PopupRank
{
    /// <summary>A popup that the player has pressed for and that comes late: it waits only for what stands there.</summary>
    Asked,

    /// <summary>The news of a prize: it comes after any round, between automatic spins too.</summary>
    Reward,

    /// <summary>Packs and rewards of the stamp album. Like the ranks below they wait for a press, so automatic spins are over first.</summary>
    Stamps,
    Question,
    Offer,
}
