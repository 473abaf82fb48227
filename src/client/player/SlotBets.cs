namespace Kavora.Client;

/// <summary>Which bets the player may choose in the slot being played. The scripts' bet calls lead here.</summary>
public static class SlotBets
{
    private static List<ulong> _base = [];
    private static uint _length;
    private static decimal _selected;

    /// <summary>The bet chosen last; in a slot that does not offer it, the next lower one.</summary>
    public static decimal Selected
    {
        get
        {
            var bets = All;
            return bets.FindLast(bet => bet <= _selected) is > 0 and var nearest ? nearest : bets.FirstOrDefault();
        }
        set => _selected = value;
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

    public static void SetBase(List<ulong> bets, uint length)
    {
        _base = bets;
        _length = length;
    }
}
