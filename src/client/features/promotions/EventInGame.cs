namespace Kavora.Client;

/// <summary>A running event's icon in a machine: what it brings, and how long.</summary>
public class EventInGame : Component
{
    private readonly string _type;
    private readonly UICountDown _time;
    private readonly CashBackInGameHint _hint;

    /// <param name="node">The icon.</param>
    /// <param name="type">The event's type.</param>
    /// <param name="picture">The icon's picture.</param>
    /// <param name="about">Key of its name; with "_about" behind it that of what it brings.</param>
    /// <param name="time">How far from the left its clock stands.</param>
    public EventInGame(Node node, string type, string picture, string about, float time = 106)
        : base(node)
    {
        _type = type;
        (Box, Corner, _hint) = EventIconKit.Build(node, picture, about, 146, OnClick);
        _time = new UICountDown(node) { vText = RowKit.Clock(Box, time, 64, "", 34) };
        About = EventIconKit.Line(Box, 128, 20).Says(about + "_about");
    }

    protected Node Box { get; }

    protected Label Corner { get; }

    protected Label About { get; }

    protected override void OnFirstFrame()
    {
        if (EventManager.GetInstance().GetActiveEvent(_type) is { } row)
        {
            _time.SetEndTime(row.End);
            Show(row);
        }
    }

    protected virtual void Show(Ss.Event row) => Corner.Text = row.Const01 > 1 ? $"x{row.Const01}" : "";

    private void OnClick()
    {
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_PressButton);
        _hint.ToggleHint();
    }
}
