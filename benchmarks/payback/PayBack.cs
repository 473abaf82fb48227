using System.Collections.Concurrent;
using System.Diagnostics;
using Kavora.Cluster;

namespace Kavora.Benchmarks;

/// <summary>What the machines pay back, to players who keep their bet and to those who change it.</summary>
internal static class PayBack
{
    private const string Page = "docs/pay-back.md";
    private const int RoundsAtOnce = 20_000;

    /// <summary>Players who are not done by then tell what they have, with the noise that it has.</summary>
    private static readonly TimeSpan LongestPlay = TimeSpan.FromMinutes(7);

    /// <param name="words">Machines such as G007; without any, all are measured and the page is written anew.</param>
    public static int Measure(string[] words)
    {
        var house = new House();
        if (words is ["way-up"])
        {
            return TellWaysUp(house);
        }

        string[] named = [.. words.Select(word => word.ToUpperInvariant())];
        if (named.Except(house.Machines.Select(machine => machine.Row.Name)).FirstOrDefault() is { } unknown)
        {
            Console.Error.WriteLine($"{unknown} is no machine; name one as G007");
            return 2;
        }

        PayBackRow[] rows =
        [
            .. from machine in house.Machines
               where named.Length == 0 || named.Contains(machine.Row.Name)
               from choice in Enumerable.Range(0, house.ChoicesAt(machine))
               select new PayBackRow(house, machine, choice),
        ];
        Play([.. rows.SelectMany(row => row.Gamblers)]);
        string table = string.Join('\n', rows.Select(row => row.ToString()).Prepend(PayBackRow.Heading));
        bool holds = rows.All(row => row.Holds);
        if (named.Length == 0)
        {
            WayUp[] ways = [.. Wager.All.Select(wager => new WayUp(house, wager))];
            table = string.Join('\n', [table, "", WayUp.Heading, .. ways.Select(way => way.ToString())]);
            holds &= ways.All(way => way.Holds);
            string page = File.ReadAllText(Page);
            File.WriteAllText(Page, $"{page[..page.IndexOf("| machine", StringComparison.Ordinal)]}{table}\n");
        }

        Console.WriteLine(table);
        return holds ? 0 : 1;
    }

    private static int TellWaysUp(House house)
    {
        Console.WriteLine(WayUp.Heading);
        bool holds = true;
        foreach (var wager in Wager.All)
        {
            var way = new WayUp(house, wager);
            holds &= way.Holds;
            Console.WriteLine(way);
        }

        return holds ? 0 : 1;
    }

    /// <summary>All cores take turns with the players, so that they end at about the same time.</summary>
    private static void Play(Gambler[] gamblers)
    {
        var clock = Stopwatch.StartNew();
        var waiting = new ConcurrentQueue<Gambler>(gamblers);
        int done = 0;
        Parallel.For(0, Environment.ProcessorCount, _ =>
        {
            while (waiting.TryDequeue(out var gambler))
            {
                gambler.Play(RoundsAtOnce);
                if (gambler.Habit.IsSettled(gambler.Tally) || clock.Elapsed > LongestPlay)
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
