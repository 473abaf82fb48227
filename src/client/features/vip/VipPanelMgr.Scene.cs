/*
 * Builds the whole VIP panel in code, for a wide or an upright screen, and fills the fields that
 * the panel's other methods work with. The constructor picks the Stairs first, since Steps, Table
 * and MarkStep take their measures from it, then builds the benefits group and a hidden level-up
 * group. Levels stand side by side as steps, and the benefits cross them as rows on two sheets
 * that scroll sideways. Lists and arrays with one entry per level are indexed by level minus 1.
 */
using System.Numerics;

namespace Kavora.Client;

public partial class VipPanelMgr
{
    /// <summary>
    /// The number of benefits. The code calls them columns, though each is drawn as a row. Icons
    /// needs an entry for each, and VipBenefits has to count them in the same order.
    /// </summary>
    private const int Columns = 10;
    private const int RowsInSight = 5;
    private const int StepsInSight = 4;
    private const float Absent = .25f;

    /// <summary>Where levels wait that are on the other page.</summary>
    private const float OutOfSight = -20_000;

    private static readonly Stairs Wide = new(232, 53, 232, 298, 198, 270, 15);
    /// <summary>
    /// Upright, four steps of 143 and names of 70 make a sheet 642 wide; on a wide screen it is 928
    /// + 198 = 1126.
    /// </summary>
    private static readonly Stairs Upright = new(143, 67, 94, 481, 70, 447, 18);

    private static readonly string[] Icons =
        ["kit/coin-pile", "kit/album", "kit/star", "kit/ball-3", "kit/wheel", "kit/ticket", "kit/gift", "kit/coin", "kit/mail", "kit/check"];

    /// <summary>The panel is made anew for each form of the screen.</summary>
    private readonly Stairs _stairs;

    /// <summary>The shields on the steps; the player's own one is covered by a larger one.</summary>
    private Image[] _shields = [];
    private Node _mark = null!;
    private Node _watchers = null!;
    private Image _owl = null!;

    /// <summary>Seven steps, four of them in sight, with the benefits as rows across them. Counted from the panel's corner.</summary>
    /// <param name="FirstTop">The upper edge of the lowest step.</param>
    /// <param name="Rise">By how much each step is higher than the one before.</param>
    private sealed record Stairs(float StepWidth, float RowHeight, float X, float RowsY, float NamesWidth, float FirstTop, float Rise)
    {
        public float Width => StepsInSight * StepWidth;

        public float Height => RowsInSight * RowHeight;

        /// <summary>
        /// The lower edge that all steps share: on a wide screen 298 + 5 * 53 + 5 = 568.
        /// </summary>
        public float Foot => RowsY + Height + 5;

        /// <summary>Names and steps: the first five benefits, or the last five.</summary>
        public float Sheet => NamesWidth + Width;

        /// <summary>
        /// Measured downwards, so a higher step has a smaller value: on a wide screen level 1
        /// starts at 270 and level 7 at 180.
        /// </summary>
        public float TopOf(int level) => FirstTop - Rise * (level - 1);
    }

