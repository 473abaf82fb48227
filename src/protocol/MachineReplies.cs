using Google.Protobuf;

namespace Pb.GsProtocol;

// Each message holds its machine's record in one field, whichever it is.
public sealed partial class APISpinResponse : IRoundRecord
{
    public IMessage? Record => (IMessage?)extraGameInfo_;
}

public sealed partial class ReConnectInfo : IRoundRecord
{
    public IMessage? Record => (IMessage?)extraGameInfo_;
}

public sealed partial class APICollectResponse : IMachineReply
{
    public IMessage? Record => (IMessage?)extraGameInfo_;
}
