namespace Kavora.Games.G008;

/// <summary>For scripts: the coin as a picture, and what plays in its place.</summary>
public partial class G008_VoltarisSymbol
{
    public Sprite sprCoin => Face.Symbol;

    /// <summary>Plays the landing in the coin's place.</summary>
    public SymbolFigure spineAnima => Figure;
}
