namespace Kavora.Cluster;

/// <summary>The frame of a machine with a record of its own: each step is handed that record, and each reply tells it.</summary>
internal abstract class GameRules<TState> : GameRules
    where TState : class, new()
{
    public override void Open(Round round)
    {
        round.Show(FirstScreen(round));
        Answer(round, Own(round));
    }

    public override void Spin(Round round)
    {
        StepOf(round.Playing)(round, Own(round));
        LeadOn(round, Own(round));
        Answer(round, Own(round));
    }

    public override void Collect(Round round, Gs.EnumCollectGameType kind)
    {
        Collect(round, Own(round), kind);
        Answer(round, Own(round));
    }

    protected static TState Own(Round round) => round.Own<TState>();

    /// <summary>What the reels show on a player's first visit. No bet is known yet: coins have no worth, and clients write one.</summary>
    protected abstract Window FirstScreen(Round round);

    /// <summary>What a spin of this game does. What only its own reply tells it writes there itself.</summary>
    protected abstract Action<Round, TState> StepOf(Gs.EnumGameType game);

    /// <summary>Names what follows, for machines in which that does not depend on the step, but on the record.</summary>
    protected virtual void LeadOn(Round round, TState own)
    {
    }

    protected abstract void Collect(Round round, TState own, Gs.EnumCollectGameType kind);

    /// <summary>The strips on which the next spin stops.</summary>
    protected abstract Gs.ReelTapeTable NextTapes(Round round, TState own);

    /// <summary>Writes the record into the reply, whole.</summary>
    protected abstract void Tell(Round round, TState own);

    /// <summary>Ends every request. Machines that share more of their reply than the strips add it here.</summary>
    protected virtual void Answer(Round round, TState own)
    {
        round.Reply.NextReelTapeTable = NextTapes(round, own);
        Tell(round, own);
    }
}
