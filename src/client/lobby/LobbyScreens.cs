/*
 * Connects the lobby's screens with the two tables through which they are made. Managers maps a
 * UIControl to a factory for its manager, and Register gives the scene registry a builder for each
 * scene name. Both hold lambdas, so no screen or manager is built here; that happens when a lambda
 * is called with its system or node.
 */
namespace Kavora.Client;

/// <summary>The screens of the lobby, by their keys.</summary>
public sealed class LobbyScreens : IClientModule
{
    /// <summary>
    /// Entries are set by index, so a key written twice would keep the later factory without an
    /// error.
    /// </summary>
    internal static Dictionary<UIControl, Func<UIControlSystem, BaseUIManager>> Managers { get; } = new()
    {
        [UIControl.FACEBOOK_LOGOUT_CHECK] = static system => new FBLogoutManager(system),
        [UIControl.FACEBOOK_BIND_REWARD] = static system => new FBBindGiftManager(system),
        [UIControl.SUGGESTION_AND_RATE] = static system => new SuggestionAndRateManager(system),
        [UIControl.SETTING_PANEL] = static system => new SettingPanelManager(system),
        [UIControl.ACCOUNT_DELELTE_PANEL_MAIN] = static system => new AccountDeletePanelMainManager(system),
        [UIControl.ACCOUNT_DELELTE_PANEL_SURE] = static system => new AccountDeletePanelSureManager(system),
        [UIControl.ACCOUNT_DELELTE_PANEL_FINAL] = static system => new AccountDeletePanelFinalManager(system),
        [UIControl.ACCOUNT_DELELTE_PANEL_PLEASE_NOTED] = static system => new AccountDeletePanelPleaseNotedManager(system),
    };

    public void Register(World world)
    {
        var scenes = world.Scenes;
        Both("SettingPanel_Landscape", "SettingPanel_Portrait", node => new SettingPanel(node));
        // The managers of the deletion steps pass these same pairs of names to KeyedUIManager, so
        // a name changed here has to change there too.
        Both("AccountDeletePanelMain", "AccountDeletePanelMainPortrait", node => new AccountDeletePanelMain(node));
        Both("AccountDeletePanelSure", "AccountDeletePanelSurePortrait", node => new AccountDeletePanelSure(node));
        Both("AccountDeletePanelFinal", "AccountDeletePanelFinalPortrait", node => new AccountDeletePanelFinal(node));
        Both("AccountDeletePanelPleaseNoted", "AccountDeletePanelPleaseNotedPortrait", node => new AccountDeletePanelPleaseNoted(node));
        scenes.Register(BenefitWindow.Key, node => new BenefitWindow(node));
        scenes.Register(CoinShop.Key, node => new CoinShop(node));
        scenes.Register(OutOfCoins.Key, node => new OutOfCoins(node));
        scenes.Register(StoreQuestion.Key, node => new StoreQuestion(node));
        scenes.Register("SuggestionAndRate", node => new SuggestionAndRate(node));
        scenes.Register("Popup_Facebook", node => new FacebookPopupWindow(node));
        scenes.Register("FBLogout", node => new FBLogoutUI(node));
        scenes.Register("FB_Bind_GiftPanel", node => new FBBindGift(node));

        void Both(string key, string uprightKey, Func<Node, Component> build)
        {
            // One builder serves both names, and the panel's constructor is not told which of them
            // it was built for.
            scenes.Register(key, build);
            scenes.Register(uprightKey, build);
        }
    }
}
