/*
 * Builds a wheel of ten segments with its button and turns it to the segment that was drawn. Write
 * puts words and colours on the segments, Init hides the button and the light, and TurnTo starts
 * the spin, waits for rest and then lights the result. While it turns, OnFixed hands each step to
 * WheelBonusUpdate of the base class.
 */
using System.Numerics;

namespace Kavora.Games.G006;

/// <summary>One of the two wheels, with the button in its middle.</summary>
public sealed class G006_WheelCtrl : IWheelBase
{
    private const int Segments = 10;
    private const float Size = 490;

    private readonly WheelView _view;
    /// <summary>
    /// The view gets this array when it is built; Write later changes its entries in place.
    /// </summary>
    private readonly (Color Rim, Color Middle)[] _colours = new (Color, Color)[Segments];
    private readonly Node _light;
    private readonly OneShot _resultFlash;

    public G006_WheelCtrl(Node on, WheelDress dress, string name)
        : base(new Node(on, name) { SizeDelta = new Vector2(Size) })
    {
        _view = dress.Build(Node, Size, _colours);
        wheelTransform = _view.Turns;
        _light = WheelKit.Light(_view);
        _resultFlash = OneShotKit.Payout(Node, Size / 2, 100, 320, 1.5f);
        Spin = dress.AddButton(Node);
        vecWheelStart = [-.4f, -.7f, -.7f, -.4f, 0, .5f];
        (fSpeedUp, fWheelLoop, fWaitSpeedDown, fSpeedDown, iWheelCanStopRound) = (.25f, 10, 720, .0685f, 2);
        vecWheelEnd = [.4f, .2f, 0, -.2f, -.2f, -.1f];
    }

    public Button Spin { get; }

    public void Init() => Spin.Node.Active = Spin.Interactable = _light.Active = false;

    /// <summary>Each segment takes the colour of its tier.</summary>
    internal void Write(IEnumerable<(string Word, int Tier)> segments, float size)
    {
        foreach (var (i, (word, tier)) in segments.Take(Segments).Index())
        {
            var label = _view.Words[i];
            (label.Text, label.Look) = (word, label.Look with { Size = size });
            // A word without a known tier comes with -1 and takes the colour of the smallest.
            _colours[i] = JackpotTiers.Colours[Math.Max(0, tier)];
        }
    }

    public IEnumerator<Wait> TurnTo(int segment)
    {
        WheelSpin();
        // A segment spans 36 degrees, so segment 3 rests at 108.
        yield return Wait.For(ComeToRest(segment * 360f / Segments));
        _light.Active = true;
        _resultFlash.Play();
    }

    protected override void OnFixed() => WheelBonusUpdate();
}
