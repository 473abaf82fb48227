namespace Kavora.Games.G007;

/// <summary>Plays a cell's symbol in place of its still picture.</summary>
public sealed class G007_Symbols_Animation_Ctrl(Node node) : Component(node)
{
    [Scene] public Text_ReelFace targetReelFace = null!;

    [Scene] public SymbolFigure figure = null!;
    [Scene] public ReelsView view = null!;

    public void PlaySymbolAnimation() => Play(SymbolMotions.Win);

    public void StopSymbolAnimation() => figure.Hide();

    /// <summary>Shows the symbol's motion for a while: a short one when it lands, otherwise its dance, after which it idles until the wins are cleared.</summary>
    public IEnumerator<Wait> SymbolAniPlayOne(float showTime, bool bIsHint)
    {
        Play(bIsHint ? SymbolMotions.Land : SymbolMotions.Win);
        yield return showTime;
        if (bIsHint)
        {
            StopSymbolAnimation();
        }
        else
        {
            figure.Idle();
        }
    }

    private void Play(string motion)
    {
        var picture = targetReelFace.m_spSymbol.Picture;
        var text = targetReelFace.m_txtShowString;
        figure.Take(picture, view.Symbols.MotionsOf(picture), text is { Enabled: true } ? text.Text : "");
        figure.Play(motion);
    }
}
