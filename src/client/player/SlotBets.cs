using System.Globalization;

namespace Kavora.Client;

/// <summary>Which bets the player may choose in the slot being played. The scripts' bet calls lead here.</summary>
public static class SlotBets
{
    /// <summary>From this level on the last selected bet is selected again.</summary>
    public const int KeepsBetFromLevel = 5;

    private static List<ulong> _base = [];
    private static uint _length;

    /// <summary>
    /// The bet that this player chose last, also in an earlier run; in a slot that does not offer it, or when the coins do not cover it, the next
    /// lower one.
    /// </summary>
    public static decimal Selected
    {
        get => Nearest(All);
        set
        {
            if (value != Kept)
            {
                LocalStorage.SetString(Key, value.ToString(CultureInfo.InvariantCulture));
            }
        }
    }

    /// <summary>The bets in coins, rising, as far as the player's level allows.</summary>
    public static List<decimal> All => AllIn(GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData);

    /// <summary>The player's level that opens a bet, by its place in the list; none where the server does not tell.</summary>
    public static string? LevelOf(int place) =>
        GameData.Instance.GetFixedMapDataManager().GetMapDataToStringArray(FIXED_KEY.BET_LEVELS)?.ElementAtOrDefault(place);

    private static string Key => "SELECTED_BET_" + PlayerData.Instance.UserId;

    private static decimal Kept => decimal.TryParse(LocalStorage.GetString(Key), CultureInfo.InvariantCulture, out decimal bet) ? bet : 0;

    /// <summary>The bet that stands on the bar when the player enters a slot; a beginner's is always the lowest.</summary>
    public static decimal FirstIn(GameLevelData slot) =>
        PlayerData.Instance.LvNum < KeepsBetFromLevel ? AllIn(slot).FirstOrDefault() : Nearest(AllIn(slot));

    public static void SetBase(List<ulong> bets, uint length)
    {
        _base = bets;
        _length = length;
    }

    private static List<decimal> AllIn(GameLevelData? slot) => [.. _base.Take((int)_length).Select(bet => bet * (slot?.MiniBet ?? 1))];

    private static decimal Nearest(List<decimal> bets)
    {
        decimal kept = Math.Min(Kept, PlayerData.Instance.MoneyNum);
        return bets.FindLast(bet => bet <= kept) is > 0 and var nearest ? nearest : bets.FirstOrDefault();
    }
}
