/*
 * Plays one round of machine 7 with draws taken from the environment and writes a log of its
 * states to a file. With CUT above 0 the first run stops at that reply and is disposed, and a
 * second run on the same servers plays the rest. Nothing is asserted: errors and exceptions from
 * the runs end up in the log, which has to be read.
 */
using Kavora.Games;
using Kavora.Tests.Cluster;
namespace Kavora.Tests.Games;
[Collection("client")]
public sealed class TmpG007
{
    [Fact]
    public async Task Run()
    {
        string draws = Environment.GetEnvironmentVariable("DRAWS") ?? "respin=0";
        int cut = int.Parse(Environment.GetEnvironmentVariable("CUT") ?? "0");
        await using var servers = new TestServers();
        var output = new System.Text.StringBuilder();
        try
        {
            using (var run = new MachineRun(servers.Now, 7, world => new GamesModule().Register(world)))
            {
                output.AppendLine("filled " + string.Join(" ", run.Filled));
                // Draws are separated by spaces, each as name=value; one without an equals sign
                // throws, and the catch below logs it.
                foreach (string draw in draws.Split(' ')) servers.Now.Draws.Force(draw.Split('=')[0], draw.Split('=')[1]);
                // The second argument varies with the cut: 3 gives 1, 4 gives 151 and 5 gives 301.
                if (cut > 0) { run.Spin(); run.PlayToReply(cut, cut % 3 * 150 + 1); output.AppendLine("cut in " + run.State + " " + string.Join("\n", run.Errors)); }
                else Play(run, output, true);
            }
            if (cut > 0) { using var back = new MachineRun(servers.Now, 7, world => new GamesModule().Register(world)); Play(back, output, false); }
        }
        catch (Exception e) { output.AppendLine(e.ToString()); }
        File.WriteAllText("/tmp/g7one.txt", output.ToString());
    }
    static void Play(MachineRun run, System.Text.StringBuilder output, bool spin)
    {
        if (spin) run.Spin();
        var last = run.State;
        int frame = 0;
        // At 60 frames a second this allows 240 seconds, or 14400 frames, before a round that
        // never rests is given up.
        for (; frame < 60 * 240 && !run.IsAtRest; frame++)
        {
            run.Frame();
            if (run.State != last) { output.AppendLine($"{frame / 60f:0.0} {last = run.State}"); }
            if (run.Errors.Any()) { output.AppendLine(string.Join("\n", run.Errors.Take(4))); break; }
        }
        // Another 90 frames let late errors appear; they are not added to the time logged as the
        // end.
        for (int i = 0; i < 90; i++) run.Frame();
        output.AppendLine($"end {frame / 60f:0.0} {run.State} {run.Bar.m_SpinBtnType} coins {run.Coins} errors {string.Join("\n", run.Errors.Take(3))}");
    }
}
