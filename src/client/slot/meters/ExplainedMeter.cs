using System.Numerics;
using Kavora.Host;

namespace Kavora.Client;

/// <summary>A meter that is explained by a bubble as soon as the bet fills it, and whenever it is pressed then.</summary>
public abstract class ExplainedMeter : BetLockedMeter
{
    private const float IntroStep = .2f;
    private const float IntroStays = 3;

    public bool bCoinIntroIsShow;

    /// <summary>Explains the meter.</summary>
    [Scene] public Node rtCoinIntro = null!;
    [Scene] public EasingScale esCoinIntro = null!;

    /// <summary>Lets the explanation stay for a while.</summary>
    public EasingFloat efTime = new() { bFinish = true };

    public Action? actCB;

    /// <param name="view">The meter as the kit has drawn it.</param>
    /// <param name="intro">Key of the text that explains it.</param>
    protected ExplainedMeter(MeterView view, string intro)
        : base(view) => AddIntro(intro);

    public virtual void ShowCoinHint() => FadeHint(true);

    public virtual void HideCoinHint() => FadeHint(false);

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

    public override void Follow(decimal bet, bool isFirst)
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

    private void AddIntro(string text)
    {
        rtCoinIntro = BarKit.Field(Node, 0, 0, 1, 1).Stands(new Place(280, 108, 720, 48), new Place(40, 513, 520, 48));
        rtCoinIntro.TextInside("", new TextLook(24, Face.Gold, 4), 22).Says(text);
        rtCoinIntro.Scale = new Vector2(1, 0);
        esCoinIntro = new EasingScale(rtCoinIntro);
    }
}
