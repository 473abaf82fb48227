namespace Kavora.Client;

/// <summary>Shows on a progress bar how far the top bar's mask has come. Its number gives way to badges that stand on it.</summary>
internal sealed class ExperienceView(ProgressView progress, BarTopCommon bar) : Component(progress.Node)
{
    private int _percent = -1;

    protected override void OnLate()
    {
        progress.Text.Node.Visible = !bar.m_LvEvt.Active || !bar.m_LvEvt.IsBelow(progress.Text.Node.Parent!);
        float part = bar.experienceBarMaskRectTransform.Scale.X / bar.experienceBarMaskMaxScale;
        if (part == progress.Part && _percent >= 0)
        {
            return;
        }

        progress.Part = part;
        int percent = (int)(part * 100);
        if (percent != _percent)
        {
            _percent = percent;
            progress.Text.Text = FormattableString.Invariant($"{percent}%");
        }
    }
}
