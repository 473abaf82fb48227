namespace Kavora.Client;

/// <summary>A running event's icon in a machine: what it brings, and how long.</summary>
public sealed class EventInGame : Component
{
    private readonly string _type;
    private readonly UICountDown _time;
    private readonly CashBackInGameHint _hint;

    /// <param name="node">The icon.</param>
    /// <param name="type">The event's type.</param>
    /// <param name="picture">The icon's picture.</param>
    /// <param name="about">Key of the event's name; with "_about" behind it the key of what the event brings.</param>
    /// <param name="mark">Stands on the icon.</param>
    public EventInGame(Node node, string type, string picture, string about, string mark = "")
        : base(node)
    {
        _type = type;
        (var box, var corner, _hint) = EventIconKit.Build(node, picture, about, 146, OnClick);
        corner.Text = mark;
        _time = new UICountDown(node) { vText = RowKit.Clock(box, 106, 64, "", 34) };
        EventIconKit.Line(box, 128, 20).Says(about + "_about");
    }

    protected override void OnFirstFrame()
    {
        if (EventManager.GetInstance().GetActiveEvent(_type) is { } row)
        {
            _time.SetEndTime(row.End);
        }
    }

    private void OnClick()
    {
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_PressButton);
        _hint.ToggleHint();
    }
}
