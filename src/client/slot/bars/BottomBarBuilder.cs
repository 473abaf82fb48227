/*
 * Assembles a BarBottomGame from outside: BottomBar has the kit draw the bar, puts the component
 * on it and lets one helper after another fill the bar's public fields and tie its handlers to the
 * buttons. From then on the bar shows and hides these nodes by its spin state. The automatic
 * choices hang on the screen, while the hints, the win effects and the timer hang on the bar. The
 * fields have to be filled before the bar's first frame, which already uses them.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Puts the logic of the bottom bar on what the kit has drawn.</summary>
public static class BottomBarBuilder
{
    private static readonly int[] AutoCounts = [10, 25, 50, 100, 500];

    /// <summary>
    /// The scale leaves 1, reaches 1.14 after .08 seconds and is back at 1 by .5, so that one beat
    /// joins the next without a jump.
    /// </summary>
    private static readonly ClipSet Beating = new(
        "win-light", new Clip("beat", .5f, true, new Track("", Moves.Scale, (0, 1), (.08f, 1.14f, Ease.Out), (.5f, 1))));

    public static BarBottomGame BottomBar(Node screen, SlotTheme theme)
    {
        var view = BottomBarKit.BottomBar(screen, theme);
        var bar = new BarBottomGame(view.Node);
        AddSpin(bar, view);
        AddAutoSpins(bar, screen);
        AddBets(bar, view);
        AddWin(bar, view);
        AddFreeGames(bar, view);
        bar.etWait = new EasingTimer(new Node(view.Node, "wait"));
        return bar;
    }

    private static void AddSpin(BarBottomGame bar, BottomBarView view)
    {
        bar.m_btnSpin = view.Spin;
        bar.btnSpinController = new UGUIBtnEventCtrller(view.Spin.Node);
        bar.imgSpin = view.SpinFace.Get<Image>()!;
        // The gray picture copies the one of imgSpin, so imgSpin has to be set first. The bar
        // enables and disables both together.
        bar.imgSpinGray = new Image(new Node(view.SpinFace, "gray"), bar.imgSpin.Picture);
        view.Spin.Face = bar.imgSpin;
        bar.HoldSign = view.HoldSign;
        view.Spin.AddClick(bar.Btn_Spin);
        view.Spin.OnPress += bar.Btn_SpinPress;
        bar.m_goStopBtn = view.StopFace;
        bar.m_goStopAutoBtn = view.AutoFace;
        bar.m_goAutoSpinTimes = view.AutoCount.Node;
        bar.m_txtAutoSpinTimes = view.AutoCount;
        foreach (var face in new[] { view.StopFace, view.AutoFace })
        {
            new RoundButton(face, face.Get<Image>()!).AddClick(bar.Btn_SpinStop);
        }
    }

    private static void AddAutoSpins(BarBottomGame bar, Node screen)
    {
        // The group, not the choices, is what the bar opens and closes, so it starts inactive and
        // takes cover and choices with it.
        var group = new Node(screen, "auto-spins").Fill();
        group.Active = false;
        Cover(group, bar.AutoSpinPanelDisappear).Name = AndroidReturnKeyManager.Beside;
        var choices = BottomBarKit.AutoChoices(group, [.. AutoCounts.Select(count => count.ToString(System.Globalization.CultureInfo.InvariantCulture))]);
        // Stays active inside the group; were it inactive, opening the group would show no
        // choices.
        choices.Node.Active = true;
        for (int i = 0; i < AutoCounts.Length; i++)
        {
            // A copy for each handler: a shared i would be 5 by the time of a click, past the last
            // count.
            int count = AutoCounts[i];
            choices.Choices[i].AddClick(() => bar.Btn_AutoSpinTimes(count));
        }

        bar.m_goAutoSpinBtnPanel = group;
    }

    private static void AddBets(BarBottomGame bar, BottomBarView view)
    {
        bar.m_txtTotalBetNormal = view.Bet;
        bar.m_goBetPanel = view.Bets;
        (bar.m_btnNegative, bar.btnNegativeController) = Bind(view.Less, bar.Btn_Negative);
        (bar.m_btnPositive, bar.btnPositiveController) = Bind(view.More, bar.Btn_Positive);
        view.MaxBet.Node.Name = "max-bet";
        (bar.m_btnMaxBet, bar.btnMaxBetController) = Bind(view.MaxBet, bar.Btn_MaxBet);
        var remind = Bubble(view.Node, "highest-bet", new Place(890, -2, 200, 34), new Place(474, 124, 224, 44), side: 1);
        bar.goMaxBetRemind = remind;
        bar.esMaxBetRemind = new EasingScale(remind);
        bar.txtMaxBetRemind = remind.TextInside("", Looks.Name with { Size = 24, Face = Face.Gold });
        var hint = Bubble(view.Node, "new-bets", new Place(209, -2, 200, 34), new Place(20, 101, 224, 40), side: -1);
        hint.TextInside("", Looks.Small).Says("slot_higher_bets");
        bar.betHintFadeController = new CanvasGroupFadeController(hint);
    }

    /// <summary>
    /// The number's anchors at 1/6 and 5/6 with no size added give it two thirds of its field: in a
    /// field 300 wide it runs from 50 to 250.
    /// </summary>
    private static void AddWin(BarBottomGame bar, BottomBarView view)
    {
        var number = view.Win.Node;
        bar.m_unaTotalWin = new NumberAnimation_UGUI(number);
        bar.font_TotalWin_Nor = view.Win.Look;
        bar.font_TotalWin_High = view.Win.Look with { Edge = view.Win.Look.Edge + 5 };
        bar.m_emWinNum = new EasingMove(number) { bUseAnchoredPosition3D = true };
        bar.m_esWinNum = new EasingScale(number);
        bar.m_v3WinNumPosOri = Vector3.Zero;

        // A large count fills the plate, whose name makes way; at rest it keeps the room for that.
        (number.AnchorMin, number.AnchorMax, number.SizeDelta) = (new(1 / 6f, number.AnchorMin.Y), new(5 / 6f, number.AnchorMax.Y), Vector2.Zero);
        bar.m_v3WinNumPosSmallWin = new Vector3(0, 12, 0);
        var field = number.Parent!;
        bar.WinName = field.Child(BarKit.NameOfValue);
        bar.m_goSmallWinParticleGroup = new Node(field, "coins").Fill();
        // Takes the number's index, so the light and the coins come just before the number and are
        // drawn behind it.
        bar.m_goSmallWinParticleGroup.SiblingIndex = number.SiblingIndex;
        var middle = new Node(bar.m_goSmallWinParticleGroup, "middle");
        var light = EffectKit.WinLight(middle, 0, 0, 660, 190);
        light.Node.Alpha = .85f;
        _ = new Animator(light.Node, Beating, "beat");
        bar.m_vecMaterialFade.Add(light);
        var coins = EffectKit.CoinFountain(middle, 0, 0, 10);
        bar.m_vecPtsSmallWin.Add(new ParticleSystemCtrl(coins.Node) { particleSys = coins });
        // Switched as one node with the cover in it, and lies over the win's field only. While it
        // is active, ShowStopped offers OnlySpin whatever its arguments are.
        bar.m_goMoneyRollImmediatelyBtn = new Node(field, "count-at-once").Fill();
        Cover(bar.m_goMoneyRollImmediatelyBtn, bar.Btn_MoneyRollImmediately);
    }

    private static void AddFreeGames(BarBottomGame bar, BottomBarView view)
    {
        bar.m_goFreeGamePanel = view.Free;
        bar.m_txtFreeGameWord = view.FreeTimes.Node.Parent!.Find<Label>()!;
        bar.m_txtFreeGameTimes = view.FreeTimes;
        bar.m_goFreeGameTotalBetPanel = view.FreeBet.Node.Parent!;
        bar.m_txtTotalBetFreeGame = view.FreeBet;
        _ = new RoomForCount(bar.m_goFreeGameTotalBetPanel, view.FreeTimes);
        RoomForWin.Add(view.Bets, view.Free, view.Win.Node.Parent!);
    }

    /// <summary>
    /// A button and its controller belong together, as the bar changes both whenever it switches
    /// one on or off; returning them as a pair keeps them on the same node.
    /// </summary>
    private static (Button Button, UGUIBtnEventCtrller Controller) Bind(Button button, Action click)
    {
        button.AddClick(click);
        return (button, new UGUIBtnEventCtrller(button.Node));
    }

    /// <summary>A bubble above what it tells of and still on the bar, so that it hides neither reels nor win.</summary>
    private static Node Bubble(Node bar, string name, Place wide, Place upright, int side)
    {
        var bubble = BarKit.Field(bar, 0, 0, 1, 1).Stands(wide, upright);
        bubble.Name = name;
        bubble.Aside = side;
        bubble.Active = false;
        return bubble;
    }

    /// <summary>An unseen button over the whole of an object.</summary>
    private static Node Cover(Node node, Action click)
    {
        // Clear but with Hit on, so that it takes presses without being seen.
        var cover = new Image(new Node(node, "cover").Fill(), node.World.Art.White) { Color = Color.Clear, Hit = true };
        new Button(cover.Node).AddClick(click);
        return cover.Node;
    }
}
