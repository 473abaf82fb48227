using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>A window in which numbers roll by until one of them is told to stay.</summary>
public sealed class NumberReel : Component
{
    private const float Height = 84;
    private const float PassTime = .11f;
    private const float FrameMargin = 18;

    private readonly Label _shown;
    private readonly Label _coming;
    private readonly ReelBrake _brake;
    private readonly Node _frame;
    private readonly OneShot _burst;

    private int _number;
    private int? _result;
    private bool _isAdded;

    public NumberReel(Node on, float x, float y, float width, ReelBrake brake)
        : base(BarKit.Field(on, x, y, width, Height))
    {
        _brake = brake;
        var window = Node.Box("window", 0, 4, width, Height - 8);
        _ = new RectMask(window);
        var look = new TextLook(62, Face.Gold, 10);
        _shown = window.Text("", width / 2, Height / 2 - 4, look, fit: width - 24);
        _coming = window.Text("", width / 2, Height / 2 - 4, look, fit: width - 24);
        _frame = Node.Bar("slot-kit/win-frame", -FrameMargin, -FrameMargin, width + 2 * FrameMargin, Height + 2 * FrameMargin).Node;
        _burst = OneShotKit.Flash(Node, width / 2, Height / 2, 300, .6f);
        Slide(0);
    }

    public bool IsRolling { get; private set; }

    /// <summary>A sign that stands beside the number; a plus needs its room.</summary>
    public Node? Sign { get; set; }

    /// <summary>A light stands round the window.</summary>
    public bool IsFramed
    {
        set => _frame.Active = value;
    }

    /// <summary>How a number is written; 0 is one that is not known yet.</summary>
    public static string TextOf(int number, bool isAdded = false) => number == 0 ? "?" : (isAdded ? "+" : "") + number.ToString(CultureInfo.InvariantCulture);

    public void Show(int number, bool isAdded = false)
    {
        (_number, _isAdded) = (number, isAdded);
        Sign?.Active = !isAdded;
        _shown.Text = TextOf(number, isAdded);
    }

    /// <param name="next">The number that passes after another. It is there to be looked at; the reel can stop on any.</param>
    /// <param name="isAdded">The numbers bear a plus.</param>
    public void Roll(Func<int, int> next, bool isAdded)
    {
        (IsRolling, IsFramed, _isAdded, _result) = (true, false, isAdded, null);
        Run(Turn(next));
    }

    public void StopOn(int number) => _result = number;

    public void Burst()
    {
        _burst.Play();
        _shown.Node.Bump(1.4f);
    }

    private IEnumerator<Wait> Turn(Func<int, int> next)
    {
        while (_result is null)
        {
            yield return Wait.For(Pass(next(_number), PassTime));
        }

        foreach (float seconds in _brake.Passes)
        {
            yield return Wait.For(Pass(next(_number), seconds));
        }

        _coming.Text = TextOf(_result.Value, _isAdded);
        yield return Wait.For(Move(0, 1 + _brake.Overshoot, _brake.Lands, Ease.Out));
        yield return Wait.For(Move(1 + _brake.Overshoot, 1, _brake.Rebound, Ease.Linear));
        Show(_result.Value, _isAdded);
        Slide(0);
        IsRolling = false;
    }

    private IEnumerator<Wait> Pass(int number, float seconds)
    {
        _coming.Text = TextOf(number, _isAdded);
        yield return Wait.For(Move(0, 1, seconds, Ease.Linear));
        Show(number, _isAdded);
        Slide(0);
    }

    private IEnumerator<Wait> Move(float from, float to, float seconds, Ease ease)
    {
        for (float time = World.Delta; time < seconds; time += World.Delta)
        {
            Slide(float.Lerp(from, to, ease.At(time / seconds)));
            yield return Wait.Frame;
        }
    }

    private void Slide(float part)
    {
        _shown.Node.Shift = new Vector2(0, -part * Height);
        _coming.Node.Shift = new Vector2(0, (1 - part) * Height);
    }
}