    public VipPanelMgr(Node node)
        : base(node)
    {
        pauseBGInGame = true;
        _stairs = World.Screen.Upright ? Upright : Wide;
        var panel = PanelKit.Framed(node, "", 1200, 626, new Vector2(696, 880), false);
        PanelKit.TitleOf(panel).Says("vip_title");
        ecaDarkBg = new EasingColorAlpha(node.Child("dim")!) { bAutoWhite = false, colorTemp = Color.Clear, actType = GamePauseSystem.ActType.HighestLevel };
        esUiGroup = new EasingScale(panel) { actType = GamePauseSystem.ActType.HighestLevel };

        goVipGroup = new Node(panel, "benefits").Fill();
        // The order of these calls is the order of drawing. The watchers come before the steps
        // that partly hide them, the notes after the table they cover, and the close button last,
        // so that the notes' cover does not take its presses.
        Progress(goVipGroup.Box("progress", 0, 0, 760, 170).Stands(new Place(-120, 40, 760, 170, .86f), new Place(-36, 62, 760, 170, .84f)));
        Points(RowKit.Dark(goVipGroup, 0, 0, 190, 108).Stands(new Place(34, 180, 190, 108), new Place(32, 190, 190, 108)));
        Event(goVipGroup.Box("event", 0, 0, 372, 72).Stands(new Place(502, 62, 372, 72, .78f), new Place(236, 206, 372, 72, .72f)));
        Watchers(goVipGroup);
        Steps(goVipGroup);
        Table(goVipGroup);
        Notes(goVipGroup);
        PanelKit.Close(goVipGroup, Btn_Close);

        goVipLvUpGroup = new Node(panel, "level-up") { Active = false }.Fill();
        // Light and face are both centred on the panel: 22 + 578 = 600 is half of 1200, and
        // upright 22 + 326 = 348 is half of 696. The face stays 900 wide upright, so it reaches
        // 102 beyond the panel on each side.
        var light = goVipLvUpGroup.Box("light", 0, 0, 0, 0).Stands(new Place(22, 22, 1156, 582), new Place(22, 22, 652, 836));
        _ = new RectMask(light);
        var shine = light.Box("shine", 0, 0, 0, 0).Stands(new Place(578, 244, 0, 0), new Place(326, 358, 0, 0));
        EffectKit.WinLight(shine, 0, 0, 1100, 760, .8f);
        EffectKit.WinBeams(shine, 0, 0, 1400);
        LevelUpFace(goVipLvUpGroup.Box("face", 0, 0, 900, 500).Stands(new Place(150, 70, 900, 500), new Place(-102, 180, 900, 500)));
        btnLvUpClose = PanelKit.Close(goVipLvUpGroup, Btn_Close);
        btnLvUpClose.CarriesOn = true;
    }

    /// <summary>The badges of all levels, in the same place and of the same size.</summary>
    private static Image[] Badges(Node on, float x, float y, float width) =>
        [.. Enumerable.Range(1, VipKit.Count).Select(level => Badge(on, level, x, y, width))];

    /// <summary>The shields differ in colour only, so each bears its number.</summary>
    private static Image Badge(Node on, int level, float x, float y, float width)
    {
        var shield = on.Picture(VipKit.Picture((uint)level), x, y, width);
        // The number grows with the shield but stays legible on small ones: a width of 74 would
        // give 26.6 and gets 28, while 240 gives 86.4.
        float size = Math.Max(28, width * .36f);
        shield.Node.Text(Number(level, "0"), width * .84f, width * .76f, Looks.Name with { Size = size, Edge = size * .22f });
        return shield;
    }

    private void Progress(Node group)
    {
        const float Width = 420;
        var track = group.Bar("kit/progress-track", 246, 62, Width, 46).Node;
        var window = track.Bar("kit/progress-track", 0, 0, Width, 46).Node;
        _ = new ShapeMask(window);
        rtVipPointBar = window.Bar("kit/progress-fill", 0, 0, Width, 46).Node;
        // The fill is slid and not stretched. At v2PointBarMax it covers the track; at
        // v2PointBarStart it lies 420 further left, where the mask hides it. Half the progress is
        // therefore 210 to the left.
        v2PointBarMax = rtVipPointBar.Position;
        v2PointBarStart = v2PointBarMax - new Vector2(Width, 0);
        // Hung on the track and not on the masked window, so the text is neither clipped nor
        // covered by the fill.
        txtVipLevelPercent = track.TextInside("", Looks.Row with { Size = 27 }, 20, .47f);
        (_levelsInForce, m_LevelNowVipImage, m_LevelNextVipImage) = BesideTheBar(group, "levels-in-force");
        (_ownLevels, _ownLevelNow, _ownLevelNext) = BesideTheBar(group, "own-levels");
        txtVipNextLvNeedPoint = group.Text("", 679, 142, Looks.Amount with { Size = 26, Edge = 5 }, fit: 150);
        _aim = group.Text("", 456, 30, Looks.Row with { Size = 24 }, fit: 360);
    }

