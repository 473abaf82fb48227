namespace Kavora.Cluster;

internal sealed class DeletionState
{
    /// <summary>When the account goes, in Unix seconds; 0 while nobody asked for it.</summary>
    public long DueAt { get; set; }

    /// <summary>The player has been told that an open round stands in the way.</summary>
    public bool IsHeldUp { get; set; }
}
