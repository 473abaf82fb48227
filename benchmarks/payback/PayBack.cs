using System.Collections.Concurrent;
using System.Globalization;
using Kavora.Cluster;

namespace Kavora.Benchmarks;

/// <summary>What the machines pay back to players who keep their bet.</summary>
internal static class PayBack
{
    private const int UsualRounds = 100_000;

    /// <param name="words">A machine such as G007 and a number of rounds for each player; either may be left out.</param>
    public static int Measure(string[] words)
    {
        var tables = new Tables("data");
        string[] all = [.. MachineCatalog.Open(tables, testMode: false).Select(machine => machine.Rules!.Name).Order(StringComparer.Ordinal)];
        string[] named = [.. words.Where(word => !word.All(char.IsAsciiDigit)).Select(word => word.ToUpperInvariant())];
        int rounds = words.Where(word => word.All(char.IsAsciiDigit)).Select(word => int.Parse(word, CultureInfo.InvariantCulture)).FirstOrDefault(UsualRounds);
        if (named.Except(all).FirstOrDefault() is { } unknown)
        {
            Console.Error.WriteLine($"{unknown} is no machine; name one as G007");
            return 2;
        }

        var runs = (named.Length > 0 ? named : all)
            .SelectMany(machine => Habit.At(Gambler.ChoicesAt(tables, machine)).Select(habit => (Machine: machine, Habit: habit, Tally: new Tally())))
            .ToArray();
        int done = 0;
        Parallel.ForEach(Partitioner.Create(runs, EnumerablePartitionerOptions.NoBuffering), new() { MaxDegreeOfParallelism = Environment.ProcessorCount }, run =>
        {
            var gambler = new Gambler(tables, run.Machine, run.Habit, seed: 1);
            for (int round = 0; round < rounds; round++)
            {
                gambler.PlayRound(run.Tally);
            }

            Console.Error.Write($"\r{Interlocked.Increment(ref done)} of {runs.Length} players");
        });

        Console.Error.WriteLine();
        Console.WriteLine(Tally.Heading);
        Array.ForEach(runs, run => Console.WriteLine(run.Tally.Row(run.Machine, run.Habit)));
        return runs.All(run => run.Tally.Holds(run.Habit)) ? 0 : 1;
    }
}
