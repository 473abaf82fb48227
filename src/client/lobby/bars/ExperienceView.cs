using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// Shows on a progress bar how far the top bar's mask has come, and on the star beside it the level. Below badges that stand on it, it is a
/// line without a number.
/// </summary>
internal sealed class ExperienceView(ProgressView progress, Label star, BarTopCommon bar) : Component(progress.Node)
{
    private const float LineHeight = 7;
    private const float LineDepth = 10;

    private readonly Vector2 _whole = progress.Node.SizeDelta;
    private int _percent = -1;
    private bool _isLine;

    protected override void OnLate()
    {
        BecomeLine(bar.m_LvEvt.Active && bar.m_LvEvt.IsBelow(progress.Text.Node.Parent!));
        star.Set(bar.ShownLevel);
        bar.m_txtUserLevel.Node.Visible = !_isLine && !bar.m_emExp.bFinish;
        progress.Text.Node.Visible = !_isLine && bar.m_emExp.bFinish;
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

    private void BecomeLine(bool isLine)
    {
        if (isLine == _isLine)
        {
            return;
        }

        _isLine = isLine;
        progress.Node.Position -= new Vector2(0, isLine ? LineDepth : -LineDepth);
        progress.Node.SizeDelta = isLine ? _whole - new Vector2(0, progress.Node.Size.Y - LineHeight) : _whole;
    }
}