    /// <summary>
    /// Stacks the badges for the present level at the bar's left end and those for the next level
    /// at its right. Progress calls it twice with the same places, so the two groups cover each
    /// other if both are active.
    /// </summary>
    private static (Node Group, Image[] Now, Image[] Next) BesideTheBar(Node progress, string name)
    {
        var group = new Node(progress, name).Fill();
        return (group, Badges(group, 196, 46, 78), Badges(group, 640, 46, 78));
    }

    private void Points(Node row)
    {
        txtCurrentYearPointWord = row.Text("", 95, 28, Looks.Small, fit: 172).Says("vip_year");
        row.Picture("kit/star", 10, 52, 38);
        txtCurrentYearPoint = row.Text("", 52, 70, Looks.Amount with { Size = 29, Edge = 5 }, Align.Left, 82);
        ButtonKit.Round(row, "kit/info", 136, 48, 46, Btn_TopPointExp).Node.Name = "Btn_TopPointExp";
    }

    private void Event(Node group)
    {
        goVipUpGrade = group;
        imgBotGroupVipUpGrade = goVipUpGrade.Bar("kit/row-nineslice", 0, 0, 372, 72);
        goVipUpGrade.Text("", 18, 20, Looks.Small, Align.Left, 170).Says("vip_event");
        goVipUpGrade.Text("VIP", 18, 47, Looks.Amount with { Size = 29, Edge = 5 }, Align.Left);
        txtVipUpGradeLevel = goVipUpGrade.Text("", 72, 47, Looks.Amount with { Size = 29, Edge = 5 }, Align.Left);
        txtVipUpGradeCD = RowKit.Clock(goVipUpGrade, 196, 14, "");
    }

    /// <summary>Levels are hung below each other in a frame that lies on its side: so they stand beside each other.</summary>
    private static Node OnItsSide(Node on, float x, float y) => new Node(on.Box("levels", x, y, 0, 0), "side") { Angle = 90 };

    /// <summary>What a level shows stands straight again.</summary>
    private static Node Straight(Node level) => new(level, "straight") { Angle = -90 };

    /// <summary>Over the lower steps the owl looks out from behind them, over the upper ones hangs the house's emblem.</summary>
    private void Watchers(Node group)
    {
        // One parent for both pictures, so that ShowEvent can hide them with a single switch.
        _watchers = new Node(group, "watchers").Fill();
        _owl = _watchers.Owl(0, 0, 190);
        _owl.Node.Stands(new Place(948, 22, 190, 196), new Place(275, 192, 210, 216));
        imgHallOfFame = _watchers.Picture("kit/emblem", 0, 0);
        imgHallOfFame.Node.Stands(new Place(848, 66, 160, 118), new Place(300, 172, 160, 118));
    }

