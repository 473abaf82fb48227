using Sound = Kavora.Games.G016.G016_SoundSystem.Sound;

namespace Kavora.Games.G016;

/// <summary>The meter that landed coins fill.</summary>
public sealed class G016_CoinCollectBar(Node on, SlotStage stage, G016_GameManager hub)
    : ExplainedMeter(on, stage, hub, hub.gameData, StyleOf(hub.soundSys), "g016_meter")
{
    private const float CoinsRest = .3f;

    protected override float IntroStays => 4.6f;

    /// <summary>The coins lie still for a moment before they set out.</summary>
    public override IEnumerator<Wait>? BeforeWins() => base.BeforeWins() is { } gather ? AfterRest(gather) : null;

    /// <summary>A press does not close the explanation.</summary>
    protected override void Explain()
    {
        if (!bCoinIntroIsShow)
        {
            base.Explain();
        }
    }

    /// <summary>The lock of the meter is also heard when the machine opens, unless an interrupted round is taken up.</summary>
    protected override void ShowCoinHint(bool bImmediately)
    {
        base.ShowCoinHint(bImmediately);
        if (bImmediately && !Hub.bIsRecover)
        {
            hub.soundSys.Play(Sound.G016_SE_MeterOFF);
        }
    }

    private static IEnumerator<Wait> AfterRest(IEnumerator<Wait> gather)
    {
        yield return CoinsRest;
        yield return Wait.For(gather);
    }

    private static MeterStyle StyleOf(G016_SoundSystem sounds) => new(
        new LockStyle(sounds.Entry(Sound.G016_SE_MeterOFF), sounds.Entry(Sound.G016_SE_MeterON))
        {
            HeardAgainWithoutBet = true,
        },
        sounds.Entry(Sound.G016_SE_C1Collect),
        sounds.Entry(Sound.G016_SE_MeterFull))
    {
        Flight = sounds.Entry(Sound.G016_SE_C1Flying),
        GatherTime = .3f,
        Collects = "oban",
        ShinesAtEntry = true,
    };
}
