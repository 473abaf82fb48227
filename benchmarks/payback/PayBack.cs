using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using Kavora.Cluster;

namespace Kavora.Benchmarks;

/// <summary>What the machines pay back, to players who keep their bet and to those who change it.</summary>
internal static class PayBack
{
    private const string Page = "docs/pay-back.md";
    private const int RoundsAtOnce = 20_000;
    private const int Seeds = 10_000;

    /// <summary>Players who are not done by then tell what they have, with the noise that it has.</summary>
    private static readonly TimeSpan LongestPlay = TimeSpan.FromMinutes(7);
    private static readonly TimeSpan QuickPlay = TimeSpan.FromSeconds(10);

    /// <summary>So many times as long play those who may lie on either side of a limit.</summary>
    private const double LongerInDoubt = 1.5;

    /// <param name="words">
    /// Machines such as G007, and "quick" for a first look at them; without any, all are measured and the page is written anew. "way-up" writes
    /// its last table. A number is the seed of an earlier run, and brings its players back.
    /// </param>
    public static int Measure(string[] words)
    {
        string? given = words.FirstOrDefault(word => int.TryParse(word, out _));
        int seed = given is null ? Random.Shared.Next(Seeds) : int.Parse(given, CultureInfo.InvariantCulture);
        Console.Error.WriteLine($"seed {seed}");
        var house = new House(seed);
        words = [.. words.Where(word => word != given)];
        if (words is ["way-up"])
        {
            return MeasureWaysUp(house);
        }

        bool isQuick = words.Contains("quick");
        string[] named = [.. words.Where(word => word != "quick").Select(word => word.ToUpperInvariant())];
        if (named.Except(house.Machines.Select(machine => machine.Row.Name)).FirstOrDefault() is { } unknown)
        {
            Console.Error.WriteLine($"{unknown} is no machine; name one as G007");
            return 2;
        }

        Machine[] machines = [.. house.Machines.Where(machine => named.Length == 0 || named.Contains(machine.Row.Name))];
        if (machines.FirstOrDefault(machine => !Features.Of.ContainsKey(machine.Row.Id)) is { } unlisted)
        {
            Console.Error.WriteLine($"{unlisted.Row.Name} has no line in benchmarks/payback/Features.cs, which tells what there is to meet");
            return 2;
        }

        PayBackRow[] rows =
        [
            .. from machine in machines
               from choice in Enumerable.Range(0, house.ChoicesAt(machine))
               select new PayBackRow(house, machine, choice),
        ];
        Play([.. rows.SelectMany(row => row.Gamblers)], isQuick ? machines.Length * QuickPlay : LongestPlay);
        ReachRow[] reach = [.. machines.Select(machine => new ReachRow(house, machine, isQuick))];
        var worth = rows.Select(row => row.Worth.Judge()).ToArray();
        string table = string.Join('\n', [PayBackRow.Heading, .. rows.Select(row => row.ToString()), "", ReachRow.Heading, .. reach.Select(row => row.ToString()), "", Worth.Heading, .. worth.Select(judged => judged.Lines)]);
        Console.WriteLine(table);
        int result = rows.All(row => row.Holds) && reach.All(row => row.Holds) && worth.All(judged => judged.Holds) ? 0 : 1;
        if (named.Length > 0)
        {
            Console.WriteLine($"\n{string.Join('\n', rows.Select(row => Takings.Of(row.Machine, row.Highest)))}");
        }
        else
        {
            Write("| machine", $"{table}\n\n{WayUp.Heading}");
            result |= MeasureWaysUp(house);
        }

        return result;
    }

    private static int MeasureWaysUp(House house)
    {
        WayUp[] ways = [.. Wager.All.Select(wager => new WayUp(house, wager))];
        string table = string.Join('\n', ways.Select(way => way.ToString()).Prepend(WayUp.Heading));
        Console.WriteLine(table);
        Write("| a new player", table);
        return ways.All(way => way.Holds) ? 0 : 1;
    }

    /// <summary>Puts a table in the place of what the page holds from there on.</summary>
    private static void Write(string from, string table)
    {
        string page = File.ReadAllText(Page);
        File.WriteAllText(Page, $"{page[..page.IndexOf(from, StringComparison.Ordinal)]}{table}\n");
    }

    /// <summary>All cores take turns with the players, so that they end at about the same time.</summary>
    private static void Play(Gambler[] gamblers, TimeSpan longest)
    {
        var clock = Stopwatch.StartNew();
        var waiting = new ConcurrentQueue<Gambler>(gamblers);
        int done = 0;
        Parallel.For(0, Environment.ProcessorCount, _ =>
        {
            while (waiting.TryDequeue(out var gambler))
            {
                gambler.Play(RoundsAtOnce);
                if (gambler.Habit.IsSettled(gambler.Tally) || clock.Elapsed > (gambler.Habit.IsInDoubt(gambler.Tally) ? LongerInDoubt : 1) * longest)
                {
                    Console.Error.Write($"\r{Interlocked.Increment(ref done)} of {gamblers.Length} players, {clock.Elapsed:m\\:ss}");
                }
                else
                {
                    waiting.Enqueue(gambler);
                }
            }
        });
        Console.Error.WriteLine();
    }
}
