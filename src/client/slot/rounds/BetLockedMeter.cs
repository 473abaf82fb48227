using System.Numerics;
using Kavora.Host;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>
/// A meter that fills from a certain bet on: below it a hint tells so, and a press raises the bet; above it a press explains the meter.
/// </summary>
public abstract class BetLockedMeter : ICollectBarBase
{
    private const float Way = 100;
    private const float HintTime = .3f;
    private const float IntroStep = .2f;
    private const float IntroStays = 3;

    public bool bCoinHintIsShow;

    [Scene]
    public EasingCanvasGroupAlpha ecaHint = null!;

    /// <summary>Tells that the bet is too low.</summary>
    [Scene]
    public Image imgCoinHint = null!;

    public bool bCoinIntroIsShow;

    /// <summary>Explains the meter.</summary>
    [Scene]
    public Node rtCoinIntro = null!;

    [Scene]
    public EasingScale esCoinIntro = null!;

    /// <summary>The next point of the map, at the end of the meter.</summary>
    [Scene]
    public Image imgMapSymbol = null!;

    [Scene]
    public Button btnCoinIntro = null!;

    /// <summary>Lets the explanation stay for a while.</summary>
    public EasingFloat efTime = new() { bFinish = true };

    public Action? actCB;

    /// <param name="view">The meter as the kit has drawn it.</param>
    /// <param name="intro">Key of the text that explains it.</param>
    protected BetLockedMeter(MeterView view, string intro)
        : base(view.Node)
    {
        Start = view.Start;
        tfMoveObj = new Node(view.Node, "marker");
        easingMove = new EasingMove(tfMoveObj) { bUseAnchoredPosition3D = true };
        v3PosMax = new Vector3(Way, 0, 0);
        _ = new MeterMotion(view.Fill, this);
        imgMapSymbol = view.Goal;
        btnCoinIntro = new RoundButton(view.Goal.Node, view.Goal);
        btnCoinIntro.AddClick(() => Press());
        AddHint();
        AddIntro(intro);
    }

    /// <summary>Where the coins go in.</summary>
    public Node Start { get; }

    /// <summary>A count is on its way to the meter or moves it.</summary>
    public virtual bool IsMoving => easingMove.Enabled;

    protected abstract RoundHub Hub { get; }

    public virtual void ShowCoinHint()
    {
        ecaHint.SetInformation(0, HintTime, imgCoinHint.Node.Alpha, 1, true, false);
        bCoinHintIsShow = true;
    }

    public virtual void HideCoinHint()
    {
        ecaHint.SetInformation(0, HintTime, imgCoinHint.Node.Alpha, 0, true, false);
        bCoinHintIsShow = false;
    }

    public virtual void ShowCoinIntro()
    {
        esCoinIntro.Pop(IntroStep, new Vector2(1, 0), new Vector2(1, 1.2f), Vector2.One, () =>
        {
            actCB = HideCoinIntro;
            efTime.SetInformation(IntroStays, 0, 1, EaseType.Linear);
            Enabled = true;
        });
        bCoinIntroIsShow = true;
    }

    public virtual void HideCoinIntro()
    {
        actCB = null;
        esCoinIntro.Pop(IntroStep, Vector2.One, new Vector2(1, 1.2f), new Vector2(1, 0));
        bCoinIntroIsShow = false;
    }

    /// <summary>Queues a new count of the server. A meter that fell was full before; it is shown so first.</summary>
    public virtual void TakeCount(Gs.Progress progress)
    {
        int last = bUseQueueCurrent ? iCollectNum_Queue_Current : iCollectNum_Current;
        if (progress.Current == last)
        {
            return;
        }

        if (progress.Current < last)
        {
            SetCurrentQueue(progress.Max);
        }

        SetCurrentQueue(progress.Current);
    }

    /// <summary>Tells whether the meter fills with this bet.</summary>
    public void Follow(decimal bet, bool isFirst)
    {
        if (Hub.FeatureBets.Count == 0)
        {
            ShowCoinHint();
            HideCoinIntro();
        }
        else if (Hub.Fills(bet))
        {
            if (bCoinHintIsShow || isFirst)
            {
                HideCoinHint();
                ShowCoinIntro();
            }
        }
        else if (!bCoinHintIsShow)
        {
            ShowCoinHint();
            if (bCoinIntroIsShow)
            {
                HideCoinIntro();
            }
        }
    }

    /// <summary>Explains the meter; with a bet that is too low it raises the bet instead.</summary>
    protected virtual void Press()
    {
        if (Hub.FeatureBets.Count == 0)
        {
            return;
        }

        var bar = Hub.barBottomGame;
        if (Hub.Fills(bar.GetCurrentBet()))
        {
            if (bCoinIntroIsShow)
            {
                HideCoinIntro();
            }
            else
            {
                ShowCoinIntro();
            }

            return;
        }

        int bet = bar.m_vecBetRange.FindIndex(Hub.Fills);
        if (bet >= 0)
        {
            Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_BetButton_01 + bet);
            bar.SetTotalBet(bar.m_vecBetRange[bet]);
            if (Hub.gameJpManager.Exists())
            {
                Hub.gameJpManager.SetCurrentBet(bar.GetCurrentBet());
            }
        }

        Follow(bar.GetCurrentBet(), false);
        BetRaised();
    }

    protected virtual void BetRaised()
    {
    }

    protected override void OnFirstFrame() => Enabled = !efTime.bFinish;

    protected override void OnFrame()
    {
        if (!efTime.bFinish)
        {
            efTime.FloatUpdate();
            if (efTime.bFinish)
            {
                actCB?.Invoke();
            }
        }

        Enabled = !efTime.bFinish;
    }

    private void AddHint()
    {
        var hint = BarKit.Field(Node, 0, 0, 1, 1).Stands(new Place(360, 112, 560, 40), new Place(50, 517, 500, 40));
        hint.TextInside("", new TextLook(22, Face.Gold, 4), 20).Says("slot_meter_low");
        imgCoinHint = hint.Get<Image>()!;
        hint.Alpha = 0;
        ecaHint = new EasingCanvasGroupAlpha(hint) { canvasGroup = hint };
    }

    private void AddIntro(string text)
    {
        rtCoinIntro = BarKit.Field(Node, 0, 0, 1, 1).Stands(new Place(280, 108, 720, 48), new Place(40, 513, 520, 48));
        rtCoinIntro.TextInside("", new TextLook(24, Face.Gold, 4), 22).Says(text);
        rtCoinIntro.Scale = new Vector2(1, 0);
        esCoinIntro = new EasingScale(rtCoinIntro);
    }
}
