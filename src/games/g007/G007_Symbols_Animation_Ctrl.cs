namespace Kavora.Games.G007;

/// <summary>Plays a cell's symbol in place of its still picture.</summary>
public sealed class G007_Symbols_Animation_Ctrl(Node node) : Component(node)
{
    /// <summary>The symbol that plays.</summary>
    public int currSymbolsAnimaionId;

    [Scene] public Text_ReelFace targetReelFace = null!;

    /// <summary>What plays each symbol, by its id. One figure stands for all of them.</summary>
    public List<Node> goSymbolsAnimaionList = [];

    [Scene] public SymbolFigure figure = null!;
    [Scene] public ReelsView view = null!;

    /// <summary>Both coins move alike.</summary>
    public void UpdateSymbol() =>
        currSymbolsAnimaionId = targetReelFace.m_iReelFaceSymbol == G007_SlotMainGame.HighCoin ? G007_SlotMainGame.Coin : targetReelFace.m_iReelFaceSymbol;

    public void PlaySymbolAnimation() => Play(SymbolMotions.Win);

    public void StopSymbolAnimation() => figure.Hide();

    /// <summary>Shows the symbol's motion for a while: a short one when it lands, otherwise its dance.</summary>
    public IEnumerator<Wait> SymbolAniPlayOne(float showTime, bool bIsHint)
    {
        UpdateSymbol();
        Play(bIsHint ? SymbolMotions.Land : SymbolMotions.Win);
        yield return showTime;
        StopSymbolAnimation();
    }

    private void Play(string motion)
    {
        var picture = targetReelFace.m_spSymbol.Picture;
        var text = targetReelFace.m_txtShowString;
        figure.Take(picture, view.Symbols.MotionsOf(picture), text is { Enabled: true } ? text.Text : "");
        figure.Play(motion);
    }
}
