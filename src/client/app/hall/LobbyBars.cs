/*
 * Builds the lobby's top and bottom bars on a layout 1280 wide and hands the finished pieces to
 * BarTopLobby and BarBottomLobby. Each bar's node and ground come first, then its pieces, and the
 * bar object before whatever calls it. Aside says how far a piece goes along when the window is
 * longer, from -1 at the left edge through 0 in the middle to 1 at the right. Bottom makes most of
 * its buttons through Entry.
 */
using System.Numerics;

namespace Kavora.Client;

internal static class LobbyBars
{
    /// <summary>
    /// Given to the bar for both of its avatar sizes and used for the button itself, so the avatar
    /// measures the same whichever the bar applies.
    /// </summary>
    private static readonly Vector2 AvatarSize = new(76);

    public static BarTopLobby Top(Node screen, Action openAccount)
    {
        var node = screen.Box("top-bar", 0, 0, 1280, 92);
        node.Window = WindowFit.Top;
        Ground(node, "kit/lobby-top-bar");
        var progress = GaugeKit.Progress(node, 150, 17, 170);
        var star = node.Picture("kit/star", 114, 0, 64).Node;
        var level = star.Text("", 32, 36, new TextLook(25, Edge: 5), fit: 46);
        var field = node.Bar("kit/progress-track", 366, 11, 340, 48).Node;
        var coins = new Label(field.Band(44, .48f), new TextLook(36, Face.Gold, 6)) { FitWidth = -1 };
        var coin = field.Picture("kit/coin", -18, -9, 62).Node;
        // This button and the next stand at the same place and both open the shop. The bar gets
        // them as separate nodes; which one shows isn't decided here.
        var buy = ButtonKit.Long(node, Tone.Green, "", 694, 0, 170, 72, CoinShop.Open, 38).Says("lobby_buy");
        var special = ButtonKit.Long(node, Tone.Gold, "", 694, 0, 170, 72, CoinShop.Open, 38).Says("lobby_sale");
        var avatar = Avatar(node, openAccount);
        // The fields are filled after the constructor of BarTopLobby has run, so that constructor
        // can't use them.
        var bar = new BarTopLobby(node)
        {
            m_BarTopLevelUp = TopBarParts.Banner(screen),
            m_btnAvatar = avatar,
            m_avatarRect = avatar.Node,
            FB_AVATAR_SIZE = AvatarSize,
            NOMAL_AVATAR_SIZE = AvatarSize,
            m_btnHome = ButtonKit.Round(node, "kit/home", 14, 2, 80),
            m_goBuyCoins = buy.Node,
            m_goBuyWithSpecial = special.Node,
        };
        // Has to come before CoinWelcome, which reads the coin label back from the bar.
        TopBarParts.Displays(bar, coins, coin, level, progress);
        _ = new CoinWelcome(bar.playerCoinNumText, coins.Node);
        var boosters = node.Bar("kit/notice", 116, 55, 240, 36).Node;
        TopBarParts.Boosters(bar, boosters);
        TopBarParts.LevelPanel(bar, node, new Vector2(60, 92), new Vector2(60, 92), -1);
        var banners = node.Box("banners", 900, 4, 280, 60);
        _ = new BannerStrip(banners);
        var system = ButtonKit.Round(node, "kit/menu", 1202, 2, 66, bar.Btn_System).Node;
        system.Name = "Button_System";
        // The parts at the left move together with the edge, or the progress bar would part from
        // its star. The avatar is found by the name RowKit gave its node.
        node.Child("avatar")!.Aside = star.Aside = progress.Node.Aside = boosters.Aside = -1;
        field.Aside = buy.Node.Aside = special.Node.Aside = -.3f;
        (banners.Aside, system.Aside) = (.5f, 1);
        // The lobby bar has just one form, so the same place serves for both.
        var menu = new Place(990, 78, 276, 294);
        TopBarParts.Menu(bar, node, menu, menu);
        // The number begins at 154 and "ID" ends at 146, so the gap stays 8 however long the
        // number is.
        var number = bar.m_goSystemPanel.Text("", 154, 262, Looks.Small, Align.Left, 110);
        bar.m_goSystemPanel.Text("ID", 146, 262, Looks.Small, Align.Right);
        _ = new MenuSnShow(number.Node) { text_sn = number };
        // Made last because its click needs the bar.
        new Button(star, star.Get<Image>()).AddClick(bar.Btn_UserLevel);
        return bar;
    }

