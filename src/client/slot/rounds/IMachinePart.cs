namespace Kavora.Client;

/// <summary>A meter, map, lock or row of lamps that follows the rounds of a <see cref="FeatureMainGame"/>, in the order in which they were added.</summary>
public interface IMachinePart
{
    /// <summary>Called once, when the entry reply has been taken in and before an interrupted feature goes on.</summary>
    /// <param name="hasReturned">The player comes back to an interrupted round.</param>
    void Open(bool hasReturned)
    {
    }

    /// <summary>Called after <see cref="Open"/> with the round's bet, then whenever the player changes his bet and at the end of each round.</summary>
    void FollowBet(decimal bet, bool isFirst)
    {
    }

    /// <summary>The main reels are about to turn, for a paid spin or a free one.</summary>
    void SpinBegins()
    {
    }

    /// <summary>The reply to a spin of any game has been taken in; the reels still turn.</summary>
    void ReplyCame()
    {
    }

    /// <summary>What happens on the landed main reels before their wins are shown.</summary>
    IEnumerator<Wait>? BeforeWins() => null;

    /// <summary>The round with all its features is paid; the player may change his bet again.</summary>
    void RoundEnds()
    {
    }
}
