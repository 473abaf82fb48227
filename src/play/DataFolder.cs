namespace Kavora.Play;

/// <summary>Everything that the program writes. One program at a time holds it, and nobody but its owner reads it.</summary>
public sealed class DataFolder : IDisposable
{
    /// <summary>More than the largest download, so that a full disk is found here and never taken for a fault of the network.</summary>
    private const long LeastRoom = 32 << 20;

    private readonly bool _passing;
    private readonly FileStream _lock;

    private DataFolder(string root, bool passing, bool isOwn)
    {
        Root = root;
        _passing = passing;
        try
        {
            // A folder that was named and holds other things, such as the home folder, keeps its rights.
            if (!Directory.CreateDirectory(root).EnumerateFileSystemInfos().Any() || isOwn)
            {
                ShutToOthers();
            }

            _lock = Lock();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new DataException(
                $"The folder {Root} cannot be used ({error.Message.TrimEnd('.')}). See that it may be written, or name another one with --data.");
        }
    }

    public string Root { get; }

    public string Cache => Path.Combine(Root, "cache");

    public string Servers => Path.Combine(Root, "servers");

    /// <summary>The folder that was named, or the player's own. What is no player's game gets a fresh one and leaves nothing behind.</summary>
    /// <exception cref="DataException">The folder is in use, or cannot be written.</exception>
    public static DataFolder Open(Options options)
    {
        if (options.Data is { } named)
        {
            return new DataFolder(Path.GetFullPath(named), passing: false, isOwn: false);
        }

        if ((options.Tour ?? options.Open ?? options.Draws) is not null)
        {
            return new DataFolder(Directory.CreateTempSubdirectory("kavora-").FullName, passing: true, isOwn: true);
        }

        string home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return new DataFolder(Path.Combine(home, "kavora"), passing: false, isOwn: true);
    }

    /// <exception cref="DataException">The disk is as good as full.</exception>
    public void CheckRoom()
    {
        // Windows counts no network share among its drives.
        bool isShare = Root.StartsWith(@"\\", StringComparison.Ordinal);
        if (!isShare && new DriveInfo(Root).AvailableFreeSpace < LeastRoom)
        {
            throw new DataException($"The disk of the folder {Root} is full. Your coins are saved: make room and start again.");
        }
    }

    public void Dispose()
    {
        _lock.Dispose();
        if (_passing)
        {
            Directory.Delete(Root, true);
        }
    }

    private void ShutToOthers()
    {
        if (!OperatingSystem.IsWindows())
        {
            File.SetUnixFileMode(Root, File.GetUnixFileMode(Root) & (UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute));
        }
    }

    /// <summary>The system lets go of the lock however the program ends.</summary>
    private FileStream Lock()
    {
        const int WouldBlockOnLinux = 11, WouldBlockOnMac = 35, SharingViolation = unchecked((int)0x80070020);
        try
        {
            return new FileStream(Path.Combine(Root, "lock"), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (IOException error) when (error.HResult is WouldBlockOnLinux or WouldBlockOnMac or SharingViolation)
        {
            throw new DataException($"Kavora is already running with the folder {Root}.");
        }
    }
}
