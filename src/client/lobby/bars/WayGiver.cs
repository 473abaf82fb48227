namespace Kavora.Client;

/// <summary>Hides the notice of a level-up as long as it has no room.</summary>
internal sealed class WayGiver(Node node) : Component(node)
{
    protected override void OnFrame() => Node.Visible = !BarNotices.HasLevelUp || BarNotices.HasRoom;
}
