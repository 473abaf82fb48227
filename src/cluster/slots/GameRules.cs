namespace Kavora.Cluster;

/// <summary>What one machine adds to the game server: its numbers and the steps of its features.</summary>
internal abstract class GameRules
{
    /// <summary>The draws of every machine that stops reels.</summary>
    protected static readonly DrawInfo[] CommonDraws =
    [
        new("screen", "the visible symbols: reels from the left, rows from the top, as 1,2,3/4,5,6/..."),
        new("stop", "where a reel stops on its strip; one value for each reel"),
    ];

    public abstract MachineFacts Facts { get; }

    /// <summary>The draws that can be forced.</summary>
    public abstract IReadOnlyList<DrawInfo> Draws { get; }

    /// <summary>A player's first visit: a base screen to look at and the machine's own record.</summary>
    public abstract void Open(Round round);

    /// <summary>One spin of <see cref="Round.Playing"/>, or a step that the player takes through a spin.</summary>
    public abstract void Spin(Round round);

    /// <summary>The game that a request between rounds begins at no cost, such as a purchase with points; none for a paid spin.</summary>
    public virtual Gs.EnumGameType? BegunWithoutBet(Gs.APISpinRequest request) => null;

    /// <summary>
    /// The game that a request between rounds begins at no cost, where the player's record or the time decides. Nothing that this changes is saved.
    /// </summary>
    public virtual Gs.EnumGameType? BegunWithoutBet(Round round) => BegunWithoutBet(round.Input);

    /// <summary>A player enters: what time has changed since the last reply is written into it. Nothing is saved.</summary>
    public virtual void Enter(Round round)
    {
    }

    /// <summary>The player's level has risen: a machine with several bets of its own tells them in the place of the one from which meters count.</summary>
    public virtual IEnumerable<decimal>? FeatureBets(Round round) => null;

    /// <summary>A win was collected; <see cref="Gs.EnumCollectGameType.CollectNone"/> means that of a feature that is over.</summary>
    public abstract void Collect(Round round, Gs.EnumCollectGameType kind);

    /// <summary>How many jackpots, from the smallest on, the bet of a paid spin opens.</summary>
    protected int JackpotsOpenedBy(Round round) => Facts.JackpotBets.Count(level => round.Input.BetLevel >= level);
}
