using System.Numerics;

namespace Kavora.Games.G036;

/// <summary>A name in its window. One that is too long for it swings to and fro.</summary>
internal sealed class NameMarquee : Component
{
    private const float MarqueePerPixelRunTime = .05f;
    private const float MarqueeStopTime = 1;

    /// <summary>How far a long name swings beyond its ends.</summary>
    private const float Beyond = 2;

    private readonly RectMask _nameMaskRect;
    private readonly Label _name;
    private float _width;
    private StepTask? _enumeratorMarquee;

    /// <param name="on">What the name stands on.</param>
    /// <param name="x">The window's left end.</param>
    /// <param name="y">Middle of the letters.</param>
    /// <param name="width">Of the window.</param>
    /// <param name="look">Of the letters.</param>
    /// <param name="align">Where a short name stands.</param>
    public NameMarquee(Node on, float x, float y, float width, TextLook look, Align align) : base(on.Box("name", x, y - look.Size, width, look.Size * 2))
    {
        _width = width;
        _nameMaskRect = new RectMask(Node) { Enabled = false };
        _name = Node.Text("", align == Align.Left ? 0 : width / 2, look.Size, look, align);
    }

    /// <summary>Gives the window another place or width.</summary>
    public void Put(Place window)
    {
        _width = window.Width;
        Node.Put(window);
        if (IsOn)
        {
            Start_Marquee();
        }
    }

    public void Show(string name)
    {
        _name.Text = name;
        if (IsOn)
        {
            Start_Marquee();
        }
    }

    /// <summary>A name may be given to a panel that has yet to open.</summary>
    protected override void OnEnabled() => Start_Marquee();

    private void Start_Marquee()
    {
        Stop_Marquee();
        if (_name.PreferredWidth > _width)
        {
            _enumeratorMarquee = Run(PlayMarquee(_name.PreferredWidth - _width));
        }
    }

    private void Stop_Marquee()
    {
        _enumeratorMarquee?.Stop();
        World.Tweens.Kill(_name.Node);
        _name.Node.Shift = Vector2.Zero;
        _nameMaskRect.Enabled = false;
    }

    private IEnumerator<Wait> PlayMarquee(float hidden)
    {
        _nameMaskRect.Enabled = true;
        float right = (_name.Align == Align.Left ? 0 : hidden / 2) + Beyond;
        float left = right - hidden - 2 * Beyond;
        for (float to = left; ; to = to == left ? right : left)
        {
            float seconds = Math.Abs(to - _name.Node.Shift.X) * MarqueePerPixelRunTime;
            World.Tweens.Shift(_name.Node, new Vector2(to, 0), seconds).Eased(Ease.Linear);
            yield return Wait.Seconds(seconds + MarqueeStopTime);
        }
    }
}
