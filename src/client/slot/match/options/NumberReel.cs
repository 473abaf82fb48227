using System.Numerics;

namespace Kavora.Client;

/// <summary>A window in which numbers roll by until one of them is told to stay.</summary>
public sealed class NumberReel : Component
{
    private const float Height = 84;
    private const float PassTime = .11f;
    private const float LandTime = .45f;

    private readonly Label _shown;
    private readonly Label _coming;

    private string? _result;

    public NumberReel(Node on, float x, float y, float width)
        : base(BarKit.Field(on, x, y, width, Height))
    {
        var window = Node.Box("window", 0, 4, width, Height - 8);
        _ = new RectMask(window);
        var look = new TextLook(62, Face.Gold, 10);
        _shown = window.Text("", width / 2, Height / 2 - 4, look, fit: width - 24);
        _coming = window.Text("", width / 2, Height / 2 - 4, look, fit: width - 24);
        Slide(0);
    }

    public bool IsRolling { get; private set; }

    public void Show(string text) => _shown.Text = text;

    /// <summary>The texts are there to be looked at; it can stop on any other.</summary>
    public void Roll(IReadOnlyList<string> texts) => Run(Turn(texts));

    public void StopOn(string text) => _result = text;

    private IEnumerator<Wait> Turn(IReadOnlyList<string> texts)
    {
        IsRolling = true;
        _result = null;
        for (int at = World.Random.Range(0, texts.Count); _result is null; at++)
        {
            yield return Wait.For(Pass(texts[at % texts.Count], PassTime));
        }

        yield return Wait.For(Pass(_result, LandTime));
        _shown.Node.Bump(1.4f);
        IsRolling = false;
    }

    private IEnumerator<Wait> Pass(string text, float seconds)
    {
        _coming.Text = text;
        for (float time = World.Delta; time < seconds; time += World.Delta)
        {
            Slide(time / seconds);
            yield return Wait.Frame;
        }

        Show(text);
        Slide(0);
    }

    private void Slide(float part)
    {
        _shown.Node.Shift = new Vector2(0, -part * Height);
        _coming.Node.Shift = new Vector2(0, (1 - part) * Height);
    }
}
