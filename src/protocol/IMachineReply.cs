using Google.Protobuf;

namespace Pb.GsProtocol;

/// <summary>A reply that can carry a machine's own record.</summary>
public interface IMachineReply
{
    /// <summary>Whichever machine's record it is; null without one.</summary>
    IMessage? Record { get; }
}
