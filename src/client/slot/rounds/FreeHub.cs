namespace Kavora.Client;

/// <summary>The hub of a machine whose free games run on the main reels.</summary>
public abstract class FreeHub(Node node) : FeatureHub(node)
{
    /// <summary>The free game is collected and its total may be shown.</summary>
    public bool bFreeCollectedCanShowWin { get; set; }
}
