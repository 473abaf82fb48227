using Sound = Kavora.Games.G016.G016_SoundSystem.Sound;

namespace Kavora.Games.G016;

/// <summary>The meter that landed coins fill.</summary>
public sealed class G016_CoinCollectBar(Node on, SlotStage stage, G016_GameManager hub)
    : ExplainedMeter(on, stage, hub, hub.gameData, StyleOf(hub), "g016_meter")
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

    private static IEnumerator<Wait> AfterRest(IEnumerator<Wait> gather)
    {
        yield return CoinsRest;
        yield return Wait.For(gather);
    }

    /// <summary>An interrupted round, too, goes by the feature bet of today.</summary>
    private static MeterStyle StyleOf(G016_GameManager hub) => new(
        new LockStyle(Sounds(hub, Sound.G016_SE_MeterOFF), Sounds(hub, Sound.G016_SE_MeterON))
        {
            LeastBet = () => hub.gameData.vecFeatureBet.FirstOrDefault(decimal.MaxValue),
            LocksAtEntry = true,
            RepeatsWithoutBet = true,
            IsQuietOnReturn = true,
        },
        Sounds(hub, Sound.G016_SE_C1Collect),
        Sounds(hub, Sound.G016_SE_MeterFull))
    {
        Flight = Sounds(hub, Sound.G016_SE_C1Flying),
        GatherTime = .3f,
        Collects = "oban",
        ShinesAtEntry = true,
    };

    private static AudioSourceCtrl Sounds(G016_GameManager hub, Sound sound) => hub.soundSys.Entry(sound);
}
