using System.Runtime.CompilerServices;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Kavora.Play;

/// <summary>Drives the whole client by the steps of a file and tells in a line of JSON how each went.</summary>
internal static class Tour
{
    private static readonly JsonSerializerOptions Lines = new()
    {
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    public static int Run(Runner runner, Game game, Options options)
    {
        var verbs = new TourVerbs(runner, game, options);
        bool held = true;
        foreach (var step in options.Steps)
        {
            int errors = runner.Log.ErrorCount;
            int frames = runner.FramesRun;
            var (note, failure) = Try(verbs, step);
            held = failure is null;
            Report(new { step = step.ToString(), ok = held, frames = runner.FramesRun - frames, coins = Coins(runner), errors = runner.Log.ErrorCount - errors, note, failure });
            if (!held)
            {
                verbs.Shoot("failure");
                break;
            }
        }

        held &= runner.Log.ErrorCount == 0 || options.Steps.Any(step => step.CausesErrors);
        Report(new { step = "tour", ok = held, frames = runner.FramesRun, coins = Coins(runner), errors = runner.Log.ErrorCount, seed = options.Seed });
        return held ? 0 : 1;
    }

    /// <summary>Apart, so that nothing of the client stays on the stack of the next step.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static decimal? Coins(Runner runner) => runner.Client.View.ShownCoins;

    private static (string? Note, string? Failure) Try(TourVerbs verbs, TourStep step)
    {
        try
        {
            return (verbs.Do(step), null);
        }
        catch (Exception error) when (error is TourException or ArgumentException or FormatException)
        {
            return (null, error.Message);
        }
    }

    private static void Report(object line) => Console.WriteLine(JsonSerializer.Serialize(line, Lines));
}
