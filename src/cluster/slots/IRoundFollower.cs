using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>A feature of the lobby that lives on what is played in the machines.</summary>
internal interface IRoundFollower
{
    /// <summary>Takes a round into account; records for the client go into <paramref name="push"/>.</summary>
    void Follow(Account account, PlayedRound round, Action<Ts.EnumRequestCmd, IMessage> push);
}
