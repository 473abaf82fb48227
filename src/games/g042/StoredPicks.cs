using System.Globalization;

namespace Kavora.Games.G042;

/// <summary>What this device remembers of a pick game: which cells were picked, and whether its jackpot was seen.</summary>
public static class StoredPicks
{
    private static string ClickedKey => FormattableString.Invariant($"G042_RepeatGame_LocalClickedPosList_sn{PlayerData.Instance.SerialNumber}");

    private static string JackpotKey => FormattableString.Invariant($"G042_RepeatGame_LocalJackPotCollect_sn{PlayerData.Instance.SerialNumber}");

    public static void Store(IEnumerable<int> picks) => LocalStorage.SetString(ClickedKey, $"[ {string.Join(", ", picks)} ]");

    /// <summary>The cells that were picked; none when they cannot belong to a game with these cells and so many picks.</summary>
    public static List<int> GetLocalClickedPosList(IReadOnlyList<int> cells, int most)
    {
        List<int> picks =
        [
            .. LocalStorage.GetString(ClickedKey).Split(['[', ' ', ']', ','], StringSplitOptions.RemoveEmptyEntries)
                .Select(text => int.TryParse(text, CultureInfo.InvariantCulture, out int cell) ? cell : -1),
        ];
        return picks.Count <= most && picks.Intersect(cells).Count() == picks.Count ? picks : [];
    }

    public static void StoreJackPotCollect() => LocalStorage.SetString(JackpotKey, "True");

    public static bool GetLocalJackPotCollect() => LocalStorage.GetString(JackpotKey).Length > 0;

    public static void ClearLocalClickedList()
    {
        LocalStorage.SetString(ClickedKey, "");
        LocalStorage.SetString(JackpotKey, "");
    }
}
