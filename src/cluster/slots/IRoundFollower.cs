using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>A feature of the lobby that lives on what is played in the machines.</summary>
internal interface IRoundFollower
{
    /// <summary>Takes a finished round into account; records for the client go into <paramref name="push"/>.</summary>
    void Follow(Account account, PlayedRound round, Action<Ts.EnumRequestCmd, IMessage> push)
    {
    }

    /// <summary>After every step in a machine, once it is saved: whether a round stays open there.</summary>
    void FollowStep(Account account, bool isOpen, Action<Ts.EnumRequestCmd, IMessage> push)
    {
    }
}
