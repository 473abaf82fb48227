namespace Kavora.Games.G038;

/// <summary>For scripts: cash boxes drop at any time, and not only before free games.</summary>
public partial class G038_WildAddedManager
{
    /// <summary>No cash box is on its way.</summary>
    public bool bAddFinish { get; private set; } = true;

    public void ShowAddedWild() => hub.Run(Drop());
}
