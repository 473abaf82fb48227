/*
 * Builds the boards and fills the scene fields that the Show and Btn methods use, so AddBoards
 * must have run before a board is shown. It adds the curtain, the free game boards, the map's
 * boards, the jackpot and the lightning, in that order. Free games and map features each get a
 * group of two nested nodes, the outer one for popping in and out and the inner one for the moving
 * figure. The layout helpers here also keep the boosters and the win number in place when the
 * screen's form changes.
 */
using System.Numerics;

namespace Kavora.Games.G001;

public sealed partial class G001_PanelManager
{
    /// <summary>
    /// Distance between the centres of two boosters; each picture is 80 wide, which leaves a gap of
    /// 8.
    /// </summary>
    private const float Slot = 88;

    public G001_PanelManager(Node node)
        : base(node)
    {
    }

    /// <summary>The boards stand over the wheel, the first curtain below it.</summary>
    internal void AddBoards(Node screen, SlotTheme theme)
    {
        var boards = new Node(screen, "boards").Fill();
        (imgWinDarkBG, ecaWinDarkBG) = FeatureKit.Curtain(boards, "win-dark");
        AddFreeBoards(boards, theme);
        AddMapBoards(boards, theme);
        AddJackpot(boards);
        spaniFlashTrans = OneShotKit.Lightning(boards);
    }

    /// <summary>
    /// The figure swings 5 degrees to either side and shifts by 12 at each end of the swing. Angle
    /// and place end where they began, so the loop has no jump.
    /// </summary>
    private static readonly ClipSet Motions = new(
        "boards",
        new Clip("start", 1.2f, true, new Track("figure", Moves.Angle, (0, 0), (.3f, 5), (.6f, 0), (.9f, -5), (1.2f, 0)), new Track("figure", Moves.Y, (0, 0), (.3f, 12), (.6f, 0), (.9f, 12), (1.2f, 0))));

    private static Clip Motion => Motions.Clips.First();

    /// <summary>
    /// The scale acts on the outer node and the animator on the inner one, so popping and swinging
    /// never write to the same node.
    /// </summary>
    private static (Node Group, EasingScale Scale, AnimatorCtrl Animator) Group(Node on, string name)
    {
        var group = new Node(on, name).Fill();
        var moving = new Node(group, "moving").Fill();
        return (group, new EasingScale(group), new AnimatorCtrl(moving) { animator = new Animator(moving, Motions) });
    }

    private void AddFreeBoards(Node on, SlotTheme theme)
    {
        (rtFreeGameGroup, esFreeGameGroup, aniCtrl_FreePanel) = Group(on, "free");
        // Clips are chosen by position, so the one motion is listed once for each of the three
        // boards.
        listAniClip_FreePanel = [Motion, Motion, Motion];
        var group = aniCtrl_FreePanel.Node;
        var start = FeatureKit.Board(group, theme, "pig", hasButton: true).Says("slot_free_games", "slot_free_won", "slot_start");
        (goFreeGameStart, txtFreeStartTimes, btnFreeStart) = (start.Node, start.Number, start.Go!);
        // The caption is moved to 356 to leave room for the pay per pig, 48 below it.
        start.Caption.MoveTo(420, 356);
        txtFreeGameEachWin = EachPig(start.Node, 420, 404);
        var extra = FeatureKit.Board(group, theme, "pig", hasButton: false).Says("slot_more_free_games", "slot_free_more");
        (goExtraFree, txtExtraTimes) = (extra.Node, extra.Number);
        var collect = FeatureKit.Board(group, theme, "pig-broken", hasButton: true).Says("slot_total_win", "slot_in_free_games", "collect");
        (goFreeGameCollect, numAniFreeWin, btnFreeCollect) = (collect.Node, new NumberAnimation_UGUI(collect.Number.Node), collect.Go!);
    }

    private void AddMapBoards(Node on, SlotTheme theme)
    {
        (rtPanelGroup, esPanelGroup, aniCtrl_MapFeature) = Group(on, "map-feature");
        // One entry for each position from WheelStart to SuperFreeCollect; with fewer,
        // ShowMapGroup would reach past the end.
        listAniClip_MapFeature = [Motion, Motion, Motion, Motion, Motion];
        var group = aniCtrl_MapFeature.Node;
        var wheel = FeatureKit.Board(group, theme, "pig", hasButton: true).Says("g001_wheel", "g001_wheel_text", "slot_start");
        (tfWheelBonusStart, btnWheelBonusStart) = (wheel.Node, wheel.Go!);
        wheel.Caption.FitWidth = 560;
        wheel.Node.Picture(theme.Own("treasury-closed"), 335, 150, 180);

        // The caption stays empty, as the booster picture takes the room below the number.
        var prize = FeatureKit.Board(group, theme, "pig", hasButton: true).Says("slot_you_win", "", "collect");
        (tfWheelBonusCollect, btnWheelBonusCollect) = (prize.Node, prize.Go!);
        // 200 wide from 320, so its middle is at 420, the line on which number and caption are
        // centred.
        tfWheelBonusBoosterGroup = prize.Node.Box("booster", 320, 296, 200, 136);
        imgWheelBonusBooster = new FittedImage(tfWheelBonusBoosterGroup.Box("picture", 0, 0, 200, 136), G001_SpriteStore.Booster(theme, 0));

        var free = FeatureKit.Board(group, theme, "pig", hasButton: true).Says("g001_super_free", "slot_free_won", "slot_start");
        (tfSuperFreeStart, txtSuperFreeTimes, btnSuperFreeStart) = (free.Node, free.Number, free.Go!);
        free.Number.MoveTo(420, 196);
        free.Caption.MoveTo(420, 274);
        txtSuperFreeEachWinCoins = EachPig(free.Node, 420, 316);

        var end = FeatureKit.Board(group, theme, "pig-broken", hasButton: true).Says("slot_total_win", "", "collect");
        (tfSuperFreeCollect, btnSuperFreeCollect) = (end.Node, end.Go!);
        // These two buttons are wired to their presses here; those of the wheel are only kept in
        // their fields.
        btnSuperFreeStart.AddClick(Btn_SuperFreeStart);
        btnSuperFreeCollect.AddClick(Btn_SuperFreeCollect);
        AddBoosterRow(group, theme);
        AddYouWin(group);
    }

