namespace Kavora.Client;

/// <summary>Lamps that burn low, flare up when something lands and blink in a win.</summary>
public sealed class LandingLight(Node node, Func<bool> feasts) : Component(node)
{
    private const float Low = .5f;
    private const float Blink = .32f;

    public void Flare() => Node.Fade = 1;

    protected override void OnFrame() =>
        Node.Fade = feasts() ? World.Time % Blink < Blink / 2 ? 1 : Low : Math.Max(Low, Node.Fade - World.Delta);
}
