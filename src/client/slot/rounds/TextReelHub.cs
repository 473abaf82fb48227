namespace Kavora.Client;

/// <summary>The hub of a machine whose symbols can have a worth written on them.</summary>
public abstract class TextReelHub(Node node) : FeatureHub(node)
{
    [Scene] public Text_ReelMgr reelMgr = null!;

    public override IReelRow MainReels => reelMgr;
}
