/*
 * Builds the top of a machine's screen and hands back the BarTopGame that runs it. Place has the
 * kit draw the bar, gives its labels and nodes to that component and ties its handlers to the
 * buttons, then adds the level-up popup, the hint for a new machine and a cover for leaving. Popup
 * and cover are kept in fields of the bar, while the hint works by itself as a component on its
 * own node. Many positions are given twice, first for the wide and then for the upright form of
 * the screen.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// The whole top of a machine: bar, menu, level panel, icons, notices and the popup of a big level-up. Every machine places this one
/// group, above its reels and side pieces. Nothing of it leaves the bar unless the player asks for it or the game stands still.
/// </summary>
public static class GameTopBar
{
    /// <summary>Above everything else of the machine's screen.</summary>
    internal const int PopupOrder = 60;

    /// <param name="screen">The machine's canvas.</param>
    /// <param name="theme">The machine's colours.</param>
    /// <param name="title">The machine's name, as a text or as its key, for example "Machine_001".</param>
    public static BarTopGame Place(Node screen, SlotTheme theme, string title)
    {
        var view = TopBarKit.TopBar(screen, theme, "");
        // A title that is a known key is said through the language table; any other is shown as it
        // stands, so a plain name works too.
        if (LanguageManager.ContainKey(title))
        {
            view.Title.Says(title);
        }
        else
        {
            view.Title.Text = title;
        }

        var bar = new BarTopGame(view.Node) { m_BarTopLevelUp = TopBarParts.Banner(screen), m_btnHome = view.Home, m_goBuyCoins = view.Buy.Node };
        TopBarParts.Displays(bar, view.Coins, view.CoinIcon, view.Level, view.Experience);
        bar.ecUserCoinNum = new EasingColor(view.Coins.Node);
        var boosters = view.Experience.Text.Node.Parent!.Box("boosters", 0, 0, 224, 36);
        boosters.Stands(new Place(26, 2, 224, 36, .89f), new Place(22, -3, 224, 36, .96f));
        TopBarParts.Boosters(bar, boosters);
        var events = view.Node.Box("events", 0, 0, 150, 46).Stands(new Place(350, 3, 150, 46), new Place(556, 64, 150, 46));
        events.OnForm(upright => events.Aside = upright ? 1 : 0);
        _ = new EventBar_SlotGameEvent(events);
        _ = new EventBar_EventGame(events);
        TopBarParts.LevelPanel(bar, view.Node, new Vector2(860, 56), new Vector2(322, 116), 1);
        TopBarParts.Menu(bar, view.Node, new Place(992, 54, 276, 336), new Place(436, 116, 276, 336), bar.Btn_GameRule);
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
        // The star is the parent of the level's label, so the whole star can be pressed and not
        // only the number.
        var star = view.Level.Node.Parent!;
        new Button(star, star.Get<Image>()).AddClick(bar.Btn_UserLevel);
    }

    private static Node Cover(Node screen)
    {
        // One step above the popup, at 61, so that once active it takes presses meant for anything
        // below it, an open popup included. It starts inactive.
        var cover = new Node(screen, "leaving") { Active = false, SizeDelta = new Vector2(4000), Order = PopupOrder + 1 };
        _ = new Image(cover, screen.World.Art.White) { Color = Color.Clear, Hit = true };
        return cover;
    }

    private static LevelUp Popup(Node screen)
    {
        var root = new Node(screen, "level-up") { Order = PopupOrder, Window = WindowFit.Form }.Fill();
        // Hangs on the root beside the group, so that zooming the group does not shrink the
        // darkness. It is made first and lies behind.
        var dark = PanelKit.Dim(root, 0);
        var group = new Node(root, "group").Fill();
        var reward = RewardKit.Reward(group, "", "", isLevel: true);
        // The reward brings its own dimmer, which together with the root's would darken the screen
        // twice. A child of that name must exist.
        group.Child("dim")!.DestroyNow();
        reward.Collect.Says("collect");
        // The level number's size follows its figure: one 300 high gives .33 of that, 99. The
        // dimming and the timer run at HighestLevel, the kind of value that GamePauseSystem checks
        // before it lets something run.
        var popup = new LevelUp(root)
        {
            goRaycastCover = dark.Node,
            goGroup = group,
            anitorGroup = PanelKit.Zoom(group),
            m_Title = reward.Title,
            txtLevelNum = reward.Figure.TextInside("", new TextLook(.33f * reward.Figure.Size.Y, Edge: 16), .25f * reward.Figure.Size.X, .54f),
            txtLvUpRewardCoins = reward.Amount,
            txtVipPoints = Fact(reward.Node, "kit/vip-3-gold", "level_up_vip_points", new Place(60, 300, 250, 92), new Place(20, 1194, 220, 76)),
            txtVivedadAzuvPoints = Fact(reward.Node, "kit/ball-3", "level_up_ball_points", new Place(60, 404, 250, 92), new Place(250, 1194, 220, 76)),
            txtMaxBet = Fact(reward.Node, "kit/coin", "level_up_max_bet", new Place(970, 300, 250, 92), new Place(480, 1194, 220, 76)),
            btnCollect = reward.Collect,
            ecaDark = new EasingColorAlpha(dark.Node) { bAutoWhite = false, colorTemp = PanelKit.Dark, actType = GamePauseSystem.ActType.HighestLevel },
            etWait = new EasingTimer(root) { actType = GamePauseSystem.ActType.HighestLevel },
            m_BurstMulImage = reward.Node.Box("times", 0, 0, 78, 38).Stands(new Place(880, 440, 78, 38, 1.9f), new Place(540, 790, 78, 38, 1.9f)),
        };
        // Needs the node that the initializer has just made, which an object initializer cannot
        // read back from the popup.
        popup.m_BurstMulText = BadgeKit.Word(popup.m_BurstMulImage, "", 0, 0);
        return popup;
    }

    /// <param name="thing">The picture that hangs at the left end of the row, upright at its corner.</param>
    private static Label Fact(Node on, string thing, string key, Place wide, Place upright)
    {
        var row = RowKit.Dark(on, 0, 0, wide.Width, wide.Height).Stands(wide, upright);
        _ = new FittedImage(row.Box("thing", 0, 0, 0, 0).Stands(new Place(-26, 14, 64, 64), new Place(-12, -24, 48, 48)), on.World.Art[thing]);
        row.TextInside("", new TextLook(20, Edge: 3), 40, .3f).Says(key);
        // Only the value is handed back, still empty, for the popup to fill; the caption above
        // already has its key and is left alone.
        return row.TextInside("", new TextLook(32, Face.Gold, 5), 40, .66f);
    }

    /// <summary>The hint for a new machine. It stays for ten seconds, so it takes only the title's room and leaves the icons beside it free.</summary>
    private static void NewMachine(Node screen)
    {
        const float Width = 284;
        const float Height = BarNotices.Height;
        var place = BarNotices.Place(screen, "new-machine", new Place(501, -1, Width, Height), new Place(205, 53, Width, Height, 1.09f));
        var plate = place.Bar("kit/notice", 0, 0, Width, Height).Node;
        // Takes presses that miss the two buttons, so that they do not reach what lies beneath.
        plate.Get<Image>()!.Hit = true;
        plate.Stretch = Vector2.Zero;
        var window = plate.Box("window", 8, 5, 42, 45);
        _ = new RectMask(window);
        // A logo 150 wide shrinks to 43.5, a little more than the window's 42, and the mask cuts
        // off the rest.
        var tile = new Node(window, "tile") { Scale = new Vector2(.29f), Y = 6 };
        var sparkles = new Node(plate, "sparkles").Fill();
        EffectKit.Sparkle(sparkles, 12, 10, 30);
        EffectKit.Sparkle(sparkles, 50, 44, 24);
        BadgeKit.Word(plate, "", -4, 28, 56).Says("lobby_new").Node.Parent!.Scale = new Vector2(.66f);
        var button = ButtonKit.Long(plate, Tone.Green, "", 167, 5, 84, 48, null, 19).Says("play_now");
        ButtonKit.TextOf(button).Node.SizeDelta += new Vector2(10, 0);
        var name = plate.Paragraph("", 49, 4, 118, 48, new TextLook(18, Face.Gold, 4), Align.Middle);
        name.AlignY = AlignY.Middle;
        var hint = new NewMachineHint(place)
        {
            imgGameLogo = new Image(new Node(tile, "logo"), screen.World.Art.White),
            txtGameName = name,
            ancGroup = new AnimatorCtrl(plate) { animator = new Animator(plate, HintMotion), actType = GamePauseSystem.ActType.HighestLevel },
            goParticle = sparkles,
            btnPlayNow = button,
            imgBtn = button.Face!,
            etWait = new EasingTimer(place),
            sImgNamePrefix = "tiles/g",
        };
        ButtonKit.Round(plate, "kit/close", 249, 11, 33, hint.Btn_Later).Node.Name = "Button_NotNow";
    }

    /// <summary>
    /// Zoom-in overshoots to 1.04 at .4 seconds and settles at 1 by .6. Zoom-out reaches 0 at .4,
    /// so LeaveSeconds must not be shorter, or the clip would end before the plate is gone.
    /// </summary>
    private static readonly ClipSet HintMotion = new(
        "new-machine",
        new Clip("Fx_NewMachineHint_Zoom-in", 1, false, new Track("", Moves.Scale, (0, 0), (.4f, 1.04f), (.6f, 1))),
        new Clip("Fx_NewMachineHint_Zoom-out", NewMachineHint.LeaveSeconds, false, new Track("", Moves.Scale, (0, 1), (.1f, 1.03f), (.4f, 0, Ease.In))));
}
