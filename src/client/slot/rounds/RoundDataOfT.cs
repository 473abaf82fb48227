namespace Kavora.Client;

/// <summary>The round of a machine with a record of its own, which only <see cref="Take"/> lets in.</summary>
/// <param name="first">The record before the first reply; an empty one unless the machine says otherwise.</param>
public abstract class RoundData<TRecord>(Node node, TRecord? first = null) : RoundData(node)
    where TRecord : class, Gs.IMachineRecord, new()
{
    /// <summary>The machine's own record, as the last reply told it.</summary>
    public TRecord extraInfo { get; private set; } = first ?? new();

    public sealed override void TakeRecord(Gs.IMachineReply reply) => Take(reply.Record as TRecord);

    /// <summary>Takes the machine's own record over. One that was left out is an empty one, unless the machine gives it another meaning.</summary>
    public virtual void Take(TRecord? info)
    {
        extraInfo = info ?? new();
        FreeCount = extraInfo.FgCommonInfo ?? new();
    }
}
