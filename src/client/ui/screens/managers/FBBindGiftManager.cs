namespace Kavora.Client;

public partial class FBBindGiftManager(UIControlSystem system) : KeyedUIManager(system, "Facebook", "FB_Bind_GiftPanel");
