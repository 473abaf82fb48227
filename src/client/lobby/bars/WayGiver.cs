namespace Kavora.Client;

/// <summary>Hides the notice of a level-up as long as the bar is out of sight. Its coins must be told, so it does not wait for a map.</summary>
internal sealed class WayGiver(Node node) : Component(node)
{
    protected override void OnFrame() => Node.Visible = !BarNotices.HasLevelUp || BarNotices.IsBarInSight;
}
