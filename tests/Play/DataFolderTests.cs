/*
 * Damages copies of a data folder that was really played with, then starts the program on them in
 * a process of its own. The class fixture plays once and keeps the coins reached; each test case
 * copies that folder, spoils only its copy and deletes it afterwards. Damage is written as a small
 * script of steps, which Damage carries out one by one. A case then expects either a run that ends
 * well with the same coins, or exit code 1 with a last error line that names the trouble.
 */
using Kavora.Play;
using Microsoft.Data.Sqlite;

namespace Kavora.Tests.Play;

/// <summary>The program on a data folder that was played with and then damaged.</summary>
public sealed class DataFolderTests(DataFolderTests.PlayedFolder played) : IClassFixture<DataFolderTests.PlayedFolder>, IDisposable
{
    private const string Store = "servers/players.db";

    /// <summary>
    /// Copied anew for each row of data, because xUnit makes an instance per case. Damage from one
    /// case thus never reaches another or the shared folder.
    /// </summary>
    private readonly string _folder = played.Copy();

    public void Dispose() => Directory.Delete(_folder, true);

    /// <summary>Without words to be told, the player goes on with his own coins.</summary>
    [Theory]
    [InlineData("halve cache/bundles/tiles_*; noise cache/bundles/g001_*; create cache/bundles/g001_old.bundle; noise catalogs/*.json", null)]
    [InlineData("empty device-id; noise servers/gateway-key.pem; noise settings.json", null)]
    [InlineData("delete device-id", null)]
    [InlineData("delete device-id; sql insert into device_identity values ('0123456789abcdef0123456789abcdef', 1, 'x', 0)", "device-id, which signs you in, is missing")]
    [InlineData($"noise {Store}", "players.db is damaged")]
    [InlineData($"halve {Store}", "players.db is damaged")]
    [InlineData($"empty {Store}", "players.db is empty")]
    [InlineData($"delete {Store}", "players.db is missing")]
    [InlineData("sql update player set coins = 'many'", "players.db is damaged")]
    [InlineData("sql update record set body = '{' where name = 'slot.1'", "players.db holds a record \"slot.1\"")]
    [InlineData("sql update record set body = '[]' where name = 'slot.1'", "players.db holds a record \"slot.1\"")]
    [InlineData("delete lock; create lock/in-the-way", "cannot be used")]
    public async Task Damage_is_mended_unseen_or_named(string damage, string? told)
    {
        // Steps are parted by a semicolon with a space, and each is cut only at its first space.
        // \"sql update player set ...\" therefore becomes \"sql\" and the whole statement, which
        // must not contain \"; \" itself.
        foreach (string[] step in damage.Split("; ").Select(step => step.Split(' ', 2)))
        {
            Damage(step[0], step[1]);
        }

        var run = await ProgramRun.Tour("sign-in\nenter G001\nbalance", "--data", _folder);
        if (told is null)
        {
            // The tour asks for the balance without spinning, so the coins must be those the
            // fixture ended with. A player begun afresh would be noticed, since the fixture's
            // player has already spun.
            Assert.Equal((0, played.Coins), (run.ExitCode, run.Coins));
            // Names and lengths must match the undamaged folder: a halved bundle has to be whole
            // again and the added g001_old.bundle has to be gone.
            Assert.Equal(Cached(played.Folder), Cached(_folder));
            return;
        }

        Assert.Equal(1, run.ExitCode);
        // Only the last line of the errors is searched, so the message must be the final thing the
        // player reads.
        Assert.Contains(told, run.Errors.TrimEnd().Split('\n')[^1], StringComparison.Ordinal);

        static string[] Cached(string folder) =>
            [.. new DirectoryInfo(Path.Combine(folder, "cache/bundles")).GetFiles().Select(file => $"{file.Name} {file.Length}").Order()];
    }

