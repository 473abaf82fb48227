/*
 * Connects feature screens to the code that builds them, in two separate tables. Managers maps a
 * UIControl key to a factory for its manager, and Register gives the world's scene registry a
 * builder for each scene name. Both hold delegates, so filling them creates no screen; a manager
 * or component comes into being only when its delegate is called.
 */
namespace Kavora.Client;

/// <summary>The screens around the machines, by their keys.</summary>
public sealed class FeatureScreens : IClientModule
{
    /// <summary>
    /// Each call of a factory makes a new manager for the given system. A key listed twice would
    /// not throw: the later entry would silently replace the earlier.
    /// </summary>
    internal static Dictionary<UIControl, Func<UIControlSystem, BaseUIManager>> Managers { get; } = new()
    {
        [UIControl.JACKPOT_BALL_LOADING] = static system => new VivedadAzuvLoadingManager(system),
        [UIControl.JACKPOT_BALL] = static system => new VivedadAzuvManager(system),
        [UIControl.TRINOMEN] = static system => new TrinomenManager(system),
        [UIControl.FREE_COIN_COLLECT_PANEL] = static system => new CoinCollectPanelManager(system),
        [UIControl.FREE_COIN_COLLECTION] = static system => new FreeCoinCollectionPrefabManager(system),
        [UIControl.STAMP] = static system => new StampPrefabManager(system),
        [UIControl.STAMP_HELPER] = static system => new StampHelperPrefabManager(system),
        [UIControl.STAMP_GET] = static system => new StampGetPrefabManager(system),
    };

    public void Register(World world)
    {
        var scenes = world.Scenes;
        scenes.Register("FreeCoinCollection", node => new FreeCoinCollectionUI(node));
        scenes.Register("CoinCollectPanel", node => new CoinCollectPanel(node));
        scenes.Register("VivedadAzuvLoading", node => new VivedadAzuvFreeCoinLoading(node));
        scenes.Register("VivedadAzuvGroup", node => new VivedadAzuvFreeCoin(node));
        scenes.Register("TrinomenGroup", node => new TrinomenFreeCoin(node));
        scenes.Register("Stamp_Panel", node => new StampManager(node));
        // The plain and the _Straight scene build the same component, so a change to
        // StampGetManager affects both; the StampHelper pair works alike.
        scenes.Register("StampGet_Panel", node => new StampGetManager(node));
        scenes.Register("StampGet_Panel_Straight", node => new StampGetManager(node));
        scenes.Register("StampHelper_Panel", node => new StampHelperManager(node));
        scenes.Register("StampHelper_Panel_Straight", node => new StampHelperManager(node));
        // InGame is passed as the builder itself, so that method decides what is made for the
        // node, where the other entries call a constructor.
        scenes.Register("MiniStamp_Panel", StampMiniManager.InGame);
        scenes.Register("Popup_Stamp", node => new StampPopupWindow(node));
    }
}
