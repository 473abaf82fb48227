/*
 * Builds the pieces of a top bar and stores their controls in a BarTopCommon. Displays, Menu,
 * LevelPanel and Boosters fill fields of the bar they are given, while Banner returns its result
 * to the caller. Displays also starts an ExperienceView, which reads the badges' node that
 * Boosters sets, so both have to run before the first late step. Positions are fixed pixels, so a
 * change to one piece has to be checked against its neighbours.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>What both top bars have beyond their displays. Each part puts itself into the bar's fields.</summary>
internal static class TopBarParts
{
    /// <summary>
    /// Shared by the box, the plate and its contents: text lines are 350 wide, the divider is 330,
    /// and the plate turns about its middle at 195.
    /// </summary>
    private const float LevelPanelWidth = 390;

    private static readonly Color Soft = Color.Hex(0xE9D6FF);

    public static void Displays(BarTopCommon bar, Label coins, Node coinIcon, Label star, ProgressView experience)
    {
        coins.Cell = .6f;
        bar.m_unaUserCoinNum = new BalanceNumber(coins.Node) { actType = GamePauseSystem.ActType.HighestLevel };
        bar.playerCoinNumText = new PlayerCoinNumText(coinIcon.Parent!) { coinIconTransform = coinIcon };
        bar.m_txtUserLevel = star;
        bar.m_ExpImg = experience.Fill;
        bar.m_NorExp = experience.Fill.Picture;
        bar.m_BufExp = bar.World.Art["kit/slider-fill"];
        // Has no picture of its own. Its x scale holds the progress: ExperienceView divides it by
        // the bar's greatest mask scale, so 0 shows an empty bar and half that scale shows a part
        // of .5.
        bar.experienceBarMaskRectTransform = new Node(experience.Node, "mask") { Scale = new Vector2(0, 1) };
        var tip = new Node(experience.Node, "tip") { AnchorMin = new(0, .5f), AnchorMax = new(0, .5f) };
        bar.m_rtExpBar = tip;
        bar.pscExpMoveEft = new ParticleSystemCtrl(tip) { particleSys = Sparks(tip), actType = GamePauseSystem.ActType.HighestLevel };
        // The width can differ with the form, so the end point is taken anew on each call. A width
        // of 0 gives 1, which keeps the end apart from the start.
        experience.Node.OnForm(_ => bar.m_v3ExpEnd = new Vector3(Math.Max(1, experience.Node.Size.X), 0, 0));
        _ = new ExperienceView(experience, bar);
    }

    /// <summary>Settings, rating and sound, hanging from the menu button.</summary>
    public static void Menu(BarTopCommon bar, Node on, Place wide, Place upright, Action? rules = null)
    {
        var menu = RowKit.Plate(on, 0, 0, wide.Width, wide.Height);
        menu.Name = "menu";
        // With the pivot at (1, 1) the EasingScale below opens and shuts the menu from that
        // corner.
        menu.Pivot = Vector2.One;
        menu.Aside = 1;
        menu.Stands(wide, upright);
        bar.m_goSystemPanel = menu;
        bar.m_esSystemPanel = new EasingScale(menu) { actType = GamePauseSystem.ActType.HighestLevel };
        bar.m_SystemPanelCloseCheck = new TopBarSystemPanelCloseCheck(menu);
        ButtonKit.Long(menu, Tone.Purple, "", 18, 16, 240, 70, bar.Btn_Setting, 28).Says("menu_settings");
        ButtonKit.Long(menu, Tone.Purple, "", 18, 92, 240, 70, bar.Btn_RateUs, 28).Says("menu_rate");
        var sound = ButtonKit.Long(menu, Tone.Purple, "", 18, 168, 240, 70, bar.Btn_Sound, 28).Says("menu_sound");
        // Buttons are 76 apart, 70 high with a gap of 6. Three end at 238 and the fourth at 314.
        // The plate's height is the caller's, so whoever gives rules has to give the height for
        // them too.
        if (rules is not null)
        {
            ButtonKit.Long(menu, Tone.Purple, "", 18, 244, 240, 70, rules, 28).Says("menu_rules");
        }

        // Makes room for the switch, which stands from 152 to 226 on the 240 wide button: the text
        // loses 96 of its width and moves 44 to the left.
        var label = ButtonKit.TextOf(sound).Node;
        label.SizeDelta -= new Vector2(96, 0);
        label.X -= 44;
        _ = new KeepsMenuOpen(sound.Node, bar.m_SystemPanelCloseCheck);
        Switch(sound.Node);
    }

    /// <summary>What the next level brings, below the level badge. The plate grows downward with its lines.</summary>
    /// <param name="aside">The badge's.</param>
    public static void LevelPanel(BarTopCommon bar, Node on, Vector2 wide, Vector2 upright, float aside)
    {
        // An unseen area far larger than the panel catches presses beside it, and its button
        // serves to make the panel disappear.
        var cover = new Node(on, AndroidReturnKeyManager.Beside) { SizeDelta = new Vector2(4000) };
        _ = new Image(cover, bar.World.Art.White) { Color = Color.Clear, Hit = true };
        var button = new Button(cover);
        var place = on.Box("level-panel", 0, 0, LevelPanelWidth, 0);
        place.Aside = aside;
        place.Stands(new Place(wide.X, wide.Y, LevelPanelWidth, 0), new Place(upright.X, upright.Y, LevelPanelWidth, 0));
        var panel = RowKit.Plate(place, 0, 0, LevelPanelWidth, 190).TurnAbout(LevelPanelWidth / 2, 0);
        // Members are set in the order written, and each Line adds its box to the panel at once,
        // so this is also the order of the boxes. Divided runs before the Line that it is an
        // argument of, which puts the divider right above the first faster line. The Stack is made
        // last, when the lines exist.
        var info = new BarTopLevelInfoGroup(panel)
        {
            m_canvasGroupLevelInfo = panel,
            ecgaLevelInfo = new EasingCanvasGroupAlpha(panel) { canvasGroup = panel, actType = GamePauseSystem.ActType.HighestLevel },
            m_rtLevelDisappearBtn = cover,
            m_btnLevelDisappear = button,
            m_None_Burst_Line_1 = Line(panel, 22, Face.White),
            m_None_Burst_Line_2 = Line(panel, 32, Face.Gold),
            m_Burst_Line_1 = Line(panel, 24, Face.Gold),
            m_Burst_Line_2 = Line(panel, 21, Face.White),
            m_Burst_Line_3 = Line(panel, 32, Face.Gold),
            m_Burst_Line_4 = Line(panel, 21, Face.White).StruckOut(),
            m_None_Faster_Line_1 = Line(Divided(panel), 22, Face.White),
            m_None_Faster_Line_2 = Line(panel, 30, Face.White),
            m_Faster_Line_1 = Line(panel, 24, Face.Gold),
            m_Faster_Line_2 = Line(panel, 21, Face.White),
            m_LayoutGroup = new Stack(panel, true, 6, 22),
        };
        // Presses on the plate pass through to the cover, so the panel also goes away when it is
        // touched itself.
        panel.Touchable = false;
        bar.levelInfoGroup = info;
    }

    /// <summary>Badges of running boosters, turning over one after another. What they stand on is the caller's.</summary>
    public static void Boosters(BarTopCommon bar, Node area)
    {
        var content = new Node(area, "badges").Fill();
        // ExperienceView asks this node whether badges are shown and lie below the experience bar,
        // and then makes the bar a line.
        bar.m_LvEvt = area;
        bar.m_UISwitcher = new UISwitcher(area)
        {
            m_Content = content,
            m_EasingScale = new EasingScale(content) { actType = GamePauseSystem.ActType.HighestLevel },
            m_EasingTimer = new EasingTimer(content) { actType = GamePauseSystem.ActType.HighestLevel },
        };
        (bar.m_MarqueeLvUpFaster, bar.m_txtFaster, bar.m_CD_Faster) = Badge(content);
        (bar.m_MarqueeLvUpBurst, bar.m_txtBurst, bar.m_CD_Burst) = Badge(content);
    }

    /// <summary>The banner that comes down onto the bar at a level-up.</summary>
    public static BarTopLevelUp Banner(Node screen)
    {
        var place = BarNotices.Place(screen, "level-up-banner");
        // Sits on the outer node, so hiding the banner does not interfere with the EasingMove,
        // which moves the plate inside.
        _ = new WayGiver(place);
        var plate = BarNotices.Plate(place);
        var star = plate.Picture("kit/star", 6, 1, 52).Node;
        EffectKit.Sparkle(plate, 50, 12, 30);
        var banner = new BarTopLevelUp(place)
        {
            m_rtGroup = plate,
            m_emBG = new EasingMove(plate) { actType = GamePauseSystem.ActType.HighestLevel },
            m_v2Hide = new Vector2(0, 130),
            m_txtLevel = plate.Text("", 62, 27, new TextLook(32, Edge: 6), Align.Left, 150),
            m_clrLevel = Color.Hex(0xFFD750),
            m_txtLvUpReward_Word = BarNotices.Word(plate, 232, 60).Says("level_up_coins"),
            m_txtLvUpReward_Num = BarNotices.Value(plate, 232, 82),
            m_txtVipPoints_Word = BarNotices.Word(plate, 342, 92).Says("level_up_vip_points"),
            m_txtVipPoints_Num = BarNotices.Value(plate, 342, 92, Face.White),
            m_txtMaxBet_Word = BarNotices.Word(plate, 474, 84).Says("level_up_max_bet"),
            m_txtMaxBet_Num = BarNotices.Value(plate, 474, 84, Face.White),
            m_BurstMulGo = plate.Box("times", 285, -1, 52, 38),
            m_rtCoinStart = star,
        };
        banner.m_BurstMulTxt = BadgeKit.Word(banner.m_BurstMulGo, "", 0, 0, 52);
        return banner;
    }

    private static void Switch(Node button)
    {
        var picture = button.Picture("kit/switch-on", 152, 18, 74);
        // Otherwise the picture would take presses meant for the button beneath it.
        picture.Hit = false;
        var pictures = new LocalizedSpriteCurator(button);
        // Both endings lead to the same two pictures, so each of the four names finds one.
        foreach (string ending in (string[])["", "_TW"])
        {
            pictures.Add("CommonGame_TopBar_Set_On" + ending, button.World.Art["kit/switch-on"]);
            pictures.Add("CommonGame_TopBar_Set_Off" + ending, button.World.Art["kit/switch-off"]);
        }

        _ = new SoundSwitch(button) { imageSwitch = picture, ballRectTransform = new Node(picture.Node, "knob"), localizedSpriteCurator = pictures };
    }

    private static (Node[] Badges, Label Name, UICountDown Clock) Badge(Node on)
    {
        // Fills the same area as the other badge, so it starts inactive and the two must not be
        // seen together.
        var badge = new Node(on, "badge") { Active = false }.Fill();
        // Read once, while building, so the area needs its size by now. At a width of 190 the name
        // gets 78 from x 4 and the clock starts at 90, which leaves 8 between them.
        float width = on.Size.X;
        float middle = on.Size.Y / 2;
        var name = badge.Text("", 4, middle, new TextLook(23, Face.Gold, 4.5f), Align.Left, width - 112);
        var time = badge.Text("", width - 100, middle, new TextLook(23, Edge: 4.5f), Align.Left, 100);
        return ([badge], name, new UICountDown(badge) { vText = time });
    }

    private static Label Line(Node on, float size, Face face) =>
        new(on.Box("line", 0, 0, LevelPanelWidth - 40, size + 4), new TextLook(size, face, size * .17f)) { FitWidth = -1 };

    /// <summary>
    /// Returns the same panel so that it can be called inside an argument. The line of 2 sits at 4
    /// in a gap of 10, with 4 left on either side.
    /// </summary>
    private static Node Divided(Node panel)
    {
        var gap = panel.Box("divider", 0, 0, LevelPanelWidth - 60, 10);
        _ = new Image(gap.Box("line", 0, 4, LevelPanelWidth - 60, 2), panel.World.Art.White) { Color = Soft.Fade(.3f) };
        return panel;
    }

    private static Particles Sparks(Node on) => new(
        new Node(on, "sparks"),
        new ParticleLook
        {
            Picture = "kit/sparkle",
            PerSecond = 40,
            Seconds = .6f,
            Life = .5f,
            Size = new Vector2(10, 26),
            Speed = new Vector2(20, 110),
            Blend = Blend.Add,
        },
        false);

    /// <summary>A bet may be paid with coins that are still flying in; until they land, none are left.</summary>
    private sealed class BalanceNumber(Node node) : NumberAnimation_UGUI(node)
    {
        /// <summary>
        /// Changes only what is drawn: -500 is passed on as 0, 1200 as it is.
        /// </summary>
        protected override void Draw(decimal amount) => base.Draw(Math.Max(0, amount));
    }
}
