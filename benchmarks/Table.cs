using System.Diagnostics;
using System.Globalization;

namespace Kavora.Benchmarks;

/// <summary>Runs all parts and prints the table of budgets.</summary>
internal static class Table
{
    /// <summary>The driver leaves out the rasterising, which is the graphics card's work.</summary>
    private const string NoRasterising = "GALLIUM_NOOP";

    /// <summary>One start differs from the next by a tenth of a second; the middle one counts.</summary>
    private const int Starts = 5;

    public static int Write()
    {
        var values = new Dictionary<string, (double Value, string Note)>();
        MeasureStart(values);
        Run(values, ["frame"], NoRasterising);
        Run(values, ["feature"], NoRasterising);
        Run(values, ["speed"]);
        Run(values, ["memory"]);

        Console.WriteLine($"Measured by `benchmarks/run` on {Environment.ProcessorCount} cores without a graphics card.");
        Console.WriteLine();
        Console.WriteLine("| what | measured | limit | | beside it |");
        Console.WriteLine("| --- | --- | --- | --- | --- |");
        foreach (var budget in Budget.All)
        {
            Console.WriteLine(budget.Row(values[budget.Name].Value, values[budget.Name].Note));
        }

        return Budget.All.All(budget => budget.Holds(values[budget.Name].Value)) ? 0 : 1;
    }

    /// <summary>The first start downloads the content.</summary>
    private static void MeasureStart(Dictionary<string, (double Value, string Note)> values)
    {
        string data = Directory.CreateTempSubdirectory("kavora-").FullName;
        Run(values, ["start", data]);
        var starts = new Dictionary<string, (double Value, string Note)>[Starts];
        foreach (ref var start in starts.AsSpan())
        {
            Run(start = [], ["start", data]);
        }

        Directory.Delete(data, true);
        foreach (string name in starts[0].Keys)
        {
            values[name] = starts.Select(start => start[name]).OrderBy(measured => measured.Value).ElementAt(Starts / 2);
        }
    }

    /// <summary>A part prints a name, a number and a note in each line; the last one of a name counts.</summary>
    private static void Run(Dictionary<string, (double Value, string Note)> values, string[] part, string? switchedOn = null)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, [typeof(Table).Assembly.Location, .. part]) { RedirectStandardOutput = true, RedirectStandardError = true };
        if (switchedOn is not null)
        {
            start.Environment[switchedOn] = "true";
        }

        using var process = Process.Start(start)!;
        var errors = process.StandardError.ReadToEndAsync();
        while (process.StandardOutput.ReadLine() is { } line)
        {
            string[] words = line.Split(' ', 3);
            if (words.Length == 3 && double.TryParse(words[1], CultureInfo.InvariantCulture, out double value))
            {
                values[words[0]] = (value, words[2]);
            }
        }

        process.WaitForExit();
        if (process.ExitCode != 0)
        {
            throw new InvalidOperationException($"the part {part[0]} has failed: {errors.Result}");
        }
    }
}
