using System.Security.Cryptography;

namespace Kavora.Cluster;

/// <summary>All servers that a player needs, in this process and on the loopback address alone.</summary>
public sealed class LocalCluster : IAsyncDisposable
{
    readonly Store m_store;
    readonly ServerKey m_key;
    readonly FrontDoor m_door;
    readonly IReadOnlyList<Machine> m_machines;

    LocalCluster(ClusterOptions options)
    {
        Directory.CreateDirectory(options.DataDir);
        var clock = options.Clock;
        Faults = new Faults(clock);
        Draws = new Draws(options.Seed ?? RandomNumberGenerator.GetInt32(int.MaxValue), options.TestMode);

        var tables = new Tables(options.TablesDir);
        var players = tables.Read<PlayerTable>("player");
        var vip = tables.Read<IReadOnlyList<VipRow>>("vip");
        m_machines = MachineHall.Open(tables, options.TestMode);

        m_store = new Store(Path.Combine(options.DataDir, "players.db"));
        m_key = new ServerKey(options.DataDir);
        var log = new LogSink(options.DataDir, clock);
        var sessions = new Sessions();
        var accounts = new Accounts(clock, players);
        var records = new PlayerRecords(players, vip, clock);
        var settings = new SettingsRecords(tables, m_machines, players, vip);
        var entry = new LobbyEntry(settings, records);
        var assets = new AssetHost(options.ContentDir, options.UseRsa);
        IService[] services =
        [
            new GatewayServer(m_store, sessions, accounts, m_key, records, clock),
            new LobbyServer(m_store, sessions, accounts, entry, records, clock),
            new GameServer(m_store, sessions, m_machines, players, Draws, settings.JackpotGrowth, options.TestMode),
            log,
            assets,
        ];
        m_door = new FrontDoor(options.Port, services, Faults, log);
        assets.Address = m_door.Address;
    }

    /// <summary>Gateway, lobby and game server, and where clients send their logs.</summary>
    public Uri Gateway => m_door.Address;

    /// <summary>The default asset root: a client adds its platform and its version.</summary>
    public Uri Assets => m_door.Address;

    /// <summary>The gateway's public key as PEM text, for clients that sign in with RSA.</summary>
    public string PublicKey => m_key.PublicPem;

    public Faults Faults { get; }

    public Draws Draws { get; }

    public static LocalCluster Start(ClusterOptions options) => new(options);

    /// <summary>The coins of a player, by the player's id.</summary>
    public decimal Balance(string player)
    {
        return m_store.Change(work => work.FindAccount(player)?.Coins)
            ?? throw new ArgumentException($"There is no player {player}.", nameof(player));
    }

    /// <summary>What can be forced in a machine, such as "G001".</summary>
    public IReadOnlyList<DrawInfo> DrawsOf(string machine)
    {
        return m_machines.FirstOrDefault(known => known.Rules?.Name == machine)?.Rules!.Draws
            ?? throw new ArgumentException($"Machine {machine} is not built.", nameof(machine));
    }

    public async ValueTask DisposeAsync()
    {
        await m_door.DisposeAsync();
        m_store.Dispose();
        m_key.Dispose();
    }
}
