using System.Numerics;

namespace Kavora.Client;

/// <summary>A meter that is explained by a bubble as soon as the bet fills it, and whenever it is pressed then.</summary>
public class ExplainedMeter : RoadMeter
{
    private const float IntroStep = .2f;

    public bool bCoinIntroIsShow;

    [Scene] public Node rtCoinIntro;
    [Scene] public EasingScale esCoinIntro;

    private StepTask? _closing;

    /// <param name="intro">Key of the text that explains it.</param>
    public ExplainedMeter(Node on, SlotStage stage, FeatureHub hub, IRoad road, MeterStyle style, string intro)
        : base(on, stage, hub, road, style)
    {
        var upright = new Place(40, StageKit.UprightTop(stage.Rows) - 30, 520, 44);

        // Its scale opens and closes it, also while the window changes.
        rtCoinIntro = BarKit.Field(new Node(Node, "intro").Stands(new Place(280, 110, 720, 44), upright), 0, 0, 1, 1).Fill();
        rtCoinIntro.TextInside("", new TextLook(24, Face.Gold, 4), 22).Says(intro);
        rtCoinIntro.Scale = new Vector2(1, 0);
        esCoinIntro = new EasingScale(rtCoinIntro);
    }

    /// <summary>Seconds for which the explanation stands.</summary>
    protected virtual float IntroStays => 3;

    public virtual void ShowCoinIntro()
    {
        bCoinIntroIsShow = true;
        esCoinIntro.From(new Vector2(1, 0)).To(new(1, 1.2f), IntroStep).To(Vector2.One, IntroStep);
        _closing = Delay(2 * IntroStep + IntroStays, HideCoinIntro);
    }

    public virtual void HideCoinIntro()
    {
        bCoinIntroIsShow = false;
        esCoinIntro.From(Vector2.One).To(new(1, 1.2f), IntroStep).To(new(1, 0), IntroStep);
        _closing?.Stop();
    }

    /// <summary>Shows the explanation or puts it away. Does nothing while it comes or goes.</summary>
    protected override void Explain()
    {
        if (esCoinIntro.Enabled)
        {
            return;
        }

        if (bCoinIntroIsShow)
        {
            HideCoinIntro();
        }
        else
        {
            ShowCoinIntro();
        }
    }

    protected override void ShowCoinHint(bool bImmediately)
    {
        base.ShowCoinHint(bImmediately);
        if (bCoinIntroIsShow)
        {
            HideCoinIntro();
        }
    }

    protected override void HideCoinHint(bool bImmediately)
    {
        base.HideCoinHint(bImmediately);
        ShowCoinIntro();
    }

    /// <summary>Closes the explanation at once: what takes the meter's place also ends the time after which it would go.</summary>
    protected override void OnDisabled()
    {
        esCoinIntro.Cancel();
        rtCoinIntro.Scale = new Vector2(1, 0);
        bCoinIntroIsShow = false;
    }
}
