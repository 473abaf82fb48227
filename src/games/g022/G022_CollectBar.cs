using Sound = Kavora.Games.G022.G022_SoundSystem.Sound;

namespace Kavora.Games.G022;

/// <summary>The meter that blue balls fill.</summary>
public sealed class G022_CollectBar(Node on, SlotStage stage, G022_GameManager hub)
    : RoadMeter(on, stage, hub, hub.gameData, StyleOf(hub))
{
    /// <summary>The reels of the paid spin lie behind those of the free games, and their balls have flown. What these games count waits for the next round.</summary>
    public override IEnumerator<Wait>? BeforeWins() => Hub.bInFreeGame ? null : base.BeforeWins();

    private static MeterStyle StyleOf(G022_GameManager hub) => new(
        new LockStyle(hub.soundSystem.Entry(Sound.G022_G007_SE_MeterOFF), hub.soundSystem.Entry(Sound.G022_G007_SE_MeterON))
        {
            HeardAtEntry = LockEntry.Closed,
            HeardAgainWithoutBet = true,
            Change = LockChange.AtOnce,
        },
        hub.soundSystem.Entry(Sound.G022_SE_C1IntoMeter),
        hub.soundSystem.Entry(Sound.G022_SE_MeterFull))
    {
        Flight = hub.soundSystem.Entry(Sound.G022_SE_C1Fly),
        Collects = "ball-blue",
        ShinesAtEntry = true,
    };
}
