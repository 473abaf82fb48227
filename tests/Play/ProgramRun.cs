using System.Diagnostics;
using System.Text.Json;

namespace Kavora.Tests.Play;

/// <summary>How the program ended, in a process of its own.</summary>
internal sealed record ProgramRun(int ExitCode, string Output, string Errors)
{
    /// <summary>The player's coins at the end of a tour.</summary>
    public decimal Coins => JsonDocument.Parse(Output.TrimEnd().Split('\n')[^1]).RootElement.GetProperty("coins").GetDecimal();

    public static async Task<ProgramRun> Of(params string[] words)
    {
        string program = Path.Combine(AppContext.BaseDirectory, "Kavora.Play.dll");
        using var run = Process.Start(new ProcessStartInfo("dotnet", [program, .. words])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,

            // Four seconds: most runs are over before better code could pay for its compiling.
            Environment = { ["DOTNET_TC_CallCountingDelayMs"] = "1000" },
        })!;
        var errors = run.StandardError.ReadToEndAsync();
        string output = await run.StandardOutput.ReadToEndAsync();
        await run.WaitForExitAsync();
        return new ProgramRun(run.ExitCode, output, await errors);
    }

    /// <summary>Plays these steps without a window.</summary>
    public static async Task<ProgramRun> Tour(string steps, params string[] words)
    {
        string file = Path.GetTempFileName();
        try
        {
            File.WriteAllText(file, steps);
            return await Of(["--headless", "--seed", "7", "--tour", file, .. words]);
        }
        finally
        {
            File.Delete(file);
        }
    }
}
