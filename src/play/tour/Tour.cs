/*
 * Runs the steps of a tour in order and prints a JSON line for each, then a closing one for the
 * whole. TourVerbs carries a step out, while TourJudge gathers complaints through the runner's
 * Advanced event, also in the middle of a step. The first failed step ends the loop; the judge's
 * verdict is asked for only when all steps have held.
 */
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
        var judge = new TourJudge(game.Servers);
        var verbs = new TourVerbs(runner, game, judge, options);
        runner.Advanced += () =>
        {
            judge.CompareCoins(runner.World, runner.Client.View, runner.Seconds);
            if (judge.FindsCrowd(runner.Client.View, runner.Seconds))
            {
                verbs.Shoot("crowd");
            }
        };
        string? failure = null;
        foreach (var step in options.Steps)
        {
            int errors = runner.Log.ErrorCount;
            // Both counters run through the whole tour, so their values before the step are
            // subtracted afterwards: 1200 frames before and 1500 after are reported as 300.
            int frames = runner.FramesRun;
            (string? note, failure) = Try(verbs, step);
            // A misfit replaces the step's own message, and fails even a step that returned
            // normally.
            failure = judge.Misfit ?? failure;
            (frames, errors) = (runner.FramesRun - frames, runner.Log.ErrorCount - errors);
            Report(new { step = step.ToString(), ok = failure is null, frames, coins = runner.Client.View.ShownCoins, errors, note, failure });
            if (failure is not null)
            {
                verbs.Shoot("failure");
                failure = $"{step}: {failure}";
                break;
            }
        }

        failure ??= runner.World.Quitting ? "the program has ended" : judge.Verdict();
        bool held = failure is null;
        Report(new { step = "tour", ok = held, frames = runner.FramesRun, coins = runner.Client.View.ShownCoins, errors = runner.Log.ErrorCount, seed = options.Seed, failure });
        return held ? 0 : 1;
    }

    /// <summary>
    /// Only the listed exceptions become a failed step; any other leaves Run, and the closing line
    /// is not printed.
    /// </summary>
    private static (string? Note, string? Failure) Try(TourVerbs verbs, TourStep step)
    {
        try
        {
            return (verbs.Do(step), null);
        }
        catch (Exception error) when (error is TourException or ArgumentException or IOException or UnauthorizedAccessException)
        {
            return (null, error.Message);
        }
    }

    private static void Report(object line) => Console.WriteLine(JsonSerializer.Serialize(line, Lines));
}
