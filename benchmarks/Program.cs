using System.Diagnostics;
using Kavora.Benchmarks;
using Kavora.Client;

// The driver reads this before the program starts, so the program starts itself once more.
const string NoRasterising = "GALLIUM_NOOP";
if (Environment.GetEnvironmentVariable(NoRasterising) is null)
{
    var again = new ProcessStartInfo(Environment.ProcessPath!, [typeof(Stage).Assembly.Location, .. args]);
    again.Environment[NoRasterising] = "true";
    using var process = Process.Start(again)!;
    process.WaitForExit();
    return process.ExitCode;
}

using var stage = new Stage();
Console.WriteLine("One frame at 1280x720 without rasterising: medians in microseconds, managed bytes, what is drawn.");
Console.WriteLine($"{"",-16}{"whole",8}{"host",8}{"renderer",10}{"bytes",8}{"commands",10}{"quads",8}");
stage.Measure("gallery", node => new Gallery(node));
stage.Measure("reels at rest", node => new TurningReels(node, false));
stage.Measure("reels turning", node => new TurningReels(node, true));
return 0;
