using Microsoft.Data.Sqlite;

namespace Kavora.Cluster;

/// <summary>The one player store, shared by lobby and game server.</summary>
internal sealed class Store : IDisposable
{
    private const string Schema = """
        pragma journal_mode = wal;
        pragma synchronous = normal;
        create table if not exists player (
            sn integer primary key autoincrement,
            id text not null unique,
            device text not null,
            coins text not null,
            level integer not null,
            experience text not null,
            vip_points integer not null,
            created integer not null);
        create index if not exists player_device on player (device);
        create table if not exists record (
            player text not null,
            name text not null,
            body text not null,
            primary key (player, name)) without rowid;
        create table if not exists identity (
            kind integer not null,
            id text not null,
            player text not null,
            token_hash text not null,
            primary key (kind, id)) without rowid;
        create table if not exists device_identity (
            device text not null,
            kind integer not null,
            id text not null,
            updated integer not null,
            primary key (device, kind)) without rowid;
        create table if not exists answer (
            number integer primary key autoincrement,
            player text not null,
            request text not null,
            path text not null,
            status integer not null,
            type text not null,
            body blob not null,
            unique (player, request));
        """;

    private readonly Lock _lock = new();
    private readonly SqliteConnection _connection;

    public Store(string file)
    {
        var address = new SqliteConnectionStringBuilder { DataSource = file, Pooling = false };
        _connection = new SqliteConnection(address.ToString());
        _connection.Open();
        using var command = _connection.CreateCommand();
        command.CommandText = Schema;
        command.ExecuteNonQuery();
    }

    /// <summary>Runs the work as a whole: when it throws, nothing has changed.</summary>
    public T Change<T>(Func<StoreWork, T> work)
    {
        lock (_lock)
        {
            using var transaction = _connection.BeginTransaction();
            var storeWork = new StoreWork(_connection, transaction);
            var result = work(storeWork);
            storeWork.SaveAccounts();
            transaction.Commit();
            return result;
        }
    }

    public void Dispose()
    {
        lock (_lock)
        {
            _connection.Dispose();
        }
    }
}
