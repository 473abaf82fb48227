using System.Globalization;
using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>Orders and receipts. A receipt names its order, and each order and each transaction is served once.</summary>
internal sealed class Purchases
{
    private const string Record = "orders";

    private readonly ShopTable _table;
    private readonly ShopRecords _shop;
    private readonly FreeCoins _freeCoins;
    private readonly Chests _chests;
    private readonly CashBack _cashBack;
    private readonly Stamps _stamps;
    private readonly PlayerRecords _records;

    public Purchases(ShopTable table, ShopRecords shop, FreeCoins freeCoins, Chests chests, CashBack cashBack, Stamps stamps, PlayerRecords records)
    {
        _cashBack = cashBack;
        _table = table;
        _shop = shop;
        _freeCoins = freeCoins;
        _chests = chests;
        _stamps = stamps;
        _records = records;
    }

    public Ts.OrderShopItemResponse Order(PlayerRequest player)
    {
        var order = player.Call.Message<Ts.PlayerOrderShopItem>();
        if (Find(order.PackageID)?.Product != order.PackageName || (order.PackageID == _table.Chests.Id && !_chests.CanBuy(player.Account)))
        {
            throw new Refusal(Cs.EnumErrorCode.IapError, $"Package {order.PackageID} is not for sale.");
        }

        var book = player.Account.Read<OrderBook>(Record);
        book.Open[++book.Last] = order.PackageID;
        player.Account.Write(Record, book);
        return new Ts.OrderShopItemResponse { ShopItemSN = book.Last };
    }

    public Ts.PlayerIAPResult Buy(PlayerRequest player)
    {
        var receipt = player.Call.Message<Ts.PlayerIAPReceipt>();
        var book = player.Account.Read<OrderBook>(Record);
        var result = new Ts.PlayerIAPResult { PlayerID = player.Account.Id };
        if (book.Served.Contains(receipt.TransactionID))
        {
            result.IAPResult = Ts.EnumIAPResult.IapResultDuplicated;
        }
        else if (receipt.TransactionID.Length == 0
            || !long.TryParse(receipt.Payload, CultureInfo.InvariantCulture, out var number)
            || !book.Open.Remove(number, out var package)
            || (package == _table.Chests.Id && _chests.IsBought(player.Account)))
        {
            result.IAPResult = Ts.EnumIAPResult.IapResultVerifyFail;
        }
        else
        {
            book.Served.Add(receipt.TransactionID);
            player.Account.Write(Record, book);
            result.IAPResult = Ts.EnumIAPResult.IapResultOk;
            Grant(player, Find(package)!, result);
        }

        result.Details.Add(new Ts.PlayerIAPResultDetail { TransactionID = receipt.TransactionID, IAPResult = result.IAPResult });
        return result;
    }

    private void Grant(PlayerRequest player, ShopRow row, Ts.PlayerIAPResult result)
    {
        var account = player.Account;

        // The player gets what was offered, not what the next VIP level would bring.
        var coins = _shop.CoinsOf(account, row);
        account.Earn(_shop.PointsOf(account, row));
        (Ts.EnumRequestCmd Command, IMessage Message)? bought = null;
        if (row == _table.Ball)
        {
            bought = (Ts.EnumRequestCmd.CommandSendGetFreeCoinResult, _freeCoins.Play(account, Ts.EnumFreeCoinID.FreeCoinJpballPremium));
        }
        else if (row == _table.Roulette)
        {
            bought = (Ts.EnumRequestCmd.CommandSendGetFreeCoinResult, _freeCoins.Play(account, Ts.EnumFreeCoinID.FreeCoinTrinomenPremium));
        }
        else if (row == _table.Chests)
        {
            _chests.Start(account);
            bought = (Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo, _chests.State(account));
        }
        else
        {
            account.Credit(coins);
            if (row.CashBackHours > 0)
            {
                _cashBack.GiveItem(account, row.CashBackHours);
                bought = (Ts.EnumRequestCmd.CommandSendPlayerItemStatus, _cashBack.Items(account));
            }
        }

        // The coins of a bought game arrive with its end.
        if (bought is not { Command: Ts.EnumRequestCmd.CommandSendGetFreeCoinResult })
        {
            result.PopList.Add(player.Session.Push(Ts.EnumRequestCmd.CommandSendPlayerInfo, _records.Player(account)));
        }

        // What a new VIP level raises is told anew.
        if (_records.HasVipRisen(account))
        {
            result.PopList.Add(player.Session.Push(Ts.EnumRequestCmd.CommandSendStampList, _stamps.Album(account)));
            result.PopList.Add(player.Session.Push(Ts.EnumRequestCmd.CommandSendShopOneTimeOfferList, _shop.Chests(account)));
        }

        result.PopList.Add(player.Session.Push(Ts.EnumRequestCmd.CommandSendVipInfo, _records.VipNews(account)));
        if (bought is { } record)
        {
            result.PopList.Add(player.Session.Push(record.Command, record.Message));
        }
    }

    private ShopRow? Find(uint id)
    {
        return _table.Coins.Append(_table.Ball).Append(_table.Roulette).Append(_table.Chests).FirstOrDefault(row => row.Id == id);
    }
}
