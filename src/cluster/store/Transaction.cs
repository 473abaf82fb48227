/*
 * Gives the work of one Store.Change its reads and writes, all on the same SQLite transaction.
 * Records, identities and answers go to the database at once, while accounts are loaded as
 * objects, kept in a shared dictionary and changed in memory. Store.Change calls SaveAccounts
 * after the work and before the commit, which writes those objects back. The statements are built
 * by Command, mostly through Execute for writes and Texts for lists. An instance is of no use once
 * its transaction has ended.
 */
using System.Globalization;
using System.Text.Json;
using Microsoft.Data.Sqlite;

namespace Kavora.Cluster;

/// <summary>What one request reads and writes, inside one transaction.</summary>
internal sealed class Transaction(SqliteConnection connection, SqliteTransaction transaction) : IRecords
{
    private const int AnswersKept = 16;
    /// <summary>
    /// LoadAccount reads these columns by position, so a change of their order must be made there
    /// too.
    /// </summary>
    private const string AccountColumns = "sn, id, device, coins, level, experience, vip_points, created";

    /// <summary>
    /// Holds one object for each account, by id, so that two lookups in the same work see each
    /// other's changes and SaveAccounts writes one state.
    /// </summary>
    private readonly Dictionary<string, Account> _accounts = [];

    public Account? FindAccount(string id) =>
        _accounts.TryGetValue(id, out var known) ? known : LoadAccount($"select {AccountColumns} from player where id = $value", id);

    /// <summary>
    /// The dictionary goes by id, so this asks the database even when the account is loaded;
    /// LoadAccount then returns the known object.
    /// </summary>
    public Account? FindGuest(string device) => LoadAccount($"select {AccountColumns} from player where device = $value", device);

    /// <summary>
    /// The ids come from the same transaction, so each one is found. All these accounts are then
    /// written back by SaveAccounts.
    /// </summary>
    public IReadOnlyList<Account> AllAccounts() => [.. Texts("select id from player").Select(id => FindAccount(id)!)];

    /// <summary>Every device that signs a player in, as a guest or through an outside account.</summary>
    public IReadOnlyList<string> Devices() => Texts("select device from player where device <> '' union select device from device_identity");

    /// <summary>A new account. <paramref name="device"/> is empty when only a third party's identity owns it.</summary>
    public Account CreateAccount(string device, decimal coins, DateTimeOffset now)
    {
        string id = Guid.NewGuid().ToString("N");
        using var command = Command(
            """
            insert into player (id, device, coins, level, experience, vip_points, created)
            values ($id, $device, $coins, 1, '0', 0, $created);
            select last_insert_rowid();
            """,
            ("$id", id),
            ("$device", device),
            ("$coins", Coins.Text(coins)),
            ("$created", now.ToUnixTimeSeconds()));
        // The scalar is the row id of the insert in the same command, which is sn, as that column
        // is the integer primary key. The row exists from here on, and later changes to the object
        // follow with SaveAccounts.
        var account = new Account(this, (long)command.ExecuteScalar()!, id, device, coins, now);
        _accounts[id] = account;
        return account;
    }

    public void DeleteAccount(string id)
    {
        // Otherwise FindAccount would still return the deleted account.
        _accounts.Remove(id);
        // The order matters: device_identity does not name the player and is matched through
        // identity, so its rows must go first. With identity emptied before, they would match
        // nothing and stay.
        Execute(
            """
            delete from device_identity where exists (
                select 1 from identity
                where identity.kind = device_identity.kind and identity.id = device_identity.id and player = $id);
            delete from identity where player = $id;
            delete from record where player = $id;
            delete from answer where player = $id;
            delete from player where id = $id;
            """,
            ("$id", id));
    }

    /// <summary>The players who have a record of this name.</summary>
    public IReadOnlyList<string> PlayersWith(string record) => Texts("select player from record where name = $name", ("$name", record));

