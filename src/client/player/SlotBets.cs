using System.Globalization;

namespace Kavora.Client;

/// <summary>Which bets the player may choose in the slot being played. The scripts' bet calls lead here.</summary>
public static class SlotBets
{
    private static List<ulong> _base = [];
    private static uint _length;

    /// <summary>
    /// The bet that this player chose last, also in an earlier run; in a slot that does not offer it, or when the coins do not cover it, the next
    /// lower one.
    /// </summary>
    public static decimal Selected
    {
        get
        {
            var bets = All;
            decimal kept = Math.Min(Kept, PlayerData.Instance.MoneyNum);
            return bets.FindLast(bet => bet <= kept) is > 0 and var nearest ? nearest : bets.FirstOrDefault();
        }
        set
        {
            if (value != Kept)
            {
                LocalStorage.SetString(Key, value.ToString(CultureInfo.InvariantCulture));
            }
        }
    }

    /// <summary>In coins, rising, as far as the player's level allows.</summary>
    public static List<decimal> All
    {
        get
        {
            decimal factor = GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData?.MiniBet ?? 1;
            return [.. _base.Take((int)_length).Select(bet => bet * factor)];
        }
    }

    private static string Key => "SELECTED_BET_" + PlayerData.Instance.UserId;

    private static decimal Kept => decimal.TryParse(LocalStorage.GetString(Key), CultureInfo.InvariantCulture, out decimal bet) ? bet : 0;

    public static void SetBase(List<ulong> bets, uint length)
    {
        _base = bets;
        _length = length;
    }
}
