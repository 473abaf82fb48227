namespace Kavora.Client;

/// <summary>Hides a notice as long as it has no room.</summary>
internal sealed class WayGiver(Node node) : Component(node)
{
    protected override void OnFrame() => Node.Visible = BarNotices.HasRoom;
}
