using System.Numerics;

namespace Kavora.Client;

public partial class VipPanelMgr
{
    private const int Columns = 10;
    private const float ColumnWidth = 190;
    private const float RowHeight = 66;
    private const float HeadHeight = 78;
    private const int RowsInSight = 4;
    private const float TableHeight = HeadHeight + RowsInSight * RowHeight;
    private const float LevelsWidth = 96;
    private const float Absent = .25f;
    private static readonly Vector2 TopLeft = new(0, 1);

    private static readonly string[] Icons = ["kit/coin-pile", "kit/album", "kit/star", "kit/ball-3", "kit/wheel"];

    public VipPanelMgr(Node node)
        : base(node)
    {
        pauseBGInGame = true;
        var panel = PanelKit.Framed(node, "", 1200, 626, new Vector2(696, 880), false);
        PanelKit.TitleOf(panel).Says("vip_title");
        ecaDarkBg = new EasingColorAlpha(node.Child("dim")!) { bAutoWhite = false, colorTemp = Color.Clear, actType = GamePauseSystem.ActType.HighestLevel };
        esUiGroup = new EasingScale(panel) { actType = GamePauseSystem.ActType.HighestLevel };

        goVipGroup = new Node(panel, "benefits").Fill();
        Progress(goVipGroup.Box("progress", 0, 0, 760, 170).Stands(new Place(28, 46, 760, 170), new Place(30, 88, 760, 170, .84f)));
        Year(goVipGroup.Box("year", 0, 0, 372, 170).Stands(new Place(796, 54, 372, 170), new Place(134, 246, 372, 170, 1.15f)));
        Table(goVipGroup.Box("table", 0, 0, 1128, TableHeight + 30));
        Notes(goVipGroup);
        PanelKit.Close(goVipGroup, Btn_Close);

        goVipLvUpGroup = new Node(panel, "level-up") { Active = false }.Fill();
        LevelUpFace(goVipLvUpGroup.Box("face", 0, 0, 900, 500).Stands(new Place(150, 70, 900, 500), new Place(-102, 180, 900, 500)));
        btnLvUpClose = PanelKit.Close(goVipLvUpGroup, Btn_Close);
        btnLvUpClose.CarriesOn = true;
    }

    /// <summary>The same place and size for one picture a level.</summary>
    private static Image[] Badges(Node on, float x, float y, float width) =>
        [.. Enumerable.Range(1, VipKit.Count).Select(level => Badge(on, level, x, y, width))];

    /// <summary>The shields differ in colour only, so each bears its number.</summary>
    private static Image Badge(Node on, int level, float x, float y, float width)
    {
        var shield = on.Picture(VipKit.Picture((uint)level), x, y, width);
        float size = Math.Max(28, width * .36f);
        shield.Node.Text(Number(level, "0"), width * .84f, width * .76f, Looks.Name with { Size = size, Edge = size * .22f });
        return shield;
    }

    private void Progress(Node group)
    {
        const float Width = 420;
        m_VipTitleImage = Badges(group, 0, 0, 150);
        var track = group.Bar("kit/progress-track", 246, 62, Width, 46).Node;
        var window = track.Bar("kit/progress-track", 0, 0, Width, 46).Node;
        _ = new ShapeMask(window);
        rtVipPointBar = window.Bar("kit/progress-fill", 0, 0, Width, 46).Node;
        v2PointBarMax = rtVipPointBar.Position;
        v2PointBarStart = v2PointBarMax - new Vector2(Width, 0);
        txtVipLevelPercent = track.TextInside("", Looks.Row with { Size = 27 }, 20, .47f);
        (_levelsInForce, m_LevelNowVipImage, m_LevelNextVipImage) = BesideTheBar(group, "levels-in-force");
        (_ownLevels, _ownLevelNow, _ownLevelNext) = BesideTheBar(group, "own-levels");
        txtVipNextLvNeedPoint = group.Text("", 679, 142, Looks.Amount with { Size = 26, Edge = 5 }, fit: 150);
        group.Text("", 456, 30, Looks.Row with { Size = 24 }, fit: 360).Says("vip_next");
    }

    private static (Node Group, Image[] Now, Image[] Next) BesideTheBar(Node progress, string name)
    {
        var group = new Node(progress, name).Fill();
        return (group, Badges(group, 196, 46, 78), Badges(group, 640, 46, 78));
    }

