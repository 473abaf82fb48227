namespace Kavora.Client;

/// <summary>The hub of a machine whose wheels take the place of its reels for a while.</summary>
public abstract class WheelHub(Node node) : FreeHub(node)
{
    public required SlotStage Stage { get; init; }

    /// <summary>What stands round the reels.</summary>
    [Scene] public Node goBeside = null!;

    public void SetBg(bool isFree) => Stage.ShowSky(isFree ? "sky-free" : "sky");

    public void ShowReels(bool isSeen) => Stage.View.Node.Visible = goBeside.Visible = isSeen;
}
