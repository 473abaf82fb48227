/*
 * Builds the whole screen once, in the constructor, and keeps the nodes that the round and the
 * purchase later change. The order of creation is the order of depth: machine and board first,
 * then the cover that darkens them, then the front layer, and last the question before closing.
 * The drawn ball and the lit field cross the cover by moving to another parent. Most places come
 * in pairs, for a wide screen of 1280 by 720 and an upright one of 720 by 1280.
 */
using System.Numerics;

namespace Kavora.Client;

public sealed partial class VivedadAzuvFreeCoin : BaseUI
{
    /// <summary>The globe stands left of the screen's middle.</summary>
    internal const float GlobeFromMiddle = 276;
    /// <summary>
    /// Both follow from the places below. Wide: 640 - (104 + 260) = 276. Upright: 150 + 260 × .88 =
    /// 378.8, which is 18.8 right of the middle at 360; divided by the scale of .88 that is about
    /// 21, negative for the right side. Moving the machine means working them out again.
    /// </summary>
    internal const float GlobeFromMiddleUpright = -21;

    /// <summary>
    /// The middle of the glass, which starts at 40 and is 440 wide: 40 + 220 = 260.
    /// </summary>
    private const float GlobeX = 260;
    private const float GlobeY = 220;

    /// <summary>The last line of the board.</summary>
    private const float PrizeY = 547;

    /// <summary>
    /// Used for the machine and again for the parent of the drawn ball; the two must agree.
    /// </summary>
    private static readonly Place Wide = new(104, 50, 520, 640);
    private static readonly Place Upright = new(150, 116, 520, 640, .88f);

    /// <summary>
    /// Resting points measured from the globe's middle, in rows of four, three and two that narrow
    /// downwards with the round glass. Neighbours are 84 apart and rows 73.
    /// </summary>
    private static readonly Vector2[] Heap = [new(-126, 26), new(-42, 26), new(42, 26), new(126, 26), new(-84, -47), new(0, -47), new(84, -47), new(-42, -120), new(42, -120)];

    /// <summary>
    /// Lifts the stick from ResultDepth below its place up to it, a little too far and back, and
    /// does not repeat.
    /// </summary>
    private static readonly ClipSet StickMotion = new(
        "ball-stick",
        new Clip("rise", .9f, false, new Track("", Moves.Y, (0, -VivedadAzuv_Ball.ResultDepth), (.9f, 0, Ease.OutBack))));

    private readonly BallBoard _board;
    private readonly Label _title;
    private readonly Label _kind;
    private readonly Label _prize;
    private readonly Label _vipShare;

    /// <summary>Holds what stands before the cover that darkens the game.</summary>
    private readonly Node _front;

    /// <summary>The light behind the drawn ball, while the panel with the sum is up.</summary>
    private readonly Node _feast;

    /// <summary>The drawn ball and its fan, which stand on the panel with the sum.</summary>
    private readonly Node _crown;
    private readonly Node _fan;

    /// <summary>The rule of the game, in the place where the offer has its price.</summary>
    private readonly Label _rule;

