using System.Runtime.CompilerServices;
using System.Text.Json;
using Kavora.Host;

namespace Kavora.Play;

/// <summary>Drives the whole client by the steps of a file and tells in a line of JSON how each went.</summary>
internal static class Tour
{
    public static int Run(Runner runner, Game game, Options options, IReadOnlyList<TourStep> steps)
    {
        var verbs = new TourVerbs(runner, game, options);
        int frames = 0;
        bool ok = true;
        foreach (var step in steps)
        {
            int errors = runner.Log.ErrorCount;
            int from = runner.FramesRun;
            string? failure = Try(runner, verbs, step);
            ok = failure is null;
            frames += runner.FramesRun - from;
            Report(new { step = step.ToString(), ok, frames = runner.FramesRun - from, coins = Coins(runner), errors = runner.Log.ErrorCount - errors, failure });
            if (!ok)
            {
                break;
            }
        }

        ok &= runner.Log.ErrorCount == 0;
        Report(new { step = "tour", ok, frames, coins = Coins(runner), errors = runner.Log.ErrorCount, failure = (string?)null });
        return ok ? 0 : 1;
    }

    /// <summary>Apart, so that nothing of the client stays on the stack of the next step.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static decimal? Coins(Runner runner) => runner.Client.View.ShownCoins;

    private static string? Try(Runner runner, TourVerbs verbs, TourStep step)
    {
        try
        {
            verbs.Do(step);
            return null;
        }
        catch (Exception error) when (error is TourException or ArgumentException or FormatException)
        {
            return error.Message;
        }
    }

    private static void Report(object line) => Console.WriteLine(JsonSerializer.Serialize(line, Lines));

    private static readonly JsonSerializerOptions Lines = new()
    {
        DefaultIgnoreCondition = System.Text.Json.Serialization.JsonIgnoreCondition.WhenWritingNull,
        Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };
}
