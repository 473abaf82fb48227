namespace Kavora.Client;

public class BigSymbol_ReelData(Node node) : ReelData(node)
{
    /// <summary>Tall pictures by symbol id.</summary>
    public List<Picture> m_vecReelSprite_Big = [];

    /// <summary>Ids that count as one symbol when a result is joined to runs.</summary>
    public List<int> sameSymbolID = [];
}