    public VivedadAzuvFreeCoin(Node node)
        : base(node)
    {
        node.Fill();
        // In these three lists index 0 is the dress of the free game and index 1 the premium one
        // that FreePremium puts on.
        listSpGlass = [World.Art["balls/glass"], World.Art["balls/glass-premium"]];
        listSpBar = [World.Art["balls/bar"], World.Art["balls/bar-premium"]];
        listSpIntroFrame = [World.Art["balls/board"], World.Art["balls/board-premium"]];
        // The pictures count from 1 and the kinds from 0, so kind 0 has kit/ball-1.
        listSpBall = [.. Enumerable.Range(1, VivedadAzuv_Ball.Coefficients.Length).Select(i => World.Art[FormattableString.Invariant($"kit/ball-{i}")])];
        listFontBall = [.. Enumerable.Range(0, VivedadAzuv_Ball.Coefficients.Length).Select(VivedadAzuv_Ball.LookOf)];

        var machine = new Node(node, "machine").Stands(Wide, Upright);
        imgJpBallGlass = machine.Picture("balls/glass", 40, 0, 440);
        // Made between the glass and the shine, so that the balls lie inside the globe.
        var heap = Middle(machine, "balls");
        // Kinds run backwards: the first point gets kind 8 and the last kind 0. Heap needs as many
        // points as there are coefficients, or some kind would lack its ball.
        vecJpBall_Nor = [.. Heap.Select((rest, kind) => new VivedadAzuv_Ball(heap, Heap.Length - 1 - kind, rest))];
        machine.Picture("balls/shine", 76, 36, 368);
        m_BallNumChangePS = Burst(heap, "kit/sparkle", 40);
        m_BallNumChangeWord = Burst(heap, "kit/star", 9);
        tfPushGroupParent = Middle(machine, "push");
        goPushStick = new Node(tfPushGroupParent, "stick") { SizeDelta = new Vector2(120, 210), Position = new Vector2(0, -136) };
        _ = new Image(goPushStick, World.Art["balls/stick"]);
        _ = new Animator(goPushStick, StickMotion, "rise");
        jpBall_Result = new VivedadAzuv_Ball(tfPushGroupParent, 0, new Vector2(0, -12)) { vivedadAzuvFreeCoin = this };

        canvasGroupBallBar = machine.Box("console", 0, 430, 520, 190);
        imgJpBallBar = canvasGroupBallBar.Picture("balls/bar", 0, 0, 520);
        btnPlay = Play(nameof(Btn_Play), Btn_Play);
        ecaPlay = new EasingCanvasGroupAlpha(btnPlay.Node) { canvasGroup = btnPlay.Node, actType = GamePauseSystem.ActType.HighestLevel };
        // Stands exactly where btnPlay does, so only one of the two may be active at a time.
        m_PlayingButton = Play(nameof(FreeBtn_Play), FreeBtn_Play);

        _board = new BallBoard(node);
        var board = _board.Node.Stands(new Place(633, 36, 452, 668), new Place(134, 664, 452, 668, .92f));
        // The frame and the top field belong to the board; they are kept here so that FreePremium
        // can change their dress.
        imgIntroFrame = _board.Frame;
        imgIntroTitle = _board.Top;
        localizedSpriteCurator = new LocalizedSpriteCurator(board);
        foreach (string title in (string[])["VivedadAzuv_Title_1", "VivedadAzuv_Title_2", "VivedadAzuv_Title_1_TW", "VivedadAzuv_Title_2_TW"])
        {
            localizedSpriteCurator.Add(title, World.Art["balls/top"]);
        }

        _title = board.Text("", 226, 33, Looks.Name with { Size = 32, Edge = 6 }, fit: 236).Says("free_coins_ball");
        _prize = board.Text("", 46, PrizeY, Looks.Small, Align.Left, 140).Says("balls_prize");
        txtCoinsNum = board.Text("", 406, PrizeY, Looks.Amount with { Size = 24, Edge = 5 }, Align.Right, 230);
        _vipShare = board.Text("", 406, PrizeY + 7, Looks.Small with { Size = 18 }, Align.Right, 360);
        // Hangs on the board and not on the intro group, so it stays readable while the balls
        // roll. It covers the place of the buy button, and ShowOffer switches between them.
        _rule = board.Paragraph("", 46, 466, 360, 54, Looks.Small with { Size = 21 }, Align.Middle).Says("balls_rule");
        _rule.AlignY = AlignY.Middle;

        // What invites goes when the balls roll; what they pay stays.
        goIntroGroup = new Node(board, "intro").Fill();
        _kind = goIntroGroup.Text("", 226, 79, Looks.Small, fit: 380).Says("balls_free");
        btnBuy = BuyButton = ButtonKit.Long(goIntroGroup, Tone.Green, "", 116, 462, 270, 62, Btn_Buy, 32);
        btnBuy.Node.Name = nameof(Btn_Buy);
        txtBuyPrice = ButtonKit.TextOf(btnBuy);
        btnBuyBenefit = ButtonKit.Round(goIntroGroup, "kit/info", 50, 465, 54, Btn_BuyBenefit);
        btnClose = ButtonKit.Round(goIntroGroup, "kit/close", 394, 14, 70, Btn_Close);
        btnClose.Node.Name = nameof(Btn_Close);

        m_MultiplierBar = new MultiplierBarUIManager(node);
        // Has to be made after the machine and the board to cover them, and before _front, which
        // must stay bright.
        imgCoverDark = new NightCover(node);
        _front = new Node(node, "front").Fill();
        _feast = new Node(_front, "feast").Fill();
        NoticeBoard.Shine(_feast.Box("light", 0, 0, 0, 0).Stands(new Place(210, 48, 860, 260), new Place(-40, 270, 800, 260)));
        _crown = new Node(_front, "crown").Fill();
        _fan = NoticeBoard.AddFan(_crown.Box("edge", 0, 0, 0, 0).Stands(new Place(640, 324, 0, 0), new Place(360, 540, 0, 0)), null, 410);
        _feast.Active = _fan.Active = false;
        // Stands at the same places and scale as the machine, so the ball does not jump when
        // ShowResultDark moves it here.
        tfResultParent = Middle(new Node(_crown, "machine").Stands(Wide, Upright), "result");

        // Made last, so the question also stands before the cover and the front layer.
        goCheckClose = new Node(node, "check").Fill();
        (txt_CheckCloseUpToCoin, BuyForCheckButton, btn_CheckClose_Close) =
            GroundKit.LastChance(goCheckClose, "kit/ball-machine", Btn_Buy_ForCheck, Btn_YouDontWantMiss_Close);
        BuyForCheckButton.Node.Name = nameof(Btn_Buy_ForCheck);
        txt_CheckCloseBuyPrice = ButtonKit.TextOf(BuyForCheckButton);
        btn_CheckClose_Close.Node.Name = nameof(Btn_YouDontWantMiss_Close);
    }

    /// <summary>
    /// A box without size at the globe's middle, so that positions of its children count from
    /// there.
    /// </summary>
    private static Node Middle(Node machine, string name) => machine.Box(name, GlobeX, GlobeY, 0, 0);

    private static Particles Burst(Node on, string picture, int count) => new(
        new Node(on, "burst"),
        new ParticleLook
        {
            Picture = picture,
            Burst = count,
            PerSecond = 10,
            Seconds = .4f,
            Life = .9f,
            Size = new Vector2(14, 40),
            Speed = new Vector2(90, 420),
            Blend = Blend.Add,
        },
        false);

    /// <summary>
    /// Both play buttons come from here with equal place and look; only the name and the action
    /// differ.
    /// </summary>
    private Button Play(string name, Action press)
    {
        var button = ButtonKit.Long(canvasGroupBallBar, Tone.Green, "", 130, 62, 260, 88, press, 40, true).Says("free_coins_play");
        button.Node.Name = name;
        return button;
    }
}
