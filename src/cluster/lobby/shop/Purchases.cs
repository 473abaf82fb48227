/*
 * Sells packages in two steps that share the account's order book. Order notes the package under a
 * new number, with the coins, usual bet and end of day that hold at that moment. Buy checks a
 * receipt against the book, strikes the order, remembers the transaction and hands over to Grant.
 * Grant lets HandOver give the goods under the order's terms and then gathers the news for the
 * client in the result's PopList. A receipt that fails a check still gets an answer, with its
 * reason in IAPResult, while Order refuses by an exception.
 */
using System.Globalization;
using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>Orders and receipts. A receipt names its order, and each order and each transaction is served once.</summary>
internal sealed class Purchases(
    ShopTable table,
    ShopRecords shop,
    PlayerTable players,
    FreeCoins freeCoins,
    Chests chests,
    CashBack cashBack,
    Stamps stamps,
    PlayerRecords records,
    Draws draws)
{
    private const string Record = "orders";

    public Ts.OrderShopItemResponse Order(PlayerRequest player)
    {
        var order = player.Call.Message<Ts.PlayerOrderShopItem>();
        var row = RowsOf(order.ShopType).FirstOrDefault(row => row.Id == order.PackageID && row.Product == order.PackageName);
        // Both id and product name must match a row of the requested shop. The chests have a
        // further condition, as they can be bought only once and for a limited time.
        if (row is null || (row == table.Chests && !chests.CanOrder(player.Account)))
        {
            throw new Refusal(Cs.EnumErrorCode.IapError, $"Package {order.PackageID} is not for sale.");
        }

        var book = player.Account.Read<OrderBook>(Record);
        // The first order gets number 1. Last only grows, so no number returns, and the client's
        // receipt must carry it as its payload.
        book.Open[++book.Last] = order.PackageID;
        book.Coins[book.Last] = shop.CoinsOf(player.Account, row);
        book.Stakes[book.Last] = players.Stake(player.Account);
        // Without an end of day nothing is stored, and Buy then takes the DayEnds of its own time.
        if (player.Account.DayEnds is { } end)
        {
            book.Days[book.Last] = end;
        }

        player.Account.Write(Record, book);
        return new Ts.OrderShopItemResponse { ShopItemSN = book.Last };
    }

    public Ts.PlayerIAPResult Buy(PlayerRequest player)
    {
        var receipt = player.Call.Message<Ts.PlayerIAPReceipt>();
        var book = player.Account.Read<OrderBook>(Record);
        var result = new Ts.PlayerIAPResult { PlayerID = player.Account.Id };
        var detail = new Ts.PlayerIAPResultDetail { TransactionID = receipt.TransactionID };
        if (draws.Happens("receipt-error", 0))
        {
            // Nothing has happened to the purchase, so the receipt may be handed in again.
            result.IAPResult = Ts.EnumIAPResult.IapResultError;
        }
        else if (book.Served.Contains(receipt.TransactionID))
        {
            result.IAPResult = Ts.EnumIAPResult.IapResultDuplicated;
        }
        else if (receipt.TransactionID.Length == 0
            || !long.TryParse(receipt.Payload, CultureInfo.InvariantCulture, out long number)
            || !book.Open.Remove(number, out uint package)
            || (package == table.Chests.Id && chests.IsBought(player.Account)))
        {
            // The checks run from left to right, so an order is struck only when the transaction
            // has an ID and the payload is a number. The chests are checked again because two
            // orders for them may have been open at once. The book is not written here.
            result.IAPResult = Ts.EnumIAPResult.IapResultVerifyFail;
        }
        else
        {
            // Open holds only ids that Order took from the same table, so a package must stay
            // there while orders for it are open.
            var row = Find(package)!;
            // Remove reads the stored terms and clears them with the order. An order without
            // stored coins is valued at today's bet, VIP level and sale.
            decimal coins = book.Coins.Remove(number, out decimal offered) ? offered : shop.CoinsOf(player.Account, row);
            decimal? stake = book.Stakes.Remove(number, out decimal bet) ? bet : null;
            var day = book.Days.Remove(number, out var end) ? end : player.Account.DayEnds;
            book.Served.Add(receipt.TransactionID);
            // The book is written before anything is granted, so the same receipt, handed in
            // again, meets the check for served transactions.
            player.Account.Write(Record, book);
            result.IAPResult = Ts.EnumIAPResult.IapResultOk;
            detail.ProductID = row.Product;
            Grant(player, row, coins, stake, day, result);
        }

        detail.IAPResult = result.IAPResult;
        result.Details.Add(detail);
        return result;
    }

    /// <summary>The player gets what was offered with the order, whatever bets, level, VIP level or sale have come or gone since.</summary>
    private void Grant(PlayerRequest player, ShopRow row, decimal coins, decimal? stake, DateTimeOffset? day, Ts.PlayerIAPResult result)
    {
        var account = player.Account;
        // HandOver has to run within AsOn, which gets the order's day and bet. The result is null
        // unless a game was bought, and it steers which messages follow.
        var game = account.AsOn(day, () => HandOver(account, row, coins), stake);

        // The coins of a bought game arrive with its end.
        if (game is null)
        {
            Tell(Ts.EnumRequestCmd.CommandSendPlayerInfo, records.Player(account));
        }

        // Rows are records, so Contains and the == below compare their values and not their
        // references.
        if (table.Coins.Contains(row))
        {
            var granted = new Ts.ShopBuyCoin { ID = row.Id, PackageName = row.Product, Price = row.Cents, BuyCoins = Coins.Text(coins) };
            Tell(Ts.EnumRequestCmd.CommandSendShopBuyCoinList, new Ts.ShopBuyCoinList { List = { granted } });
        }

        // What a new VIP level raises is told anew.
        if (records.HasVipRisen(account))
        {
            // This comes after HandOver, where the points are earned that can raise the level.
            Tell(Ts.EnumRequestCmd.CommandSendStampList, stamps.Album(account));
            Tell(Ts.EnumRequestCmd.CommandSendShopOneTimeOfferList, shop.Chests(account));
            Tell(Ts.EnumRequestCmd.CommandSendPlayerFreeCoinMap, freeCoins.Map(account));
        }

        Tell(Ts.EnumRequestCmd.CommandSendVipInfo, records.VipNews(account));
        if (game is not null)
        {
            Tell(Ts.EnumRequestCmd.CommandSendGetFreeCoinResult, game);
        }
        else if (row == table.Chests)
        {
            Tell(Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo, chests.State(account));
        }
        else if (row.CashBackHours > 0)
        {
            Tell(Ts.EnumRequestCmd.CommandSendPlayerItemStatus, cashBack.Items(account));
        }

        // The messages reach the client inside the purchase result, in the order of these calls.
        void Tell(Ts.EnumRequestCmd command, IMessage message) => result.PopList.Add(player.Session.Push(command, message));
    }

    /// <summary>Gives the player what he has bought; a game has been played with it.</summary>
    private Ts.GetFreeCoinResult? HandOver(Account account, ShopRow row, decimal coins)
    {
        // The points are worked out before they are added, so the old VIP level sets the factor:
        // 100 points at PointTimes 2 earn 200, even if they lift the player a level.
        account.Earn(shop.PointsOf(account, row));
        if (row == table.Ball)
        {
            return freeCoins.Play(account, Ts.EnumFreeCoinID.FreeCoinJpballPremium);
        }

        if (row == table.Roulette)
        {
            return freeCoins.Play(account, Ts.EnumFreeCoinID.FreeCoinTrinomenPremium);
        }

        if (row == table.Chests)
        {
            chests.Start(account);
            return null;
        }

        // Only rows of the coin list come this far. Games and chests bring their own coins, and
        // the parameter is not used for them.
        account.Credit(coins);
        if (row.CashBackHours > 0)
        {
            cashBack.GiveItem(account, row.CashBackHours);
        }

        return null;
    }

    /// <summary>
    /// An unknown shop has no rows, so Order finds nothing in it and refuses.
    /// </summary>
    private IReadOnlyList<ShopRow> RowsOf(Ts.EnumIAPShopType shop) => shop switch
    {
        Ts.EnumIAPShopType.IapShopBuyCoin => table.Coins,
        Ts.EnumIAPShopType.IapShopJackpotBall => [table.Ball],
        Ts.EnumIAPShopType.IapShopTrinomen => [table.Roulette],
        Ts.EnumIAPShopType.IapShopOnetimeoffer => [table.Chests],
        _ => [],
    };

    /// <summary>
    /// Searches by id alone and takes the first match, so an id must be unique across all shops.
    /// </summary>
    private ShopRow? Find(uint id) => Enum.GetValues<Ts.EnumIAPShopType>().SelectMany(RowsOf).FirstOrDefault(row => row.Id == id);
}
