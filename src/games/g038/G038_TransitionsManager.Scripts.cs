namespace Kavora.Games.G038;

/// <summary>For scripts: the passage to the match.</summary>
public partial class G038_TransitionsManager
{
    public SceneCover Match { get; } = stage.PassageTo(SlotStage.Match);
}
