using System.Numerics;

namespace Kavora.Client;

/// <summary>What both top bars have beyond their displays. Each part puts itself into the bar's fields.</summary>
internal static class TopBarParts
{
    private static readonly Color Soft = Color.Hex(0xE9D6FF);

    public static void Displays(BarTopCommon bar, Label coins, Node coinIcon, Label level, ProgressView experience)
    {
        coins.Cell = .6f;
        bar.m_unaUserCoinNum = new NumberAnimation_UGUI(coins.Node) { actType = GamePauseSystem.ActType.HighestLevel };
        bar.playerCoinNumText = new PlayerCoinNumText(coinIcon.Parent!) { coinIconTransform = coinIcon };
        bar.m_txtUserLevel = level;
        bar.m_ExpImg = experience.Fill;
        bar.m_NorExp = experience.Fill.Picture;
        bar.m_BufExp = bar.World.Art["kit/slider-fill"];
        bar.experienceBarMaskRectTransform = new Node(experience.Node, "mask") { Scale = new Vector2(0, 1) };
        var tip = new Node(experience.Node, "tip") { AnchorMin = new(0, .5f), AnchorMax = new(0, .5f) };
        bar.m_rtExpBar = tip;
        bar.pscExpMoveEft = new ParticleSystemCtrl(tip) { particleSys = Sparks(tip), actType = GamePauseSystem.ActType.HighestLevel };
        experience.Node.OnForm(_ => bar.m_v3ExpEnd = new Vector3(Math.Max(1, experience.Node.Size.X), 0, 0));
        _ = new ExperienceView(experience, bar);
    }

    /// <summary>Settings, rating and sound, hanging from the menu button.</summary>
    public static void Menu(BarTopCommon bar, Node on, Place wide, Place upright, Action? rules = null)
    {
        var menu = RowKit.Plate(on, 0, 0, wide.Width, wide.Height);
        menu.Name = "menu";
        menu.Pivot = Vector2.One;
        menu.Stands(wide, upright);
        bar.m_goSystemPanel = menu;
        bar.m_esSystemPanel = new EasingScale(menu) { actType = GamePauseSystem.ActType.HighestLevel };
        bar.m_SystemPanelCloseCheck = new TopBarSystemPanelCloseCheck(menu);
        ButtonKit.Long(menu, Tone.Purple, "", 18, 16, 240, 70, bar.Btn_Setting, 28).Says("menu_settings");
        ButtonKit.Long(menu, Tone.Purple, "", 18, 92, 240, 70, bar.Btn_RateUs, 28).Says("menu_rate");
        var sound = ButtonKit.Long(menu, Tone.Purple, "", 18, 168, 240, 70, bar.Btn_Sound, 28).Says("menu_sound");
        if (rules is not null)
        {
            ButtonKit.Long(menu, Tone.Purple, "", 18, 244, 240, 70, rules, 28).Says("menu_rules");
        }

        var label = ButtonKit.TextOf(sound).Node;
        label.SizeDelta -= new Vector2(96, 0);
        label.X -= 44;
        _ = new KeepsMenuOpen(sound.Node, bar.m_SystemPanelCloseCheck);
        Switch(sound.Node);
    }

    /// <summary>What the next level brings, below the level badge.</summary>
    public static void LevelPanel(BarTopCommon bar, Node on, Place wide, Place upright)
    {
        var cover = new Node(on, "level-cover") { SizeDelta = new Vector2(4000) };
        _ = new Image(cover, bar.World.Art.White) { Color = Color.Clear, Hit = true };
        var button = new Button(cover);
        var panel = RowKit.Dark(on, 0, 0, 360, 190).Stands(wide, upright);
        panel.Name = "level-panel";
        var lines = panel.Box("lines", 0, 12, 360, 170);
        var info = new BarTopLevelInfoGroup(panel)
        {
            m_canvasGroupLevelInfo = panel,
            ecgaLevelInfo = new EasingCanvasGroupAlpha(panel) { canvasGroup = panel, actType = GamePauseSystem.ActType.HighestLevel },
            m_rtLevelDisappearBtn = cover,
            m_btnLevelDisappear = button,
            m_None_Burst_Line_1 = Line(lines, 21, Face.White),
            m_None_Burst_Line_2 = Line(lines, 30, Face.Gold),
            m_Burst_Line_1 = Line(lines, 21, Face.Gold),
            m_Burst_Line_2 = Line(lines, 19, Face.White),
            m_Burst_Line_3 = Line(lines, 28, Face.Gold),
            m_Burst_Line_4 = Line(lines, 18, Face.White),
            m_None_Faster_Line_1 = Line(lines, 21, Face.White),
            m_None_Faster_Line_2 = Line(lines, 28, Face.White),
            m_Faster_Line_1 = Line(lines, 22, Face.Gold),
            m_Faster_Line_2 = Line(lines, 18, Face.White),
            m_LayoutGroup = new Stack(lines, true, 8) { Grows = false },
        };
        info.m_Burst_Line_4.Color = Soft;
        panel.Touchable = false;
        bar.levelInfoGroup = info;
    }