    public T? ReadRecord<T>(string player, string name)
        where T : class
    {
        using var command = Command(
            "select body from record where player = $player and name = $name",
            ("$player", player),
            ("$name", name));
        try
        {
            // Null means that there is no such record. A body that is the JSON word null counts as
            // unreadable, and Store.Explain turns that error into damage.
            return command.ExecuteScalar() is string body ? JsonSerializer.Deserialize<T>(body) ?? throw new JsonException() : null;
        }
        catch (JsonException error)
        {
            throw new InvalidDataException($"holds a record \"{name}\" that cannot be read", error);
        }
    }

    /// <summary>
    /// Replaces the whole record of that name. It must not be null, since ReadRecord would refuse
    /// what is then stored.
    /// </summary>
    public void WriteRecord<T>(string player, string name, T record)
        where T : class
    {
        Execute(
            "insert or replace into record (player, name, body) values ($player, $name, $body)",
            ("$player", player),
            ("$name", name),
            ("$body", JsonSerializer.Serialize(record)));
    }

    public Identity? FindIdentity(int kind, string id)
    {
        using var command = Command(
            "select player, token_hash from identity where kind = $kind and id = $id",
            ("$kind", kind),
            ("$id", id));
        using var reader = command.ExecuteReader();
        return reader.Read() ? new Identity(kind, id, reader.GetString(0), reader.GetString(1)) : null;
    }

    /// <summary>
    /// The key is kind and id, so writing a known identity with another player moves it to that
    /// player.
    /// </summary>
    public void WriteIdentity(Identity identity)
    {
        Execute(
            "insert or replace into identity (kind, id, player, token_hash) values ($kind, $id, $player, $hash)",
            ("$kind", identity.Kind),
            ("$id", identity.Id),
            ("$player", identity.Player),
            ("$hash", identity.TokenHash));
    }

    /// <summary>The identities that have signed in on a device, the last one first.</summary>
    public IReadOnlyList<Identity> DeviceIdentities(string device)
    {
        // The join leaves out a device's entry when its identity no longer exists. Equal times are
        // ordered by kind.
        using var command = Command(
            """
            select identity.kind, identity.id, identity.player, identity.token_hash
            from device_identity join identity using (kind, id)
            where device = $device order by updated desc, kind
            """,
            ("$device", device));
        using var reader = command.ExecuteReader();
        var found = new List<Identity>();
        while (reader.Read())
        {
            found.Add(new Identity(reader.GetInt32(0), reader.GetString(1), reader.GetString(2), reader.GetString(3)));
        }

        return found;
    }

    /// <summary>
    /// A device has one entry for each kind: after id "a" and then "b" of the same kind, just "b"
    /// is left. Milliseconds keep the order of sign-ins within one second, which DeviceIdentities
    /// sorts by.
    /// </summary>
    public void WriteDeviceIdentity(string device, int kind, string id, DateTimeOffset now)
    {
        Execute(
            "insert or replace into device_identity (device, kind, id, updated) values ($device, $kind, $id, $now)",
            ("$device", device),
            ("$kind", kind),
            ("$id", id),
            ("$now", now.ToUnixTimeMilliseconds()));
    }

    /// <summary>
    /// The id is compared too, so that an entry since replaced by another identity of the same kind
    /// stays.
    /// </summary>
    public void RemoveDeviceIdentity(string device, int kind, string id)
    {
        Execute(
            "delete from device_identity where device = $device and kind = $kind and id = $id",
            ("$device", device),
            ("$kind", kind),
            ("$id", id));
    }

    public StoredAnswer? FindAnswer(string player, string request)
    {
        using var command = Command(
            "select path, status, body, type from answer where player = $player and request = $request",
            ("$player", player),
            ("$request", request));
        using var reader = command.ExecuteReader();
        if (!reader.Read())
        {
            return null;
        }

        int status = reader.GetInt32(1);
        // Null from this method means a request never seen or since forgotten; a null Answer
        // inside the result means one that was answered but whose body is gone.
        return new StoredAnswer(reader.GetString(0), status == 0 ? null : new Answer(status, reader.GetFieldValue<byte[]>(2), reader.GetString(3)));
    }

