/*
 * Connects the VIP, offer, promotion and cash-back windows to the client by key. Register gives
 * the scene registry a factory for each key, then adds three banners to the strip. Each banner
 * pairs a builder, which returns false when it has nothing to show, with an action that opens the
 * popup registered under the same constant. Managers is a separate table, looked up by UIControl
 * instead of by name.
 */
namespace Kavora.Client;

/// <summary>VIP, offers, promotions and cash back, by their keys.</summary>
public sealed class OfferScreens : IClientModule
{
    public const string OneTimeOffer = "Popup_OneTimeOffer";
    public const string CashBack = "Popup_CashBack";
    public const string Coupon = "Popup_Coupon";

    private const int NewGame = 7;
    private const int LuckyGame = 5;

    /// <summary>
    /// Holds factories, not managers: each call builds a new one for the system that is passed in.
    /// </summary>
    internal static Dictionary<UIControl, Func<UIControlSystem, BaseUIManager>> Managers { get; } = new()
    {
        [UIControl.VIP_PANEL] = static system => new VipPanelPrefabManager(system),
        [UIControl.LUCKY_77_WIN] = static system => new Lucky77PrefabManager(system),
    };

    public void Register(World world)
    {
        var scenes = world.Scenes;
        scenes.Register("VipPanel", node => new VipPanelMgr(node));
        scenes.Register("VipPanel_Straight", node => new VipPanelMgr(node));
        scenes.Register(OneTimeOffer, node => new OneTimeOfferPopupWindow(node));
        scenes.Register(CashBack, node => new CashBackPopupWindow(node));
        scenes.Register(Coupon, node => new CouponPopupWindow(node));
        scenes.Register("Popup_NewGame", node => new NewGameWindow(node, NewGame));
        scenes.Register("Popup_Lucky77", node => new Lucky77PopupWindow(node, LuckyGame));

        // Machines may stand upright, and each form has its own popup there.
        scenes.Register("Popup_LevelOffer_Landscape", node => new OneTimeOfferPopupWindow(node));
        scenes.Register("Popup_LevelOffer_Portrait", node => new OneTimeOfferPopupWindow(node));
        scenes.Register("Lucky77Win", node => new Lucky77WinUI(node));
        scenes.Register("Lucky77Win_Portrait", node => new Lucky77WinUI(node));
        scenes.Register("MyFirstKavQuestEnd", node => new MyFirstKavQuestEndPopupZoomController(node));
        scenes.Register("SlotGameEvent_CashBack", node => new CashBackInGame(node));
        // Passed as a method because this icon needs a second step, the number drawn over it.
        scenes.Register("SlotGameEvent_Lucky77", LuckySevens);
        scenes.Register("SlotGameEvent_Mission_Medal_X2", node => new EventInGame(node, "Mission_Medal_X2", "kit/medal", "event_medals", "x2"));
        scenes.Register("SlotGameEvent_VipUp", node => new EventInGame(node, "VipUp", "kit/vip-3-gold", "event_vip"));
        scenes.Register("SlotGameItem_CashBack", node => new CashBackItemInGame(node));
        BannerStrip.Add(OfferBanner, () => Promotions.Open(OneTimeOffer));
        BannerStrip.Add(CashBackOfBanner, () => Promotions.Open(CashBack));
        BannerStrip.Add(CouponOfBanner, () => Promotions.Open(Coupon));
    }

    private static EventInGame LuckySevens(Node node)
    {
        var icon = new EventInGame(node, "Lucky77", "kit/disc", "lucky77_title");
        node.Text("77", EventIconKit.Size / 2, 21, Looks.Amount with { Size = 28, Edge = 5 });
        return icon;
    }

    private static bool OfferBanner(Node node)
    {
        // Either flag is enough: with IsEnable false and CanBuy true the banner still shows. It
        // stays away only when both are false or there is no info at all.
        if (OneTimeOfferManager.GetInstance().Info is not { } info || !(info.IsEnable || info.CanBuy))
        {
            return false;
        }

        new OneTimeOfferBanner(node).InitUI();
        return true;
    }

    private static bool CashBackOfBanner(Node node)
    {
        // The check comes before anything is built, so a refused banner leaves the node empty.
        if (CashBackManager.ActiveEvent is null)
        {
            return false;
        }

        new CashBackBanner(node).InitUI();
        return true;
    }

    private static bool CouponOfBanner(Node node)
    {
        // Find takes the key by reference and so needs a variable. Whatever it writes there is not
        // read again; only the coupon counts.
        string key = CouponOffer.KeyName;
        if (CouponOffer.Find(ref key) is not { } coupon)
        {
            return false;
        }

        var banner = new CouponBannerUI(node);
        banner.InitUI();
        banner.SetEndTime(coupon.EndTime);
        return true;
    }
}
