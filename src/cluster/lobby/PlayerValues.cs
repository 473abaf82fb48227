using System.Globalization;

namespace Kavora.Cluster;

/// <summary>Named values of the player that the lobby shows, and the gift for tying an outside account.</summary>
internal sealed class PlayerValues(PlayerTable players)
{
    private const string Record = "bind-gift";
    private const string GiftKey = "ClientBindFBRewardCoins";
    private const string BallGamesKey = "VivedadAzuvPlayTimes";

    public static Ts.PlayerMapInfo Map(Account account)
    {
        int games = account.Read<FreeCoinState>(FreeCoins.Record).BallGames;
        var map = new Ts.PlayerMapInfo { Body = { [BallGamesKey] = games.ToString(CultureInfo.InvariantCulture) } };
        if (account.Read<BindGift>(Record) is { IsWaiting: true } gift)
        {
            map.Body[GiftKey] = Coins.Text(gift.Coins);
        }

        return map;
    }

    /// <summary>Lays the gift out, once for each player.</summary>
    public void Give(Account account)
    {
        if (account.Read<BindGift>(Record).Coins == 0)
        {
            account.Write(Record, new BindGift { Coins = players.BindGift, IsWaiting = true });
        }
    }

    /// <summary>The player has taken a gift: it is credited and leaves the map.</summary>
    public static Ts.PlayerMapInfo Confirm(PlayerRequest player)
    {
        var account = player.Account;
        var gift = account.Read<BindGift>(Record);
        if (gift.IsWaiting && player.Call.Message<Ts.PlayerMapInfo>().Body.ContainsKey(GiftKey))
        {
            gift.IsWaiting = false;
            account.Credit(gift.Coins);
            account.Write(Record, gift);
        }

        return Map(account);
    }
}