    /// <summary>A player's last answers are kept whole; of the older ones only the id stays, with status 0.</summary>
    public void WriteAnswer(string player, string request, string path, Answer answer)
    {
        // The insert comes first, so the new answer counts among the 16. Offset 16 from the newest
        // is the 17th: with answers 1 to 17, number 1 is emptied. With 16 or fewer the inner
        // select gives null, which matches no row. One row for each write is enough, as each write
        // adds one. A request id already stored for the player breaks the unique rule and throws.
        Execute(
            """
            insert into answer (player, request, path, status, type, body)
            values ($player, $request, $path, $status, $type, $body);
            update answer set status = 0, body = x''
            where number = (select number from answer where player = $player order by number desc limit 1 offset $kept);
            """,
            ("$player", player),
            ("$request", request),
            ("$path", path),
            ("$status", answer.Status),
            ("$type", answer.ContentType),
            ("$body", answer.Body),
            ("$kept", AnswersKept));
    }

    /// <summary>For a new session, whose client has no old request to repeat.</summary>
    public void ForgetOldRequests(string player) => Execute("delete from answer where player = $player and status = 0", ("$player", player));

    /// <summary>
    /// Writes each loaded account, changed or not. The sn and the creation time are fixed at the
    /// insert and left out.
    /// </summary>
    public void SaveAccounts()
    {
        foreach (var account in _accounts.Values)
        {
            Execute(
                """
                update player set device = $device, coins = $coins, level = $level, experience = $experience, vip_points = $vip
                where id = $id
                """,
                ("$device", account.Device),
                ("$coins", Coins.Text(account.Coins)),
                ("$level", account.Level),
                ("$experience", Coins.Text(account.Experience)),
                ("$vip", account.VipPoints),
                ("$id", account.Id));
        }
    }

    private Account? LoadAccount(string query, string value)
    {
        using var command = Command(query, ("$value", value));
        using var reader = command.ExecuteReader();
        if (!reader.Read())
        {
            return null;
        }

        string id = reader.GetString(1);
        // A second object for the same account would carry the values of the row, and SaveAccounts
        // could overwrite newer changes with them.
        if (_accounts.TryGetValue(id, out var known))
        {
            return known;
        }

        var account = new Account(
            this,
            reader.GetInt64(0),
            id,
            reader.GetString(2),
            decimal.Parse(reader.GetString(3), CultureInfo.InvariantCulture),
            DateTimeOffset.FromUnixTimeSeconds(reader.GetInt64(7)))
        {
            Level = reader.GetInt32(4),
            Experience = decimal.Parse(reader.GetString(5), CultureInfo.InvariantCulture),
            VipPoints = reader.GetInt64(6),
        };
        _accounts[id] = account;
        return account;
    }

    /// <summary>
    /// Reads to the end before it returns, so that callers can run further commands with no reader
    /// open.
    /// </summary>
    private List<string> Texts(string query, params ReadOnlySpan<(string Name, object Value)> values)
    {
        using var command = Command(query, values);
        using var reader = command.ExecuteReader();
        var texts = new List<string>();
        while (reader.Read())
        {
            texts.Add(reader.GetString(0));
        }

        return texts;
    }

    private void Execute(string text, params ReadOnlySpan<(string Name, object Value)> values)
    {
        using var command = Command(text, values);
        command.ExecuteNonQuery();
    }

    /// <summary>
    /// The caller disposes the command. Its transaction must be the connection's current one, or
    /// the library refuses to run it.
    /// </summary>
    private SqliteCommand Command(string text, params ReadOnlySpan<(string Name, object Value)> values)
    {
        var command = connection.CreateCommand();
        command.Transaction = transaction;
        command.CommandText = text;
        foreach (var (name, value) in values)
        {
            command.Parameters.AddWithValue(name, value);
        }

        return command;
    }
}
