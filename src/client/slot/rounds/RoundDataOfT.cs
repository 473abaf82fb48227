using Google.Protobuf;

namespace Kavora.Client;

/// <summary>The round of a machine with a record of its own, which only <see cref="Take"/> lets in.</summary>
public abstract class RoundData<TRecord>(Node node) : RoundData(node)
    where TRecord : class, IMessage
{
    public sealed override void TakeRecord(Gs.IMachineReply reply) => Take(reply.Record as TRecord);

    /// <summary>Takes the machine's own record over, and gives one that was left out its meaning.</summary>
    public abstract void Take(TRecord? info);
}
