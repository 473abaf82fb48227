/*
 * Keeps a fill's width in step with a share of its track. Setting Part, directly or through Show,
 * and a resize both lead to Fit, which measures the track anew.
 */
namespace Kavora.Client;

/// <summary>A track that fills from the left; its fill keeps its round ends.</summary>
public sealed class ProgressView : Component
{
    private float _part;

    public ProgressView(Node node, Image fill, Label text)
        : base(node)
    {
        Fill = fill;
        Text = text;
        Part = 0;
    }

    public Image Fill { get; }

    public Label Text { get; }

    /// <summary>From 0 to 1.</summary>
    public float Part
    {
        get => _part;
        set
        {
            _part = Math.Clamp(value, 0, 1);
            Fit();
        }
    }

    public void Show(decimal done, decimal all)
    {
        // A total of zero or less gives an empty bar instead of a division by zero.
        Part = all <= 0 ? 0 : (float)(done / all);
        Text.Text = FormattableString.Invariant($"{done:N0} / {all:N0}");
    }

    protected override void OnCreated() => Fit();

    protected override void OnResized() => Fit();

    private void Fit()
    {
        var track = Node.Size;
        Fill.Node.Active = _part > 0;
        // The fill is never narrower than it is high: on a track of 200 by 20, a share of .05
        // gives 20, not 10.
        Fill.Node.At(0, 0, Math.Max(track.Y, track.X * _part), track.Y);
    }
}