    private void Steps(Node group)
    {
        const float Top = 22;
        var window = group.Box("steps", _stairs.X, Top, _stairs.Width, _stairs.Foot + 4 - Top);
        _ = new RectMask(window);
        fBenefitsLvGroup1_4Pos = 0;
        // With seven levels the second page begins at level 4, three steps along: 696 on a wide
        // screen, 429 upright. Since the group lies on its side, raising its y by that much moves
        // the steps to the left.
        fBenefitsLvGroup4_7Pos = (VipKit.Count - StepsInSight) * _stairs.StepWidth;
        // The offset of -Top cancels the window's own, so heights from Stairs, which count from
        // the panel's corner, can be used unchanged inside the window.
        rtBenefitsLvGroup = new Node(OnItsSide(window, 0, -Top), "steps");
        _shields = new Image[VipKit.Count];
        m_VipTitleImage = new Image[VipKit.Count];
        for (int i = 0; i < VipKit.Count; i++)
        {
            // In the turned frame downwards means to the right: on a wide screen level 3 has y =
            // -464 and stands 464 to the right of level 1.
            var level = Straight(new Node(rtBenefitsLvGroup, "level") { Position = new Vector2(0, -i * _stairs.StepWidth) });
            float top = _stairs.TopOf(i + 1);
            float middle = _stairs.StepWidth / 2;
            // The height makes up for the differing tops, so every step ends at Foot. On a wide
            // screen level 1 starts at 260 and is 308 high, level 7 starts at 170 and is 398 high,
            // and both end at 568.
            level.Bar(FormattableString.Invariant($"vip/step-{i + 1}"), 0, top - 10, _stairs.StepWidth, _stairs.Foot - top + 10);
            _shields[i] = Badge(level, i + 1, middle - 37, top - 72, 74);
            var own = level.Box("own", middle - 48, top - 106, 96, 100);
            // Colourless itself, this image gives other code a hold on the larger badge and its
            // light, which hang on the same node.
            m_VipTitleImage[i] = new Image(own, World.Art.White) { Color = Color.Clear };

            // The steps are clipped at the page's ends, so the light stays within its own.
            EffectKit.WinShine(own, 48, 52, Math.Min(220, _stairs.StepWidth - 3));
            Badge(own, i + 1, 0, 0, 96);
        }

        // Darkens the second and fourth rows. The bands belong to the group and not to the
        // scrolled content, so they stand still and serve both sheets.
        for (int row = 1; row < RowsInSight; row += 2)
        {
            var shade = group.Box("shade", _stairs.X + 4, _stairs.RowsY + row * _stairs.RowHeight, _stairs.Width - 8, _stairs.RowHeight);
            _ = new Image(shade, World.Art.White) { Color = Color.Hex(0x1B0B2E, .2f) };
        }
    }

    private void Table(Node group)
    {
        bool isUpright = World.Screen.Upright;
        // The view is one sheet wide and its content two. It starts NamesWidth to the left of the
        // steps, so the names stand beside them and the values upon them.
        var area = ListKit.Area(group, _stairs.X - _stairs.NamesWidth, _stairs.RowsY, _stairs.Sheet, _stairs.Height, 2 * _stairs.Sheet, _stairs.Height);
        rtScrollView = area.Node;
        rtContent = area.Content;
        rtContent.Pivot = new Vector2(0, 1);
        rtContent.At(0, 0, 2 * _stairs.Sheet, _stairs.Height);
        _ = new TouchCall(rtScrollView, Btn_TouchDown);
        for (int i = 0; i < Columns; i++)
        {
            Benefit(rtContent.Box("name", SheetOf(i), RowOf(i) + 2, _stairs.NamesWidth - 6, _stairs.RowHeight - 4), i, !isUpright);
        }

        var rows = OnItsSide(rtContent, _stairs.NamesWidth, 0);
        for (int i = 0; i < VipKit.Count; i++)
        {
            // Only the place is noted here; the node itself is not moved. On a wide screen the
            // first four levels get 0, -232, -464 and -696, which fills one page, and the others
            // begin far outside it.
            listVipLv_YPos.Add(i < StepsInSight ? -i * _stairs.StepWidth : OutOfSight);
            listVipMultiRt.Add(new Node(rows, "level"));
            var values = Straight(listVipMultiRt[i]);
            // One label for each benefit in column order, so the value of a level is found at
            // Rows[level - 1][column].
            Rows[i].AddRange(Enumerable.Range(0, Columns).Select(column => Value(values, column)));
        }

        // Made after the values and so drawn over them, in the middle of the second sheet's steps:
        // 1126 + 198 + 464 = 1788 on a wide screen.
        RowKit.Dark(rtContent, _stairs.Sheet + _stairs.NamesWidth + _stairs.Width / 2 - 140, _stairs.Height / 2 - 32, 280, 64)
            .TextInside("", Looks.Row, 16, .48f).Says("vip_absent");
        // Both fields hold the same node, so what is done through either of them acts on the one
        // mark.
        rtPlayerCurrentVipLv = cvGroupPlayerCirrentVipLv = new Node(OnItsSide(group, _stairs.X, 0), "own");
        _mark = Straight(rtPlayerCurrentVipLv).Bar("treasure/field-light", 0, 0, 100, 100).Node;

        area.AddListener(_ => PosBarMove());
        var bar = group.Box("place", 0, 0, 860, 24).Stands(new Place(342, _stairs.Foot + 10, 860, 24, .6f), new Place(111, _stairs.Foot + 10, 860, 24, .55f));
        bar.Bar("kit/progress-track", 0, 0, 860, 24);
        rtCurrentPosBar = new Node(bar, "knob") { SizeDelta = new Vector2(fFrameWidth, 24) };
        _ = new Image(rtCurrentPosBar, World.Art["kit/progress-fill"]) { CutScale = 24 / World.Art["kit/progress-fill"].Height };

        btnTop = Arrow(group, "kit/arrow-left", nameof(Btn_Top), new Place(-34, 390, 66, 66), new Place(-6, 412, 56, 56), Btn_Top);
        btnBot = Arrow(group, "kit/arrow-right", nameof(Btn_Bot), new Place(1168, 390, 66, 66), new Place(646, 412, 56, 56), Btn_Bot);
    }

