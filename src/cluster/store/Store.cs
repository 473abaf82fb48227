/*
 * Keeps the players in one SQLite file and lets callers at them through Change, which hands the
 * work a Transaction and commits what it did. The constructor accepts a store only after Open has
 * checked the file, Prepare has set up the connection and a first Change has loaded each account.
 * One connection serves all callers, so Change and Dispose take the same lock. Explain turns
 * errors of the file into a StoreException, and Change keeps the first of them in Failure.
 */
using Microsoft.Data.Sqlite;

namespace Kavora.Cluster;

/// <summary>The one player store, shared by lobby and game server. A store that is damaged or lost is never replaced.</summary>
internal sealed class Store : IDisposable
{
    private const string FileName = "players.db";

    /// <summary>
    /// Coins and experience are text because SQLite has no exact decimal type. In answer, a status
    /// of 0 marks a row whose body has been dropped.
    /// </summary>
    private const string Schema = """
        pragma journal_mode = wal;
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
        create index if not exists answer_player on answer (player);
        """;

    // SQLite's result codes.
    private const int ReadOnly = 8;
    private const int DiskError = 10;
    private const int Corrupt = 11;
    private const int DiskFull = 13;
    private const int CannotOpen = 14;
    private const int NoDatabase = 26;

    private readonly Lock _lock = new();
    private readonly string _file;
    private readonly SqliteConnection _connection;

    /// <param name="flushes">Off, a power loss can undo the last changes.</param>
    /// <exception cref="StoreException">It is damaged, lost or cannot be written.</exception>
    public Store(string folder, bool flushes)
    {
        _file = FileIn(folder);
        _connection = Connect(_file);
        try
        {
            Open(folder, flushes);
        }
        catch (Exception error)
        {
            _connection.Dispose();
            // What Explain does not know, such as a FormatException from an account's coins,
            // counts as damage while the store is being opened.
            throw error as StoreException ?? Explain(error) ?? StoreException.Damaged(_file, "is damaged", error);
        }
    }

    /// <summary>Why the store could not do what it was asked, for the first time that this was its own fault.</summary>
    public StoreException? Failure { get; private set; }

    public static string FileIn(string folder) => Path.Combine(folder, FileName);

    /// <summary>Runs the work as a whole: when it throws, nothing has changed.</summary>
    public T Change<T>(Func<Transaction, T> work)
    {
        lock (_lock)
        {
            try
            {
                // Disposed without a commit, the transaction is rolled back. The lock lets the
                // same thread in again, but the connection has no nested transactions, so the work
                // must not call Change.
                using var transaction = _connection.BeginTransaction();
                var changes = new Transaction(_connection, transaction);
                var result = work(changes);
                // Accounts are changed in memory, so without this step before the commit their
                // changes would be lost.
                changes.SaveAccounts();
                transaction.Commit();
                return result;
            }
            catch (Exception error) when (Explain(error) is { } failure)
            {
                Failure ??= failure;
                throw failure;
            }
        }
    }

    public void Dispose()
    {
        lock (_lock)
        {
            _connection.Dispose();
        }
    }

    /// <summary>
    /// Without pooling, disposing really closes the file, which Create needs before it moves it.
    /// The connection is not open yet.
    /// </summary>
    private static SqliteConnection Connect(string file) => new(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());

    private object? Ask(string text)
    {
        using var command = _connection.CreateCommand();
        command.CommandText = text;
        return command.ExecuteScalar();
    }

    private static void Prepare(SqliteConnection connection, bool flushes)
    {
        using var command = connection.CreateCommand();
        command.CommandText = $"pragma synchronous = {(flushes ? "full" : "off")}; {Schema}";
        command.ExecuteNonQuery();
    }

    private void Open(string folder, bool flushes)
    {
        // This has to come before the connection opens, because SQLite would then create the
        // missing file itself.
        if (!File.Exists(_file))
        {
            Create(folder, flushes);
        }

        // SQLite takes an empty file for a new database, so quick_check would pass it.
        if (new FileInfo(_file).Length == 0)
        {
            throw StoreException.Damaged(_file, "is empty");
        }

        _connection.Open();
        if (Ask("pragma quick_check") is not "ok")
        {
            throw StoreException.Damaged(_file, "is damaged");
        }

        // Runs before Prepare adds missing tables, so a database without a record table fails here
        // and is reported as damaged.
        if (Ask("select name from record where not json_valid(body)") is string record)
        {
            throw StoreException.Damaged(_file, $"holds a record \"{record}\" that cannot be read");
        }

        Prepare(_connection, flushes);
        // Loads each account and writes it back, so that a number that cannot be parsed stops the
        // start and not a later request.
        Change(transaction => transaction.AllAccounts());
    }

    /// <summary>The store is the folder's first file and appears whole, so that an empty or missing one always means a loss.</summary>
    private void Create(string folder, bool flushes)
    {
        string fresh = _file + ".new";
        string[] files = Directory.GetFiles(folder);
        // Leftovers of a creation that was cut short, such as players.db.new-wal, may go. Any
        // other file, even players.db-wal, means that a store was here.
        if (files.Any(file => !file.StartsWith(fresh, StringComparison.Ordinal)))
        {
            throw StoreException.Damaged(_file, "is missing");
        }

        Array.ForEach(files, File.Delete);
        using (var connection = Connect(fresh))
        {
            connection.Open();
            Prepare(connection, flushes);
        }

        // Closing the connection has brought the write-ahead log into the file, so moving this one
        // file moves the whole schema.
        File.Move(fresh, _file);
    }

    /// <summary>
    /// Null means that the error is not the store's; Change then lets it pass unchanged and leaves
    /// Failure alone.
    /// </summary>
    private StoreException? Explain(Exception error) => error switch
    {
        SqliteException { SqliteErrorCode: ReadOnly or DiskError or DiskFull or CannotOpen } => StoreException.Unwritable(_file, error),
        IOException or UnauthorizedAccessException => StoreException.Unwritable(_file, error),
        SqliteException { SqliteErrorCode: Corrupt or NoDatabase } => StoreException.Damaged(_file, "is damaged", error),
        InvalidDataException => StoreException.Damaged(_file, error.Message, error),
        _ => null,
    };
}
