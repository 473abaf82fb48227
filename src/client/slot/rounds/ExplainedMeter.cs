/*
 * Adds an explaining bubble to a meter that fills only from a certain bet on. Follow swaps between
 * the low-bet hint and the bubble as the bet changes, while Press toggles the bubble or raises the
 * bet. Once open, the bubble is closed by a timer that OnFrame drives, and the component is
 * enabled only while that timer runs.
 */
using System.Numerics;
using Kavora.Host;

namespace Kavora.Client;

/// <summary>A meter that is explained by a bubble as soon as the bet fills it, and whenever it is pressed then.</summary>
public abstract class ExplainedMeter : BetLockedMeter
{
    private const float IntroStep = .2f;
    private const float IntroStays = 3;

    public bool bCoinIntroIsShow;

    [Scene]
    public EasingScale esCoinIntro = null!;

    /// <summary>Lets the explanation stay for a while.</summary>
    public EasingFloat efTime = new() { bFinish = true };

    public Action? actCB;

    protected ExplainedMeter(MeterView view, string hint, string intro)
        : base(view, hint) => AddIntro(intro);

    public virtual void ShowCoinHint() => FadeHint(true);

    public virtual void HideCoinHint() => FadeHint(false);

    public virtual void ShowCoinIntro()
    {
        // The timer starts when the bubble has fully opened, so the opening does not use up its
        // three seconds.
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
        // The timer may still be running when a press closes the bubble; without this it would
        // close it a second time.
        actCB = null;
        esCoinIntro.Pop(IntroStep, Vector2.One, new Vector2(1, 1.2f), new Vector2(1, 0));
        bCoinIntroIsShow = false;
    }

    public override void Follow(decimal bet, bool isFirst)
    {
        if (Hub.FeatureBets.Count == 0)
        {
            ShowCoinHint();
            HideCoinIntro();
        }
        else if (Hub.Fills(bet))
        {
            // Acts on the change only: the first bet that fills the meter swaps hint for bubble,
            // and a further raise finds no hint and leaves things alone.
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
    protected override void Press()
    {
        if (Hub.FeatureBets.Count == 0)
        {
            return;
        }

        if (!Hub.Fills(Hub.barBottomGame.GetCurrentBet()))
        {
            RaiseBet();
            BetRaised();
        }
        else if (bCoinIntroIsShow)
        {
            HideCoinIntro();
        }
        else
        {
            ShowCoinIntro();
        }
    }

    /// <summary>
    /// Runs after a press has asked for a higher bet, for what a meter wants to add.
    /// </summary>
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

        // Read after the callback, so that a callback which starts the timer again keeps the
        // frames coming.
        Enabled = !efTime.bFinish;
    }

    private void AddIntro(string text)
    {
        var place = Node.Box("intro", 0, 0, 0, 0).Stands(new Place(1000, 140, 0, 0), new Place(480, 560, 0, 0));
        var bubble = TipKit.Bubble(place, text, 0, 0, 380, 118, true).Node.Parent!;
        bubble.TurnAbout(190, 0);
        // Flat, and so unseen, until ShowCoinIntro stretches it. The turning point at 190 is half
        // the width of 380, which keeps the bubble centred.
        bubble.Scale = new Vector2(1, 0);
        esCoinIntro = new EasingScale(bubble);
    }
}
