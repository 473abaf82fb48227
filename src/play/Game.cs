using Kavora.Cluster;
using Kavora.Host;

namespace Kavora.Play;

/// <summary>The whole game from its first screen on, with servers of its own unless others are named.</summary>
public sealed class Game : IDisposable
{
    private const int FramesBetweenLooksAtDisk = 60;

    private readonly Runner _runner;
    private readonly Options _options;
    private readonly NetworkWatch? _network;

    public Game(Runner runner, Options options)
    {
        _runner = runner;
        _options = options;

        // A player's bonuses ripen while the computer sleeps; a tour's follow its frames.
        IServerClock clock = options.Tour is null ? new SystemServerClock() : new WorldClock(runner);
        var servers = options.Server is null ? StartServers(runner.Folders, runner.Data, options, options.Test, clock) : null;
        runner.Open();
        Servers = servers?.GetAwaiter().GetResult();
        if (options.Server is { IsLoopback: false })
        {
            _network = new NetworkWatch(() => runner.World);
        }

        runner.Stepped += WatchDisk;
    }

    /// <summary>None while another server is used.</summary>
    public LocalCluster? Servers { get; }

    /// <summary>Lists what can be forced in a machine.</summary>
    public static int PrintDraws(Options options)
    {
        using var data = DataFolder.Open(options);
        var servers = StartServers(Folders.Find(), data, options, true, new SystemServerClock()).GetAwaiter().GetResult();
        try
        {
            foreach (var draw in servers.DrawsOf(options.Draws!.ToUpperInvariant()))
            {
                Console.WriteLine($"{draw.Name,-12} {draw.Meaning}");
            }

            return 0;
        }
        finally
        {
            Stop(servers);
        }
    }

    public void Begin()
    {
        _runner.World.Outside.HeldBack = () => Servers?.Faults.Held ?? 0;
        _runner.Client.Start(_runner.World, new ClientStart
        {
            Server = _options.Server ?? Servers!.Gateway,
            ServerKey = Servers?.PublicKey,
            StorageKey = Servers?.StorageKey,
            Settings = _options.Settings.Client?.GetRawText(),
            Upright = _options.Upright,
        });
    }

    public void Dispose()
    {
        _network?.Dispose();
        if (Servers is not null)
        {
            Stop(Servers);
        }
    }

    /// <summary>Ends the program with the true reason before the client can take it for a lost connection.</summary>
    private void WatchDisk()
    {
        if (Servers?.Failure is { } failure)
        {
            throw failure;
        }

        if (_runner.FramesRun % FramesBetweenLooksAtDisk == 0)
        {
            _runner.Data.CheckRoom();
        }
    }

    // Both run on a worker: what the servers await must not wait for the world's next frame.
    private static void Stop(LocalCluster servers) => Task.Run(async () => await servers.DisposeAsync()).Wait();

    private static Task<LocalCluster> StartServers(Folders folders, DataFolder data, Options options, bool test, IServerClock clock) => Task.Run(() =>
    {
        var servers = LocalCluster.Start(new ClusterOptions
        {
            DataDir = data.Servers,
            ContentDir = folders.Content,
            TablesDir = folders.Tables,
            Seed = options.Seed,
            TestMode = test,
            HidesTestMachine = options.Tour is not null && !options.TestMachine,
            Clock = clock,
            Flushes = options.Tour is null,
            Settings = options.Settings.Servers,
        });
        if (options is { Tour: null, Draws: null })
        {
            _ = Task.Run(servers.WarmUp);
        }

        return servers;
    });
}
