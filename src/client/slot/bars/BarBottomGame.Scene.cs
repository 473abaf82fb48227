/*
 * Turns the bar that the kit draws into a working one: Build makes the component on the drawn
 * node, and its helpers store the drawn nodes, labels and buttons in the fields that the rest of
 * the class switches, animates and reads. Presses flow back through the handlers tied on here,
 * such as Btn_Spin and Btn_SpinStop. All of it must be done before the bar's first frame, which
 * hides the reminder, the coins and the roll cover and sets the win to zero.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>The bar as every machine shows it.</summary>
public partial class BarBottomGame
{
    private const float CoverSize = 2600;

    private static readonly int[] AutoTimes = [100, 50, 25, 10];

    /// <summary>Builds the bar with everything on it and ties its buttons to its steps.</summary>
    public static BarBottomGame Build(Node screen, SlotTheme theme)
    {
        var view = BottomBarKit.BottomBar(screen, theme);
        var bar = new BarBottomGame(view.Node);
        bar.AddSpin(view);
        bar.AddAutoChoices(screen);
        bar.AddBets(view);
        bar.AddWin(screen, view);
        bar.m_goFreeGamePanel = view.Free;
        bar.m_txtFreeGameTimes = view.FreeTimes;
        bar.m_txtTotalBetFreeGame = view.FreeBet;
        bar.m_goFreeGameTotalBetPanel = view.FreeBet.Node.Parent!;
        // One timer serves both the pause before the next automatic spin and the change back to
        // WaitSpin. Spin cancels it, so that neither comes once a spin has begun.
        bar.etWait = new EasingTimer(new Node(view.Node, "wait"));
        return bar;
    }

    private static UGUIBtnEventCtrller ControllerOf(Button button) => new(button.Node);

    private void AddSpin(BottomBarView view)
    {
        m_btnSpin = view.Spin;
        m_btnSpin.AddClick(Btn_Spin);
        btnSpinController = ControllerOf(m_btnSpin);
        imgSpin = view.SpinFace.Get<Image>()!;
        var gray = new Node(m_btnSpin.Node, "gray").Fill();
        gray.SiblingIndex = 0;
        imgSpinGray = new Image(gray, World.Art["slot-kit/spin"]) { Color = Color.Hex(0x8A7FB0) };
        m_btnSpin.Face = imgSpin;
        // The press is watched apart from the click: going down clears bNeedRePressSpin, without
        // which Spin would go on refusing the click, and starts the hold that opens the automatic
        // choices.
        _ = new PressWatch(m_btnSpin.Node, Btn_SpinPress);
        m_goStopBtn = view.StopFace;
        new RoundButton(m_goStopBtn, m_goStopBtn.Get<Image>()).AddClick(Btn_SpinStop);
        m_goStopAutoBtn = view.AutoFace;
        new RoundButton(m_goStopAutoBtn, m_goStopAutoBtn.Get<Image>()).AddClick(Btn_SpinStop);
        m_txtAutoSpinTimes = view.AutoCount;
        m_goAutoSpinTimes = view.AutoCount.Node;
    }

    private void AddAutoChoices(Node screen)
    {
        var view = BottomBarKit.AutoChoices(screen, [.. AutoTimes.Select(times => times.ToString(CultureInfo.InvariantCulture))]);
        m_goAutoSpinBtnPanel = view.Node;
        m_rtAutoSpinDisableBtn = Cover(view.Node, AutoSpinPanelDisappear);
        // First among the children, so the choices come after it and lie above; otherwise it would
        // take their presses.
        m_rtAutoSpinDisableBtn.SiblingIndex = 0;
        for (int i = 0; i < AutoTimes.Length; i++)
        {
            // Each handler needs its own copy. All would share i, which is 4 after the loop and
            // past the end of the array.
            int times = AutoTimes[i];
            view.Choices[i].AddClick(() => Btn_AutoSpinTimes(times));
        }
    }

    private void AddBets(BottomBarView view)
    {
        m_goBetPanel = view.Bets;
        m_txtTotalBetNormal = view.Bet;
        m_btnPositive = view.More;
        m_btnPositive.AddClick(Btn_Positive);
        btnPositiveController = ControllerOf(m_btnPositive);
        m_btnNegative = view.Less;
        m_btnNegative.AddClick(Btn_Negative);
        btnNegativeController = ControllerOf(m_btnNegative);
        m_btnMaxBet = view.MaxBet;
        m_btnMaxBet.AddClick(Btn_MaxBet);
        btnMaxBetController = ControllerOf(m_btnMaxBet);
        txtMaxBetRemind = Hint(view.Node, "", 990, 26, 210, 58);
        goMaxBetRemind = txtMaxBetRemind.Node.Parent!;
        esMaxBetRemind = new EasingScale(goMaxBetRemind);
        var higher = Hint(view.Node, "Higher bets are open!", 330, 26, 300, 62).Node.Parent!;
        betHintFadeController = new CanvasGroupFadeController(higher);
    }

    /// <summary>A bubble that grows out of its point.</summary>
    private static Label Hint(Node bar, string text, float x, float y, float width, float height)
    {
        // Upright, x is held to 560 at most: the reminder moves from 990 to 560, while the other
        // hint stays at 330.
        var place = bar.Box("hint", x, y, 0, 0).Stands(new Place(x, y, 0, 0), new Place(Math.Min(x, 560), 140, 0, 0));
        var label = TipKit.Bubble(place, text, 0, 0, width, height);
        // Half the width across and 16 past the height: a bubble of 210 by 58 turns and grows
        // about (105, 74).
        label.Node.Parent!.TurnAbout(width / 2, height + 16);
        return label;
    }

    private void AddWin(Node screen, BottomBarView view)
    {
        var label = view.Win;
        m_unaTotalWin = new NumberAnimation_UGUI(label.Node);
        m_emWinNum = new EasingMove(label.Node) { bUseAnchoredPosition3D = true };
        m_esWinNum = new EasingScale(label.Node);
        m_v3WinNumPosOri = Vector3.Zero;
        m_v3WinNumPosSmallWin = new Vector3(0, 26, 0);
        font_TotalWin_Nor = label.Look;
        font_TotalWin_High = label.Look with { Edge = 7 };
        m_goSmallWinParticleGroup = new Node(label.Node.Parent!, "small-win");
        m_goSmallWinParticleGroup.SiblingIndex = 0;
        var coins = EffectKit.CoinFountain(m_goSmallWinParticleGroup, 0, 0, 10, false);
        m_vecPtsSmallWin = [new ParticleSystemCtrl(coins.Node) { particleSys = coins }];
        m_goMoneyRollImmediatelyBtn = Cover(screen, Btn_MoneyRollImmediately);
        // Takes the bar's own index, which puts the cover before the bar among the screen's
        // children: it catches presses beside the bar, while the bar's buttons stay in reach.
        m_goMoneyRollImmediatelyBtn.SiblingIndex = view.Node.SiblingIndex;
    }

    /// <summary>Something to press that covers the whole screen and is not seen.</summary>
    private static Node Cover(Node on, Action click)
    {
        var cover = new Node(on, "cover") { SizeDelta = new Vector2(CoverSize) };
        new Button(cover, new Image(cover, on.World.Art.White) { Color = Color.Clear }).AddClick(click);
        return cover;
    }
}
