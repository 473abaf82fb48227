namespace Kavora.Host;

/// <summary>A small file that only its owner may read.</summary>
public static class OwnFile
{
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

        File.Move(fresh, file, true);
    }
}
