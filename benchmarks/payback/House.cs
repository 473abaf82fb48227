using System.Text.Json;
using Kavora.Cluster;
using Kavora.Cluster.G011;

namespace Kavora.Benchmarks;

/// <summary>What all players have in common: the machines and the numbers of `data/`.</summary>
internal sealed class House : IServerClock
{
    /// <summary>Chance begins alike for seeds that lie close together.</summary>
    private const int Spread = 1_327_217_885;
    private const int MostPlayers = 10_000;

    private readonly int _seed;

    /// <param name="seed">Another seed brings other players.</param>
    public House(int seed)
    {
        _seed = seed;
        Machines = [.. MachineCatalog.Open(Tables, testMode: false).OrderBy(machine => machine.Row.Name, StringComparer.Ordinal)];
        Players = Tables.Read<PlayerTable>("player");
        Village = Tables.Read<G011Table>("g011/machine");
        var vip = new VipLevels(Tables.Read<IReadOnlyList<VipRow>>("vip"), new Events([], Players, this));
        JackpotGrowth = new SettingsRecords(Tables, Machines, Players, vip).JackpotGrowth;
    }

    public Tables Tables { get; } = new("data");

    public IReadOnlyList<Machine> Machines { get; }

    public PlayerTable Players { get; }

    public G011Table Village { get; }

    public JackpotGrowth JackpotGrowth { get; }

    DateTimeOffset IServerClock.Now => DateTimeOffset.UnixEpoch;

    /// <summary>What a player's luck begins with.</summary>
    public int SeedOf(int player) => unchecked(((_seed * MostPlayers) + player) * Spread);

    /// <summary>How many offers the machines have that let a player choose.</summary>
    public int ChoicesAt(Machine machine) => machine.Row.Name switch
    {
        "G012" or "G022" => 2,
        "G024" or "G038" => Tables.Read<JsonElement>($"{machine.Row.Name.ToLowerInvariant()}/machine").GetProperty("choice").GetProperty("options").GetArrayLength(),
        "G036" => 5,
        _ => 1,
    };
}
