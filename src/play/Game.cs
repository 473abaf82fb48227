using Kavora.Host;

namespace Kavora.Play;

/// <summary>The whole game, from the first screen on.</summary>
internal static class Game
{
    public static int Play(Runner runner, Options options)
    {
        runner.Client.Start(runner.World, new ClientStart
        {
            Server = options.Server ?? new Uri("http://127.0.0.1"),
            Test = options.Test,
            Upright = options.Upright,
        });
        runner.Run();
        return 0;
    }
}