    [Fact]
    public async Task A_second_start_is_turned_away()
    {
        // Holds the folder open in the test's process while the program starts in another. It is
        // let go when the test method ends, before Dispose deletes the folder.
        using var first = DataFolder.Open(Options.Parse(["--data", _folder]));
        var second = await ProgramRun.Tour("sign-in", "--data", _folder);
        Assert.Equal((1, $"Kavora is already running with the folder {_folder}."), (second.ExitCode, second.Errors.TrimEnd()));
    }

    [Fact]
    public void The_folder_is_its_owners_alone()
    {
        if (!OperatingSystem.IsWindows())
        {
            // The fixture's folder is looked at and not the copy, because the program itself
            // created that one, while the copy was made by the test. The mode must be exactly 700,
            // with nothing for group or others.
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute, File.GetUnixFileMode(played.Folder));
        }
    }

    private void Damage(string how, string what)
    {
        string path = Path.Combine(_folder, what);
        if (how == "sql")
        {
            // Without pooling the connection really closes at the end of the block; a pooled one
            // would keep the database file open while the program starts on it and the folder is
            // deleted.
            using var store = new SqliteConnection($"Data Source={Path.Combine(_folder, Store)};Pooling=false");
            store.Open();
            // A statement that touches no row would leave the store whole and the case would test
            // nothing, so it fails here.
            Assert.True(new SqliteCommand(what, store).ExecuteNonQuery() > 0);
        }
        else if (how == "create")
        {
            // The parent is created as a folder, which is how \"delete lock; create
            // lock/in-the-way\" puts a folder where the lock file was.
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllText(path, "left over");
        }
        else
        {
            // The last part of the path may be a pattern such as tiles_*. It has to match exactly
            // one file, so a misspelt or ambiguous name fails the test instead of damaging
            // nothing.
            string file = Assert.Single(Directory.GetFiles(Path.GetDirectoryName(path)!, Path.GetFileName(path)));
            byte[] bytes = File.ReadAllBytes(file);
            // The bytes are already read, so the file can go first. For \"delete\" this is the
            // whole step; the other kinds write the file again below.
            File.Delete(file);
            if (how == "noise")
            {
                // Overwrites the middle half and keeps the length and both ends: of 400 bytes,
                // those from 100 to 299 change. The fixed seed spoils a file in the same way in
                // each run.
                new Random(1).NextBytes(bytes.AsSpan(bytes.Length / 4, bytes.Length / 2));
            }

            if (how != "delete")
            {
                File.WriteAllBytes(file, how switch { "halve" => bytes[..(bytes.Length / 2)], "empty" => [], _ => bytes });
            }
        }
    }

    /// <summary>A player who has spun a few times, so that his coins are not those of a new one.</summary>
    public sealed class PlayedFolder : IAsyncLifetime
    {
        /// <summary>
        /// Only a name is made here. The program has to create the folder itself, so that its
        /// access mode can be tested.
        /// </summary>
        public string Folder { get; } = Path.Combine(Path.GetTempPath(), $"kavora-{Guid.NewGuid():N}");

        /// <summary>
        /// Filled by InitializeAsync, which xUnit awaits before the first test of the class runs.
        /// </summary>
        public decimal Coins { get; private set; }

        public async Task InitializeAsync() => Coins = (await ProgramRun.Tour("sign-in\nenter G001\nspin 3\nbalance", "--data", Folder)).Coins;

        public Task DisposeAsync()
        {
            Directory.Delete(Folder, true);
            return Task.CompletedTask;
        }

        /// <summary>
        /// Copies file by file and creates the folders that the files need, so an empty folder of
        /// the source does not appear in the copy.
        /// </summary>
        public string Copy()
        {
            string copy = Directory.CreateTempSubdirectory("kavora-").FullName;
            foreach (string file in Directory.GetFiles(Folder, "*", SearchOption.AllDirectories))
            {
                string to = Path.Combine(copy, Path.GetRelativePath(Folder, file));
                Directory.CreateDirectory(Path.GetDirectoryName(to)!);
                File.Copy(file, to);
            }

            return copy;
        }
    }
}
