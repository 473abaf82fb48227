using System.Globalization;

namespace Kavora.Client;

public sealed partial class LoadingUI
{
    private const float BarWidth = 596;
    private const float BarHeight = 46;
    private const float Margin = 6;

    /// <summary>The screen's place is its middle, far below; what is on it stands above.</summary>
    public LoadingUI(Node node)
        : base(node)
    {
        Node.SizeDelta = new(BarWidth, 280);
        var bar = Node.Box("bar", 0, 0, BarWidth, BarHeight);
        bar.Bar("kit/progress-track", 0, 0, BarWidth, BarHeight);
        var under = bar.Picture("kit/progress-fill", Margin, Margin, BarWidth - 2 * Margin, BarHeight - 2 * Margin);
        under.Color = Color.Clear;
        var strip = bar.Bar("kit/progress-fill", Margin, Margin, BarWidth - 2 * Margin, BarHeight - 2 * Margin);
        strip.Node.TurnAbout(0, 0);
        var star = bar.Picture("kit/coin", 0, -10, 66);

        // Over the coin, which would hide a digit as it passes. The number comes as the bar begins to fill.
        var percent = bar.Text("", BarWidth / 2, BarHeight / 2, Looks.Row);
        m_progressbarUI = new AnimatedProgressbar(bar)
        {
            m_FillBar = under,
            m_Strip = strip,
            m_StripFullWidth = BarWidth - 2 * Margin,
            Shown = progress =>
            {
                percent.Text = progress >= .03f ? string.Create(CultureInfo.InvariantCulture, $"{(int)(progress * 100)}%") : "";
                star.Node.X = Margin + (BarWidth - 2 * Margin) * progress;
            },
        };
        m_InfoText = Node.Text(LanguageManager.GetText("loading_gates"), BarWidth / 2, 80, Looks.Row);
    }
}
