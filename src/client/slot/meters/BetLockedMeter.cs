using System.Numerics;
using Kavora.Host;

namespace Kavora.Client;

/// <summary>A meter that fills from a certain bet on. Below it a hint tells so, and a press raises the bet.</summary>
public abstract class BetLockedMeter : ICollectBarBase
{
    private const float Way = 100;
    private const float HintTime = .3f;

    public bool bCoinHintIsShow;

    [Scene] public EasingCanvasGroupAlpha ecaHint = null!;

    /// <summary>Tells that the bet is too low.</summary>
    [Scene] public Image imgCoinHint = null!;

    /// <summary>The next point of the map, at the end of the meter.</summary>
    [Scene] public Image imgMapSymbol = null!;
    [Scene] public Button btnCoinIntro = null!;

    protected BetLockedMeter(MeterView view)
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
    }

    /// <summary>Where the coins go in.</summary>
    public Node Start { get; }

    /// <summary>A count is on its way to the meter or moves it.</summary>
    public virtual bool IsMoving => easingMove.Enabled;

    protected abstract RoundHub Hub { get; }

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
    public abstract void Follow(decimal bet, bool isFirst);

    protected abstract void Press();

    /// <summary>Shows or hides the hint as the bet asks; tells whether there was anything to do.</summary>
    protected bool FollowWithHint(decimal bet, bool isFirst)
    {
        bool isLocked = !Hub.Fills(bet);
        if (isLocked == bCoinHintIsShow && !isFirst)
        {
            return false;
        }

        FadeHint(isLocked, isFirst);
        return true;
    }

    protected void FadeHint(bool isSeen, bool isAtOnce = false)
    {
        bCoinHintIsShow = isSeen;
        if (isAtOnce)
        {
            ecaHint.Cancel();
            imgCoinHint.Node.Alpha = isSeen ? 1 : 0;
        }
        else
        {
            ecaHint.SetInformation(0, HintTime, imgCoinHint.Node.Alpha, isSeen ? 1 : 0, true, false);
        }
    }

    /// <summary>Chooses the lowest bet that fills the meter.</summary>
    protected void RaiseBet()
    {
        var bar = Hub.barBottomGame;
        if (Hub.ChooseBet(Hub.Fills) && Hub.gameJpManager.Exists())
        {
            Hub.gameJpManager.SetCurrentBet(bar.GetCurrentBet());
        }

        Follow(bar.GetCurrentBet(), false);
    }

    private void AddHint()
    {
        var hint = BarKit.Field(Node, 0, 0, 1, 1).Stands(new Place(360, 112, 560, 40), new Place(50, 517, 500, 40));
        hint.TextInside("", new TextLook(22, Face.Gold, 4), 20).Says("slot_meter_low");
        imgCoinHint = hint.Get<Image>()!;
        hint.Alpha = 0;
        ecaHint = new EasingCanvasGroupAlpha(hint) { canvasGroup = hint };
    }
}