    /// <summary>The light round the step of the level in force.</summary>
    private void MarkStep(int level)
    {
        // The mark reaches 7 beyond the step on each side, 16 above its top and 8 below Foot. On a
        // wide screen level 3 has its top at 240, so the mark starts at 224 and is 352 high. The
        // level changes only top and height here; the place along the steps is that of the parent
        // node.
        float top = _stairs.TopOf(level);
        _mark.At(-7, top - 16, _stairs.StepWidth + 14, _stairs.Foot - top + 24);
    }

    /// <summary>
    /// The whole-number division comes first: column 7 gives 7 / 5 = 1 and so the second sheet,
    /// which starts at 1126 on a wide screen.
    /// </summary>
    private float SheetOf(int column) => column / RowsInSight * _stairs.Sheet;

    /// <summary>
    /// The remainder is the row within the sheet: column 7 leaves 2, the third row, 106 down on a
    /// wide screen.
    /// </summary>
    private float RowOf(int column) => column % RowsInSight * _stairs.RowHeight;

    /// <summary>A benefit's name, which explains it; where steps leave no room for words, its icon.</summary>
    private void Benefit(Node plate, int column, bool hasWords)
    {
        plate.Name = "Btn_BenefitsInfo_" + (VipBenefits)column;
        var (width, height) = (plate.SizeDelta.X, plate.SizeDelta.Y);
        // The click keeps this call's own column. Written in Table's loop it would share the
        // loop's counter, and each plate would ask for the number after the last.
        new Button(plate, new Image(plate, World.Art["kit/row-nineslice"]) { CutScale = .5f, Hit = true }).AddClick(() => Btn_BenefitsInfo(column));
        // Without words the icon takes most of the plate: upright, a plate of 64 by 63 leaves it
        // 48 by 45.
        _ = new FittedImage(plate.Box("icon", 8, 8, hasWords ? 38 : width - 16, height - 18), World.Art[Icons[column]]);
        if (hasWords)
        {
            plate.Text("", 54, height / 2 - 2, Looks.Small, Align.Left, width - 64).Says($"vip_benefit_{column}");
        }

        // A disabled image without size that marks where the arrow goes, at the middle of the
        // plate's upper edge. Exactly one must be added per benefit, in column order, because
        // Btn_BenefitsInfo looks it up by that number.
        listBenefitsInfoPanelArrow.Add(new Image(plate.Box("anchor", width / 2, -8, 0, 0), World.Art.White) { Enabled = false });
    }

