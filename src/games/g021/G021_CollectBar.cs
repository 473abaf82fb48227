/*
 * Sets up the shared RoadMeter for this machine: the behaviour is inherited, and only the sounds,
 * the way the lock changes and the gather time are chosen here.
 */
using Sound = Kavora.Games.G021.G021_SoundSystem.Sound;

namespace Kavora.Games.G021;

/// <summary>The meter that pumpkins fill.</summary>
public sealed class G021_CollectBar(Node on, SlotStage stage, G021_GameManager hub)
    : RoadMeter(on, stage, hub, hub.gameData, StyleOf(hub))
{
    /// <summary>
    /// Runs while the arguments of the base constructor are built, so hub.soundSystem must be set
    /// before a bar is made.
    /// </summary>
    private static MeterStyle StyleOf(G021_GameManager hub) => new(
        new LockStyle(hub.soundSystem.Entry(Sound.G021_SE_Maplock), hub.soundSystem.Entry(Sound.G021_SE_MapUnlock))
        {
            Change = LockChange.TurnsRound,
        },
        hub.soundSystem.Entry(Sound.G021_SE_C2Collect),
        hub.soundSystem.Entry(Sound.G021_SE_MeterFull))
    {
        Flight = hub.soundSystem.Entry(Sound.G021_SE_C2Flying),
        GatherTime = 1.2f,
    };
}
