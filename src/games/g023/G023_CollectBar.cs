using Sound = Kavora.Games.G023.G023_SoundSystem.Sound;

namespace Kavora.Games.G023;

/// <summary>The meter that wilds fill; each sends an ember.</summary>
public sealed class G023_CollectBar(Node on, SlotStage stage, G023_GameManager hub)
    : RoadMeter(on, stage, hub, hub.gameData, StyleOf(hub))
{
    /// <summary>Only the wilds of paid spins fill the meter.</summary>
    public override IEnumerator<Wait>? BeforeWins() => Hub.bInFreeGame ? null : base.BeforeWins();

    private static MeterStyle StyleOf(G023_GameManager hub) => new(
        new LockStyle(hub.soundSystem.Entry(Sound.G023_SE_Maplock), hub.soundSystem.Entry(Sound.G023_SE_MapUnlock))
        {
            Change = LockChange.TurnsRound,
        },
        hub.soundSystem.Entry(Sound.G023_SE_W1Collect),
        hub.soundSystem.Entry(Sound.G023_SE_MeterFull))
    {
        GatherTime = .3f,
        Collects = "classic-12-flame-red",
    };
}
