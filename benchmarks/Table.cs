using System.Diagnostics;
using System.Globalization;

namespace Kavora.Benchmarks;

/// <summary>Runs all parts and prints the page of budgets.</summary>
internal static class Table
{
    /// <summary>The driver leaves out the rasterising, which is the graphics card's work.</summary>
    private const string NoRasterising = "GALLIUM_NOOP";

    public static int Write()
    {
        var values = new Dictionary<string, double>();
        string data = Directory.CreateTempSubdirectory("kavora-").FullName;
        Run(values, ["start", data]);
        Run(values, ["start", data]);
        Run(values, ["frame"], NoRasterising);
        Run(values, ["speed"]);
        Run(values, ["memory"], NoRasterising);

        Console.WriteLine("# Budgets");
        Console.WriteLine();
        Console.WriteLine($"Measured by `benchmarks/run` on {Environment.ProcessorCount} cores without a graphics card.");
        Console.WriteLine();
        Console.WriteLine("| what | measured | limit | |");
        Console.WriteLine("| --- | --- | --- | --- |");
        foreach (var budget in Budget.All)
        {
            Console.WriteLine(budget.Row(values[budget.Name]));
        }

        return Budget.All.All(budget => budget.Holds(values[budget.Name])) ? 0 : 1;
    }

    /// <summary>A part prints a name and a number in each line; the last one of a name counts.</summary>
    private static void Run(Dictionary<string, double> values, string[] part, string? switchedOn = null)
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
            string[] words = line.Split(' ');
            if (words.Length == 2 && double.TryParse(words[1], CultureInfo.InvariantCulture, out double value))
            {
                values[words[0]] = value;
            }
        }

        process.WaitForExit();
        if (process.ExitCode != 0)
        {
            throw new InvalidOperationException($"the part {part[0]} has failed: {errors.Result}");
        }
    }
}