    private void Year(Node group)
    {
        var row = RowKit.Dark(group, 0, 0, 372, 72);
        row.Picture("kit/star", 10, 6, 56);
        txtCurrentYearPointWord = row.Text("", 76, 22, Looks.Small, Align.Left, 200).Says("vip_year");
        txtCurrentYearPoint = row.Text("", 76, 47, Looks.Amount with { Size = 29, Edge = 5 }, Align.Left, 210);
        ButtonKit.Round(row, "kit/info", 306, 9, 52, Btn_TopPointExp).Node.Name = "Btn_TopPointExp";
        goVipUpGrade = group.Box("event", 0, 78, 372, 72).Stands(new Place(0, 78, 372, 72), new Place(52, 476, 372, 72, .72f));
        imgBotGroupVipUpGrade = goVipUpGrade.Bar("kit/row-nineslice", 0, 0, 372, 72);
        goVipUpGrade.Text("", 18, 20, Looks.Small, Align.Left, 170).Says("vip_event");
        goVipUpGrade.Text("VIP", 18, 47, Looks.Amount with { Size = 29, Edge = 5 }, Align.Left);
        txtVipUpGradeLevel = goVipUpGrade.Text("", 72, 47, Looks.Amount with { Size = 29, Edge = 5 }, Align.Left);
        txtVipUpGradeCD = RowKit.Clock(goVipUpGrade, 196, 14, "", 44);
    }

    private void Table(Node table)
    {
        table.Stands(new Place(36, 226, 1128, TableHeight + 30), new Place(24, 356, 540, TableHeight + 30, 1.2f));
        var ground = table.Bar("kit/row-dark", 0, 0, 1128, TableHeight).Node;
        var marks = table.Box("marks", 0, HeadHeight, 1128, RowsInSight * RowHeight);
        rtPlayerCurrentVipLv = cvGroupPlayerCirrentVipLv = Hung(marks, 0, 1128, RowHeight - 2);
        _ = new Image(new Node(rtPlayerCurrentVipLv, "light").Fill(), World.Art["kit/row-nineslice"]) { CutScale = .7f };
        Levels(table.Box("levels", 0, HeadHeight, LevelsWidth, RowsInSight * RowHeight));

        var area = ListKit.Area(table, LevelsWidth, 0, 960, TableHeight, Columns * ColumnWidth, TableHeight);
        rtScrollView = area.Node;
        rtContent = area.Content;
        rtContent.Pivot = TopLeft;
        rtContent.At(0, 0, Columns * ColumnWidth, TableHeight);
        _ = new TouchCall(rtScrollView, Btn_TouchDown);
        for (int i = 0; i < Columns; i++)
        {
            Head(rtContent.Box("head", i * ColumnWidth, 0, ColumnWidth, HeadHeight), i);
        }

        var rows = rtContent.Box("rows", 0, HeadHeight, Columns * ColumnWidth, RowsInSight * RowHeight);
        for (int i = 0; i < VipKit.Count; i++)
        {
            listVipLv_YPos.Add(-i * RowHeight);
            listVipMultiRt.Add(Hung(rows, i * RowHeight, Columns * ColumnWidth, RowHeight));
            Rows[i].AddRange(Enumerable.Range(0, Columns).Select(column => Cell(listVipMultiRt[i], column)));
        }

        area.AddListener(_ => PosBarMove());
        var bar = table.Box("place", 0, 0, 860, 16);
        bar.Bar("kit/progress-track", 0, 0, 860, 16);
        rtCurrentPosBar = new Node(bar, "knob") { SizeDelta = new Vector2(fFrameWidth, 16) };
        _ = new Image(rtCurrentPosBar, World.Art["kit/slider-fill"]) { CutScale = 16 / World.Art["kit/slider-fill"].Height };

        btnTop = Arrow(table, "Btn_Top", 90, Btn_Top);
        btnBot = Arrow(table, "Btn_Bot", -90, Btn_Bot);
        imgHallOfFame = table.Picture("kit/emblem", 14, 8, 68);
        table.OnForm(upright =>
        {
            float width = upright ? 540 : 1128;
            ground.At(0, 0, width, TableHeight);
            marks.At(0, HeadHeight, width, RowsInSight * RowHeight);
            rtPlayerCurrentVipLv.SizeDelta = new Vector2(width, RowHeight - 2);
            rtScrollView.At(LevelsWidth, 0, width - LevelsWidth - 72, TableHeight);
            bar.Put(upright ? new Place(33, TableHeight + 12, 860, 16, .55f) : new Place(134, TableHeight + 8, 860, 16));
            btnTop.Node.At(width - 64, HeadHeight + 58, 56, 56);
            btnBot.Node.At(width - 64, HeadHeight + 150, 56, 56);
        });
    }

