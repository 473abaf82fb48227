namespace Kavora.Client;

/// <summary>Night over a whole game of the lobby. It keeps the pointer away as long as it is on.</summary>
public sealed class NightCover : Image
{
    public NightCover(Node on)
        : base(new Node(on, "cover").Fill(), on.World.Art.White)
    {
        (Color, Hit, Enabled) = (Color.Clear, true, false);
    }

    public void Show(float alpha)
    {
        World.Tweens.Kill(this);
        Color = PanelKit.Dark.Fade(alpha);
        Enabled = true;
    }

    public void Hide()
    {
        Show(0);
        Enabled = false;
    }

    /// <summary>Fades the cover. Once it has faded away, it is off.</summary>
    public void FadeTo(float alpha, Action? then = null, float seconds = 1)
    {
        Enabled = true;
        World.Tweens.To(() => Color.A, now => Color = PanelKit.Dark.Fade(now), alpha, seconds, this).Eased(Ease.Linear).OnComplete(() =>
        {
            Enabled = alpha > 0;
            then?.Invoke();
        });
    }
}
