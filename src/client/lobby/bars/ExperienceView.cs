using System.Numerics;

namespace Kavora.Client;

/// <summary>Shows on a progress bar how far the top bar's mask has come. Below badges that stand on it, it is a line.</summary>
internal sealed class ExperienceView(ProgressView progress, BarTopCommon bar) : Component(progress.Node)
{
    private const float LineHeight = 7;
    private const float LineDepth = 10;

    private readonly Vector2 _whole = progress.Node.SizeDelta;
    private bool _isLine;

    protected override void OnLate()
    {
        BecomeLine(bar.m_LvEvt.Active && bar.m_LvEvt.IsBelow(progress.Text.Node.Parent!));
        float part = bar.experienceBarMaskRectTransform.Scale.X / bar.experienceBarMaskMaxScale;
        if (part != progress.Part)
        {
            progress.Part = part;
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
