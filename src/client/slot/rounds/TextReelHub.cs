namespace Kavora.Client;

/// <summary>The hub of a machine whose symbols can have a worth written on them.</summary>
public abstract class TextReelHub(Node node) : FeatureHub(node)
{
    [Scene] public Text_ReelMgr reelMgr = null!;

    /// <summary>One list of pictures for all reels of the machine.</summary>
    public ReelData reelData => reelMgr.m_vecReel[0].m_reelData;

    public override IReelRow MainReels => reelMgr;
}
