namespace Kavora.Client;

public class LongSymbol_ReelData(Node node) : ReelData(node)
{
    /// <summary>Tall pictures in the order of the reel's long symbols.</summary>
    public List<Picture> m_vecReelSprite_Long = [];
}
