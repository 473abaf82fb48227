using System.Diagnostics;
using Kavora.Host;
using Kavora.Play;

namespace Kavora.Benchmarks;

/// <summary>The way into a machine as a player waits for it, in real time from the start of the process on.</summary>
internal static class Road
{
    private const string Machine = "G001";
    private const double SecondsInLobby = 1;

    public static void Measure(string data)
    {
        var options = Options.Parse(["--data", data]);
        using var runner = new Runner(options);
        using var game = new Game(runner, options);
        game.Begin();
        runner.Run(() => runner.Client.View.Place == ClientPlace.Lobby);
        Budget.Tell("lobby", (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds);

        // A player looks round first, while what all machines share is loaded.
        long arrived = Stopwatch.GetTimestamp();
        runner.Run(() => Stopwatch.GetElapsedTime(arrived).TotalSeconds > SecondsInLobby);
        long pressed = Stopwatch.GetTimestamp();
        var tile = runner.World.Root.FindAll<Button>().Find(button => button.Node.Name == Machine)!;
        runner.World.Input.Click(tile.Node);
        runner.Run(() => runner.World.IsLoading);
        runner.Run(() => !runner.World.IsLoading);
        double opens = Stopwatch.GetElapsedTime(pressed).TotalSeconds;
        runner.Run(() => runner.Client.View.Place == ClientPlace.Machine);
        Budget.Tell("curtain", opens, FormattableString.Invariant($"fully open after {Stopwatch.GetElapsedTime(pressed).TotalSeconds:0.##} s"));
    }
}