    /// <summary>The bar, and how its free coins call the player.</summary>
    public static (BarBottomLobby Bar, ReadyCall Call) Bottom(Node screen, Action<UIControl> open)
    {
        var node = screen.Box("bottom-bar", 0, 592, 1280, 128);
        node.Window = WindowFit.Foot;
        Ground(node, "kit/lobby-bottom-bar");
        // The dividers stand 111 from the middle of the nearest entry: 128 + 111 = 239 and 350 +
        // 111 = 461, and the same from the right.
        foreach (float x in (float[])[239, 461, 819, 1041])
        {
            var divider = node.Box("divider", x, 48, 3, 68);
            // At 239 this is about -.63, between the -.8 and -.45 of its neighbours, so the
            // divider stays between them as they move apart.
            divider.Aside = PartOfWay(x);
            _ = new Image(divider, node.World.Art.White) { Color = Color.Hex(0x1B1040, .7f) };
        }

        var bar = new BarBottomLobby(node);
        _ = new ItemBar(node);
        _ = new ItemPrefabManager(node);
        var freeCoins = new FreeCoinIcon(node.Box("free-coins", 500, -10, 280, 138), bar);
        // From left to right, with middles at 128, 350, 640, 930 and 1152.
        bar.m_ButtonObjectList =
        [
            Missions(node),
            StampMiniManager.InLobby(Entry(node, "kit/album", 350, "lobby_stamps", null)),
            freeCoins.Node,
            Vip(node),
            Entry(node, "kit/coin-pile", 1152, "lobby_shop", CoinShop.Open),
        ];
        return (bar, freeCoins.Call);
    }

    private static void Ground(Node bar, string picture)
    {
        // The ground takes hits itself, so that the bar's empty parts count as touched too.
        var ground = bar.Picture(picture, 0, 0, 1280);
        (ground.Hit, ground.Painter) = (true, new Onward(bar.World));
    }

    private static Button Avatar(Node bar, Action open)
    {
        var face = RowKit.Avatar(bar, Avatars.Plain, 12, 4, 92);
        face.Hit = true;
        // With both anchors on one point, SizeDelta is the full size, so the face becomes 76 wide
        // and not the 92 it was made with.
        face.Node.AnchorMin = face.Node.AnchorMax = new Vector2(.5f);
        face.Node.SizeDelta = AvatarSize;
        var button = new Button(face.Node, face);
        button.AddClick(open);
        return button;
    }

    /// <summary>
    /// The entry needs a click that uses the badge, and the badge needs the entry. The click reads
    /// the variable only when pressed, and by then it is set.
    /// </summary>
    private static Node Vip(Node bar)
    {
        VipButton? badge = null;
        var entry = Entry(bar, VipKit.Picture(1), 930, "lobby_vip", () => badge!.Btn_ShowVipPanel());
        // The pictures start at level 1, so level n has index n - 1.
        badge = new VipButton(entry)
        {
            m_VipImage = entry.Find<RoundButton>()!.Face!,
            vipSprites = [.. Enumerable.Range(1, VipKit.Count).Select(level => bar.World.Art[VipKit.Picture((uint)level)])],
        };
        return entry;
    }

    private static Node Missions(Node bar)
    {
        // No action is given here; the entry and its face go to MissionCorner instead.
        var entry = Entry(bar, "kit/scroll", 128, "lobby_missions", null);
        return MissionCorner.InLobby(entry, entry.Get<Button>()!.Face!);
    }

    /// <summary>In a longer window all move apart alike.</summary>
    private static float PartOfWay(float x) => x / 640 - 1;

    /// <summary>
    /// Here x is the middle of the entry, not its left edge. Without an action the button is still
    /// made but has no click, so the caller can add its own.
    /// </summary>
    private static Node Entry(Node bar, string icon, float x, string key, Action? open)
    {
        const float Icon = 82;
        var entry = bar.Box(key, x - 104, 0, 208, 128);
        entry.Aside = PartOfWay(x);
        var picture = entry.World.Art[icon];
        // Icons are 82 high and as wide as their shape asks, up to 120: a square one is 82 wide,
        // while one twice as wide as high would need 164 and is held at 120.
        float width = Math.Min(120, Icon * picture.Width / picture.Height);
        var face = entry.Picture(icon, 104 - width / 2, 8, width);
        // A clear picture over the whole entry takes the touch, so the label and the gaps react as
        // well as the icon.
        _ = new Image(new Node(entry, "touch").Fill(), entry.World.Art.White) { Color = Color.Clear, Hit = true };
        entry.Text("", 104, 107, new TextLook(28, Edge: 5.5f), fit: 196).Says(key);
        var button = new RoundButton(entry, face);
        if (open is not null)
        {
            button.AddClick(open);
        }

        return entry;
    }
}
