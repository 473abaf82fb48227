/*
 * Carries references to managers, prefabs and canvas nodes for other code to read. It has no logic
 * of its own: it neither loads the prefabs nor raises the ready callback.
 */
namespace Kavora.Client;

/// <summary>Where the games that run in the scripts find the templates of what all slot screens share.</summary>
public class SlotCommonObjectCreator(Node node) : Component(node)
{
    /// <summary>
    /// May be null, as may the other single references here, so readers have to check before use.
    /// </summary>
    public ISlotGameManager? slotGameManager;
    public ISlotMainGameBase? slotMainGameBase;
    public SlotNetworkBase? slotGameNetworkBase;
    /// <summary>
    /// Bars, level-up, win effect and rules each have a separate reference for portrait, and the
    /// reader has to pick by orientation.
    /// </summary>
    public AssetReference? botBarLandscapePrefabReference;
    public AssetReference? botBarPortraitPrefabReference;
    public AssetReference? topBarLandscapePrefabReference;
    public AssetReference? topBarPortraitPrefabReference;
    public AssetReference? levelUpLandscapePrefabReference;
    public AssetReference? levelUpPortraitPrefabReference;
    public AssetReference? winEffectManagerPrefabReference;
    public AssetReference? winEffectManagerPrefabReferencePortrait;
    public AssetReference? slotCommonSoundSystemPrefabReference;
    public AssetReference? setRngPrefabReference;
    public AssetReference? gameRulePrefabReference;
    public AssetReference? gameRulePrefabReferencePortrait;
    /// <summary>
    /// Starts empty rather than null, so it can be walked without a check.
    /// </summary>
    public AssetReference[] gameRulePageReferenceList = [];
    public Node? canvasExpandTransform;
    public Node? canvasExpandTransformPortrait;

    /// <summary>Raised by the scripts once everything stands.</summary>
    public Action? OnSlotCommonReady { get; set; }
}
