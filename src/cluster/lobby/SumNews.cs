using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>
/// Most sums of the lobby follow the usual bet, and a machine shows some of them. So the reply to the bet that has changed them tells them anew:
/// the player is paid what he was told last.
/// </summary>
internal sealed class SumNews(PlayerTable players, FreeCoins freeCoins, Stamps stamps, Chests chests, LuckySevens sevens) : IRoundFollower
{
    public void FollowStep(Account account, bool isOpen, Action<Ts.EnumRequestCmd, IMessage> push)
    {
        var usual = account.Read<UsualBet>(UsualBet.Record);
        decimal stake = players.Stake(account);
        if (stake == usual.Told)
        {
            return;
        }

        usual.Told = stake;
        account.Write(UsualBet.Record, usual);
        push(Ts.EnumRequestCmd.CommandSendPlayerFreeCoinMap, freeCoins.Map(account));
        push(Ts.EnumRequestCmd.CommandSendStampList, stamps.Album(account));
        push(Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo, chests.State(account));
        push(Ts.EnumRequestCmd.CommandSendEventList, sevens.EventsOf(account));
    }
}