    /// <summary>The explanations lie over the table and let the pointer through to their cover.</summary>
    private void Notes(Node group)
    {
        // Colourless but with Hit on, it catches presses once Btn_BenefitsInfo enables it. While
        // disabled it must not stand in the way of the table.
        imgBotInfoCover = new Image(new Node(group, AndroidReturnKeyManager.Beside).Fill(), World.Art.White) { Color = Color.Clear, Hit = true, Enabled = false };
        new Button(imgBotInfoCover.Node).AddClick(Btn_InfoCover);
        cgBotInfoPanel = new Node(group, "benefit") { Alpha = 0, Touchable = false }.Fill();
        txtBotInfo = TipKit.Bubble(cgBotInfoPanel, "", 0, 0, 640, 118, true);
        var tip = txtBotInfo.Node.Parent!;
        // The bubble can be held back near the panel's edge while the arrow stays at its benefit,
        // so the bubble's own tip gives way to the separate arrow made below.
        tip.Child("tip-point")!.Active = false;
        m_InfoPanelArrow = cgBotInfoPanel.Picture("kit/tip-point", 0, 0, 34);
        cgTopInfoGroup = new Node(group, "points") { Alpha = 0, Touchable = false }.Fill();
        var points = TipKit.Bubble(cgTopInfoGroup, "", 0, 0, 420, 118, true).Says("vip_points_about")
            .Node.Parent!.Stands(new Place(34, 292, 420, 118), new Place(32, 302, 420, 118));
        points.Child("tip-point")!.X -= 50;
    }

    private void LevelUpFace(Node face)
    {
        EffectKit.Confetti(face, 140, 0, 620, 480, 18);
        face.Text("", 450, 30, Looks.Amount with { Size = 44, Edge = 8 }, fit: 620).Says("vip_risen");
        face.Picture("kit/coin-pile", 150, 170, 250);
        face.Picture("kit/coin-pile", 500, 170, 250);
        // All badges lie on one spot, and so do the word plates below them, both centred on the
        // face at 330 + 120 = 450. The two arrays run in parallel, so the same index has to be
        // shown in both.
        imgLvUpGroup_VipSym = Badges(face, 330, 66, 240);
        imgLvUpGroup_VipWord = [.. Enumerable.Range(1, VipKit.Count).Select(level => Word(face, level))];
        btnCheckBenefits = ButtonKit.Long(face, Tone.Green, "", 270, 396, 360, 96, Btn_CheckBenefits, 38).Says("vip_check");
    }

    private static Image Word(Node face, int level)
    {
        var plate = face.Bar("kit/tag-red", 330, 310, 240, 70);
        plate.Node.TextInside(FormattableString.Invariant($"VIP {level}"), Looks.PanelTitle with { Size = 44 }, 12, .48f);
        return plate;
    }

    private Label Value(Node level, int column)
    {
        // Centred in its cell, at 116 and 26.5 for column 0 on a wide screen, and fitted to 24
        // less than the step's width so that long values keep clear of the next level.
        var value = level.Text(
            "", SheetOf(column) + _stairs.StepWidth / 2, RowOf(column) + _stairs.RowHeight / 2, Looks.Row with { Size = 27 }, fit: _stairs.StepWidth - 24);
        // Values of benefits that are not offered are still made, only faint, so the column index
        // holds for every level.
        value.Node.Alpha = IsOffered(column) ? 1 : Absent;
        return value;
    }

    /// <summary>The later benefits belong to features that this game does not have.</summary>
    private static bool IsOffered(int column) => (VipBenefits)column < VipBenefits.ScratchAndWin;

    private static Button Arrow(Node on, string picture, string name, Place wide, Place upright, Action click)
    {
        // Made at 0, 0 with the wide form's size; Stands below then gives it the place for the
        // form in use.
        var button = ButtonKit.Round(on, picture, 0, 0, wide.Width, click);
        button.Node.Name = name;
        button.Node.Stands(wide, upright);
        return button;
    }
}
