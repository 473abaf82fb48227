using System.Globalization;

namespace Kavora.Client;

/// <summary>Rates and rewards as the views of the cash back write them.</summary>
internal static class CashBackText
{
    private const int LongestReward = 13;

    public static string Rate(long percent) => percent.ToString(CultureInfo.InvariantCulture) + "%";

    public static string Reward(string? coins) => string.IsNullOrEmpty(coins) ? "0" : Method.GetLimitMoneyFormat(coins, LongestReward);
}
