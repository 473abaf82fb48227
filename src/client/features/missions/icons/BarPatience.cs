namespace Kavora.Client;

/// <summary>A bubble on the top bar waits while something else lies over that, or upright the menu below it; its seconds count only while it is seen.</summary>
internal sealed class BarPatience : Component
{
    private readonly Node _bubble;
    private readonly Clock _clock = new();

    public BarPatience(Node bar, Node bubble)
        : base(bar)
    {
        _bubble = bubble;
        _bubble.Clock = _clock;
    }

    protected override void OnFrame()
    {
        if (_bubble.Active)
        {
            bool isOverMenu = World.Screen.Upright && BarTopGame.Instance is { IsUnfolded: true };
            _bubble.Visible = !isOverMenu && !BarNotices.HasLevelUp && !BarNotices.HasNews && BarNotices.HasRoom;
            _clock.Stands = !_bubble.Visible;
        }
    }
}
