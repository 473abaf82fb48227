namespace Kavora.Host;

/// <summary>A small file that only its owner may read.</summary>
public static class OwnFile
{
    private const int MillisecondsBetweenTries = 20;

    /// <summary>On Windows a backup or a virus scanner that is just reading one of the files keeps the new one from its place, for a moment.</summary>
    private static readonly int Tries = OperatingSystem.IsWindows() ? 11 : 1;

    /// <summary>A new file takes the place of the old one, so that a crash leaves either. What must outlast a power failure is on the disk before it returns.</summary>
    public static void Write(string file, ReadOnlySpan<byte> content, bool mustLast = true)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        string fresh = file + ".new";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
        {
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        }

        using (var stream = new FileStream(fresh, options))
        {
            stream.Write(content);
            stream.Flush(mustLast);
        }

        Replace(file, fresh);
    }

    /// <summary>Puts a finished file in the place of an old one, or of none.</summary>
    public static void Replace(string file, string fresh)
    {
        for (int tries = Tries; !TryMove(fresh, file, isLast: tries == 1); tries--)
        {
            Thread.Sleep(MillisecondsBetweenTries);
        }
    }

    private static bool TryMove(string fresh, string file, bool isLast)
    {
        try
        {
            File.Move(fresh, file, true);
            return true;
        }
        catch (Exception error) when (!isLast && error is (IOException or UnauthorizedAccessException))
        {
            return false;
        }
    }
}
