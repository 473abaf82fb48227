using Sound = Kavora.Games.G016.G016_SoundSystem.Sound;

namespace Kavora.Games.G016;

/// <summary>The meter that landed coins fill.</summary>
public sealed class G016_CoinCollectBar(Node on, SlotStage stage, G016_GameManager hub)
    : ExplainedMeter(on, stage, hub, hub.gameData, StyleOf(hub.soundSys), "g016_meter")
{
    protected override float IntroStays => 5;

    /// <summary>A press does not close the explanation.</summary>
    protected override void Explain()
    {
        if (!bCoinIntroIsShow)
        {
            base.Explain();
        }
    }

    private static MeterStyle StyleOf(G016_SoundSystem sounds) => new(
        new LockStyle(sounds.Entry(Sound.G016_SE_MeterOFF), sounds.Entry(Sound.G016_SE_MeterON)) { IsHeardAtEntry = true },
        sounds.Entry(Sound.G016_SE_C1Collect),
        sounds.Entry(Sound.G016_SE_MeterFull))
    {
        Flight = sounds.Entry(Sound.G016_SE_C1Flying),
        GatherTime = .3f,
        Collects = "oban",
    };
}
