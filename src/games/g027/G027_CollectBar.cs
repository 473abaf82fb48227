using Sound = Kavora.Games.G027.G027_SoundSystem.Sound;

namespace Kavora.Games.G027;

/// <summary>The meter that eggs fill.</summary>
public sealed class G027_CollectBar(Node on, SlotStage stage, G027_GameManager hub)
    : RoadMeter(on, stage, hub, hub.gameData, StyleOf(hub.soundSystem))
{
    private static MeterStyle StyleOf(G027_SoundSystem sounds) => new(
        new LockStyle(sounds.Entry(Sound.G027_G023_SE_Maplock), sounds.Entry(Sound.G027_G023_SE_MapUnlock)),
        sounds.Entry(Sound.G027_G021_SE_C1Collect),
        sounds.Entry(Sound.G027_G021_SE_MeterFull))
    {
        Flight = sounds.Entry(Sound.G027_G021_SE_C1Collect),
        GatherTime = .3f,
        Collects = "egg-teal",
    };
}
