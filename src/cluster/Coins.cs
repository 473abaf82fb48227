using System.Globalization;

namespace Kavora.Cluster;

/// <summary>Coin amounts as the messages carry them: plain decimal text, zero as "0".</summary>
internal static class Coins
{
    private const string Format = "0.############################";

    public static string Text(decimal coins) => coins.ToString(coins.Scale == 0 ? null : Format, CultureInfo.InvariantCulture);

    public static decimal Parse(string text) => text.Length == 0 ? 0 : decimal.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>A share of a bet, cut off to whole coins.</summary>
    public static decimal Times(decimal bet, decimal odds) => decimal.Floor(bet * odds);

    /// <summary>The shares of a bet as texts, for example all jackpots.</summary>
    public static IEnumerable<string> Texts(decimal bet, IEnumerable<decimal> odds) => odds.Select(each => Text(Times(bet, each)));
}
