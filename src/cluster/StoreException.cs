namespace Kavora.Cluster;

/// <summary>The player store cannot be used. The message is for the player: it names the file and what to do.</summary>
public sealed class StoreException : Exception
{
    private StoreException(string message, Exception? cause)
        : base(message, cause)
    {
    }

    internal static StoreException Damaged(string file, string how, Exception? cause = null) => new(
        $"The saved game {file} {how}. Put a copy of it back, or move the folder {Path.GetDirectoryName(file)} away to begin as a new player.", cause);

    internal static StoreException Unwritable(string file, Exception cause) => new(
        $"The saved game {file} cannot be written ({cause.Message.TrimEnd('.')}). Make room on the disk, see that the folder may be written, and start again.", cause);
}
