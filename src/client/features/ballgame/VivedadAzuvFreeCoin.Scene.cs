using System.Numerics;

namespace Kavora.Client;

public sealed partial class VivedadAzuvFreeCoin : BaseUI
{
    /// <summary>The globe stands left of the screen's middle.</summary>
    internal const float GlobeFromMiddle = 210;

    private const float GlobeX = 260;
    private const float GlobeY = 220;

    private static readonly Place Wide = new(170, 50, 520, 640);
    private static readonly Place Upright = new(100, 120, 520, 640);

    private static readonly Vector2[] Heap = [new(-126, 26), new(-42, 26), new(42, 26), new(126, 26), new(-84, -47), new(0, -47), new(84, -47), new(-42, -120), new(42, -120)];

    private static readonly ClipSet StickMotion = new(
        "ball-stick",
        new Clip("rise", .9f, false, new Track("", Moves.Y, (0, -VivedadAzuv_Ball.ResultDepth), (.9f, 0, Ease.OutBack))));

    private readonly Label _title;
    private readonly Label _kind;
    private readonly Label _vipShare;

    /// <summary>Stands where the offer has its price.</summary>
    private readonly Label _rule;

    public VivedadAzuvFreeCoin(Node node)
        : base(node)
    {
        node.Fill();
        listSpGlass = [World.Art["kit/ball-glass"], World.Art["kit/ball-glass-premium"]];
        listSpBar = [World.Art["kit/ball-bar"], World.Art["kit/ball-bar-premium"]];
        listSpIntroFrame = [World.Art["kit/row-nineslice"], World.Art["kit/panel-nineslice"]];
        listSpBall = [.. Enumerable.Range(1, VivedadAzuv_Ball.Coefficients.Length).Select(i => World.Art[FormattableString.Invariant($"kit/ball-{i}")])];
        listFontBall = [.. Enumerable.Range(0, VivedadAzuv_Ball.Coefficients.Length).Select(VivedadAzuv_Ball.LookOf)];

        var machine = new Node(node, "machine").Stands(Wide, Upright);
        imgJpBallGlass = machine.Picture("kit/ball-glass", 40, 0, 440);
        var heap = Middle(machine, "balls");
        vecJpBall_Nor = [.. Heap.Select((rest, kind) => new VivedadAzuv_Ball(heap, Heap.Length - 1 - kind, rest))];
        machine.Picture("kit/ball-shine", 76, 36, 368);
        m_BallNumChangePS = Burst(heap, "kit/sparkle", 40);
        m_BallNumChangeWord = Burst(heap, "kit/star", 9);
        tfPushGroupParent = Middle(machine, "push");
        goPushStick = new Node(tfPushGroupParent, "stick") { SizeDelta = new Vector2(120, 210), Position = new Vector2(0, -136) };
        _ = new Image(goPushStick, World.Art["kit/ball-stick"]);
        _ = new Animator(goPushStick, StickMotion, "rise");
        jpBall_Result = new VivedadAzuv_Ball(tfPushGroupParent, 0, new Vector2(0, -12)) { vivedadAzuvFreeCoin = this };

        canvasGroupBallBar = machine.Box("console", 0, 430, 520, 190);
        imgJpBallBar = canvasGroupBallBar.Picture("kit/ball-bar", 0, 0, 520);
        btnPlay = Play(nameof(Btn_Play), Btn_Play);
        ecaPlay = new EasingCanvasGroupAlpha(btnPlay.Node) { canvasGroup = btnPlay.Node, actType = GamePauseSystem.ActType.HighestLevel };
        m_PlayingButton = Play(nameof(FreeBtn_Play), FreeBtn_Play);

        goIntroGroup = new Node(node, "intro").Stands(new Place(712, 140, 410, 500), new Place(171, 812, 410, 500, .92f));
        imgIntroFrame = goIntroGroup.Bar("kit/row-nineslice", 0, 0, 410, 500);
        imgIntroTitle = new FittedImage(goIntroGroup.Box("title", 145, -70, 120, 120), World.Art["kit/ball-machine"]);
        localizedSpriteCurator = new LocalizedSpriteCurator(goIntroGroup);
        foreach (string ending in (string[])["", "_TW"])
        {
            localizedSpriteCurator.Add("VivedadAzuv_Title_1" + ending, World.Art["kit/ball-machine-premium"]);
            localizedSpriteCurator.Add("VivedadAzuv_Title_2" + ending, World.Art["kit/ball-machine-premium"]);
        }

        _title = goIntroGroup.Text("", 205, 80, Looks.Name with { Size = 40, Edge = 7 }, fit: 340).Says("free_coins_ball");
        _kind = goIntroGroup.Text("", 205, 120, Looks.Small with { Size = 23 }, fit: 340).Says("balls_free");
        RowKit.Dark(goIntroGroup, 30, 146, 350, 226);
        _rule = goIntroGroup.Paragraph("", 40, 388, 330, 76, Looks.Row with { Size = 25 }, Align.Middle).Says("balls_rule");
        _rule.AlignY = AlignY.Middle;
        goIntroGroup.Text("", 205, 170, Looks.Name with { Size = 24 }, fit: 350).Says("balls_prize");
        txtCoinsNum = goIntroGroup.Text("", 205, 206, Looks.Amount with { Size = 40, Edge = 7 }, fit: 326);
        _vipShare = goIntroGroup.Text("", 205, 241, Looks.Small with { Size = 23 }, fit: 326);
        goIntroGroup.Text("", 205, 275, Looks.Name with { Size = 24 }, fit: 350).Says("balls_up_to");
        txtUpToMultiliper = goIntroGroup.Text("", 205, 325, Looks.BigReward with { Size = 76, Edge = 14 }, fit: 326);
        btnBuy = BuyButton = ButtonKit.Long(goIntroGroup, Tone.Green, "", 104, 382, 270, 84, Btn_Buy, 36);
        btnBuy.Node.Name = nameof(Btn_Buy);
        txtBuyPrice = ButtonKit.TextOf(btnBuy);
        btnBuyBenefit = ButtonKit.Round(goIntroGroup, "kit/info", 36, 394, 56, Btn_BuyBenefit);
        btnClose = ButtonKit.Round(goIntroGroup, "kit/close", 358, -24, 70, Btn_Close);
        btnClose.Node.Name = nameof(Btn_Close);

        m_MultiplierBar = new MultiplierBarUIManager(node);
        imgCoverDark = GroundKit.Cover(node);
        tfResultParent = Middle(new Node(node, "front").Stands(Wide, Upright), "result");

        goCheckClose = new Node(node, "check").Fill();
        var question = GroundKit.Panel(goCheckClose, "balls_miss_title", 700, 380);
        question.Text("", 350, 106, Looks.Name with { Size = 32 }, fit: 620).Says("balls_miss");
        txt_CheckCloseUpToCoin = question.Text("", 350, 178, Looks.BigReward with { Size = 58, Edge = 10 }, fit: 620);
        BuyForCheckButton = ButtonKit.Long(question, Tone.Green, "", 190, 250, 320, 92, Btn_Buy_ForCheck, 38);
        BuyForCheckButton.Node.Name = nameof(Btn_Buy_ForCheck);
        txt_CheckCloseBuyPrice = ButtonKit.TextOf(BuyForCheckButton);
        btn_CheckClose_Close = PanelKit.Close(question, Btn_YouDontWantMiss_Close);
        btn_CheckClose_Close.Node.Name = nameof(Btn_YouDontWantMiss_Close);
        etWait = new EasingTimer(new Node(node, "timer")) { actType = GamePauseSystem.ActType.HighestLevel };
    }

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

    private Button Play(string name, Action press)
    {
        var button = ButtonKit.Long(canvasGroupBallBar, Tone.Green, "", 130, 62, 260, 88, press, 40, true).Says("free_coins_play");
        button.Node.Name = name;
        return button;
    }
}
