using System.Globalization;
using System.Text.RegularExpressions;
using Kavora.Host;

namespace Kavora.Play;

/// <summary>Remembers the sums that the screen has told for some minutes. Coins that fly to the player must be one of them.</summary>
internal sealed partial class Promises
{
    private const double SecondsBetween = .5;
    private const double SecondsKept = 600;

    private HashSet<string> _told = [];
    private HashSet<string> _toldBefore = [];
    private double _begunAt;
    private double _lookedAt = double.NegativeInfinity;
    private decimal _setOut;

    /// <summary>What has set out without having been told, if there is anything.</summary>
    public decimal? FindsUntold(World world, decimal setOut, double seconds)
    {
        decimal sum = setOut - _setOut;
        _setOut = setOut;
        if (seconds - _begunAt > SecondsKept)
        {
            (_toldBefore, _told, _begunAt) = (_told, [], seconds);
        }

        if (sum > 0 || seconds - _lookedAt >= SecondsBetween)
        {
            _lookedAt = seconds;
            _told.UnionWith(world.Root.FindAll<Label>(false).SelectMany(label => Number().Matches(label.Text)).Select(number => number.Value));
        }

        return sum > 0 && !IsTold(sum) ? sum : null;
    }

    /// <summary>Two sums may come as one.</summary>
    private bool IsTold(decimal sum)
    {
        string[] told = [.. _told, .. _toldBefore];
        HashSet<decimal> whole = [.. told.Where(number => char.IsAsciiDigit(number[^1])).Select(Value)];
        return whole.Contains(sum)
            || told.Any(number => IsShort(number, sum))
            || whole.Any(one => one > 0 && whole.Contains(sum - one));
    }

    /// <summary>Short numbers are cut, never rounded up, and have a digit after the point where there is room.</summary>
    private static bool IsShort(string number, decimal sum)
    {
        decimal unit = number[^1] switch { 'K' => 1e3m, 'M' => 1e6m, 'B' => 1e9m, 'T' => 1e12m, 'Q' => 1e15m, _ => 0 };
        decimal left = sum - unit * Value(number);
        return unit > 0 && left >= 0 && left < unit / (number.Length > 2 && !number.Contains('.') ? 1 : 10);
    }

    private static decimal Value(string number) =>
        decimal.Parse(number.TrimEnd('K', 'M', 'B', 'T', 'Q'), NumberStyles.Number, CultureInfo.InvariantCulture);

    [GeneratedRegex(@"\d[\d,]*(\.\d+)?[KMBTQ]?")]
    private static partial Regex Number();
}