    /// <summary>Badges of running boosters, turning over one after another.</summary>
    public static void Boosters(BarTopCommon bar, Node on, Place wide, Place upright)
    {
        var area = on.Box("boosters", 0, 0, 190, 44).Stands(wide, upright);
        var content = new Node(area, "badges").Fill();
        bar.m_LvEvt = area;
        bar.m_UISwitcher = new UISwitcher(area)
        {
            m_Content = content,
            m_EasingScale = new EasingScale(content) { actType = GamePauseSystem.ActType.HighestLevel },
            m_EasingTimer = new EasingTimer(content) { actType = GamePauseSystem.ActType.HighestLevel },
        };
        bar.m_CD_Faster = Badge(content, "booster_xp", out var faster);
        bar.m_CD_Burst = Badge(content, "booster_reward", out var burst);
        bar.m_MarqueeLvUpFaster = [faster];
        bar.m_MarqueeLvUpBurst = [burst];
    }

    /// <summary>Comes down from behind the bar at a level-up; so it stands in the tree before the bar.</summary>
    public static BarTopLevelUp Banner(Node on, Place wide, Place upright)
    {
        var holder = new Node(on, "level-up-banner").Fill();
        var group = RowKit.Plate(holder, 0, 0, 620, 138).Stands(wide, upright);
        var star = group.Picture("kit/star", 14, 14, 108).Node;
        var banner = new BarTopLevelUp(holder)
        {
            m_rtGroup = group,
            m_emBG = new EasingMove(group) { actType = GamePauseSystem.ActType.HighestLevel },
            m_txtLevel = group.Text("", 134, 36, new TextLook(36, Face.Gold, 6), Align.Left, 270),
            m_txtLvUpReward_Word = group.Text("", 134, 94, Looks.Small, Align.Left, 60).Says("level_up_coins"),
            m_txtLvUpReward_Num = group.Text("", 202, 94, new TextLook(30, Face.Gold, 5), Align.Left, 130),
            m_txtVipPoints_Word = group.Text("", 346, 94, Looks.Small, Align.Left, 60).Says("level_up_vip"),
            m_txtVipPoints_Num = group.Text("", 412, 94, new TextLook(26, Edge: 5), Align.Left, 70),
            m_txtMaxBet_Word = group.Text("", 420, 36, Looks.Small, Align.Left, 90).Says("level_up_max_bet"),
            m_txtMaxBet_Num = group.Text("", 516, 36, new TextLook(26, Edge: 5), Align.Left, 92),
            m_BurstMulGo = group.Box("times", 500, 70, 100, 50),
            m_rtCoinStart = star,
        };
        banner.m_BurstMulTxt = BadgeKit.Word(banner.m_BurstMulGo, "", 0, 4, 92);
        group.OnForm(_ =>
        {
            banner.m_v2Show_Nor = banner.m_v2Show_Burst = group.LocalPosition;
            banner.m_v2Hide = group.LocalPosition + new Vector2(0, 260);
        });
        return banner;
    }

    private static void Switch(Node button)
    {
        var picture = button.Picture("kit/switch-on", 152, 18, 74);
        picture.Hit = false;
        var pictures = new LocalizedSpriteCurator(button);
        foreach (string ending in (string[])["", "_TW"])
        {
            pictures.Add("CommonGame_TopBar_Set_On" + ending, button.World.Art["kit/switch-on"]);
            pictures.Add("CommonGame_TopBar_Set_Off" + ending, button.World.Art["kit/switch-off"]);
        }

        _ = new SoundSwitch(button) { imageSwitch = picture, ballRectTransform = new Node(picture.Node, "knob"), localizedSpriteCurator = pictures };
    }

    private static UICountDown Badge(Node on, string key, out Node badge)
    {
        badge = RowKit.Dark(on, 0, 0, 190, 44);
        badge.Active = false;
        badge.Picture("kit/star", 4, 4, 36);
        badge.Text("", 44, 22, new TextLook(17, Face.Gold, 3), Align.Left, 52).Says(key);
        return new UICountDown(badge) { vText = badge.Text("", 182, 22, new TextLook(17, Edge: 3), Align.Right, 84) };
    }

    private static Label Line(Node on, float size, Face face) =>
        new(on.Box("line", 0, 0, 336, size + 4), new TextLook(size, face, size * .17f)) { FitWidth = -1 };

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
}
