using Sound = Kavora.Games.G001.G001_SoundSystem.Sound;

namespace Kavora.Games.G001;

/// <summary>The meter that landed pigs fill. Its explanation comes and goes with a sound, and it shines as long as it moves.</summary>
public sealed class G001_CoinCollectBar : ExplainedMeter
{
    [Scene] public EasingColorAlpha ecaCoinBarShine;
    [Scene] public EasingColorAlpha ecaFrameShine;

    private readonly AudioSourceCtrl _tip;

    public G001_CoinCollectBar(Node on, SlotStage stage, G001_GameManager hub)
        : base(on, stage, hub, hub.gameData, StyleOf(hub.soundSys), "g001_meter") =>
        (ecaCoinBarShine, ecaFrameShine, _tip) = (Shine(.5f), Shine(.3f), hub.soundSys.Entry(Sound.SE_Pelloran_MeterTip));

    /// <summary>A full meter stands as it is until the map has gone.</summary>
    public override IEnumerator<Wait> FillUp() => GameWait.Nothing();

    public override void ShowCoinIntro()
    {
        base.ShowCoinIntro();
        IntroSound();
    }

    public override void HideCoinIntro()
    {
        base.HideCoinIntro();
        IntroSound();
    }

    /// <summary>Where no bet opens the meter, its tip is heard whenever the bet is looked at.</summary>
    protected override void ShowCoinHint(bool bImmediately)
    {
        if (!bCoinIntroIsShow && Hub.Data.vecFeatureBet.Count == 0)
        {
            IntroSound();
        }

        base.ShowCoinHint(bImmediately);
    }

    protected override void ShowBarMoveEft()
    {
        base.ShowBarMoveEft();
        foreach (var shine in new[] { ecaCoinBarShine, ecaFrameShine })
        {
            shine.From(0).To(1, fObjMoveTime / 2).To(0, fObjMoveTime / 2);
        }
    }

    private static MeterStyle StyleOf(G001_SoundSystem sounds) =>
        new(new LockStyle { HeardAgainWithoutBet = true }, sounds.Entry(Sound.SE_Pelloran_AddToMeter), sounds.Entry(Sound.SE_Pelloran_MeterFull))
        {
            Flight = sounds.Entry(Sound.SE_Pelloran_ScatterCollect),
            GatherTime = .3f,
            ShinesAtEntry = true,
        };

    private EasingColorAlpha Shine(float height)
    {
        var light = new Node(Fill, "shine") { AnchorMin = new(0, .5f - height / 2), AnchorMax = new(1, .5f + height / 2) };
        _ = new Image(light, World.Art.White) { Color = Color.Clear, Blend = Blend.Add };
        return new EasingColorAlpha(light);
    }

    private void IntroSound()
    {
        if (!Hub.bIsRecover)
        {
            _tip.Play();
        }
    }
}
