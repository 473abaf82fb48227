/*
 * Turns the server's slot list into the game records behind the lobby. OnRecvSlotList first fixes
 * the order of the IDs, then empties the level data manager and refills it, with ToGameLevelData
 * making one record of each row, and sorts it at the end. Texts in a row become numbers through
 * ServerNumber, and the jackpots come out of a JSON text. All of it runs inside ReplyGuard.
 */
using System.Text.Json;

namespace Kavora.Client;

/// <summary>The games that the server offers.</summary>
public partial class PlayerData
{
    public Ss.SlotSetList? slotSetList;

    /// <summary>The games in the lobby's order.</summary>
    public List<int> SortedGameIdList { get; private set; } = [];

    /// <summary>A row that cannot be read ends the list; the games before it stay.</summary>
    public void OnRecvSlotList(Ss.SlotSetList list)
    {
        NetLog.Record("OnSlotListReturnMsg slotSetList", list);
        ReplyGuard.Take(ClientErrorModuleEnum.PlayerDataError, "", () =>
        {
            // Filled before any row is converted, so it holds the IDs of all rows even when a
            // later one cannot be read. Equal SortIDs keep the server's order.
            SortedGameIdList = [.. list.List.OrderBy(slot => slot.SortID).Select(slot => slot.ID)];
            var games = GameData.Instance.GetGameLevelDataManager();
            var played = games.CurrentGameLevelData;
            games.Clear();

            // A machine that is being played goes on as it was entered.
            games.CurrentGameLevelData = played;
            foreach (var slot in list.List)
            {
                games.AddGameLevelData(ToGameLevelData(slot));
            }

            games.SortList();
        });
    }

    private static GameLevelData ToGameLevelData(Ss.SlotSet slot)
    {
        // MiniBet is at least 1 because SlotBets multiplies each base bet by it: with 0, a base
        // bet of 50 would become 0. Empty pieces are dropped from JpUnlockBet, since int.Parse
        // throws on them.
        var data = new GameLevelData
        {
            GameID = slot.ID,
            SortID = slot.SortID,
            machineIndex = slot.SortID,
            LimitedLevel = slot.UnlockLV,
            orientation = App.Profile.TurnsMachinesUpright ? 1 : slot.Orientation,
            GameName = slot.SlotName,
            GameMark = (Ss.EnumSlotMarkType)slot.Mark,
            GameLevelState = GameLevelData.GAME_LEVEL_STATE.CAN_DOWNLOAD,
            CommingSoon = slot.Mark == (int)Ss.EnumSlotMarkType.SlotMarkComingSoon,
            MiniBet = Math.Max(1, slot.MiniBet),
            listShowBigWinOdds = Numbers(GameTool.SplitStringToList(slot.BigWin)),
            listBigWinScrollTime = Numbers(GameTool.SplitStringToList(slot.BigWinTime)),
            listBetRange = [.. slot.FourBetCoins.Select(ServerNumber.Decimal)],
            listFeatureCoins = [.. slot.FeatureCoins.Select(ServerNumber.Decimal)],
            listJpUnlockBet = Numbers(GameTool.SplitStringToList(slot.JpUnlockBet).Where(piece => piece.Length > 0)),
        };
        using var jackpots = JsonDocument.Parse(slot.JPPay);
        data.listJpValues = Jackpots(jackpots.RootElement, "JP");
        data.listRapidJpValues = Jackpots(jackpots.RootElement, "RAPID");
        return data;
    }

    private static List<int> Numbers(IEnumerable<string> pieces) => [.. pieces.Select(ServerNumber.Int)];

    /// <summary>
    /// A kind that is missing gives an empty list. Halves go to the even neighbour: 2.5 becomes 2,
    /// 3.5 becomes 4.
    /// </summary>
    private static List<decimal> Jackpots(JsonElement pays, string kind) =>
        pays.TryGetProperty(kind, out var values) ? [.. values.EnumerateArray().Select(value => Math.Round(value.GetDecimal(), MidpointRounding.ToEven))] : [];
}
