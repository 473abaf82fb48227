using System.Security.Cryptography;

namespace Kavora.Cluster;

/// <summary>All servers that a player needs, in this process and on the loopback address alone.</summary>
public sealed class LocalCluster : IAsyncDisposable
{
    private readonly Store _store;
    private readonly ServerKey _key;
    private readonly HttpEndpoint _door;
    private readonly IReadOnlyList<Machine> _machines;
    private readonly Lobby _lobby;

    private LocalCluster(ClusterOptions options)
    {
        MakeOwnFolder(options.DataDir);
        var clock = options.Clock;
        Faults = new Faults(clock);
        Draws = new Draws(options.Seed ?? RandomNumberGenerator.GetInt32(int.MaxValue), options.TestMode);

        // Door and store open beside the rest, which writes nothing: the store is the folder's first file.
        var log = new LogSink(options.DataDir, clock);
        var door = Task.Run(() => new HttpEndpoint(options.Settings.Port, Faults, log));
        var store = Task.Run(() => new Store(options.DataDir, options.Flushes));
        _key = new ServerKey(options.DataDir);
        var tables = new Tables(options.TablesDir);
        var players = tables.Read<PlayerTable>("player");
        var events = new Events(tables.Read<IReadOnlyList<EventRow>>("events"), players, clock);
        var vip = new VipLevels(tables.Read<IReadOnlyList<VipRow>>("vip"), events);
        _machines = [.. MachineCatalog.Open(tables, options.TestMode).Where(machine => !options.HidesTestMachine || machine.Row.Id != TestRules.Number)];
        var sessions = new Sessions();
        var records = new PlayerRecords(players, vip, clock);
        var accounts = new Accounts(clock, players, new PlayerValues(players));
        var deletion = new AccountDeletion(_machines, clock);
        var settings = new SettingsRecords(tables, _machines, players, vip);
        _store = store.GetAwaiter().GetResult();
        _door = door.GetAwaiter().GetResult();
        _lobby = new Lobby(tables, settings, players, vip, records, events, _machines, accounts, deletion, Draws, clock) { Address = _door.Address.GetLeftPart(UriPartial.Authority) };
        var growth = new PlayerGrowth(players, records, events, _lobby.FreeCoins, Draws);
        var dealer = new Dealer(players, growth, _lobby.Followers, Draws, clock, settings.JackpotGrowth);
        _door.Services =
        [
            new GatewayServer(_store, sessions, accounts, _key, records, options.Settings.Testers, clock),
            new LobbyServer(_store, sessions, deletion, _lobby.Requests),
            new GameServer(_store, sessions, _machines, growth, dealer, options.TestMode ? Draws : null),
            new ObjectStore(Path.Combine(options.DataDir, "storage"), StorageKey),
            log,
            new AssetHost(options.ContentDir, options.Settings, _door.Address),
        ];
    }

    /// <summary>Gateway, lobby and game server, and where clients send their logs.</summary>
    public Uri Gateway => _door.Address;

    /// <summary>The default asset root: a client adds its platform and its version.</summary>
    public Uri Assets => _door.Address;

    /// <summary>The gateway's public key as PEM text, for clients that sign in with RSA.</summary>
    public string PublicKey => _key.PublicPem;

    /// <summary>The secret of the object storage; each run has its own.</summary>
    public string StorageKey { get; } = RandomNumberGenerator.GetHexString(40);

    public Faults Faults { get; }

    public Draws Draws { get; }

    /// <summary>The codes of all machines that can be played, such as "G001".</summary>
    public IReadOnlyList<string> Machines => [.. _machines.Where(machine => machine.IsOpen).Select(machine => machine.Row.Name)];

    /// <summary>Set once the store has failed a request. Nothing is played from then on that can be trusted to last, so the program ends.</summary>
    public StoreException? Failure => _store.Failure;

    /// <exception cref="StoreException">The player store cannot be used.</exception>
    public static LocalCluster Start(ClusterOptions options) => new(options);

    /// <summary>The devices that sign a player in at the store of a folder; none without a store.</summary>
    public static IReadOnlyList<string>? DevicesIn(string dataDir)
    {
        if (!File.Exists(Store.FileIn(dataDir)))
        {
            return null;
        }

        using var store = new Store(dataDir, flushes: true);
        return store.Change(transaction => transaction.Devices());
    }

    /// <summary>Has the code of the first answers compiled before a player waits for them. Nothing is kept of it.</summary>
    public async Task WarmUp()
    {
        using var client = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        await Task.WhenAll(client.GetByteArrayAsync(new Uri(Gateway, "/gateway-key.pem")), Task.Run(_lobby.WarmUp), Task.Run(FieldCopy.WarmUp));
    }

    /// <summary>The coins of a player, by the player's id.</summary>
    public decimal Balance(string player)
    {
        return _store.Change(transaction => transaction.FindAccount(player)?.Coins)
            ?? throw new ArgumentException($"There is no player {player}.", nameof(player));
    }

    /// <summary>Whether a round of the player waits to be played on or collected.</summary>
    public bool HasOpenRound(string player) => MachineWithOpenRound(player) is not null;

    public string? MachineWithOpenRound(string player)
    {
        return _store.Change(transaction => transaction.FindAccount(player) is { } account
            ? _machines.FirstOrDefault(machine => machine.IsOpen && Dealer.Load(account, machine) is { IsClosed: false })?.Row.Name
            : null);
    }

    /// <summary>What can be forced in a machine, such as "G001".</summary>
    public IReadOnlyList<DrawInfo> DrawsOf(string machine)
    {
        return _machines.FirstOrDefault(known => known.IsOpen && known.Row.Name == machine)?.Rules!.Draws
            ?? throw new ArgumentException($"There is no machine {machine}; there are {string.Join(' ', Machines)}.");
    }

    public async ValueTask DisposeAsync()
    {
        await _door.DisposeAsync();
        _store.Dispose();
        _key.Dispose();
    }

    private static void MakeOwnFolder(string folder)
    {
        Directory.CreateDirectory(folder);
        if (!OperatingSystem.IsWindows())
        {
            File.SetUnixFileMode(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        }
    }
}
