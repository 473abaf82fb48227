namespace Kavora.Client;

/// <summary>A bubble on the top bar waits while a notice, a great win, a board or a popup lies over that; its seconds count only while it is seen.</summary>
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
            _bubble.Visible = !BarNotices.HasLevelUp && !BarNotices.HasNews && BarNotices.HasRoom;
            _clock.Stands = !_bubble.Visible;
        }
    }
}
