using System.Globalization;
using System.Text.RegularExpressions;

namespace Kavora.Client;

/// <summary>
/// The numbers of a machine's table and the player's bets, put into the texts of its rules. No such text has a number of its own: {free.games} is one
/// number or "2, 5 or 20", {wheel.*.odds:range} is "2 to 15". The other forms are most, kinds (each once), and, coins (times the bet) and minutes (of
/// seconds). {free.scatters+free.scatterPays} counts up from the first, as far as the second is long. Zeros are left out.
/// </summary>
/// <param name="Bets">Those that are open to the player, the lowest first.</param>
/// <param name="MeterBet">The lowest bet that counts for meters.</param>
public sealed partial record RuleFacts(ArtFacts Table, IReadOnlyList<decimal> Bets, decimal Bet, decimal MeterBet)
{
    private const string Gold = "<color=#FFD84A>";

    public IReadOnlyList<decimal> Numbers(string path) => Table.Numbers(path) is { Count: > 0 } numbers
        ? numbers
        : throw new InvalidOperationException($"the machine's table has no number at '{path}': mend the rule text that asks for it");

    public static string Text(decimal number) => number.ToString("#,0.###", CultureInfo.InvariantCulture);

    /// <summary>What so many bets are worth, as the server rounds it.</summary>
    public string Coins(decimal odds) => Text(decimal.Floor(odds * Bet));

    /// <summary>What so many bets are worth, for narrow places: millions and billions by their letter.</summary>
    public string ShortCoins(decimal odds) => (odds * Bet) switch
    {
        >= 1e9m and var coins => Text(coins / 1e9m) + "B",
        >= 1e6m and var coins => Text(coins / 1e6m) + "M",
        _ => Coins(odds),
    };

    /// <summary>The lines of a text, for labels that read colours: its numbers are golden.</summary>
    public string[] Lines(string key, params decimal[] arguments) =>
        Placeholder().Replace(LanguageManager.GetTextFormat(key), match => Fill(match.Groups[1].Value, match.Groups[2].Value, arguments)).Split('\n');

    private static string Golden(string text) => $"{Gold}{text}</color>";

    private static string Listed(IEnumerable<decimal> numbers, string lastKey)
    {
        string[] all = [.. numbers.Select(number => Golden(Text(number)))];
        return all.Length == 1 ? all[0] : Wording.Of(lastKey, all[..^1].Aggregate((list, next) => Wording.Of("rule_list", list, next)), all[^1]);
    }

    [GeneratedRegex(@"\{([^}:]+):?(\w*)\}")]
    private static partial Regex Placeholder();

    private string Fill(string name, string form, decimal[] arguments)
    {
        decimal[] numbers = name.Split('+') switch
        {
            ["totalBet"] => [Bet],
            ["meterBet"] => [MeterBet],
            [[>= '0' and <= '9' and var digit]] => [arguments[digit - '0']],
            [var first, var steps] => [.. Numbers(steps).Select((_, step) => Numbers(first)[0] + step)],
            _ => [.. Numbers(name).Where(number => number != 0).DefaultIfEmpty()],
        };
        return form switch
        {
            "" => Listed(numbers, "rule_or"),
            "and" => Listed(numbers, "rule_and"),
            "kinds" => Listed(numbers.Distinct().Order(), "rule_or"),
            "range" => Listed(((decimal[])[numbers.Min(), numbers.Max()]).Distinct(), "rule_range"),
            "most" => Golden(Text(numbers.Max())),
            "coins" => Golden(Coins(numbers[0])),
            "minutes" => Golden(Text(numbers[0] / 60)),
            _ => throw new InvalidOperationException($"a rule text asks for '{name}' in the unknown form '{form}'"),
        };
    }
}