    private void AddBoosterRow(Node group, SlotTheme theme)
    {
        // The form scales this outer node while Put moves the inner one, so neither undoes the
        // other. The node is looked up by name because the local variable cannot be used inside
        // its own initializer; both names must match.
        var place = new Node(group, "booster-place").OnForm(upright => Scaled(group.Child("booster-place")!, upright));
        tfBoostersGroup = new Node(place, "boosters");
        // Start and total show the row at the same place, so both positions get one value.
        v3SuperFreeBoosterPos_Start = v3SuperFreeBoosterPos_Collect = new Vector3(0, -90, 0);
        for (int i = 0; i < 5; i++)
        {
            // The pictures are made in booster order, so that entry i matches entry i of the flags
            // given to SetSuperFreeBoosters.
            var booster = new Node(tfBoostersGroup, "booster") { SizeDelta = new Vector2(Slot - 8) };
            vecImgBooster.Add(new FittedImage(booster, G001_SpriteStore.Booster(theme, i)));
        }
    }

    private void AddYouWin(Node group)
    {
        // Nested like the booster row: the form scales the outer node, and Put switches the inner
        // one between the two places set below, 52 apart.
        var place = new Node(group, "win-place").OnForm(upright => Scaled(group.Child("win-place")!, upright));
        tfYouWinGroup = new Node(place, "you-win");
        v3YouWinPosOri = new Vector3(0, 62, 0);
        v3YouWinPosLow = new Vector3(0, 10, 0);
        var number = new Label(new Node(tfYouWinGroup, "number") { SizeDelta = new Vector2(620, 130) }, Looks.BigReward with { Size = 104, Edge = 19 }) { FitWidth = -1 };
        numAniYouWin = new NumberAnimation_UGUI(number.Node);
    }

    /// <summary>In the middle of the boards and as large as they are in this form.</summary>
    private static void Scaled(Node place, bool upright)
    {
        // Upright, a width of 840 has to fit 720, a scale of about .857. The f matters: whole
        // numbers would divide to 0.
        place.Scale = new Vector2(upright ? 720 / 840f : 1);
        place.Position = new Vector2(0, upright ? 63 : 0);
    }

    /// <summary>
    /// Centres the first count pictures round 0. For 4 they stand at -132, -44, 44 and 132; for 3
    /// at -88, 0 and 88. A count of 0 moves nothing, and one above the number of pictures would
    /// fail.
    /// </summary>
    private void SpreadBoosters(int count)
    {
        for (int i = 0; i < count; i++)
        {
            vecImgBooster[i].Node.Position = new Vector2((i - (count - 1) / 2f) * Slot, 0);
        }
    }

    /// <summary>
    /// The words end 8 before x and the amount starts 8 after it, so the pair stays together
    /// whatever the length of the amount. The label returned is the amount, for the caller to fill.
    /// </summary>
    private static Label EachPig(Node board, float x, float y)
    {
        board.Text("", x - 8, y, Looks.Small with { Size = 24 }, Align.Right, 200).Says("g001_each_pig");
        return board.Text("", x + 8, y, new TextLook(32, Face.Gold, 5), Align.Left, 220);
    }

    private void AddJackpot(Node on)
    {
        // The box has no size, so its contents are placed round one point, and moving or scaling
        // that point for the upright form takes them all along.
        var place = on.Box("jackpot", 0, 0, 0, 0).Stands(new Place(640, 330, 0, 0), new Place(360, 640, 0, 0, .82f));
        objFlashJpFire = place.Box("fire", 0, 0, 0, 0);
        EffectKit.Rays(objFlashJpFire, 0, 0, 1400, .9f);
        EffectKit.Rays(objFlashJpFire, 0, 0, 1000, .6f, true);
        EffectKit.CoinFountain(objFlashJpFire, 0, 220, 40);
        var group = rtFlashJpWinSymGroup = new Node(place, "win");
        esFlashJpWinSymGroup = new EasingScale(group);
        // 260 wide from -130, so the group pops in round the middle of the picture.
        imgFlashJpWinSym = group.Picture("slot-kit/token-mini", -130, -250, 260);
        txtFlashJpWinSym = group.Text("", 0, -62, new TextLook(50, Edge: 9), fit: 190);
        group.Text("", 0, 34, new TextLook(74, Face.Gold, 14), fit: 600).Says("slot_jackpot");
        var number = group.Text("", 0, 130, Looks.BigReward, fit: 900);
        numAniFlashJpWin = new NumberAnimation_UGUI(number.Node);
        // This acts on the picture alone; the name and the amount have no part in it.
        ecaFlashJpSym = new EasingColorAlpha(imgFlashJpWinSym.Node);
        // The button lies round this empty node, from -160 to 160 across, so it grows out of its
        // own middle.
        rtFlashJpCollectBtn = place.Box("collect", 0, 250, 0, 0);
        esFlashJpCollectBtn = new EasingScale(rtFlashJpCollectBtn);
        btnFlashJpCollect = ButtonKit.Long(rtFlashJpCollectBtn, Tone.Green, "", -160, -50, 320, 106, Btn_FastJackpotCollect, 46, true).Says("collect");
    }
}
