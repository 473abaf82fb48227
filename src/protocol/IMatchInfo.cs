using Google.Protobuf.Collections;

namespace Pb.GsProtocol;

/// <summary>What the machines with a match of cards tell of it alike.</summary>
public interface IMatchInfo
{
    CommonCardScreen? CardScreen { get; }

    RepeatedField<int> ClientClickedPosList { get; }

    uint MaxRound { get; }
}

public sealed partial class G022MatchInfo : IMatchInfo;

public sealed partial class G024MatchInfo : IMatchInfo;

public sealed partial class G038MatchInfo : IMatchInfo;
