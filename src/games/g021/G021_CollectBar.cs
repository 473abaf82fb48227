using Sound = Kavora.Games.G021.G021_SoundSystem.Sound;

namespace Kavora.Games.G021;

/// <summary>The meter that pumpkins fill.</summary>
public sealed class G021_CollectBar(Node on, SlotStage stage, G021_GameManager hub)
    : RoadMeter(on, stage, hub, hub.gameData, StyleOf(hub.soundSystem))
{
    /// <summary>A player who comes back has seen it full.</summary>
    public override IEnumerator<Wait> FillUp() => Hub.bIsRecover ? GameWait.Nothing() : base.FillUp();

    private static MeterStyle StyleOf(G021_SoundSystem sounds) => new(
        new LockStyle(sounds.Entry(Sound.G021_SE_Maplock), sounds.Entry(Sound.G021_SE_MapUnlock)) { TurnsQuietly = true },
        sounds.Entry(Sound.G021_SE_C2Collect),
        sounds.Entry(Sound.G021_SE_MeterFull))
    {
        Flight = sounds.Entry(Sound.G021_SE_C2Flying),
        GatherTime = 1.2f,
    };
}
