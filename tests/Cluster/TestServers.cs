using Kavora.Cluster;
using Microsoft.Data.Sqlite;

namespace Kavora.Tests.Cluster;

/// <summary>Servers on a folder of their own, which can be closed and opened again.</summary>
internal sealed class TestServers : IAsyncDisposable
{
    private readonly string _dir = Directory.CreateTempSubdirectory("kavora-").FullName;

    public TestServers()
    {
        File.WriteAllText(Path.Combine(_dir, "Language.txt"), "words");
        Now = Start();
    }

    public TestClock Clock { get; } = new();

    public LocalCluster Now { get; private set; }

    public string DataDir => Path.Combine(_dir, "data");

    /// <summary>The next draws of these names, for example "free=1 games=3".</summary>
    public void Force(string draws)
    {
        foreach (string draw in draws.Split(' '))
        {
            Now.Draws.Force(draw.Split('=')[0], draw.Split('=')[1]);
        }
    }

    public async Task Reopen()
    {
        await Now.DisposeAsync();
        Now = Start();
    }

    /// <summary>Closes the servers, writes into a player's record what an earlier version has left there, and opens them again.</summary>
    /// <param name="fields">As JSON; null takes a field out.</param>
    public async Task Rewrite(string record, string fields)
    {
        await Now.DisposeAsync();
        using (var store = new SqliteConnection($"Data Source={Path.Combine(DataDir, "players.db")};Pooling=false"))
        {
            store.Open();
            var change = new SqliteCommand("update record set body = json_patch(body, $fields) where name = $record", store);
            change.Parameters.AddWithValue("$fields", fields);
            change.Parameters.AddWithValue("$record", record);
            Assert.Equal(1, change.ExecuteNonQuery());
        }

        Now = Start();
    }

    public async ValueTask DisposeAsync()
    {
        await Now.DisposeAsync();
        Directory.Delete(_dir, recursive: true);
    }

    private LocalCluster Start() => LocalCluster.Start(new ClusterOptions
    {
        DataDir = DataDir,
        ContentDir = _dir,
        TablesDir = Path.Combine(AppContext.BaseDirectory, "data"),
        Seed = 1,
        TestMode = true,
        Flushes = false,
        Clock = Clock,
    });
}