    private void Levels(Node window)
    {
        _ = new RectMask(window);
        fBenefitsLvGroup1_4Pos = 0;
        fBenefitsLvGroup4_7Pos = (VipKit.Count - RowsInSight) * RowHeight;
        rtBenefitsLvGroup = Hung(window, 0, LevelsWidth, VipKit.Count * RowHeight);
        for (int i = 0; i < VipKit.Count; i++)
        {
            Badge(rtBenefitsLvGroup, i + 1, 17, i * RowHeight + 3, 58);
        }
    }

    private void Head(Node cell, int column)
    {
        cell.Name = "Btn_BenefitsInfo_" + (VipBenefits)column;
        _ = new Image(cell, World.Art.White) { Color = Color.Clear, Hit = true };
        new Button(cell).AddClick(() => Btn_BenefitsInfo(column));
        cell.Text("", ColumnWidth / 2, 62, Looks.Small, fit: ColumnWidth - 10).Says($"vip_benefit_{column}");
        if (IsOffered(column))
        {
            _ = new FittedImage(cell.Box("icon", 70, 6, 50, 42), World.Art[Icons[column]]);
        }
        else
        {
            RowKit.Dark(cell, 20, 10, ColumnWidth - 40, 34).TextInside("", Looks.Small with { Size = 18 }, 10, .48f).Says("vip_absent");
        }

        listBenefitsInfoPanelArrow.Add(new Image(cell.Box("anchor", ColumnWidth / 2, HeadHeight + 4, 0, 0), World.Art.White) { Enabled = false });
    }

    /// <summary>The explanations lie over the table and let the pointer through to their cover.</summary>
    private void Notes(Node group)
    {
        imgBotInfoCover = new Image(new Node(group, AndroidReturnKeyManager.Beside).Fill(), World.Art.White) { Color = Color.Clear, Hit = true, Enabled = false };
        new Button(imgBotInfoCover.Node).AddClick(Btn_InfoCover);
        cgBotInfoPanel = new Node(group, "benefit") { Alpha = 0, Touchable = false }.Fill();
        txtBotInfo = TipKit.Bubble(cgBotInfoPanel, "", 0, 0, 640, 118, true);
        var tip = txtBotInfo.Node.Parent!;
        tip.Child("tip-point")!.Active = false;
        tip.Stands(new Place(280, 316, 640, 118), new Place(28, 466, 640, 118));
        m_InfoPanelArrow = cgBotInfoPanel.Picture("kit/tip-point", 0, 0, 34);
        m_InfoPanelArrow.Node.Angle = 180;
        cgTopInfoGroup = new Node(group, "points") { Alpha = 0, Touchable = false }.Fill();
        var points = TipKit.Bubble(cgTopInfoGroup, "", 0, 0, 420, 118, true).Says("vip_points_about")
            .Node.Parent!.Stands(new Place(738, 132, 420, 118), new Place(126, 338, 420, 118));
        points.Child("tip-point")!.X += 170;
    }

    private void LevelUpFace(Node face)
    {
        EffectKit.Rays(face, 450, 200, 620, .8f);
        EffectKit.Confetti(face, 140, 0, 620, 480, 18);
        face.Text("", 450, 30, Looks.Amount with { Size = 44, Edge = 8 }, fit: 620).Says("vip_risen");
        face.Picture("kit/coin-pile", 150, 170, 250);
        face.Picture("kit/coin-pile", 500, 170, 250);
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

    /// <summary>Hung at its top left corner, so that its place is a height below the parent's top.</summary>
    private static Node Hung(Node on, float y, float width, float height) =>
        new Node(on, "row") { Pivot = TopLeft }.At(0, y, width, height);

    private static Label Cell(Node row, int column)
    {
        var cell = row.Text("", (column + .5f) * ColumnWidth, RowHeight / 2, Looks.Row with { Size = 26 }, fit: ColumnWidth - 14);
        cell.Node.Alpha = IsOffered(column) ? 1 : Absent;
        return cell;
    }

    /// <summary>The later columns belong to features that this game does not have.</summary>
    private static bool IsOffered(int column) => (VipBenefits)column < VipBenefits.ScratchAndWin;

    private static Button Arrow(Node table, string name, float angle, Action click)
    {
        var button = ButtonKit.Round(table, "kit/arrow-left", 0, 0, 56, click);
        button.Node.Name = name;
        button.Node.Angle = -angle;
        return button;
    }
}
