using System.Diagnostics;

namespace Kavora.Tests;

public class TourTests
{
    /// <summary>The program as a player starts it, its servers and the baked content, without a window.</summary>
    [Theory]
    [InlineData("road")]
    [InlineData("drops")]
    [InlineData("faults")]
    [InlineData("g001")]
    public async Task Every_step_of_the_tour_holds(string tour)
    {
        string folder = AppContext.BaseDirectory;
        string file = Path.Combine(folder, "tours", tour + ".tour");
        var start = new ProcessStartInfo("dotnet", [Path.Combine(folder, "Kavora.Play.dll"), "--headless", "--tour", file])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        using var program = Process.Start(start)!;
        var errors = program.StandardError.ReadToEndAsync();
        string steps = await program.StandardOutput.ReadToEndAsync();
        await program.WaitForExitAsync();
        Assert.True(program.ExitCode == 0, steps + await errors);
    }
}
