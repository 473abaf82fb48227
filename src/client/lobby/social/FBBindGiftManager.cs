/*
 * Ties the gift panel to the UI system: once its screen is made, the panel's actClose closes
 * FACEBOOK_BIND_REWARD.
 */
namespace Kavora.Client;

public partial class FBBindGiftManager(UIControlSystem system) : KeyedUIManager(system, "Facebook", "FB_Bind_GiftPanel")
{
    public void OnCloseButtonPress() => UISystem.CloseUI(UIControl.FACEBOOK_BIND_REWARD);

    protected override void OnInstantiate(Node screen)
    {
        if (screen.Get<FBBindGift>() is { } gift)
        {
            gift.actClose = OnCloseButtonPress;
        }
    }
}
