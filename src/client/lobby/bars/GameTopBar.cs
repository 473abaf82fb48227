/*
 * Builds the bar group of a machine's screen and hands back the BarTopGame that controls it. Place
 * lays out the view through TopBarKit, makes the bar around it, lets TopBarParts fill the bar's
 * fields and then wires the buttons. The bar has to exist before its methods can be bound, so the
 * steps keep that order. Popup, new-machine hint and leaving cover hang from the screen itself,
 * not from the bar's node.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// The whole top of a machine: bar, menu, level panel, banner and popup of level-ups, and the hint for new machines. Every machine
/// places this one group, above its reels and side pieces.
/// </summary>
public static class GameTopBar
{
    /// <summary>Above everything else of the machine's screen.</summary>
    private const int PopupOrder = 60;

    /// <param name="screen">The machine's canvas.</param>
    /// <param name="theme">The machine's colours.</param>
    /// <param name="title">The machine's name, as a text or as its key, for example "Machine_001".</param>
    public static BarTopGame Place(Node screen, SlotTheme theme, string title)
    {
        var banner = TopBarParts.Banner(screen, new Place(330, 62, 620, 138), new Place(50, 124, 620, 138));
        var view = TopBarKit.TopBar(screen, theme, "");
        // The view was built with an empty title. A title that LanguageManager knows as a key goes
        // through Says, any other is shown as it is, so a plain name needs no entry in the texts.
        if (LanguageManager.ContainKey(title))
        {
            view.Title.Says(title);
        }
        else
        {
            view.Title.Text = title;
        }

        var bar = new BarTopGame(view.Node) { m_BarTopLevelUp = banner, m_btnHome = view.Home, m_goBuyCoins = view.Buy.Node };
        TopBarParts.Displays(bar, view.Coins, view.CoinIcon, view.Level, view.Experience);
        bar.ecUserCoinNum = new EasingColor(view.Coins.Node);
        TopBarParts.Boosters(bar, view.Node, new Place(1126, 52, 190, 44, .74f), new Place(516, 112, 190, 44, .74f));
        TopBarParts.LevelPanel(bar, view.Node, new Place(850, 56, 360, 190), new Place(300, 116, 360, 190));
        // Handing over Btn_GameRule gives the menu a fourth button, which ends at 244 + 70 = 314;
        // the height of 336 leaves room for it in both forms.
        TopBarParts.Menu(bar, view.Node, new Place(992, 54, 276, 336), new Place(436, 64, 276, 336), bar.Btn_GameRule);
        _ = new EventBar_SlotGameEvent(view.Node.Box("events", 350, 3, 170, 46).Stands(new Place(350, 3, 170, 46), new Place(8, 64, 170, 46)));
        BetStampMeter.Place(screen);
        view.Home.AddClick(bar.Btn_Home);
        view.Menu.AddClick(bar.Btn_System);
        view.Menu.Node.Name = "Button_System";
        view.Buy.Node.Name = "buy-coins";
        view.Buy.AddClick(CoinShop.Open);
        LevelButton(bar, view);
        bar.m_LevelUp = Popup(screen);
        NewMachine(screen);
        bar.goBackLobbyCover = Cover(screen);
        return bar;
    }

    private static void LevelButton(BarTopGame bar, TopBarView view)
    {
        // The label sits inside the badge, so its parent is what gets pressed. That node has to
        // carry an Image for the button.
        var star = view.Level.Node.Parent!;
        new Button(star, star.Get<Image>()).AddClick(bar.Btn_UserLevel);
    }

    private static Node Cover(Node screen)
    {
        // Starts inactive, so it blocks nothing until it is turned on. Clear but with Hit set, it
        // takes presses unseen, and at order 61 it covers even the popup at 60.
        var cover = new Node(screen, "leaving") { Active = false, SizeDelta = new Vector2(4000), Order = PopupOrder + 1 };
        _ = new Image(cover, screen.World.Art.White) { Color = Color.Clear, Hit = true };
        return cover;
    }

    private static LevelUp Popup(Node screen)
    {
        var root = new Node(screen, "level-up") { Order = PopupOrder }.Fill();
        // The dark lies beside the group, not in it, so the group's zoom leaves it at full size.
        var dark = PanelKit.Dim(root, 1);
        var group = new Node(root, "group").Fill();
        var reward = RewardKit.Reward(group, "", "", null);
        // RewardKit brings a dim of its own inside the group. It would zoom along and darken a
        // second time, so it goes and the one on the root stays.
        group.Child("dim")!.DestroyNow();
        reward.Collect.Says("collect");
        var star = reward.Node.Picture("kit/star", 0, 0, 190).Node.Stands(new Place(788, 132, 170, 170), new Place(500, 250, 170, 170));
        var popup = new LevelUp(root)
        {
            goRaycastCover = dark.Node,
            goGroup = group,
            anitorGroup = PanelKit.Zoom(group),
            m_Title = reward.Title,
            txtLevelNum = star.Text("", 85, 94, new TextLook(60, Edge: 10), fit: 108),
            txtLvUpRewardCoins = reward.Amount,
            txtVipPoints = Fact(reward.Node, "level_up_vip_points", new Place(60, 300, 250, 92), new Place(20, 1194, 220, 76)),
            txtVivedadAzuvPoints = Fact(reward.Node, "level_up_ball_points", new Place(60, 404, 250, 92), new Place(250, 1194, 220, 76)),
            txtMaxBet = Fact(reward.Node, "level_up_highest_bet", new Place(970, 300, 250, 92), new Place(480, 1194, 220, 76)),
            btnCollect = reward.Collect,
            ecaDark = new EasingColorAlpha(dark.Node) { bAutoWhite = false, colorTemp = Color.Hex(0x12062E), actType = GamePauseSystem.ActType.HighestLevel },
            etWait = new EasingTimer(root) { actType = GamePauseSystem.ActType.HighestLevel },
            m_BurstMulImage = reward.Node.Box("times", 900, 470, 150, 62),
        };
        // Needs the box that the initialiser has just made, so it cannot be set in there.
        popup.m_BurstMulText = BadgeKit.Word(popup.m_BurstMulImage, "", 0, 0, 110);
        return popup;
    }

    /// <summary>
    /// Makes one row of the popup and gives back only its gold value label, which starts empty. The
    /// caption gets its text from the key here and is not handed on.
    /// </summary>
    private static Label Fact(Node on, string key, Place wide, Place upright)
    {
        var row = RowKit.Dark(on, 0, 0, wide.Width, wide.Height).Stands(wide, upright);
        row.TextInside("", new TextLook(20, Edge: 3), 14, .3f).Says(key);
        return row.TextInside("", new TextLook(32, Face.Gold, 5), 14, .66f);
    }

    private static void NewMachine(Node screen)
    {
        var root = new Node(screen, "new-machine") { Order = PopupOrder }.Fill();
        var group = new Node(root, "panel") { SizeDelta = new Vector2(420, 470), Stretch = Vector2.Zero };
        var light = EffectKit.Rays(group, 210, 200, 760, .7f);
        var logo = group.Picture("tiles/g001", 104, 50, 212);
        group.Bar("kit/tile-frame", 100, 46, 220, 244);
        group.Text("", 210, 16, new TextLook(36, Face.Gold, 7), fit: 400).Says("new_machine");
        var button = ButtonKit.Long(group, Tone.Green, "", 90, 366, 240, 86, null, 38).Says("play_now");
        _ = new NewMachineHint(root)
        {
            imgGameLogo = logo,
            ancGroup = new AnimatorCtrl(group) { animator = new Animator(group, HintMotion), actType = GamePauseSystem.ActType.HighestLevel },
            goParticle = light.Node,
            btnPlayNow = button,
            imgBtn = button.Face!,
            etWait = new EasingTimer(root) { actType = GamePauseSystem.ActType.HighestLevel },
            sImgNamePrefix = "tiles/g",
        };
    }

    /// <summary>
    /// Keys are pairs of time and value. Zooming in overshoots to 1.1 at .5 seconds and settles at
    /// 1 by .8, while alpha is full after .2. Zooming out first swells to 1.08 and reaches 0 at .5.
    /// </summary>
    private static readonly ClipSet HintMotion = new(
        "new-machine",
        new Clip("Fx_NewMachineHint_Zoom-in", 1, false, new Track("", Moves.Scale, (0, 0), (.5f, 1.1f), (.8f, 1)), new Track("", Moves.Alpha, (0, 0), (.2f, 1))),
        new Clip("Fx_NewMachineHint_Zoom-out", .5f, false, new Track("", Moves.Scale, (0, 1), (.15f, 1.08f), (.5f, 0, Ease.In))));
}
